namespace Corvalis.Brambleton;

/// <summary>Reminds the player of the game while it is closed.</summary>
public static partial class NotificationManager
{
    /// <summary>The player looks away: whatever will be ready meanwhile is noted.</summary>
    [NotBuilt]
    public static void CheckSendAllNotification() { }

    /// <summary>The player is back: what he was reminded of is done.</summary>
    [NotBuilt]
    public static void CancelAllNotification() { }
}
