namespace Corvalis.Brambleton;

/// <summary>The packs of an event or a festival. Who has bought all of them as often as they are sold gets the last one for nothing.</summary>
/// <param name="number">1 or 2: there are two sets, each with its window and its button.</param>
/// <param name="limit">How often each is sold.</param>
/// <param name="counter">The middle of the names under which it is remembered.</param>
public sealed class EventPacks(int number, int limit, string counter)
{
    /// <summary>Sold once in an event.</summary>
    public static EventPacks First => new(1, limit: 1, "PP1_Paid");

    /// <summary>Sold twice a day, by the server's clock.</summary>
    public static EventPacks Second => new(2, limit: 2, "PP2_Times");

    public List<OfferPack> Paid => [.. OfferPack.Family(Family).Where(static pack => pack.BillingID >= 0)];

    public OfferPack Free => OfferPack.Find($"{Family}_Free")!;

    public bool IsUnlocked => Paid.All(pack => LeftOf(pack) <= 0);

    public bool IsFreeTaken => CountOf(Free) > 0;

    /// <summary>Until the event is over.</summary>
    public static TimeSpan TimeLeft => TimeSpan.FromSeconds(Math.Max(0, EndOfEvent - LocalDB.GetServerSecTimeNow()));

    static long EndOfEvent => (Game.InAFestivalArea
        ? FestivalLevelFirestoreConfig.curFestivalLevelInfo?.EndSecTime
        : EventLevelFirestoreConfig.curEventLevelInfo?.EndSecTime) ?? 0;

    string Family => (Game.InAFestivalArea ? "FestivalPack" : "EventPack") + number;

    public int LeftOf(OfferPack pack) => limit - CountOf(pack);

    public void Count(OfferPack pack) => Prefs.SetInt(KeyOf(pack), CountOf(pack) + 1);

    /// <returns>False if it isn't due, or was taken already.</returns>
    public bool ClaimFree()
    {
        var free = Free;
        return Deal.Claim(Game.InAnEventArea && IsUnlocked && !IsFreeTaken, () => Give(free.Goods, RewardFromType.None), () => Count(free));
    }

    /// <summary>It stays where the event is. Who came with the second set goes home, too; a ship knows that by itself.</summary>
    public void Give(BillingData pack, RewardFromType from)
    {
        Globals.ClaimGoodsReward(pack.goodsList, from, giveLevel: true, billingID: pack.billingId);
        if (number == 2 && !Game.GoodsShipOn) Globals.ClaimGoodsReward(pack.goodsList, from);
    }

    /// <summary>Another event or festival has begun, or another day.</summary>
    public void Reset(bool isFestival)
    {
        foreach (var pack in OfferPack.Family((isFestival ? "FestivalPack" : "EventPack") + number)) Prefs.SetInt(KeyOf(pack), 0);
    }

    int CountOf(OfferPack pack) => Prefs.GetInt(KeyOf(pack));

    /// <summary>"E_PP1_PaidA".</summary>
    string KeyOf(OfferPack pack) => (pack.IsFestival ? "F_" : "E_") + counter + pack.ID[(pack.ID.IndexOf('_') + 1)..];
}

/// <summary>What comes of them. Events and festivals share some numbers, so it matters where the player is.</summary>
public abstract class EventPackOffer(EventPacks packs, int[] ids) : PaidOffer
{
    public override IEnumerable<int> BillingIds => ids;

    public override BillingData? ContentsOf(int billingId, bool isFestival) => OfferPack.Sold(billingId, isFestival)?.Goods;

    public override void OnBought(BillingData bought)
    {
        if (OfferPack.Sold(bought.billingId, Game.InAFestivalArea) is { } sold) packs.Count(sold);
        foreach (var panel in UIManager.GetAllShowingUI().OfType<EventPackPanel>()) panel.OnRefresh();
        EventPackButton.CheckAll();
    }

    public override void Give(BillingData bought) => packs.Give(bought, RewardFromType.Billing);
}

public sealed class FirstEventPacks() : EventPackOffer(EventPacks.First, [41, 42, 43, 440, 441]);

public sealed class SecondEventPacks() : EventPackOffer(EventPacks.Second, [39, 40, 439])
{
    public override void OnBought(BillingData bought)
    {
        UI_Halloween_PaidPack2Btn.BeginDay();
        DateForm.Second.Store(UI_Halloween_PaidPack2Btn.PaidTimeKey, LocalDB.GetServerSecTimeByZone());
        base.OnBought(bought);
    }
}
