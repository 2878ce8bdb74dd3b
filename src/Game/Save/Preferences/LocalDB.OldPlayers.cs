namespace Corvalis.Brambleton;

/// <remarks>Players who know the home camp from before it grew.</remarks>
public static partial class LocalDB
{
    const string OldPlayer = "BeforeUpMapUser", FirstPower = "FreeHealDP";

    public static bool IsUserBeforeUpgradeMap => GetFlag(OldPlayer);

    /// <summary>Finds it out, once for all runs.</summary>
    public static bool CheckIsUserBeforeUpgradeMap()
    {
        bool isOld = GetLastVersionCode() is > 0 and < AncientPlayerMaxVersionCode && !UI_TutorManager.IsUnmarked(TutorStep.Tip_EvilFog);
        if (Prefs.GetInt(OldPlayer, Unknown) < 0) SetFlag(OldPlayer, isOld);
        return IsUserBeforeUpgradeMap;
    }

    /// <summary>Remembers the power that such a player had when he first came home.</summary>
    public static void CheckFreeHealDragonPower()
    {
        if (GetFreeHealDragonPower() < 0) Prefs.SetInt(FirstPower, DrawnObject.TotalDragonPower);
    }

    /// <summary>Land that cost no more than this power is awake already when its fog lifts.</summary>
    public static int GetFreeHealDragonPower() => Prefs.GetInt(FirstPower, Unknown);
}
