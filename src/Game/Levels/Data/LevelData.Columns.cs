/*
 * Binds the headings of the level sheet to the members of LevelData, so that a row can be read
 * into one level. Plain columns hand out a ref to the field that takes the cell; the others run a
 * small action that converts, inverts, limits or looks up the value first. Columns that need more
 * than one expression go to the static readers below the table, and times and scores go through
 * AddTime and SetScore, which leave a home area's targets alone. Some actions read what other
 * columns have set, so the order of the entries matters.
 */
using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

public sealed partial class LevelData
{
    /// <summary>
    /// LevelID has to be set before Energy Cost, which looks its cost up by it, and IsAHomeArea
    /// before the sound, time and score columns, which ask for it. Start X replaces the whole
    /// camera tuple, so its nested columns must come after it: 12, then Y 5 and Zoom 8, gives (12,
    /// 5, 8), while X coming last would leave (12, 0, 0). "Don't Save?" is stored inverted in
    /// Saves, "Disable Map Tufts" asks only whether the cell has a value, and FirstDropCount turns
    /// 0 or less into 1. Rewards numbered 1 to 3 go to ChallengeData 0 to 2.
    /// </summary>
    public static readonly SheetColumns<LevelData> Columns = new()
    {
        { "Level ID", d => ref d.LevelID, Required },
        { "Ver", d => ref d.MapVersion },
        { "Chain #", d => ref d.LevelChainNumber },
        { "Key - Banner", d => ref d.m_locKey_levelBanner },
        { "Key - Map Name Override", d => ref d.m_locKey_nameOnMapOverride },
        { "Is a Home Area", d => ref d.IsAHomeArea },
        { "Event Type", (d, cell) => d.EventType = (EventTypeID)cell.Int32, Filled },
        { "Challenge?", d => ref d.IsChallenge },
        { "Secret?", d => ref d.IsSecret },
        { "Test?", d => ref d.IsTest },
        { "Don't Save?", (d, cell) => d.Saves = !cell.Bool },
        { "Starts Visible", d => ref d.StartsVisible },
        { "LevelUnlocks", (d, cell) => d.m_levelUnlockIDs = cell.StringArray ?? [] },

        { "Level Completion: Prefab Needed", d => ref d.LevelCompletion_PrefabName },
        { "Level Completion: Prefab Count", d => ref d.LevelCompletion_PrefabAmount },
        { "Level Completion: Asleep", d => ref d.IsWonByWaking },
        { "Energy Cost", (d, cell) => d.EnergyCost = ChaliceTestManager.GetChaliceCostForLevel(d.LevelID, cell.Int32) },
        { "Tome Tip", d => ref d.TomeTipID },
        { "Show Arrow on Tome Tip", d => ref d.ShowArrowOnTomeTip },
        { "Level Start Tip", d => ref d.LevelStartTipID },
        { "Devodav Tower ID", d => ref d.DevodavTowerID },
        { "Enemy Scenario ID", d => ref d.EnemyScenarioID },
        { "Shop Tags", (d, cell) => d.ShopTags = cell.StringArray ?? [] },
        { "Disable Map Tufts", (d, cell) => d.MapTuftDisabled = cell.HasValue },
        { "Disable Creation Loot?", d => ref d.CreationLootDisabled, Filled },
        { "Light", d => ref d.Light },
        { "Music", d => ref d.MusicTrackIndex },
        { "Level Complete Sound Index", ReadSoundIndex, Filled },

        { "Good Mins", (d, cell) => d.AddTime(ref d.TimeTarget_Good, cell, 60) },
        { "Good Secs", (d, cell) => d.AddTime(ref d.TimeTarget_Good, cell) },
        { "Great Mins", (d, cell) => d.AddTime(ref d.TimeTarget_Great, cell, 60) },
        { "Great Secs", (d, cell) => d.AddTime(ref d.TimeTarget_Great, cell) },
        { "Epic Mins", (d, cell) => d.AddTime(ref d.TimeTarget_Epic, cell, 60) },
        { "Epic Secs", (d, cell) => d.AddTime(ref d.TimeTarget_Epic, cell) },
        { "v1 Mins", (d, cell) => d.AddTime(ref d.TimeTarget_V1, cell, 60) },
        { "v1 Secs", (d, cell) => d.AddTime(ref d.TimeTarget_V1, cell) },
        { "Good Score", (d, cell) => d.SetScore(ref d.ScoreTarget_Good, cell) },
        { "Great Score", (d, cell) => d.SetScore(ref d.ScoreTarget_Great, cell) },
        { "Epic Score", (d, cell) => d.SetScore(ref d.ScoreTarget_Epic, cell) },

        { "Challenge Reward 1", static (d, cell) => d.ChallengeData[0].Reward = FindObject(cell.String), Filled },
        { "Reward Dupe Cost Gems 1", static (d, cell) => d.ChallengeData[0].RewardDupeCostGems = cell.Int32 },
        { "Challenge Reward 2", static (d, cell) => d.ChallengeData[1].Reward = FindObject(cell.String), Filled },
        { "Reward Dupe Cost Gems 2", static (d, cell) => d.ChallengeData[1].RewardDupeCostGems = cell.Int32 },
        { "Challenge Reward 3", static (d, cell) => d.ChallengeData[2].Reward = FindObject(cell.String), Filled },
        { "Reward Dupe Cost Gems 3", static (d, cell) => d.ChallengeData[2].RewardDupeCostGems = cell.Int32 },
        { "v1 Reward", static (d, cell) => d.ChallengeData_Version1.Reward = FindObject(cell.String), Filled },
        { "v1 Dupe Cost", static (d, cell) => d.ChallengeData_Version1.RewardDupeCostGems = cell.Int32 },
        { "Challenge Secs Inc", d => ref d.ChallengeTimeLimitSecondsPurchase, Filled },
        { WindLoot.Columns, static d => d.WindLootData ??= new(), static row => row.HasColumn("Wind Loot") && row["Wind Loot"].HasValue },

        { "Start X", (d, cell) => d.StartCameraVars = (cell.Float, 0, 0), Filled, new()
            {
                { "Start Y", (d, cell) => d.StartCameraVars = d.StartCameraVars.GetValueOrDefault() with { Y = cell.Float }, Required },
                { "Zoom 16x9", (d, cell) => d.StartCameraVars = d.StartCameraVars.GetValueOrDefault() with { Zoom = cell.Float }, Required },
                { "Zoom 4x3", d => ref d.StartZoom4x3Override },
            }
        },

        { "Level Loot Prefix", d => ref d.LevelLootPrefix },
        { "Goal Reward Prefab", d => ref d.GoalRewardPrefab },
        { "Timed Chest Prefix", ReadTimedChests, Filled },
        { "Basic Reward Egg", (d, cell) => d.FreeRewardEgg = FindObject(cell.String), Filled },
        { "Rare Reward Egg", (d, cell) => d.RareRewardEgg = FindObject(cell.String), Filled },
        { "Free Coin 1", (d, cell) => d.FreeCoin1 = FindObject(cell.String), Filled },
        { "Free Coin Count Range", (d, cell) => d.FreeCoin_CountRange = cell.RangeI, Filled },
        { "Free Reward Chance 1", (d, cell) => d.FreeReward_Chance1 = FindObject(cell.String), Filled },
        { "Free Reward Chance 2", (d, cell) => d.FreeReward_Chance2 = FindObject(cell.String), Filled },
        { "FirstDropReward", (d, cell) => d.FirstDropReward = FindObject(cell.String), Filled },
        { "FirstDropCount", (d, cell) => d.FirstDropRewardCount = Math.Max(cell.Int32, 1) },
        { "Premium Loot", (d, cell) => d.PremiumReward = FindObject(cell.String), Filled, new() { { "Premium Loot Chance", d => ref d.PremiumRewardChance } } },
        { "Elite Reward: Egg Nest", (d, cell) => d.EliteReward_Nest = FindObject(cell.String), Filled },
        { "Exalted Reward: Egg Nest", (d, cell) => d.ExaltedReward_Nest = FindObject(cell.String), Filled },
        { "Max Free Loot", d => ref d.MaxFreeLoot },
        { "Progress Reward 1", d => ref d.LevelProgressReward1 },
    };

    /// <summary>
    /// Takes only the numbers that PlayLevelCompleteSound tells apart. The error names the level by
    /// LevelBanner, which is empty until the banner key has been read.
    /// </summary>
    static void ReadSoundIndex(LevelData data, ExcelCell cell)
    {
        // A number outside 1 to 5, say 7, leaves the index as it was, which is 1 on a new level. A
        // home area gets no error for it.
        if (cell.Int32 is >= 1 and <= 5) data.LevelCompleteSoundIndex = cell.Int32;
        else if (!data.IsAHomeArea) EngineLog.Error($"Unsupported Level Complete Music Index: {cell}, in level titled: {data.LevelBanner}");
    }

    /// <summary>
    /// Builds the chest names from one prefix. Where this doesn't run, both arrays stay null, and
    /// HasTimedChests takes that null to mean that the level has none.
    /// </summary>
    static void ReadTimedChests(LevelData data, ExcelCell cell)
    {
        // Range takes a start and a count, so the sizes are 1, 2 and 3: the prefix "Chest" gives
        // ChestT1, ChestT2 and ChestT3.
        data.TimedChests_BasicSize = [.. Enumerable.Range(1, 3).Select(size => $"{cell}T{size}")];
        // Made from the basic names, which therefore have to be there first; the same index is the
        // same size in both arrays, as with ChestT2 and ChestT2_Big.
        data.TimedChests_BigSize = [.. data.TimedChests_BasicSize.Select(name => $"{name}_Big")];
    }

    /// <summary>Nobody plays at home against the clock.</summary>
    void AddTime(ref float target, ExcelCell cell, float seconds = 1)
    {
        // Adds rather than sets, since minutes and seconds are two columns of one target: 2 and 30
        // make 2 * 60 + 30 = 150 seconds, whichever comes first. Reading a row twice into the same
        // level would double its times.
        if (!IsAHomeArea) target += cell.Float * seconds;
    }

    /// <summary>
    /// Unlike a time, a score has one column to itself, so it overwrites the target and may be read
    /// again without harm.
    /// </summary>
    void SetScore(ref int target, ExcelCell cell)
    {
        if (!IsAHomeArea) target = cell.Int32;
    }
}
