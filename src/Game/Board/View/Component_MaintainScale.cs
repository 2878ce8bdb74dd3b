namespace Corvalis.Brambleton;

/// <summary>Keeps something on the board at the same size on the screen, however near the view is.</summary>
public sealed class Component_MaintainScale : Component
{
    /// <summary>Its size where the view begins.</summary>
    public Vector2 m_originalScale;

    protected override void OnStarted() => m_originalScale = SceneObject.Scale;

    protected override void OnLateUpdate() => SceneObject.Scale = m_originalScale * CameraManager.Instance.ZoomCounteractionScale;
}
