using static Corvalis.Brambleton.DiscoveryItemStateID;
using static Corvalis.Brambleton.Menu_ItemsDiscovered;

namespace Corvalis.Brambleton;

/// <summary>A tab of a book. It is there as long as something belongs on it.</summary>
/// <param name="Type">The item type of the chains on it.</param>
sealed record BookTab(int Type, string Picture, string Name);

/// <summary>Home, the island, events and festivals have a book each. All look and work alike; here stands what differs.</summary>
abstract class DiscoveryBook
{
    static readonly DiscoveryBook Event = new OfEvent();
    static readonly DiscoveryBook Festival = new OfFestival();

    public static readonly DiscoveryBook Home = new OfHome();
    public static readonly DiscoveryBook Island = new OfIsland();

    /// <summary>The one that belongs to the place where the player is, the island aside.</summary>
    public static DiscoveryBook OfThisPlace => !Game.InAnEventArea ? Home : Game.InAFestivalArea ? Festival : Event;

    public abstract BookTab[] Tabs { get; }

    /// <summary>The tab that opens when nothing is new.</summary>
    public abstract int FirstTab { get; }

    /// <summary>What was found and not looked up yet, in the order in which it was found.</summary>
    public abstract IEnumerable<MatchObjectDefinition> News { get; }

    /// <summary>What the player gets for each thing that he looks up.</summary>
    public virtual CurrencyID Pay => CurrencyID.Premium;

    /// <summary>The term of what has to be known about the book itself.</summary>
    public virtual string Preface => "";

    public abstract int TabOf(MatchObjectDefinition kind);

    /// <summary>Whether the chain that a kind stands for is in the book just now.</summary>
    public virtual bool Lists(MatchObjectDefinition kind) => true;

    public abstract DiscoveryItemStateID StateOf(MatchObjectDefinition kind);

    /// <summary>Whatever is looked up is paid for once, whenever the game is cut off.</summary>
    /// <returns>False when there is nothing new about it.</returns>
    public bool LookUp(MatchObjectDefinition kind)
    {
        int overflow = 0;
        bool isPaid = Deal.Claim(News.Contains(kind), mark: () => Mark(kind), give: () => overflow = Give());
        if (isPaid && overflow > 0) Currencies.CreateOverflow("Magic_Coin_Overflow", overflow);
        return isPaid;
    }

    /// <summary>Takes it from what is new to what is known.</summary>
    protected abstract void Mark(MatchObjectDefinition kind);

    int Give()
    {
        if (Pay == CurrencyID.Premium) LocalDB.UpdateGemSourceInOneDay(GemSourceFrom.Reward, 1);
        return Currencies.Credit(Pay, 1);
    }

    /// <summary>Home and island know the same things: what is looked up in one book is known in the other.</summary>
    static void MarkInBoth(MatchObjectDefinition kind)
    {
        kind.m_discoveryState = kind.m_islandDiscoveryState = Discovered;
        NewDiscoveryList.RemoveAll(it => it == kind);
        NewIslandDiscoveryList.RemoveAll(it => it == kind);
    }

    sealed class OfHome : DiscoveryBook
    {
        public override BookTab[] Tabs => [Elves, EventElves, IslandElves, Buildings, Resources, Others];

        public override int FirstTab => (int)DiscoveryItemType.Building;

        public override IEnumerable<MatchObjectDefinition> News => NewDiscoveryList;

        public override int TabOf(MatchObjectDefinition kind) => (int)kind.itemType;

        /// <summary>Breeds stay, when the event that they came from is long over.</summary>
        public override bool Lists(MatchObjectDefinition kind) => !kind.IsFestivalEventChainTag
            || kind.itemType is DiscoveryItemType.Elf or DiscoveryItemType.EventElf or DiscoveryItemType.DemonElf;

        public override DiscoveryItemStateID StateOf(MatchObjectDefinition kind) => kind.m_discoveryState;

        protected override void Mark(MatchObjectDefinition kind) => MarkInBoth(kind);
    }

    sealed class OfIsland : DiscoveryBook
    {
        public override BookTab[] Tabs =>
        [
            new((int)IslandDiscoveryItemType.Build2, "1f3d7-fe0f", "UI/Book/Sites"), new((int)IslandDiscoveryItemType.Dig, "26cf-fe0f", "UI/Book/Digs"),
            new((int)IslandDiscoveryItemType.Chest, "1f9f3", "UI/Book/Cases"), new((int)IslandDiscoveryItemType.Res2, "1f334", "UI/Book/Growing"),
        ];

        public override int FirstTab => (int)IslandDiscoveryItemType.Dig;

        public override IEnumerable<MatchObjectDefinition> News => NewIslandDiscoveryList;

        public override int TabOf(MatchObjectDefinition kind) => (int)kind.IslandDiscoveryItemType;

        public override DiscoveryItemStateID StateOf(MatchObjectDefinition kind) => kind.m_islandDiscoveryState;

        protected override void Mark(MatchObjectDefinition kind) => MarkInBoth(kind);
    }

    /// <summary>Ends with its event. It pays in pennies.</summary>
    class OfEvent : DiscoveryBook
    {
        public override BookTab[] Tabs => [Elves, EventElves, Resources, Others];

        public override int FirstTab => (int)DiscoveryItemType.Else;

        public override CurrencyID Pay => CurrencyID.Emblems;

        public override string Preface => "UI/Book/Feast";

        public override IEnumerable<MatchObjectDefinition> News => Waiting.Select(MatchObjectDefinition.GetDefinition).OfType<MatchObjectDefinition>();

        protected virtual List<string> Waiting => NewEventDiscoveryList;

        protected virtual List<string> Known => EventDiscoveryList;

        public override int TabOf(MatchObjectDefinition kind) => (int)kind.itemType;

        public override bool Lists(MatchObjectDefinition kind) => kind.IsEventChain;

        public override DiscoveryItemStateID StateOf(MatchObjectDefinition kind)
        {
            if (kind.Prediscovered || Known.Contains(kind.PrefabName)) return Discovered;
            return Waiting.Contains(kind.PrefabName) ? JustDiscoveredAndUnlockable : Undiscovered;
        }

        protected override void Mark(MatchObjectDefinition kind)
        {
            Waiting.RemoveAll(name => name == kind.PrefabName);
            Known.Add(kind.PrefabName);
            Save();
        }

        protected virtual void Save()
        {
            SaveNewEventDiscoveryList();
            SaveEventDiscoveryList();
        }
    }

    sealed class OfFestival : OfEvent
    {
        protected override List<string> Waiting => NewFestivalDiscoveryList;

        protected override List<string> Known => FestivalDiscoveryList;

        public override bool Lists(MatchObjectDefinition kind) => kind.IsFestivalChain;

        protected override void Save()
        {
            SaveNewFestivalDiscoveryList();
            SaveFestivalDiscoveryList();
        }
    }

    static BookTab Elves => new((int)DiscoveryItemType.Elf, "1f423", "UI/Book/Bramblings");

    static BookTab EventElves => new((int)DiscoveryItemType.EventElf, "1f389", "UI/Book/Guests");

    static BookTab IslandElves => new((int)DiscoveryItemType.DemonElf, "1f3dd-fe0f", "UI/Book/Islanders");

    static BookTab Buildings => new((int)DiscoveryItemType.Building, "1f3e1", "UI/Book/Houses");

    static BookTab Resources => new((int)DiscoveryItemType.Resource, "1f337", "UI/Book/Growing");

    static BookTab Others => new((int)DiscoveryItemType.Else, "1f570-fe0f", "UI/Book/Others");
}
