namespace Corvalis.Brambleton;

/// <remarks>Which levels are open, and which is the next to play.</remarks>
public static partial class LevelManager
{
    /// <summary>A challenge that was won so often is the plain level again.</summary>
    public const int WinsOfChallenge = 3;

    /// <summary>As it was when the player came home.</summary>
    public static CreateLevelData? unlockLevelData { get; private set; }

    /// <summary>The player is home: he may have won new levels.</summary>
    public static void OnEnterCamp() => unlockLevelData = GetUnlockLevelData();

    /// <summary>The last level in order that the player may enter.</summary>
    public static int TryGetUnLockMaxLevel() => (unlockLevelData ??= GetUnlockLevelData()).maxUnlockLevelIndex;

    public static CreateLevelData GetUnlockLevelData() => new();

    /// <summary>The form in which a numbered level is played now: the B levels for those who get them, and a challenge until it was won three times.</summary>
    public static LevelData? GetActiveLevelData(int index)
    {
        if (!LevelDataManager.LevelIndexInfoDict.TryGetValue(index, out var ids))
        {
            EngineLog.Error($"cannot find levelIndex in OnlyLevelDataDict:{index}");
            return null;
        }
        var challenge = LevelDataManager.LevelData.GetValueOrDefault(ids.ActiveChallenge);
        bool isChallenge = challenge is { TimesWon: < WinsOfChallenge };
        var active = isChallenge ? challenge : LevelDataManager.LevelData.GetValueOrDefault(ids.ActiveLevel);
        if (active is null) return null;
        active.trackEventLevelID = isChallenge ? $"{index}_{active.TimesWon + 1}" : $"{index}";
        active.levelIdxForTutor = index;
        return active;
    }

    /// <summary>Whether a numbered level, or the challenge in its place, was ever won.</summary>
    public static bool WasAnyFormWon(int index) =>
        LevelDataManager.LevelIndexInfoDict[index] is var ids && (LevelDataManager.WasWon(ids.ActiveLevel) || LevelDataManager.WasWon(ids.ActiveChallenge));

    /// <summary>How many stars a level's button has room for.</summary>
    public static int GetDisplayStarsNum(LevelData? level) => level is null ? 0 : level.IsChallenge ? WinsOfChallenge : level.ActiveStarGoals.Count;

    /// <summary>How far the player has come up the hill.</summary>
    public sealed class CreateLevelData
    {
        public CreateLevelData()
        {
            foreach (int index in LevelDataManager.LevelIndexInfoDict.Keys.Order())
                if (GetActiveLevelData(index) is { } level) Add(index, level);
        }

        public int minUnlockLevelIndex { get; private set; } = 1;
        public int maxUnlockLevelIndex { get; private set; } = 1;
        public LevelData? maxLevelData { get; private set; }

        /// <summary>The next level to play: the first open one that was never won; the largest number when there is none.</summary>
        public int maxCanPlayLevelIndex { get; private set; } = int.MaxValue;

        public int minLevelPageIndex => 1;
        public int maxLevelPageIndex { get; private set; } = 1;

        /// <summary>The levels of each page, in their order.</summary>
        public Dictionary<int, List<LevelData>> unlockLevelDataDict_ByPageIndex { get; } = [];

        void Add(int index, LevelData level)
        {
            maxLevelPageIndex = level.LevelPageIndex;
            if (!unlockLevelDataDict_ByPageIndex.TryGetValue(level.LevelPageIndex, out var page)) unlockLevelDataDict_ByPageIndex[level.LevelPageIndex] = page = [];
            page.Add(level);
            if (!level.IsUnLock) return;
            minUnlockLevelIndex = Math.Min(minUnlockLevelIndex, index);
            maxUnlockLevelIndex = Math.Max(maxUnlockLevelIndex, index);
            if (index < maxCanPlayLevelIndex && !WasAnyFormWon(index)) maxCanPlayLevelIndex = index;
            if (maxLevelData is null || index >= maxUnlockLevelIndex) maxLevelData = level;
        }
    }
}
