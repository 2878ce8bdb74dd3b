namespace Corvalis.Brambleton;

/// <summary>Compares the player with others.</summary>
public static partial class QVLeaderboardController
{
    /// <summary>How he is called there.</summary>
    public static string PlayerName
    {
        get => Game.PlayerName;
        set => Game.PlayerName = value;
    }
}
