namespace Corvalis.Brambleton;

/// <summary>The activity in which leaves clear the fog.</summary>
public static partial class LeafActivityManager
{
    [NotBuilt]
    public static void LoadLocalConfigData() { }

    /// <summary>Whether there is nothing left to clear; then its objects do nothing any more.</summary>
    [NotBuilt]
    public static bool IsFinishAllFogMap => false;

    /// <summary>Whether the player can take part now.</summary>
    [NotBuilt]
    public static bool CheckActivityOpened() => false;
}
