namespace Corvalis.Brambleton;

/// <summary>Tips that are told once.</summary>
public static partial class TomeTip
{
    /// <summary>Reads a part of the tips, so that the loading bar can move.</summary>
    /// <param name="scriptLoadPercent">How much of them is read.</param>
    [NotBuilt]
    public static void LoadTips(out float scriptLoadPercent) => scriptLoadPercent = 1;

    [NotBuilt]
    public static void CleanUpAfterLoad() { }

    /// <summary>Everything is told again.</summary>
    [NotBuilt]
    public static void ResetAllProgress() { }

    /// <summary>The ids of all that were told.</summary>
    [NotBuilt]
    public static IReadOnlyList<string> TipsShownBefore => [];

    [NotBuilt]
    public static bool AnyTutorialShowing => false;

    [NotBuilt]
    public static SaveData_Tutorial GetSaveDataObject() => new();

    /// <returns>Whether it is shown now.</returns>
    [NotBuilt]
    public static bool ShowGameTip(GameTipTypeID tip) => false;

    [NotBuilt]
    public static bool EverShown(GameTipTypeID tip) => true;

    /// <param name="dialogID">Of one that is told each time.</param>
    [NotBuilt]
    public static bool ShowDialog(string dialogID) => false;

    [NotBuilt]
    public static void HideDialog() { }

    [NotBuilt]
    public static void InitFromSaveData(SaveData_Tutorial data) { }
}
