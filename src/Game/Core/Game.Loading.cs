namespace Corvalis.Brambleton;

/// <remarks>How the player's data comes into the game.</remarks>
public sealed partial class Game
{
    /// <summary>A start-up step. If what the player has can't be read, it never gets done.</summary>
    internal static float LoadGameState()
    {
        if (QVSyncManager.Instance?.LoadGameState() ?? true) return 1;
        ShowFatalFailurePopup();
        return 0;
    }
}
