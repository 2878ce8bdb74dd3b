namespace Corvalis.Brambleton;

/// <summary>One floor of the forest. All chances are per mille.</summary>
[Sheet(Sheet)]
public sealed class ForestLevelData
{
    public const string Sheet = "Forest_IndexTable";

    /// <summary>The floor's number; the lowest is 1.</summary>
    public int index;

    /// <summary>How many of a thing one gets, and how many with luck.</summary>
    public int defaultDropCount, luckyDropCount;
    public int luckyDropChance;

    /// <summary>Of a second pick, in dew. Only floors that have one are safe.</summary>
    public int extraRewardPrice;

    /// <summary>How the chance of better things grows and falls, and where it ends.</summary>
    public int LuckyRewardChanceUp, LuckyRewardChanceDown, LuckyRewardMaxChance;

    /// <summary>The same for Yawns, on the first walk of a day.</summary>
    public int MonsterChanceUp1, MonsterChanceDown1, MonsterMaxChance1;

    /// <summary>And on all later ones.</summary>
    public int MonsterChanceUp2, MonsterChanceDown2, MonsterMaxChance2;

    /// <summary>The first comes when none of the others does, and stands for those that there aren't.</summary>
    public readonly ForestLoot[] rewardLootList = [.. Enumerable.Repeat(new ForestLoot { chanceNum = 1000 }, 4)];

    public static readonly SheetColumns<ForestLevelData> Columns = Declare();

    public bool IsSafeLevel => extraRewardPrice > 0;

    /// <summary>Draws once. At a chance of nothing it still happens, once in a thousand times.</summary>
    public static bool Happens(int perMille) => Globals.RandomInt(0, 999) <= perMille;

    /// <summary>What a suitcase gives here. The rare things are tried first.</summary>
    /// <param name="luck">The chance of something better.</param>
    /// <param name="excludeIndex">What the floor has given already doesn't come again; -1 for nothing.</param>
    public ForestReward GetReward(ForestType forest, int luck, int excludeIndex)
    {
        int index = 0, last = rewardLootList.Length - 1;
        var (name, isLucky) = ("", false);
        for (int i = 1; i <= last && name == ""; i++)
            if (i != excludeIndex) (name, isLucky) = rewardLootList[index = i].RandReward(luck, force: i == last && excludeIndex == 0);
        if (name == "") (name, isLucky) = rewardLootList[index = 0].RandReward(luck, force: true);
        return new(ForestPrefabConfig.GetForestObjPrefabName(forest, name), Happens(luckyDropChance) ? luckyDropCount : defaultDropCount, index, isLucky);
    }

    static SheetColumns<ForestLevelData> Declare()
    {
        var columns = new SheetColumns<ForestLevelData>
        {
            { "ForestID", floor => ref floor.index, Presence.Required },
            { "DefaultNum", floor => ref floor.defaultDropCount },
            { "LootNum", floor => ref floor.luckyDropCount },
            { "LootNumChance", static (floor, cell) => floor.luckyDropChance = PerMille(cell) },
            { "ChestPrice", floor => ref floor.extraRewardPrice },
            { "RewardChanceUp", static (floor, cell) => floor.LuckyRewardChanceUp = PerMille(cell) },
            { "RewardChanceDown", static (floor, cell) => floor.LuckyRewardChanceDown = PerMille(cell) },
            { "RewardChanceHighest", static (floor, cell) => floor.LuckyRewardMaxChance = PerMille(cell) },
            { "MonsterChanceUp1", static (floor, cell) => floor.MonsterChanceUp1 = PerMille(cell) },
            { "MonsterChanceDown1", static (floor, cell) => floor.MonsterChanceDown1 = PerMille(cell) },
            { "MonsterChanceHighest1", static (floor, cell) => floor.MonsterMaxChance1 = PerMille(cell) },
            { "MonsterChanceUp2", static (floor, cell) => floor.MonsterChanceUp2 = PerMille(cell) },
            { "MonsterChanceDown2", static (floor, cell) => floor.MonsterChanceDown2 = PerMille(cell) },
            { "MonsterChanceHighest2", static (floor, cell) => floor.MonsterMaxChance2 = PerMille(cell) },
        };
        for (int i = 0; i < 4; i++)
        {
            int entry = i;
            var content = new SheetColumns<ForestLevelData>
            {
                { $"Item{i + 1}Loot", (floor, cell) => floor.rewardLootList[entry].loot = cell.String },
                { $"Item{i + 1}LootPlus", (floor, cell) => floor.rewardLootList[entry].lootPlus = cell.String },
            };
            if (i > 0) content.Add($"Item{i + 1}LootChance", (floor, cell) => floor.rewardLootList[entry].chanceNum = PerMille(cell));
            columns.Add($"Item{i + 1}Rarity", (floor, cell) =>
            {
                if (entry > 0) floor.rewardLootList[entry] = new();
                floor.rewardLootList[entry].rarity = cell.Enum<ForestLootRarity>();
            }, Presence.Filled, content);
        }
        return columns;
    }

    static int PerMille(ExcelCell cell) => (int)(cell.Float * 1000);
}

/// <summary>One of the things that a chest may hold: a table or an object, and another one for the lucky.</summary>
public sealed class ForestLoot
{
    public ForestLootRarity rarity;
    public string loot = "", lootPlus = "";
    public int chanceNum;

    /// <summary>Who climbs has seen its best from afar. It gives nothing else.</summary>
    public bool isPromised;

    public string Best => LootTable.GetLoot_CreateIfNecessary(lootPlus).GetAllLoots()[^1];

    /// <returns>No name if it isn't its turn.</returns>
    public (string Name, bool IsLucky) RandReward(int luck, bool force)
    {
        if (!force && !ForestLevelData.Happens(chanceNum)) return ("", false);
        bool isLucky = ForestLevelData.Happens(luck);
        return (GetShowReward(isLucky), isLucky);
    }

    /// <summary>What it might give. It may also be for show only.</summary>
    public string GetShowReward(bool islucky) => isPromised ? Best : LootTable.GetLoot_CreateIfNecessary(islucky ? lootPlus : loot).DropPrefab() ?? "";
}

/// <summary>How rare a chest says that its content is.</summary>
public enum ForestLootRarity
{
    General, Common, Uncommon, Rare, Epic, Legendary, Activity,
}
