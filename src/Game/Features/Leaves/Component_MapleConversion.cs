namespace Corvalis.Brambleton;

/// <summary>A badge on what can be turned into maple leaves.</summary>
public sealed partial class Component_MapleConversion : Component
{
    /// <summary>Shows what it would turn into.</summary>
    [NotBuilt]
    public void UpdateIcon(DrawnObject owner) { }
}
