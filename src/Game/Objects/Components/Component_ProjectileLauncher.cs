/*
 * Takes an owner and orders to shoot or stop; the methods marked NotBuilt have empty bodies and
 * change nothing.
 */
namespace Corvalis.Brambleton;

/// <summary>Shoots at what comes near.</summary>
public sealed partial class Component_ProjectileLauncher : Component
{
    [NotBuilt]
    public void Init(DrawnObject owner) { }

    [NotBuilt]
    public void StartShootingAt(DrawnObject target) { }

    [NotBuilt]
    public void StopShootingAt(DrawnObject target) { }

    [NotBuilt]
    public void StopShooting() { }
}
