namespace Corvalis.Brambleton;

/// <summary>What comes of a pack that was paid for. Each family of packs has a class in its feature's folder; the store finds it by itself.</summary>
/// <remarks>An order may arrive in a later run, so panels and buttons may be missing. All of this happens within a <see cref="Deal"/>.</remarks>
public abstract class PaidOffer
{
    static Dictionary<int, PaidOffer> s_offers = [];

    /// <summary>The store's numbers of its packs.</summary>
    public abstract IEnumerable<int> BillingIds { get; }

    /// <summary>Whether the player is told what he has bought. Passes say it themselves.</summary>
    public virtual bool IsTold => true;

    /// <summary>Whether it counts among the player's purchases. Asked before it is handed over.</summary>
    public virtual bool IsCounted => true;

    /// <summary>Whether it can be had now, for a pass may be over. The shop looks before it asks, and again when the player has said yes: he may have thought about it for long.</summary>
    public virtual bool IsOffered => true;

    /// <summary>How long it can still be had. Null if its window says so, or if it is there for ever.</summary>
    public virtual TimeSpan? TimeLeft => null;

    /// <summary>Whether its pack stands in the shop now. What is in it may still change here.</summary>
    public virtual bool IsOnShelf(PremiumCurrencyPackDefinition pack) => true;

    public static PaidOffer? Of(int billingId) => s_offers.GetValueOrDefault(billingId);

    public static void LoadAll()
    {
        s_offers = OneOfEach.Of<PaidOffer>().SelectMany(static offer => offer.BillingIds.Select(id => (id, offer))).ToDictionary();
    }

    /// <summary>What is in a pack when a letter, a code or an event gives it away; null if that is only known when it is bought.</summary>
    public virtual BillingData? ContentsOf(int billingId, bool isFestival) => new(billingId);

    /// <summary>Hands over the goods.</summary>
    public virtual void Give(BillingData bought) => Globals.ClaimGoodsReward(bought.goodsList, RewardFromType.Billing);

    /// <summary>The goods are handed over: marks what was bought, and refreshes what shows it.</summary>
    public abstract void OnBought(BillingData bought);

    /// <summary>The player has read what he got.</summary>
    public virtual void OnTold(BillingData bought) { }
}
