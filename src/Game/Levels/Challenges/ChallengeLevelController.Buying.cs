namespace Corvalis.Brambleton;

/// <remarks>More time can be bought. The first is a gift, and so is all of it until a challenge was won once.</remarks>
public static partial class ChallengeLevelController
{
    const int FirstPrice = 50, MostDoublings = 2;

    /// <summary>Whether the player has had his gift.</summary>
    static bool hasReceivedFreeTimeBoost;

    /// <summary>How often more time was bought in this level.</summary>
    public static int NumPurchasesMade { get; private set; }

    /// <summary>Dew that was spent in this challenge.</summary>
    public static int trackEventSpendDiamond { get; set; }

    static bool IsNeverWon => Game.CurrentLevel is { Data: { IsAHomeArea: false, IsChallenge: true, TimesWon: 0 } };

    public static int GetTimeBoostCost() =>
        hasReceivedFreeTimeBoost && !IsNeverWon ? FirstPrice << Math.Min(NumPurchasesMade, MostDoublings) : 0;

    /// <returns>Seconds.</returns>
    public static float GetTimeAwarded() => Game.CurrentLevel?.Data.ChallengeTimeLimitSecondsPurchase ?? 0;

    /// <summary>The player wants more time. If he can't pay, he may think about it once more.</summary>
    public static void OnExtraTimePurchased()
    {
        if (Game.CurrentLevel is { State: LevelStateID.Complete }) return; // what he held has won it behind the window
        int cost = GetTimeBoostCost();
        if (cost > 0 && !Game.CanMakePurchase) SayThatPurseIsLocked();
        else if (cost > 0 && !Currencies.CanAffordOrTip(CurrencyID.Premium, cost, useInfoText: true))
            UIManager.Show(Component_Plume_ModalBuyTime.Offer(), ShowUIType.AddLast);
        else Sell(cost);
    }

    /// <summary>He doesn't. If none is left, the level begins anew.</summary>
    public static void OnExtraTimeCancelled()
    {
        if (!IsTimeUp || Game.CurrentLevel is { State: LevelStateID.Complete }) return;
        LevelManager.isResetLevelCB = true;
        Game.CurrentLevel?.SetState(LevelStateID.Resetting);
    }

    public static void OnSave(SaveData_PlayerData record) => record.HasReceivedFreeTimeBoost = hasReceivedFreeTimeBoost;

    public static void OnLoad(SaveData_PlayerData record) => hasReceivedFreeTimeBoost = record.HasReceivedFreeTimeBoost;

    /// <summary>Whoever needs more time and leaves all the same pays for it as if he had left once more.</summary>
    internal static void MakeNextVisitDearer()
    {
        if (Game.CurrentLevel is { } level) level.Data.TimesExitedWithoutEnd++;
    }

    static void Sell(int cost)
    {
        bool isSold = Deal.Close(() =>
        {
            if (cost > 0) Currencies.Charge(CurrencyID.Premium, cost, EnumEconSpendType.BUY_TIME);
            if (hasReceivedFreeTimeBoost) NumPurchasesMade++;
            hasReceivedFreeTimeBoost = true;
            AwardMoreTime(GetTimeAwarded());
            MakeNextVisitDearer();
        });
        if (!isSold || cost == 0) return;
        LocalDB.UpdateGemSpendInOneDay(GemSpendTo.LevelRevive, cost);
        trackEventSpendDiamond += cost;
    }

    static void SayThatPurseIsLocked() => UIManager.Show(
        ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            Terms.Find("Script/Dialog_PurchaseFail_NoPurchaseMode_Title"), Terms.Find("Script/Dialog_PurchaseFail_NoPurchaseMode_Body"),
            Terms.Find("Script/Button_Okay"), modalClosedCallback: InLevel_UIEventHandler.ShowBuyTimePopup),
        uiLayer: UILayer.PopupNear);
}
