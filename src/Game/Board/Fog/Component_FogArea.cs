namespace Corvalis.Brambleton;

/// <summary>A stretch of fog, its price and its way to lift.</summary>
public sealed partial class Component_FogArea : Component
{
    /// <summary>Whether the land under it has to be bought.</summary>
    [NotBuilt]
    public bool IsAnyPremiumType => false;
}
