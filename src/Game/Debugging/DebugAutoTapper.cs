namespace Corvalis.Brambleton;

/// <summary>Taps the object that it sits on in every frame, for as long as somebody wants to see what comes of it.</summary>
public sealed class DebugAutoTapper : Component
{
    DrawnObject? m_drawnObject;

    public bool On { get; set; }

    protected override void OnCreated()
    {
        m_drawnObject = SceneObject.Get<DrawnObject>();
        if (m_drawnObject) return;
        EngineLog.Error(
            "The DebugAutoTapper needs to be added to an object that has a DrawnObject component, since it calls into the Tap() method on it.");
        IsOn = false;
    }

    protected override void OnUpdate()
    {
        if (On && m_drawnObject) m_drawnObject.Tapped();
    }
}
