namespace Corvalis.Brambleton;

/// <remarks>Where the levels stand among the pages, and how a level and its B form keep in step.</remarks>
public static partial class LevelDataManager
{
    static void SetLevelPageAndBtnIndexData()
    {
        int index = 1;
        foreach (var (number, page) in LevelPageDataDict)
            for (int button = 1; button <= page.PageCapacity; button++, index++)
            {
                if (!LevelIndexInfoDict.TryGetValue(index, out var ids)) return;
                foreach (string id in ids.All)
                    if (LevelData.TryGetValue(id, out var level)) (level.LevelPageIndex, level.LevelPageBtnIndex) = (number, button);
                KeepInStep(ids.Challenge, ids.ChallengeB, isChallenge: true);
                KeepInStep(ids.Level, ids.LevelB, isChallenge: false);
                if (ids.Level == Consts.LEVEL_Grasslands_2) TakeOverFormerChallenge(ids.LevelB);
            }
    }

    /// <summary>A player may move between the tests: what he has won in one form, he has won in the other.</summary>
    /// <param name="isChallenge">Else stars count only where goals give some.</param>
    static void KeepInStep(string id, string idB, bool isChallenge)
    {
        if (!LevelData.TryGetValue(id, out var level) || !LevelData.TryGetValue(idB, out var levelB)) return;
        if (level.TimesWon == levelB.TimesWon) return;
        var (behind, ahead) = level.TimesWon < levelB.TimesWon ? (level, levelB) : (levelB, level);
        TakeOver(behind, ahead.GetSaveDataObject(), stars: isChallenge || behind.GoalRewardPrefab != "" ? ahead.MaxStarsAchieved : 0);
    }

    /// <summary>The first challenge stood somewhere else once. Who has won it there has done this level, too.</summary>
    static void TakeOverFormerChallenge(string idB)
    {
        if (LevelData.GetValueOrDefault(idB) is not { EverCompleted: false } level) return;
        if (QVSaveLoad.LoadLevelStats(Consts.LEVEL_START_4_CHALLENGE_OLD) is { m_timesWon: > 0 } former) TakeOver(level, former, level.MaxStarsAchieved);
    }

    static void TakeOver(LevelData level, SaveData_LevelStats stats, int stars)
    {
        level.InitWithSaveFileData(stats);
        level.MaxStarsAchieved = stars;
        QVSaveLoad.SaveLevelStats(level.GetSaveDataObject(), level.LevelID);
    }
}
