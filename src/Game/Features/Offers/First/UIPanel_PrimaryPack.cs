using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>One pack, one price.</summary>
public abstract class PrimaryPackPanel : OfferPanel
{
    readonly UIGuest _guest = new();
    readonly UILabel title;
    readonly UICountdown timeLeft;
    readonly UIPrice _buy;
    BillingData? billingData;

    protected PrimaryPackPanel(Tone tone)
    {
        timeLeft = new(static () => (long)(UI_PrimaryPack_Btn.LimitedTimeLeft?.TotalSeconds ?? 0), "UI/Offer/Ends");
        title = Window("", 980, close: Event_OnConfirm, isFeast: true, tone: tone, content: Column(Far, Contents, timeLeft, _buy = new(Event_BuyClicked, 380, 100)));
        Pin(mainContainer, .15f, .82f, _guest);
    }

    public UIPackContents Contents { get; } = new();

    public OfferPack? Pack { get; private set; }

    protected override bool IsOffered => Pack is not null && UIPanel_PrimaryPack.IsOpen && UI_PrimaryPack_Btn.Current == Pack;

    protected override Widget Door => CommonUISystem.Instance.mainPanel.PrimaryPackBtn;

    public override void OnRefresh()
    {
        Pack = UI_PrimaryPack_Btn.Current;
        if (Pack is null) return;
        title.Text = Terms.Find(Pack.Name);
        billingData = Pack.Goods;
        Contents.Show(Pack.Rewards, Pack.Sticker, Pack.BillingID, isNew: Prefs.GetInt(Consts.PP_LastBillingID) != Pack.BillingID);
        _guest.Come();
        timeLeft.SceneObject.Active = UI_PrimaryPack_Btn.LimitedTimeLeft is not null;
        _buy.AskMoney(Offer.PriceOf(Pack.BillingID)).Button.IsFocused = true;
        Prefs.SetInt(Consts.PP_LastBillingID, Pack.BillingID);
    }

    public override void OnHideEnd() => CommonUISystem.Instance.mainPanel.PrimaryPackBtn.CheckStatus();

    void Event_BuyClicked() => Billing.PayWithPayload(billingData);
}

[Panel(Path)]
public sealed class UIPanel_PrimaryPack() : PrimaryPackPanel(Red)
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_PrimaryPack";

    /// <summary>Until all six were bought; but on his first day, nobody is offered anything when he comes.</summary>
    public static bool IsOpen => UI_PrimaryPack_Btn.Progress < UI_PrimaryPack_Btn.Packs && !UI_TutorManager.IsPending(TutorStep.Tip_AllAsleep)
        && !(LocalDB.GetLoginDayCount() == 1 && LocalDB.isNewDay);

    /// <summary>Whether so much land sleeps that daylight is worth more than eggs.</summary>
    public static bool IsHighLandDeathHp(int billingId) => OfferPack.Sold(billingId)?.IsForSleepers ?? false;

    public override void OnRefresh()
    {
        UI_PrimaryPack_Btn.SkipForBuyers(2);
        base.OnRefresh();
    }
}

/// <summary>The same in another dress, if the publisher wants it.</summary>
[Panel(Folder + "02"), Panel(Folder + "03"), Panel(Folder + "04")]
public sealed class UIPanel_PrimaryPack_New : PrimaryPackPanel
{
    public const string Folder = "Prefabs/Plume/PremiumShop/UIPanel_PrimaryPack_New";

    /// <summary>The last pack has a window of its own, and so have those that are there for a day.</summary>
    public sealed class UIPanelData_PrimaryPack_New(int BuyProgress, int BuyType)
        : ModalDialogDefinition(Folder + (BuyType > 0 ? "02" : BuyProgress == UI_PrimaryPack_Btn.Packs - 1 ? "04" : "03"));

    readonly UIConfetti particles = new();

    public UIPanel_PrimaryPack_New() : base(Violet) => Pin(mainContainer, .5f, .5f, particles);

    public override void OnRefresh()
    {
        particles.SceneObject.Active = false;
        base.OnRefresh();
    }

    public override void OnShowEnd() => particles.SceneObject.Active = true;
}

/// <summary>What comes of the first packs.</summary>
public sealed class PrimaryPacks() : OfferFamily("PrimaryPack")
{
    const int ProgressOfBuyers = 2;

    /// <summary>What stands on the shelf. While he thinks about it, land may wake up.</summary>
    BillingData? _shown;

    /// <summary>Only the next one does. What is in it may depend on how much land sleeps, so it is filled anew.</summary>
    public override bool IsOnShelf(PremiumCurrencyPackDefinition pack)
    {
        if (!UIPanel_PrimaryPack.IsOpen) return false;
        if (!Prefs.HasKey(Consts.PP_LastPop)) DateForm.Second.Store(Consts.PP_LastPop, Clock.LocalDate);
        UI_PrimaryPack_Btn.SkipForBuyers(ProgressOfBuyers);
        if (UI_PrimaryPack_Btn.Current is not { } next || next.BillingID != pack.StoreId) return false;
        _shown = next.Goods;
        pack.Fill(next.Rewards);
        return true;
    }

    public override BillingData? ContentsOf(int billingId, bool isFestival) => _shown?.billingId == billingId ? _shown : base.ContentsOf(billingId, isFestival);

    const float SecondsUntilNext = 1;
    const int Last = 406;

    static PrimaryPackPanel? OpenPanel => UIManager.GetAllShowingUI().OfType<PrimaryPackPanel>().FirstOrDefault();

    /// <summary>An order that comes late doesn't bring back a pack that was bought since.</summary>
    public override void OnBought(BillingData bought)
    {
        int progress = bought.billingId <= Last ? bought.billingId - 400 : (bought.billingId - 403) / 2;
        UI_PrimaryPack_Btn.Progress = Math.Max(UI_PrimaryPack_Btn.Progress, progress);
        UI_PrimaryPack_Btn.BeginPack();
        var button = CommonUISystem.Instance.mainPanel.PrimaryPackBtn;
        if (OpenPanel is var panel && panel)
        {
            UIManager.Instance.CloseUIPanel(panel, firstUIShowTween: false);
            if (UI_PrimaryPack_Btn.Current is not null) DelayInvoke.DelayDo(
                () => Turns.Ask(Moment.Free, button.Event_BtnClicked), SecondsUntilNext, ignoreTimeScale: true);
        }
        button.CheckStatus();
    }

    protected override Widget? ShownAt(BillingData bought) => OpenPanel is var panel && panel ? panel.Contents.Dew : null;
}
