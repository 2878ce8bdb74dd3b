namespace Corvalis.Brambleton;

/// <summary>What the buttons of the HUD share.</summary>
public static partial class Component_UIButtonEventHandler
{
    /// <summary>A merge that was asked for in the book is done on the board behind it: nothing stands still then, and the book doesn't open again.</summary>
    public static bool ElfBookBlockFastMerge { get; set; }
}
