using System.Diagnostics.CodeAnalysis;

namespace Corvalis.Brambleton;

/// <summary>The offer in a chest that newcomers find at home.</summary>
public sealed partial class DeluxeNewbieChest : Component
{
    /// <summary>Whether it stands there.</summary>
    [NotBuilt]
    public static bool IsOpen([NotNullWhen(true)] out DeluxeNewbieChest? chest)
    {
        chest = null;
        return false;
    }

    [NotBuilt]
    public void Event_ChestClicked() { }
}
