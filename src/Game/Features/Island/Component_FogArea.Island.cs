namespace Corvalis.Brambleton;

/// <summary>On the island, fog may ask for other fog to be gone before. Touched, it shows what it wants, and takes the island's own power.</summary>
public sealed partial class Component_FogArea
{
    /// <summary>Whether a lock hangs on it that says what has to come first.</summary>
    [NotBuilt]
    public bool isHaveFogLock => false;

    /// <summary>Whether it answers a touch.</summary>
    [NotBuilt]
    public bool IsBeClicked => false;

    /// <summary>Whether all that it asks for has come.</summary>
    [NotBuilt]
    public bool ShouldBeUnlockable() => false;

    [NotBuilt]
    public void SetVisibilityFogAreaUpdate() { }

    [NotBuilt]
    public void AddFlashToFogAreaObject() { }

    [NotBuilt]
    public void RemoveFlashFromFogAreaObject() { }

    /// <summary>Lights up, or leads to the fog that has to lift first.</summary>
    /// <param name="fatherFog">The one that leads here, if any does.</param>
    [NotBuilt]
    public void HightScaleState(Component_FogArea? fatherFog) { }

    [NotBuilt]
    public void CancelHightScale() { }

    /// <summary>Land that is paid for may ask for a thing first that the player hasn't found yet. Then it says so.</summary>
    [NotBuilt]
    bool TryAskForPiece() => false;

    /// <summary>Lifts, if there is power enough.</summary>
    [NotBuilt]
    void TryPayIslandPower() { }
}
