namespace Corvalis.Brambleton;

/// <remarks>Dew buys tea: a full pot, or a round for the whole table.</remarks>
public static partial class Currencies
{
    static int CupsToFill => GetCurrencyCaps(CurrencyID.Energy) - Energy;

    /// <summary>Asks whether to fill the pot.</summary>
    public static void ShowRefillEnergyDialog()
    {
        if (IsFull(CurrencyID.Energy)) return;
        UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
            Terms.Find("Script/Dialog_RefillChalices_Title"), Terms.Say("Script/Dialog_RefillChalices_Body", CupsToFill), CurrencyID.Premium, CostToRefillEnergy,
            obscureScreen: true, null, false, Event_EnergyRefillPurchaseRequested, null), hideFirstUI: false, uiLayer: UILayer.Tip);
    }

    /// <summary>There is too little tea for a level: dew fills the pot, and a film gives a cup.</summary>
    public static void ShowNotEnoughEnergyDialog(int energyNeeded = 0)
    {
        if (IsFull(CurrencyID.Energy)) return;
        Sounds.Play(static it => it.SFX_ShowNeedChalices);
        string body = Terms.Join("{0}\n{1}", Terms.Say("Script/Dialog_NotEnoughChalices_BodyA", UIGlobal.GetFormatTime(s_nextEnergyTime)), Terms.Find("Script/Dialog_NotEnoughChalices_BodyB"));
        UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
            Terms.Find("Script/Dialog_NotEnoughChalices_Title"), body, CurrencyID.Premium, CostToRefillEnergy, obscureScreen: true, null, false,
            Event_EnergyRefillPurchaseRequested, Event_BuyEnergyCancelledAfterNotEnoughEnergyDialog, showAdButton: true, ADRewardType.Energy),
            hideFirstUI: false, uiLayer: UILayer.Tip);
    }

    /// <summary>The same, with a film that begins by itself, where there is one.</summary>
    public static void ShowNotEnoughEnergyAutoTimeToAD()
    {
        const float SecondsUntilFilm = 5;
        if (!AdManager.CanShowAD_RewardedInterstitial())
        {
            ShowNotEnoughEnergyDialog();
            return;
        }
        Sounds.Play(static it => it.SFX_ShowNeedChalices);
        UIManager.Show(ModalDialogDefinition.Presets.AutoToAdDialog(
            Terms.Find("Script/Dialog_AutoToAd_Title"), Terms.Find("Script/Dialog_AutoToAd_Body"), CurrencyID.Energy, SecondsUntilFilm, null, false,
            null, Event_GoOutNoThanks, ADRewardType.Energy), uiLayer: UILayer.Tip);
    }

    public static void Event_GoOutNoThanks() => ShowNotEnoughEnergyDialog();

    public static void Event_EnergyRefillPurchaseRequested() =>
        BuyEnergy(CostToRefillEnergy, static () => Credit(CurrencyID.Energy, CupsToFill, EnumEconEarnType.BUY_ENERGY));

    /// <returns>Whether he has got it.</returns>
    public static bool Event_EnergyBoostPurchaseRequested()
    {
        if (!BuyEnergy(CostToBoostEnergy, static () => Credit(CurrencyID.Energy, CupsOfBoost, EnumEconEarnType.BUY_ENERGY, forceAdd: true))) return false;
        TellOfEnergy(CupsOfBoost);
        return true;
    }

    /// <summary>Who has no tea on the map of the world can play at home.</summary>
    public static void Event_BuyEnergyCancelledAfterNotEnoughEnergyDialog()
    {
        if (!Game.InWorld || !Game.IsCampUnlocked) return;
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            Terms.Find("Script/Dialog_NoEnergy_ShortcutToCamp_Header"), Terms.Find("Script/Dialog_NoEnergy_ShortcutToCamp_Body"),
            Terms.Find("Script/Button_PlayCamp"), obscureScreen: true, MatchObjectDefinition.GetDefinition("Tutorial_GoToCamp"), false, null,
            Event_BuyEnergyCancelledAfterNotEnoughEnergyDialog_PressedPlayCamp), ShowUIType.ReplaceFirst, uiLayer: UILayer.Tip);
    }

    public static void Event_BuyEnergyCancelledAfterNotEnoughEnergyDialog_PressedPlayCamp() => UIManager.Instance.CloseAllUI(Game.Request_LoadHome);

    /// <summary>A film or a friend has brought one cup. It is drunk even if the pot is full.</summary>
    public static void GiveCup()
    {
        Credit(CurrencyID.Energy, 1, EnumEconEarnType.REWARDED, forceAdd: true);
        TellOfEnergy(1);
    }

    static bool BuyEnergy(int cost, Action give)
    {
        bool isPaid = Deal.Buy(CurrencyID.Premium, cost, EnumEconSpendType.BUY_ENERGY, () =>
        {
            give();
            LocalDB.UpdateGemSpendInOneDay(GemSpendTo.BuyEnergy, cost);
        });
        if (isPaid) Sounds.Play(static it => it.SFX_RefillEnergy);
        else EngineLog.Error($"Somehow confirmed a Chalice purchase when the player can't afford it. Cost: {cost} {CurrencyID.Premium}");
        return isPaid;
    }

    static void TellOfEnergy(int cups) =>
        Toast.ShowTip(Terms.Say("Script/RV_Chalice_GotDialog_Header", cups), InfoTextColorID.Green);
}
