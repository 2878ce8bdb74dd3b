namespace Corvalis.Brambleton;

/// <summary>What has to be paid for before it opens.</summary>
public partial class DrawnObject
{
    /// <summary>Preferences: what films have taken off the price of a thing, by its guid.</summary>
    internal const string ReducedCost = "ReduceOpenChestCost_";

    /// <summary>In gems, after all that the player has watched for it.</summary>
    public int TapCost
    {
        get
        {
            int cost = Definition.TapBehavior?.OnTapGemCost ?? 0, reduced = Prefs.GetInt(ReducedCost + GUID_String);
            if (reduced < 0 || reduced > cost) EngineLog.Error("reduceOpenChestCost value is invalid");
            return cost - Math.Clamp(reduced, 0, cost);
        }
    }

    /// <summary>The player has said yes: it is unlocked, and opens.</summary>
    public void TapPaymentConfirmed()
    {
        int price = TapCost;
        if (!Deal.Buy(CurrencyID.Premium, price, EnumEconSpendType.UNLOCK, Open, Definition))
            EngineLog.Error($"Somehow confirmed a tap unlock payment when it wasn't affordable. Cost: {price} Premium");

        void Open()
        {
            Prefs.DeleteKey(ReducedCost + GUID_String);
            LocalDB.UpdateGemSpendInOneDay(GemSpendTo.GemBox, price);
            AdjustEvents.OnChestOpenedWithGem();
            TryRemoveLock(playUnlockVFXandAudio: true);
            OpenPaid();
        }
    }

    /// <summary>Nothing is asked for it any more.</summary>
    public void OpenPaid()
    {
        m_onTapCostPaid = m_ConfirmVideoChestTapped = true;
        Tapped();
    }
}
