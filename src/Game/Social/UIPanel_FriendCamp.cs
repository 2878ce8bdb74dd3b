namespace Corvalis.Brambleton;

/// <summary>What the player sees while he is a friend's guest.</summary>
public static partial class UIPanel_FriendCamp
{
    /// <summary>Shows whose guest he is.</summary>
    [NotBuilt]
    public static void RefreshUI() { }
}
