namespace Corvalis.Brambleton;

/// <remarks>Which version of the game runs, and which one ran before it: some features mend what older ones have left.</remarks>
public static partial class LocalDB
{
    public const int AncientPlayerMaxVersionCode = 14;
    public const int Lost_Zen_Temple_1_VersionCode = 19;
    public const string Lost_Zen_Temple_1_Prefab_Name = "Zen_Temple_1";
    public const int Lost_Zen_Temple_1_Cell_Index_X = 9;
    public const int Lost_Zen_Temple_1_Cell_Index_Y = 15;
    public const int New_Home_Level_VersionCode = 28;
    public const int MapAddLeafVersionCode = 567;
    public const int BeforeUISysUnlockedTutorVersionCode = 584;
    public const int RainbowFlowerTapNumsUpdateVersionCode = 589;
    public const int ErrorNestRemoveVersionCode = 627;
    public const string ErrorNestRemoveState = "ENRS627";
    public const int ErrorWorkerRemoveVersionCode = 639;
    public const string ErrorWorkerRemoveState = "EWRS";
    public const int NewTaskTutorStartVersionCode = 659;

    const int VersionCodeConfig = 8;
    const int VersionNameConfig = 9;
    const int Unknown = -1;
    const string CurrentVersion = "VerCode.";
    const string LastVersion = "LastVerCode.";

    /// <summary>Whether the run before this one was of an older version.</summary>
    public static bool IsNewUpgradePlayer { get; private set; }

    /// <param name="update">Whether to ask the installed game again.</param>
    public static int GetCurrentVersionCode(bool update = false)
    {
        if ((update || !Prefs.HasKey(CurrentVersion)) && int.TryParse(VantorSdk.GetConfig(VersionCodeConfig), out int code))
            Prefs.SetInt(CurrentVersion, code);
        return Prefs.GetInt(CurrentVersion, Unknown);
    }

    /// <returns>-1 if there was no run before this one.</returns>
    public static int GetLastVersionCode() => Prefs.GetInt(LastVersion, Unknown);

    public static string GetCurrentVersionName() => VantorSdk.GetConfig(VersionNameConfig);

    public static void CurrentVersionCodeUpgradeToNew() => GetCurrentVersionCode(update: true);

    /// <summary>From now on this is a player of the present version.</summary>
    public static void LastVersionCodeUpgradeToNew() => Prefs.SetInt(LastVersion, GetCurrentVersionCode(update: true));

    static void CheckNewUpgradePlayer() => IsNewUpgradePlayer = GetLastVersionCode() < GetCurrentVersionCode(update: true);
}
