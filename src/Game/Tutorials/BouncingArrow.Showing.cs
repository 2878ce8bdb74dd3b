namespace Corvalis.Brambleton;

/// <remarks>Each kind is shown and hidden by name.</remarks>
public sealed partial class BouncingArrow
{
    [NotBuilt]
    public static void Enable(HelpArrowTypeID arrow) { }

    [NotBuilt]
    public static void Disable(HelpArrowTypeID arrow) { }
}
