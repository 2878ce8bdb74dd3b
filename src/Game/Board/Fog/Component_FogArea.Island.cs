namespace Corvalis.Brambleton;

/// <summary>On the island, fog may ask for other fog to be gone before, or for a discovery.</summary>
public sealed partial class Component_FogArea
{
    /// <summary>Whether a lock hangs on it that says what has to come first.</summary>
    [NotBuilt]
    public bool isHaveFogLock => false;

    /// <summary>Whether all that it asks for has come.</summary>
    [NotBuilt]
    public bool ShouldBeUnlockable() => false;

    [NotBuilt]
    public void SetVisibilityFogAreaUpdate() { }

    [NotBuilt]
    public void UpdateIconAndTextColor() { }

    [NotBuilt]
    public void AddFlashToFogAreaObject() { }

    [NotBuilt]
    public void RemoveFlashFromFogAreaObject() { }
}
