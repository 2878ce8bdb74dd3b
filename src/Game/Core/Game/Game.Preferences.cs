namespace Corvalis.Brambleton;

/// <summary>What the player has chosen. It is saved with the settings.</summary>
public partial class Game
{
    public static bool TutorialOn { get; set; } = true;

    /// <summary>At home, creatures look for work by themselves.</summary>
    public static bool CampAutonomyOn { get; set; } = true;

    /// <summary>At home, a merge starts only when something is dropped onto its like.</summary>
    public static bool CampMergeRequiresOverlapToInitiate { get; set; }

    /// <summary>At home, what a merge has made may merge on by itself.</summary>
    public static bool CampAllowChainReactions { get; set; } = true;

    /// <summary>At home, creatures and eggs merge only in groups of five.</summary>
    public static bool PreferDragonMerge5 { get; set; }

    public static bool Event_CampMergeRequiresOverlapToInitiate { get; set; }

    public static bool Event_CampAllowChainReactions { get; set; } = true;

    public static bool Event_PreferDragonMerge5 { get; set; }

    /// <summary>Gifts come by ship instead of straight onto the board.</summary>
    public static bool GoodsShipOn { get; set; } = true;

    /// <summary>Objects whose tap can't be taken back ask first.</summary>
    public static bool TapConfirmSettingOn { get; set; } = true;

    public static bool NoPurchaseModeOn { get; set; }

    public static bool CanMakePurchase => !NoPurchaseModeOn && !BrambletonAppConfig.CHILD_MODE_ON;

    /// <summary>The camera stays where it is.</summary>
    public static bool ScrollLock_SavedState { get; set; }

    /// <summary>Score puzzles fit on the screen, so nobody scrolls there.</summary>
    public static bool ScrollLockActive
    {
        get => ScrollLock_SavedState || InAnEventArea_Type2_ScorePuzzle;
        set => ScrollLock_SavedState = value;
    }

    public static bool ShowingObjectInfoBar { get; set; } = true;

    /// <summary>Of the account that the player has linked; empty without one.</summary>
    public static string GoogleID { get; set; } = "";

    public static string FacebookID { get; set; } = "";

    public static bool OverWriteCloudSaveData { get; set; }
}
