namespace Corvalis.Brambleton;

/// <summary>Holds something that an object shows only at times.</summary>
public sealed class Component_ObjectContainer : Component
{
    /// <summary>The template of what it holds.</summary>
    public string Holds { get; set; } = "";

    SceneObject? m_object;

    public void SetActive(bool isActive)
    {
        if (m_object) m_object.Active = isActive;
    }

    public void ActivateObject() => SetActive(true);

    public void DeactivateObject() => SetActive(false);

    protected override void OnStarted()
    {
        var owner = SceneObject.Get<DrawnObject>()!;
        owner.ObjContainer = this;
        m_object = Templates.Find(Holds)?.Copy(SceneObject);
        if (m_object) (m_object.LocalPosition, m_object.Active) = (new(0, owner.TopOverRoot, -.01f), false);
    }
}
