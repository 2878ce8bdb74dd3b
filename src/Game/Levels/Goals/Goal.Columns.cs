/*
 * Maps the goals sheet to a Goal's fields, by ref where the cell fits as it is, and by a setter
 * where it has to be parsed or adjusted.
 */
using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

public sealed partial class Goal
{
    /// <summary>
    /// Count is raised to at least 1, or a goal would be done before anything happened. The sheet
    /// numbers stars from 1 and the field from 0: 1 becomes 0, and 0 becomes -1, which
    /// GetNormalRewardPrefab passes over.
    /// </summary>
    public static readonly SheetColumns<Goal> Columns = new()
    {
        { "Level ID", g => ref g.LevelID, Required },
        { "Goal ID", g => ref g.LocalID, Required },
        { "Key - Text", g => ref g.m_locKey_text, Required },
        { "Key - Help", g => ref g.m_locKey_helpText, Required },
        { "Object Target Prefab Name", g => ref g.PrefabName, Required },
        { "Object Target Category", (g, cell) => g.TargetCategory = cell.Enum<CategoryID>(), Filled },
        { "Icon Prefab", g => ref g.IconPrefabName, Required },
        { "Count", (g, cell) => g.TimesToComplete = Math.Max(1, cell.Int32), Filled },
        { "Skip Cost", g => ref g.SkipCostGems },
        { "Bonus Prefab", g => ref g.RewardPrefabName },
        { "Objective Type", (g, cell) => g.GoalType = cell.Enum<GameActionTypeID>(), Required },
        { "Chain", (g, cell) => g.ChainID = cell.Enum<GoalChainID>(), Filled },
        { "Fog Group", (g, cell) => g.FogGroup = cell.Enum<FogGroupID>(), Filled },
        { "Override Star Index", (g, cell) => g.OverrideStarRewardIndex = cell.Int32 - 1, Filled },
    };
}
