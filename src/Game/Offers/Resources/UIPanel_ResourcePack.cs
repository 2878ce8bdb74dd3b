namespace Corvalis.Brambleton;

/// <summary>Offers more of the creatures that the player has just merged.</summary>
public static partial class UIPanel_ResourcePack
{
    /// <param name="prefabName">What the merge has made.</param>
    [NotBuilt]
    public static bool CheckMeetConditions(string prefabName) => false;

    [NotBuilt]
    public static void Offer(string prefabName, bool hasMergedFive) { }
}

public sealed partial class CommonUISystem
{
    /// <summary>Whether that offer waits for its turn.</summary>
    public static bool IsResourcePackInUIQueue;
}
