namespace Corvalis.Brambleton;

/// <summary>What the player can hold down.</summary>
public enum KeyInputID
{
    /// <summary>The first finger, or the main button of the mouse.</summary>
    MainAction,
    Spacebar,
}
