/*
 * Draws by chance how many eggs an event drops, what an egg contains and what a full bank adds.
 * Init reads the three sheets into lists, and each draw fills a fresh ChanceBag from the rows that
 * apply. Until Init has run the lists are empty, and an event drops no eggs. Nothing is put into
 * the bank here: callers get names and counts, and pass them on to QVEggBankManager or into a
 * chest.
 */
using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>When eggs for the bank drop, and what is in them.</summary>
public static class QVEggBankItemDropManager
{
    static List<EggBankDropRate> _dropRates = [];
    static List<EggBankContent> _contents = [];
    static List<EggBankMystery> _mysteries = [];

    /// <summary>What may be in a mystery, how likely beside the others, and how much of it.</summary>
    public static IEnumerable<(string PrefabName, int Weight, RangeI Count)> Mysteries =>
        _mysteries.Select(static it => (it.PrefabName, it.Weight, new RangeI(it.MinDrops, it.MaxDrops)));

    public static void Init()
    {
        // ReadEvent turns an unknown event name into None, so a misspelt row is left out here and
        // the others still count.
        _dropRates = [.. EggBankDropRate.Columns.ReadAll("EggBank_DropRates").Where(static it => it.Event != QVEggBankItemDropEvent.None)];
        _contents = [.. EggBankContent.Columns.ReadAll("EggBank_EggContent")];
        _mysteries = [.. EggBankMystery.Columns.ReadAll("EggBank_MysteryItems")];
    }

    /// <returns>As many eggs as drop now.</returns>
    public static List<string> TrySpawnEggBankItems(QVEggBankItemDropEvent dropEvent) =>
        [.. Enumerable.Repeat(QVEggBankItemDefinition.InitialEgg, GetSpawnedEggCount(dropEvent))];

    /// <summary>What is left of the chances is that of none.</summary>
    public static int GetSpawnedEggCount(QVEggBankItemDropEvent dropEvent)
    {
        var rates = _dropRates.FindAll(it => it.Event == dropEvent);
        // Chances are shares of 1. With 0.5 for one egg and 0.2 for two, 0.3 is left for none. An
        // event without rows has a rest of 1, and so drops nothing.
        float rest = 1 - rates.Sum(static it => it.Chance);
        if (rest < 0) EngineLog.Notice($"Check drop egg chances for event {dropEvent}. It appears to be more then 100% in total");
        var bag = new ChanceBag<int>();
        foreach (var rate in rates) bag.Add(rate.Count, rate.Chance);
        // A rest of zero or less adds no entry for none. When the chances sum to 1.2, that is only
        // logged, and the draw goes on among the rows.
        if (rest > 0) bag.Add(0, rest);
        return bag.Random();
    }

    /// <summary>The template of what is in an egg: a copy of another egg in the bank, a certain thing, or anything of some categories.</summary>
    public static string? DrawContent(EggContentSlot slot)
    {
        var bag = new ChanceBag<EggBankContent>();
        foreach (var content in _contents)
            if (content.Slot == slot) bag.Add(content, content.Chance);
        if (bag.Random() is not { } drawn) return null;
        // The copied name can be that of an unopened or undecided egg too, which is why
        // QVDecisionEggManager draws again on such names. An empty bank gives null, and the row's
        // Type is used instead.
        if (drawn.IsDupe && QVEggBankManager.GetRandomEggName() is { } copied) return copied;
        // A template of exactly this name goes first; only otherwise is the text read as a list of
        // categories.
        if (MatchObjectDefinition.ContainsKey(drawn.Type)) return drawn.Type;
        // Categories are separated by commas, and spaces around them don't matter. A name that
        // isn't a category becomes NONE and doesn't stop the others.
        var categories = drawn.Type.Split(',', StringSplitOptions.TrimEntries).Select(static name => Enum.TryParse<CategoryID>(name, out var category) ? category : CategoryID.NONE).ToList();
        // One matching category is enough, so two categories widen the choice and don't narrow it.
        var fitting = MatchObjectDefinition.Definitions.Values.Where(it => categories.Exists(it.HasCategory)).ToList();
        return fitting.Count == 0 ? null : fitting.Random().PrefabName;
    }

    /// <returns>Null when there are none.</returns>
    public static (string PrefabName, int Count)? GetRandomMysteryEggLoot()
    {
        var bag = new ChanceBag<EggBankMystery>();
        foreach (var mystery in _mysteries) bag.Add(mystery, mystery.Weight);
        // The row is drawn by weight first, and only then the amount from its own range.
        return bag.Random() is { } drawn ? (drawn.PrefabName, new RangeI(drawn.MinDrops, drawn.MaxDrops).Random()) : null;
    }

    [Sheet("EggBank_DropRates")]
    sealed class EggBankDropRate
    {
        public static readonly SheetColumns<EggBankDropRate> Columns = new()
        {
            { "Event", (d, cell) => d.Event = ReadEvent(cell.String), Required },
            { "Chance", d => ref d.Chance, Required },
            { "Count", d => ref d.Count, Required },
        };

        public QVEggBankItemDropEvent Event;
        public float Chance;
        public int Count;

        static QVEggBankItemDropEvent ReadEvent(string name)
        {
            // Enum names have no spaces, so these are taken out first: "Daily Chest" is read as
            // DailyChest.
            if (Enum.TryParse<QVEggBankItemDropEvent>(name.Replace(" ", ""), out var found)) return found;
            EngineLog.Notice($"Parsing egg bank drop chances: event {name} not recognized!");
            return QVEggBankItemDropEvent.None;
        }
    }

    [Sheet("EggBank_EggContent")]
    sealed class EggBankContent
    {
        /// <summary>
        /// Colons are removed from the slot, so "Decision:1" is read as Decision1. An unreadable
        /// slot becomes None, and its row is not drawn for the other slots. Only the exact text
        /// "Dupe" makes a row a copy.
        /// </summary>
        public static readonly SheetColumns<EggBankContent> Columns = new()
        {
            { "Slot", (d, cell) => d.Slot = Enum.TryParse<EggContentSlot>(cell.String.Replace(":", ""), out var slot) ? slot : EggContentSlot.None, Required },
            { "Type", d => ref d.Type, Required },
            { "Misc", (d, cell) => d.IsDupe = cell.String == "Dupe", Required },
            { "Chance", d => ref d.Chance, Required },
        };

        public EggContentSlot Slot;

        /// <summary>A template, or categories.</summary>
        public string Type = "";
        /// <summary>
        /// Such a row still needs a Type, for when the bank has no egg to copy.
        /// </summary>
        public bool IsDupe;
        public float Chance;
    }

    [Sheet("EggBank_MysteryItems")]
    sealed class EggBankMystery
    {
        public static readonly SheetColumns<EggBankMystery> Columns = new()
        {
            { "Save ID", d => ref d.SaveId, Required },
            { "Prefab ID", d => ref d.PrefabName, Required },
            { "Weight", d => ref d.Weight, Required },
            { "Min Drops", d => ref d.MinDrops, Required },
            { "Max Drops", d => ref d.MaxDrops, Required },
        };

        public string SaveId = "";
        public string PrefabName = "";
        /// <summary>
        /// Measured against the weights of the other rows, so the sum need not be 1, unlike the
        /// drop chances.
        /// </summary>
        public int Weight;
        public int MinDrops;
        public int MaxDrops;
    }
}

/// <summary>What lets eggs for the bank drop.</summary>
public enum QVEggBankItemDropEvent
{
    None,
    DailyChest,
    Duzo,
}

/// <summary>Whose content is drawn: that of an egg that was just opened, or one of three to choose from.</summary>
public enum EggContentSlot
{
    None,
    Unopened,
    Decision1,
    Decision2,
    Decision3,
}
