/*
 * Maps the column titles of the goals sheet to a Goal's fields; GoalManager.LoadGoals passes each
 * row to Columns.Read. Plain cells are written through a ref to the field, while enum cells need a
 * setter that parses them.
 */
using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

public sealed partial class Goal
{
    public static readonly SheetColumns<Goal> Columns = new()
    {
        { "Level ID", g => ref g.LevelID, Required },
        { "Goal ID", g => ref g.LocalID, Required },
        { "Key - Text", g => ref g.m_locKey_text },
        { "Object Target Prefab Name", g => ref g.PrefabName },
        { "Count", g => ref g.TimesToComplete, Filled },
        { "Skip Cost", g => ref g.SkipCost },
        { "Objective Type", (g, cell) => g.GoalType = cell.Enum<GameActionTypeID>(), Required },
        { "Chain", (g, cell) => g.ChainID = cell.Enum<GoalChainID>(), Filled },
        { "Fog Group", (g, cell) => g.FogGroup = cell.Enum<FogGroupID>(), Filled },
    };
}
