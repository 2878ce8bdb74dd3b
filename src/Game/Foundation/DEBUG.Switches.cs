/*
 * Holds static flags for the whole program, which take effect the next time some code reads them.
 * Only SkipApplicationPauseEventInEditor starts on; the rest start off.
 */
namespace Corvalis.Brambleton;

/// <summary>Switches for developers. Each run begins with these values.</summary>
public static partial class DEBUG
{
    /// <summary>
    /// Log and LogWarning need both this and IsDevelopmentBuild; LogError and LogFormat look at
    /// IsDevelopmentBuild alone.
    /// </summary>
    public static bool PrintDebugLogMessages;
    public static bool PrintInput;
    public static bool PrintMouseCoords;
    public static bool LogRecipes;
    public static bool PrintClickedObjects;
    public static bool PrintObjectCreation;
    public static bool PrintLootTables;
    public static bool PrintNoMatchRecipeWarning;
    public static bool PrintHarvestableCount;
    public static bool PrintObjectDestruction;
    public static bool PrintMatchChains;
    public static bool PrintObjectCreationTimes;
    public static bool PrintCurrencyCapUpdates;
    public static bool PrintSaveLoadMessages;
    public static bool PrintSharedDeadMaterialCounts;
    public static bool PrintBackButtonStack;
    public static bool PrintGoalsOnLoad;
    public static bool PrintSaveJsonTxt;

    public static bool SkipApplicationPauseEventInEditor = true;
    public static bool CheckErrors_ThisIsASlowOperation;
    /// <summary>
    /// Changes what UberDictionary does, not only what it logs: when on, a repeated Add keeps the
    /// first value, and a missing key reads as default instead of the default key's value.
    /// </summary>
    public static bool CheckForMissingOrDupedKeys;
    public static bool ForceAllMonstersToRelax;
    public static bool ForceAllMonstersToSleep;
    public static bool EnemiesOff;
    public static bool Tips_AllowRepeats;
    public static bool UnlockAllLevels;
    public static bool AllowCrashIntoDataLoading;
    public static bool CameraBoundsUnlocked;
    public static bool CameraDebugCoordsEnabled;
    public static bool CameraDebugStateEnabled;
    public static bool DisableMatching;
    public static bool BypassAdTimeouts;
}
