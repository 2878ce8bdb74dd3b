namespace Corvalis.Brambleton;

/// <summary>On the island, fog wants the island's own power, and some other fog to lift or some thing to be found before.</summary>
public sealed partial class Component_FogArea
{
    /// <summary>Whether it answers a touch.</summary>
    [NotBuilt]
    public bool IsBeClicked => false;

    /// <summary>Shows what it wants, or leads to the fog that has to lift first.</summary>
    /// <param name="fatherFog">The one that leads here, if any does.</param>
    [NotBuilt]
    public void HightScaleState(Component_FogArea? fatherFog) { }

    [NotBuilt]
    public void CancelHightScale() { }

    /// <summary>Shows its lock or its price.</summary>
    [NotBuilt]
    void UpdateIslandFog() { }

    /// <summary>Takes the power that it wants, and lifts.</summary>
    [NotBuilt]
    void TryPayIslandPower() { }
}
