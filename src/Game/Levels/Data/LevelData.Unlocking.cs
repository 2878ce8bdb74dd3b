/*
 * Links levels to those they unlock and decides from these links whether a level is open.
 * PostLoadProcess turns the ids from the sheet into Children and Parents, and IsUnLock then looks
 * at the parents.
 */
namespace Corvalis.Brambleton;

public sealed partial class LevelData
{
    string[] m_levelUnlockIDs = [];

    /// <summary>Levels that open once this one is won.</summary>
    public List<LevelData> Children { get; } = [];

    public List<LevelData> Parents { get; } = [];

    public List<string> UnlockIDs => [.. m_levelUnlockIDs];

    /// <summary>
    /// One won parent is enough, and a parent that is merely open doesn't count. Only a challenge
    /// goes on to ask its paired level.
    /// </summary>
    public bool IsUnLock =>
        StartsVisible || EverCompleted || Parents.Any(parent => parent.EverCompleted) || IsChallenge && IsPairedLevelUnlocked;

    /// <summary>A challenge opens with the level that it goes with.</summary>
    bool IsPairedLevelUnlocked =>
        LevelDataManager.LevelIndexInfoDict.TryGetValue(LevelIndex, out var ids)
        && LevelDataManager.LevelData.GetValueOrDefault(ids.ActiveLevel) is { IsUnLock: true };

    /// <summary>Links the levels, once all of them are there.</summary>
    public void PostLoadProcess()
    {
        // This only reports; the level is linked all the same.
        if (FreeRewardEgg is not null && (EliteReward_Nest is null || ExaltedReward_Nest is null))
            EngineLog.Error($"Level {LevelID} Has rewards, but not all the Elite / Exalted Egg Nest Rewards are set.");
        foreach (string id in m_levelUnlockIDs)
        {
            if (LevelDataManager.LevelData.TryGetValue(id, out var child))
            {
                Children.Add(child);
                // The link is written into the other level, too, so Parents is complete only after
                // every level has had its turn. A second run would enter each link twice.
                child.Parents.Add(this);
            }
            else
            {
                EngineLog.Error($"Level Data for level {LevelID} specifies a Level Unlock that is not a valid ID: {id}");
            }
        }
    }
}
