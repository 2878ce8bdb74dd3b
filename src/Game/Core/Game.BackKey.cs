namespace Corvalis.Brambleton;

public sealed partial class Game
{
    /// <summary>Whether the player wants to go back one step.</summary>
    public static bool AndroidBackButtonOrESCPressed() => Input.Keys.Contains(Key.Escape);

    static void Update_AndroidBackButtonPress()
    {
        if (GameState == GameStateID.InLevel && AndroidBackButtonOrESCPressed()) AndroidBackPathItem.AndroidBackButtonPressed();
    }
}
