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
            }
    }

    /// <summary>A player may move between the tests: what he has won in one form, he has won in the other.</summary>
    /// <param name="isChallenge">Else stars count only where goals give some.</param>
    static void KeepInStep(string id, string idB, bool isChallenge)
    {
        if (!LevelData.TryGetValue(id, out var level) || !LevelData.TryGetValue(idB, out var levelB)) return;
        if (level.TimesWon == levelB.TimesWon) return;
        var (behind, ahead) = level.TimesWon < levelB.TimesWon ? (level, levelB) : (levelB, level);
        behind.InitWithSaveFileData(ahead.GetSaveDataObject());
        if (!isChallenge && behind.GoalRewardPrefab == "") behind.MaxStarsAchieved = 0;
        QVSaveLoad.SaveLevelStats(behind.GetSaveDataObject(), behind.LevelID);
    }
}
