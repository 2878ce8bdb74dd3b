namespace Corvalis.Brambleton;

public sealed partial class Game
{
    /// <summary>How many cells each land has that is for sale, by its picture's name: the land's own, and its level's.</summary>
    public static Dictionary<string, int> PremiumLandCellCountDics { get; private set; } = new()
    {
        [$"Premium Land 0_{Consts.LEVEL_HOME}"] = 10,
        [$"Premium Land 1_{Consts.LEVEL_HOME}"] = 46,
        [$"Premium Land 2_{Consts.LEVEL_HOME}"] = 20,
        [$"Premium Land 3_{Consts.LEVEL_HOME}"] = 30,
        [$"{GameActionTypeID.GemLand1}_{Consts.LEVEL_HOME}"] = 15,
        [$"{GameActionTypeID.IslandPremiumLand1}_{Consts.LEVEL_ISLAND}"] = 20,
        [$"{GameActionTypeID.IslandPremiumLand2}_{Consts.LEVEL_ISLAND}"] = 33,
        [$"{GameActionTypeID.IslandGemLand1}_{Consts.LEVEL_ISLAND}"] = 11,
        [$"{GameActionTypeID.IslandGemLand2}_{Consts.LEVEL_ISLAND}"] = 16,
    };
}
