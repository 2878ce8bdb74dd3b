/*
 * Serves the monthly subscription: it takes note of the purchase, hands out the day's eggs, and
 * points the player to the button. Whether eggs wait depends on two stored values in LocalDB, the
 * subscription state and today's receipt. Shop card, HUD button and purchase go through
 * ClaimToday, which has the eggs given and marked and then stops the call. OnBought must store the
 * state first, as the claim that follows reads it.
 */
namespace Corvalis.Brambleton;

/// <summary>Merges for who pays him by the month, and brings eggs every day.</summary>
public sealed class TidyNeighbour : MonthlyPack
{
    public static readonly BundleItem EggsOfTheDay = new("Mystery_Egg_1", Amount: 3);

    /// <summary>Whether today's still wait.</summary>
    public static bool HasEggs => LocalDB.subscribeState && !LocalDB.subscribeReceivedToday;

    /// <summary>A month that follows the last one isn't a purchase of its own.</summary>
    public override bool IsCounted => !LocalDB.HasPaidThisMonth;

    public override BundleItem? ThingOfTheDay => EggsOfTheDay;

    public override bool HasGift => HasEggs;

    /// <summary>
    /// HasReceivedToDay is true while the eggs still wait and the player is at home, so away from
    /// home there is no call.
    /// </summary>
    public override string Call => UI_VipClaim_Btn.HasReceivedToDay ? "UI_SubscriptionReward" : "";

    public override string Refusal => LocalDB.subscribeState ? "UI/Subscribe/Subscribed" : "";

    /// <summary>
    /// Time left until local midnight: at 21:30 this gives 2 hours 30 minutes.
    /// </summary>
    public override TimeSpan ComesBackIn => Clock.LocalDate.Date.AddDays(1) - Clock.LocalDate;

    /// <returns>Whether they still waited.</returns>
    public static bool ClaimToday()
    {
        bool isGiven = Deal.Claim(HasEggs, GiveEggs, MarkToday);
        if (isGiven) StopCalling();
        return isGiven;
    }

    public override void Introduce(PremiumCurrencyPackDefinition pack) =>
        UIManager.Instance.OpenUIPanel(UIPanel_MergeAssist_Subscribe.Path, UILayer.PopupFront, hideOpenUI: false);

    public override void FetchGift(Vector3 card)
    {
        // No flight and no window unless the eggs still waited.
        if (!ClaimToday()) return;
        if (Game.GoodsShipOn) GoodsShipManager.ReadyFlyToShip(RewardFromType.Subscription, [new(card, EggsOfTheDay.BundleItemID)]);
        else UIPanel_ConfirmSubscribe.Open();
    }

    public override void RefreshHud()
    {
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.VipClaimBtn.CheckStatus();
    }

    protected override bool Is(PremiumCurrencyPackDefinition pack) => pack.IsNeighbour;

    protected override void OnBought(PremiumCurrencyPackDefinition pack)
    {
        LocalDB.UpdateSubscribeState(state: true, isBuy: true);
        if (ClaimToday() && !Game.GoodsShipOn) UIPanel_ConfirmSubscribe.Open();
        // Comes after the claim, so that the button sees the new receipt and vanishes when nothing
        // waits.
        RefreshHud();
        PremiumShopSystem.RunOnce(ref PremiumShopSystem.BuySubscribeCardCallBack);
        if (UIManager.GetUIByPrefabName(UIPanel_MergeAssist_Subscribe.Path) is var offer && offer) UIManager.Instance.CloseUIPanel(offer);
        Turns.Ask(new(Moment.Free, ShowWhereHeIsCalled) { IsForHome = true }); // his boat comes first
    }

    /// <summary>His picture flies to his button, which may have waited for more pluck until now.</summary>
    static void ShowWhereHeIsCalled()
    {
        const float SecondsToRead = 3, SecondsToFly = .5f;

        // The tutor step is marked in the callback handed to the panel, so if no panel opens, it
        // isn't marked here.
        if (UIManager.Instance.OpenUIPanel(UIPanelSysUnlockedTip.Path) is UIPanelSysUnlockedTip panel && panel)
            panel.ShowTutorIcon(CommonUISystem.Instance.mainPanel.mergeAssistantBtn, SecondsToRead, SecondsToFly, "UI/Dew/Neighbour", "UI/Neighbour/Call", "", static () => UI_TutorManager.MarkDone(TutorStep.Tip_MergeAssist));
    }

    static void GiveEggs() => UIGlobal.GiveReward(new(EggsOfTheDay.BundleItemID, EggsOfTheDay.Amount, RewardFromType.Subscription), ShowTip: false);

    static void MarkToday() => LocalDB.UpdateSubscribeReceiveState(true);
}
