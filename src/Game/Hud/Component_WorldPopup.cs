namespace Corvalis.Brambleton;

/// <summary>A question or a choice that hangs over a thing on the board; there is one at most.</summary>
public sealed partial class Component_WorldPopup : Component
{
    [NotBuilt]
    public static void RemovePopWorldUI() { }
}
