namespace Corvalis.Brambleton;

/// <summary>Something that a shop sells for what is in the purse. The shops differ in what their offers cost, how often they can be had and where they go.</summary>
public abstract class ShopOffer
{
    /// <summary>What reports call the island's two shops.</summary>
    public const string IslandHouses = "demonisland_shop1", IslandCases = "demonisland_shop2";

    const string Impact = "ParticleRoot_ShopBuyImpact";

    public string SaveID = "";
    public string PrefabName = "";
    public CurrencyID CurrencyType;
    public int BaseCost;
    public int StarsToUnlock;
    public int order;
    public string RequiredDiscovery = "";

    /// <summary>Null where the content names something that there isn't.</summary>
    public MatchObjectDefinition? ObjectDef => MatchObjectDefinition.GetDefinition(PrefabName);

    /// <summary>Nobody is offered what he has never heard of.</summary>
    public MatchObjectDefinition? RequireDiscoveryOf => MatchObjectDefinition.GetDefinition(RequiredDiscovery);

    /// <summary>The player opens an offer for good, once he has the stars. Exactly one of this and the next two is true.</summary>
    public bool Unlocked => StarsToUnlock < 1 || ShopSaveManager.DidPlayerActivateUnlock(SaveID);

    public bool Locked => !Unlocked && UnlockIn > 0;

    public bool ReadyToUnlock => !Unlocked && UnlockIn == 0;

    /// <summary>The stars that are missing.</summary>
    public int UnlockIn => Math.Max(0, StarsToUnlock - LevelDataManager.TotalStarsEarned);

    /// <summary>How many can still be had; null where there is no end of them.</summary>
    public virtual int? Left => null;

    /// <summary>How long there is none; zero where there is one now, and where there won't be any.</summary>
    public virtual TimeSpan ComesBackIn => TimeSpan.Zero;

    public bool IsSoldOut => Left <= 0 || ComesBackIn > TimeSpan.Zero;

    /// <summary>What the card says of the stock, if anything.</summary>
    public virtual string Stock => Left is > 0 and var left ? Terms.Say("Script/Smart_Timed_Shop_Quantity_Left", left) : "";

    /// <summary>What it says when there is none.</summary>
    public virtual string SoldOutTerm => "Misc/SOLDOUT";

    /// <summary>The shop's name in reports.</summary>
    public virtual string Store => "shop";

    /// <summary>The same on the island, whose shops have other names.</summary>
    public virtual string IslandStore => IslandCases;

    public virtual EnumEconSpendType SpentFor => EnumEconSpendType.BUY_ITEM;

    /// <summary>Where the day's sum of dew counts it.</summary>
    public virtual GemSpendTo GemSpendTo => GemSpendTo.SpecialShop;

    /// <summary>What the player reads that he has got.</summary>
    public virtual string BoughtName => ObjectDef?.Name ?? "";

    /// <summary>What really comes.</summary>
    protected virtual string DeliveredPrefab => PrefabName;

    public bool CanShowInShop() =>
        RequireDiscoveryOf is not { } thing || thing.m_discoveryState is DiscoveryItemStateID.JustDiscoveredAndUnlockable or DiscoveryItemStateID.Discovered;

    /// <summary>The price now.</summary>
    public abstract int GetCurrentCost();

    /// <summary>Whether the next one costs more than this.</summary>
    public virtual bool GetsDearer => false;

    public bool CanPay() => GetCurrentCost() is var cost && (cost == 0 || Currencies.CanAfford(CurrencyType, cost));

    /// <summary>Remembers that the player has bought one. It runs within the deal.</summary>
    public virtual void CountPurchase() { }

    /// <summary>What goes on board when purchases come by ship.</summary>
    public virtual ShipCollectData MakeCargo() => new() { prefabName = DeliveredPrefab };

    /// <summary>Puts it on the board.</summary>
    /// <returns>Null when there is no place for it; then it isn't paid either.</returns>
    public virtual DrawnObject? PutOnBoard() => CreateOnBoard(allowLootOrb: true);

    /// <param name="allowLootOrb">Without room it comes in a parcel.</param>
    protected DrawnObject? CreateOnBoard(bool allowLootOrb) =>
        DrawnObject.CreateInFreeCell(DeliveredPrefab, Impact, shakeCameraVerticalImpact: true, allowLootOrb);

    /// <summary>What of a category the player has, in things of the first step: three merge into one, so each step is worth three of the last.</summary>
    protected static long WorthOf(IEnumerable<MatchObjectDefinition> things) =>
        things.Sum(static thing => (long)Math.Pow(3, Math.Max(0, thing.ItemLevel - 1)));

    protected static IEnumerable<MatchObjectDefinition> OnBoard(CategoryID category) =>
        DrawnObject.CategoryObjects.GetValueOrDefault(category)?.Where(static it => it && !it.IsIcon).Select(static it => it.Definition) ?? [];

    protected void CheckRequired()
    {
        if (RequiredDiscovery != "" && RequireDiscoveryOf is null) EngineLog.Error($"Shop data has a bad entry in _Required Discovery_ of: {RequiredDiscovery}");
    }

    /// <summary>Whatever it grows by, a price never ends below nothing.</summary>
    protected static int ToPrice(long cost) => (int)Math.Clamp(cost, 0, int.MaxValue);

    /// <summary>As shops show it: what can be had or opened, and then what is still to come. A card keeps its place when it is opened.</summary>
    public static List<T> Sort<T>(IEnumerable<T> offers) where T : ShopOffer =>
        [.. offers.OrderBy(static it => it.Locked).ThenBy(static it => it.Locked ? it.StarsToUnlock : it.order)];
}
