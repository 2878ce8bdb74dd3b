namespace Corvalis.Brambleton;

/// <summary>Sees to it that the purse is as large as the jars at home make it, whatever an older game has saved.</summary>
public sealed class CurrencyStorage_FixUp : Component
{
    readonly Timer m_secondsBetweenChecks = new(300);

    public static void CheckStorage()
    {
        CheckCoinStorageForType(CategoryID.CoinStorage, CurrencyID.Emblems);
        CheckCoinStorageForType(CategoryID.StoneStorage, CurrencyID.Stone);
    }

    public static void CheckCoinStorageForType(CategoryID storages, CurrencyID currency)
    {
        var there = DrawnObject.GetDrawnObjectsByCategoryID(storages);
        if (there.Count == 0) return;
        int cap = Globals.CurrencyBaseStorageAmounts.GetValueOrDefault(currency) + there.Sum(static storage => (int)storage.Definition.Strength);
        Currencies.MakeSureCapIsAtLeast(currency, cap);
    }

    protected override void OnUpdate()
    {
        if (!Game.InAHomeArea || Game.GameState != GameStateID.InLevel) return;
        m_secondsBetweenChecks.Update(Clock.FrameTime);
        if (!m_secondsBetweenChecks.Done) return;
        m_secondsBetweenChecks.Reset();
        CheckStorage();
    }
}
