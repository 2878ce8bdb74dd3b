namespace Corvalis.Brambleton;

/// <remarks>The packs that follow one another: only the next one stands on its shelf.</remarks>
public static partial class PremiumShopSystem
{
    const int ProgressOfBuyers = 2;

    /// <summary>What is in it may depend on how much land sleeps, so it is filled anew.</summary>
    static bool IsNextPrimaryPack(PremiumCurrencyPackDefinition pack)
    {
        if (!UIPanel_PrimaryPack.IsOpen) return false;
        if (!Prefs.HasKey(Consts.PP_LastPop)) DateForm.Second.Store(Consts.PP_LastPop, Clock.LocalDate);
        UI_PrimaryPack_Btn.SkipForBuyers(ProgressOfBuyers);
        if (UI_PrimaryPack_Btn.Current is not { } next || next.BillingID != pack.StoreId) return false;
        pack.Fill(next.Rewards);
        return true;
    }
}
