namespace Corvalis.Brambleton;

/// <summary>Tells what is selected, and what can be done with it.</summary>
public sealed partial class Component_ObjectInfoBar : Component
{
    [NotBuilt]
    public void ClearInfo() { }
}
