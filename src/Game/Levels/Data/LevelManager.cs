namespace Corvalis.Brambleton;

/// <summary>Takes the player into levels, and knows which he may enter.</summary>
public static partial class LevelManager
{
    const string str_LastEnterLevel_LevelIndex = "LastEnterLevel_LevelIndex";
    const string str_LastEnterLevel_maxCanPlayLevelIndex = "LastEnterLevel_maxCanPlayLevelIndex";

    /// <summary>Null before the player has been in a level.</summary>
    public static LastEnterLevelInfo? lastEnterLevelInfo { get; set; }

    /// <summary>Whether the chooser shows what a finished level has brought.</summary>
    public static bool isFinishLevelCB { get; set; }

    /// <summary>Set when a level begins anew: the chooser then shows new levels at once.</summary>
    public static bool isResetLevelCB { get; set; }

    /// <summary>Levels that the chooser has still to reveal, with their buttons.</summary>
    public static List<NewUnlockUIItem> newUnlockItemList { get; private set; } = [];

    /// <summary>Where the player's picture stands on the way up the hill.</summary>
    public static AvatarUIInfo avatarUIInfo { get; private set; } = new();

    /// <summary>The player has won, and hasn't been on the hill since.</summary>
    public static bool HasWonSinceHill { get; set; }

    /// <summary>Opens the level chooser.</summary>
    /// <param name="definition">Null to open it where the player has left it, or with what his last win has brought.</param>
    public static void ShowLevelPanel(ModalChooseLevelDefinition? definition)
    {
        CommonUISystem.Instance.mainPanel.GoalContainer.ShowGoalBtn(-1);
        UIManager.Instance.OpenUIPanel(definition ?? (HasWonSinceHill ? FinishedLevel : new(showAssignLevel: false, "")));
        HasWonSinceHill = false;
    }

    /// <summary>Opens it at the level that the player comes from, with all that is new there.</summary>
    public static void ShowFinishedLevel() => ShowLevelPanel(FinishedLevel);

    static ModalChooseLevelDefinition FinishedLevel => new(showAssignLevel: true, lastEnterLevelInfo?.lastEnterLevelID ?? "", isFinishLevelCB: true);

    /// <summary>Opens it at the first level against the clock that was never won; null when none is open.</summary>
    public static ModalChooseLevelDefinition? OpenChallenge => GetUnlockLevelData().unlockLevelDataDict_ByPageIndex.Values.SelectMany(static page => page)
        .FirstOrDefault(static level => level is { IsChallenge: true, IsUnLock: true, TimesWon: 0 }) is { } challenge ? new(showAssignLevel: true, challenge.LevelID) : null;

    public static int GetLastEnterLevelData_LevelIndex() => Prefs.GetInt(str_LastEnterLevel_LevelIndex, 1);

    /// <summary>The player is in a level: the chooser opens there the next time.</summary>
    public static void SetLastEnterLevelData_LevelIndex(int index) => Prefs.SetInt(str_LastEnterLevel_LevelIndex, index);

    public static int GetLastEnterLevelData_MaxcanPlayIndex() => Prefs.GetInt(str_LastEnterLevel_maxCanPlayLevelIndex, 1);

    public static void SetLastEnterLevelData_MaxCanPlayIndex(int index) => Prefs.SetInt(str_LastEnterLevel_maxCanPlayLevelIndex, index);
}

/// <summary>A level that opens before the player's eyes.</summary>
public readonly record struct NewUnlockUIItem(LevelData levelData, ChooseLevelPageItem chooseLevelPageItem);

/// <summary>The player's picture walks from the level that was the next one to the one that is it now.</summary>
public sealed class AvatarUIInfo
{
    public bool isChange;
    public int oldMaxCanPlayLevelIndex;
    public int newMaxCanPlayLevelIndex;
    public ChooseLevelPageItem? oldChooseLevelPageItem;
    public ChooseLevelPageItem? newChooseLevelPageItem;
}
