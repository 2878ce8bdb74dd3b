using System.Text.Json;

namespace Corvalis.Brambleton;

/// <remarks>When it is over, what the player hasn't reached can still be had for dew, step by step, until he has been asked. The next one doesn't wait for that.
/// A wrong date may also end it before its time. When the date is right again, it goes on, and nothing comes twice.</remarks>
public abstract partial class Feast
{
    string PaidKey => KeyOf("Paid");

    /// <summary>The one that he was at, by its own dates: those that are only read may be corrected by a wrong clock.</summary>
    string AttendedKey => KeyOf("Attended");

    /// <summary>The steps of one that is over, as long as he hasn't been asked about them.</summary>
    public FeastSteps? Left => HasEnded ? Steps : Settled is { IsOpen: true } last ? last.Restore(this) : null;

    Settlement? Settled
    {
        get => QVJson.TryRead<Settlement>(Prefs.GetString(PaidKey));
        set => Prefs.SetString(PaidKey, JsonSerializer.Serialize(value));
    }

    /// <summary>Buys a step that he has missed, with its golden prize for whoever has a ticket.</summary>
    public bool BuyMissed(int step)
    {
        if (Left is not { } left || step < 1 || step != left.Missed) return false;
        int price = left.PriceOfMissed(step);
        bool isBought = Deal.Buy(CurrencyID.Premium, price, EnumEconSpendType.BUY_ITEM, () =>
        {
            left.Progress[step - 1] = left.Progress[step - 1] with { isCompleted = true };
            bool[] rows = left.HasTicket ? [false, true] : [false];
            GiveAtHome([.. rows.SelectMany(isGolden => left.GoodsOf(step, isGolden))]);
            foreach (bool isGolden in rows) left.Mark(step, isGolden);
            Keep(left);
            LocalDB.UpdateGemSpendInOneDay(GemSpendTo.EventAllGemSpend, price);
        });
        if (isBought) Track("remains_replacement", $"{price}");
        return isBought;
    }

    /// <summary>The player is there, and sees it come.</summary>
    public static void GiveAtHome(IReadOnlyList<GoodsData> goods) => Globals.ClaimGoodsReward(goods, RewardFromType.EventLevelReclaimScoreReward, giveLevel: true);

    /// <summary>Those of the one that he takes part in are saved with it.</summary>
    void Keep(FeastSteps steps)
    {
        if (steps != Steps && Settled is { } last) Settled = last with { Progress = steps.Progress, HasTicket = steps.HasTicket };
    }

    /// <summary>Whether it was closed already, by a wrong date.</summary>
    bool GoesOn(EventLevelInfo info) => Prefs.GetString(_keys.Settled) == OccasionOf(info);

    void GoOn(EventLevelInfo info)
    {
        if (!GoesOn(info) || Settled is not { } last) return;
        (_steps, HasGoals) = ((last with { Level = info.EventId }).Restore(this), last.HasGoals);
        Settled = last with { IsOpen = false };
    }

    /// <summary>What has become of its steps when it was closed.</summary>
    /// <param name="IsOpen">Whether he is still to be asked about the others.</param>
    sealed record Settlement(List<EventLevelScoreReward> Progress, bool HasTicket, bool HasGoals, EventLevelID Level = EventLevelID.NONE, bool IsOpen = false)
    {
        public FeastSteps Restore(Feast feast) => new(feast, Level) { Progress = Progress, HasTicket = HasTicket };
    }
}
