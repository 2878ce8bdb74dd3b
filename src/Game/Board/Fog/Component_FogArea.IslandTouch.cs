namespace Corvalis.Brambleton;

/// <summary>On the island, fog that is touched shows what it wants, and takes the island's own power.</summary>
public sealed partial class Component_FogArea
{
    /// <summary>Whether it answers a touch.</summary>
    [NotBuilt]
    public bool IsBeClicked => false;

    /// <summary>Lights up, or leads to the fog that has to lift first.</summary>
    /// <param name="fatherFog">The one that leads here, if any does.</param>
    [NotBuilt]
    public void HightScaleState(Component_FogArea? fatherFog) { }

    [NotBuilt]
    public void CancelHightScale() { }

    /// <summary>Lifts, if there is power enough.</summary>
    [NotBuilt]
    void TryPayIslandPower() { }
}
