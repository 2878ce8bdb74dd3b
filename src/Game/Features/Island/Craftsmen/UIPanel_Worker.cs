/*
 * Offers one more craftsman for some days, or shows how long he still stays. OnRefresh chooses
 * words and button by whether he is here and whether the count of buys is still 0; a tap asks both
 * again, then closes the panel, starts the payment or gives the present. Present and purchase both
 * end in Worker.AddExtraWorkersHasName, the purchase by way of ExtraCraftsman.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>One more craftsman for some days. The first time he is a present.</summary>
[Panel(Path)]
public sealed class UIPanel_Worker : PopupUIBase
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_Worker";

    readonly UILabel moreWorkerTip = Text(left: true);
    readonly UIPrice BuyBtn;
    readonly UICountdown lab_leftTime;

    public UIPanel_Worker()
    {
        BuyBtn = new(OnBtnBuyClicked, 380);
        // When his time runs out under an open panel, the refresh turns it back into an offer.
        lab_leftTime = new(static () => UIHelper.GetExWorkerLeftSeconds) { Ended = OnRefresh };
        Window("UI/DemonIsland/Worker/Title", 860, close: Close, content: Column(Far,
            Wide(Row(Far, Over(Icon("1f9ab", 200, 6), 1, 0, Round(Blue, "?", OnRulesClicked, 56), dx: -20, dy: 8),
                Fill(Column(Gap, Fill(Space(0)), moreWorkerTip, lab_leftTime, Fill(Space(0)))))),
            BuyBtn));
    }

    static bool IsFree => LocalDB.ExWorkerBuyTimes < 1;

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        Track("show");
        // Seen once is enough: when all are busy, Worker then no longer runs this step but leads
        // to the job that ends first.
        UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland_WorkerShop);
        bool isHere = UIHelper.HasExWorker;
        lab_leftTime.SceneObject.Active = isHere;
        moreWorkerTip.Text = isHere ? Terms.Find("UI/DemonIsland/Worker/Here") : Terms.Say("UI/DemonIsland/Worker_Tip1", Worker.DaysOfExtra(IsFree));
        // His being here comes first, as in OnBtnBuyClicked, so that the button does what it says.
        // Without a known price it shows "???".
        if (isHere) BuyBtn.Say("Script/Button_Okay", Green);
        else if (IsFree) BuyBtn.Say("UI/DemonIsland/Worker/BuyTips", Green);
        else BuyBtn.AskMoney(UIGlobal.GetPaymentDataByBillingId(ExtraCraftsman.BillingId)?["price"]?.ToString() ?? "???", "UI/DemonIsland/Worker_BuyBtn");
    }

    void OnBtnBuyClicked()
    {
        if (UIHelper.HasExWorker)
        {
            Close();
            return;
        }
        Track("click");
        if (!IsFree)
        {
            // Nothing is given yet and the panel stays open; Give and OnBought do the rest.
            Billing.PayWithPayload(new(ExtraCraftsman.BillingId));
            return;
        }
        QVAnalyticsHelper.FirebaseTrackEvent("demonisland_step13_get_craftsman");
        Deal.Close(static () => Worker.AddExtraWorkersHasName(isFree: true));
        Close();
    }

    static void OnRulesClicked() => UIManager.Instance.OpenUIPanel(UIPanel_Rules_CraftMan.Path, UILayer.Popup, hideOpenUI: false);

    static void Track(string what) => VantorSdk.TrackEvent("extra_craftsman", $"{what},1,{QVAnalyticsHelper.premiumUser}");

    /// <summary>A week of one more craftsman, from the store.</summary>
    sealed class ExtraCraftsman : PaidOffer
    {
        public const int BillingId = 456;

        public override IEnumerable<int> BillingIds => [BillingId];

        /// <summary>
        /// Adds 7 days to the later of now and his present end: with 2 days left he stays 9.
        /// </summary>
        public override void Give(BillingData bought) => Worker.AddExtraWorkersHasName(isFree: false);

        public override void OnBought(BillingData bought)
        {
            // The panel may have been closed by the time the purchase is through.
            var panel = UIManager.GetUIByPrefabName(Path);
            if (panel) UIManager.Instance.CloseUIPanel(panel);
        }
    }
}
