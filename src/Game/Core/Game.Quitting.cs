namespace Corvalis.Brambleton;

public sealed partial class Game
{
    /// <summary>Asks the player whether he wants to leave.</summary>
    [NotBuilt]
    public static void Quit() { }

    /// <summary>Stops the game for good, behind a notice that says so.</summary>
    [NotBuilt]
    public static void ShowFatalFailurePopup() { }

    [NotBuilt]
    public static void OnSyncError(string errorCode, string errorMessage) { }

    /// <summary>Rebuilds the game after its save was replaced.</summary>
    [NotBuilt]
    public static void ReloadFromSave() { }

    /// <summary>Whether the player wants to go back one step.</summary>
    [NotBuilt]
    public static bool AndroidBackButtonOrESCPressed() => false;
}
