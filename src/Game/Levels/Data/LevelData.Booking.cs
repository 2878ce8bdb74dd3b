/*
 * Enters a win into a level's records and gathers the rewards earned by repeated wins. CountWin
 * leads through it: progress first, then the win count, the records and the reports. Several steps
 * depend on TimesWon having been raised already, so their order must be kept.
 */
namespace Corvalis.Brambleton;

/// <remarks>What a win is entered as.</remarks>
public sealed partial class LevelData
{
    /// <summary>What the publisher hears once of each player.</summary>
    static readonly (int Level, string Event, string Key)[] Marks =
    [
        (2, "user_unlock_level_3", Consts.TrackEvent_UnlockLevel3),
        (6, "user_unlock_level_7", Consts.TrackEvent_UnlockLevel7),
        (10, "user_unlock_level_11", Consts.TrackEvent_UnlockLevel11),
    ];

    static string? LessonOf(int level) => level switch
    {
        2 => "teach13_complete_level2",
        3 => "teach14_complete_level3",
        4 => "teach15_complete_level4",
        _ => null,
    };

    /// <param name="seconds">How long it took.</param>
    /// <returns>What the player gets for having won so often; mostly nothing.</returns>
    public List<string> CountWin(int points, float seconds)
    {
        List<string> rewards = [];
        // Cleared so that the reward of an earlier win isn't taken for one of this win.
        RewardPrefabNameEarned = "";
        TakeProgressReward(rewards);
        TimesWon++;
        TimesExitedWithoutEnd = 0;
        CountFirstLevel();
        GameActionHandler.RegisterCount(GameActionTypeID.Win);
        Feature.Tell(it => it.OnWon(this));
        // Both calls may pay out; the list then has two names, while RewardPrefabNameEarned keeps
        // the last.
        if (TimesWon == 1) TakeProgressReward(rewards); // the first win counts twice
        HighScore = Math.Max(HighScore, points);
        // A time of 0 or less means that none is recorded yet, so any first time is taken.
        if (BestTime <= 0 || seconds < BestTime) BestTime = seconds;
        Report();
        return rewards;
    }

    /// <summary>The first level is won in both of its forms.</summary>
    void CountFirstLevel()
    {
        bool isB = LevelManager.Level_BTest && LevelID == Consts.LEVEL_START_1B;
        // Only the win count is carried over, not points, time or rewards.
        if (isB && LevelDataManager.LevelData.TryGetValue(Consts.LEVEL_START_1, out var other)) other.TimesWon++;
    }

    void TakeProgressReward(List<string> rewards)
    {
        if (IsChallenge || !HasProgressRewards) return;
        // More than 1 means that this win isn't the last one needed, so it is only counted.
        if (GetWinsNeededForNextReward() > 1)
        {
            TimesWonSinceLastReward++;
            return;
        }
        rewards.Add(RewardPrefabNameEarned = GetProgressRewardPrefabName());
        TimesWonSinceLastReward = 0;
        NumProgressRewardsCollected++;
    }

    void Report()
    {
        foreach (var (level, name, key) in Marks)
        {
            // The stored 1 outlasts the session, so winning level 2 again reports nothing.
            if (level != LevelIndex || Prefs.GetInt(key) != 0) continue;
            Prefs.SetInt(key, 1);
            QVAnalyticsHelper.FirebaseTrackEvent(name);
        }
        if (TimesWon == 1 && LessonOf(LevelIndex) is { } lesson) QVAnalyticsHelper.FirebaseTrackEvent(lesson);
    }
}
