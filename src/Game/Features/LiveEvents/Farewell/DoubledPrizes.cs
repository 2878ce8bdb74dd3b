namespace Corvalis.Brambleton;

/// <summary>Which prizes of an event that is over come twice. Each spin that the player pays chooses anew, and what it has chosen waits for him, whatever becomes of this run.</summary>
public sealed class DoubledPrizes
{
    internal const string Key = "LiveEventDoubled:";

    const int Most = 3;

    readonly SaveData_Event _event;
    int[] _chosen = [];

    public DoubledPrizes(SaveData_Event saved)
    {
        _event = saved;
        if (Prefs.GetString(Key + saved.m_eventId) is { Length: > 0 } kept && Array.ConvertAll(kept.Split(' '), int.Parse) is [var spins, .. var chosen]) (SpinCount, _chosen) = (spins, chosen);
    }

    /// <summary>How often he has paid.</summary>
    public int SpinCount { get; private set; }

    public IReadOnlyList<string> Won => field ??= [.. _event.m_rewardIds!.Take(QVEventManager.CountReached(_event))];

    public bool IsDoubled(int prize) => _chosen.Contains(prize);

    /// <returns>False if he can't pay.</returns>
    public bool Spin(int price) => Deal.Buy(CurrencyID.Premium, price, SpinCount == 0 ? EnumEconSpendType.SPIN : EnumEconSpendType.RESPIN, () =>
    {
        SpinCount++;
        _chosen = [.. Globals.RandomizedListCopy(Enumerable.Range(0, Won.Count)).Take(Most)];
        Keep(string.Join(' ', [SpinCount, .. _chosen]));
    });

    /// <returns>What he gets.</returns>
    public IReadOnlyList<string> Collect()
    {
        string[] prizes = [.. _chosen.Select(it => Won[it])];
        Deal.Close(() =>
        {
            _chosen = [];
            Keep("");
            QVEventManager.Give(prizes, GuiManager.GetScreenCenterInWorldSpace().AsVector2());
        });
        return prizes;
    }

    /// <summary>The offer stays open as long as something waits.</summary>
    void Keep(string outcome)
    {
        _event.m_hasUserSeenDoubleOffer = outcome == "";
        Prefs.SetString(Key + _event.m_eventId, outcome);
        Prefs.Save();
    }
}
