namespace Corvalis.Brambleton;

/// <summary>The activity in which leaves clear the fog.</summary>
public static partial class LeafActivityManager
{
    /// <summary>Leaves fly to the fog that they clear.</summary>
    [NotBuilt]
    public static void MapleLeafBallFlyingAnimation(DrawnObject leaves, Component_FogArea fog) { }

    [NotBuilt]
    public static void LoadLocalConfigData() { }

    [NotBuilt]
    public static bool IsActivityNow => false;

    /// <summary>The season's tag: "Maple_Winter".</summary>
    [NotBuilt]
    public static string CurActivityTypeString => "";

    /// <summary>Whether there is nothing left to clear; then its objects do nothing any more.</summary>
    [NotBuilt]
    public static bool IsFinishAllFogMap => false;

    /// <summary>Whether the player can take part now.</summary>
    [NotBuilt]
    public static bool CheckActivityOpened() => false;

    /// <returns>Why it isn't open: 1 for want of pluck, 2 before the first level is won, 3 for another reason; 0 when it is.</returns>
    [NotBuilt]
    public static int isOnlyDragonPowerInsufficient() => 0;

    [NotBuilt]
    public static void RequestConfig() { }

    [NotBuilt]
    public static LeafActivityType CurActivityType => LeafActivityType.NONE;

    /// <summary>Looks which season it is.</summary>
    [NotBuilt]
    public static void UpdateActivityType() { }
}
