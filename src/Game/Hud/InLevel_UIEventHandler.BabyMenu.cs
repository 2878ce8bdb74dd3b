namespace Corvalis.Brambleton;

/// <remarks>What can be done in the babies' home.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    [NotBuilt]
    public static bool IsBabyMenuShowing => false;

    [NotBuilt]
    public static void CloseBabyMenu() { }

    /// <summary>The little one appears on the HUD, and its home is open.</summary>
    [NotBuilt]
    public static void LoadBabyRoot() { }
}
