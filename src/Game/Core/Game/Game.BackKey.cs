/*
 * Polls Escape from the frame update and turns it into one step back.
 */
namespace Corvalis.Brambleton;

public sealed partial class Game
{
    /// <summary>Whether the player wants to go back one step.</summary>
    public static bool AndroidBackButtonOrESCPressed()
    {
        if (!Input.Keys.Contains(Key.Escape) || DeveloperConsole.IsOpen) return false;
        bool isTidying = DrawnObject.autoMatching || DrawnObject.autoSorting;
        // The press is spent on the mask here, so the caller gets false.
        if (isTidying) UIMostTopInteractiveMask.Instance.OnMaskClick();
        return !isTidying;
    }

    static void Update_AndroidBackButtonPress()
    {
        // "or" belongs to the pattern and binds before &&, so both states need the press.
        if (GameState is GameStateID.InLevel or GameStateID.InFriendCamp && AndroidBackButtonOrESCPressed()) AndroidBackPathItem.AndroidBackButtonPressed();
    }
}
