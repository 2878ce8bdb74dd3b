namespace Corvalis.Brambleton;

/// <summary>Lets new things grow around an object.</summary>
public sealed partial class Component_Spawner : Component
{
    [NotBuilt]
    public void Init(DrawnObject owner) { }
}
