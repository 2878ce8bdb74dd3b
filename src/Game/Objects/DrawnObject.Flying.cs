namespace Corvalis.Brambleton;

/// <summary>Its way to something outside the board's cells: an element of the interface, or a point of the world.</summary>
public partial class DrawnObject
{
    public SceneObject? m_uiTarget;
    public SceneObject? m_worldTarget;
    public Action? m_hitUICallback;

    /// <param name="hud">An element of the interface.</param>
    /// <param name="hit">Called when it is there.</param>
    [NotBuilt]
    public bool TryFlyToUIAtScreenLocation(SceneObject? hud, Action? hit = null) => false;

    [NotBuilt]
    public bool TryFlyToUIAtWorldLocation(SceneObject? target, Action? hit = null) => false;
}
