namespace Corvalis.Brambleton;

/// <remarks>What the game knows of the player himself.</remarks>
public sealed partial class Game
{
    public static QVPlayer player { get; set; } = new();

    /// <summary>How he is called among others.</summary>
    public static string PlayerName { get; set; } = "";

    /// <summary>By it, others find him; empty until the cloud has told it.</summary>
    public static string FriendTag { get; set; } = "";

    /// <summary>Whether he was asked for the first and the second time whether the game may send him messages.</summary>
    public static bool NotificationPermissionPromptShown_1 { get; set; }

    public static bool NotificationPermissionPromptShown_2 { get; set; }
}
