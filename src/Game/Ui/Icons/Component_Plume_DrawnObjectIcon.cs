namespace Corvalis.Brambleton;

/// <summary>A place in a panel where a board object is shown, as large as it fits.</summary>
public sealed class Component_Plume_DrawnObjectIcon(float size) : Showcase(size, size)
{
    const string Appear = "Appear";

    DrawnObject? m_drawnObject;
    bool m_alignToBottom = true;
    bool IsAdjustScaleByChainSize;

    public DrawnObject? DrawnObj => m_drawnObject ? m_drawnObject : null;

    public bool HasDrawnObject => m_drawnObject;

    public string PrefabNameOfDrawnObject => m_drawnObject ? m_drawnObject.Definition.PrefabName : "";

    /// <summary>On top of the scale at which the object fits.</summary>
    public float m_scale
    {
        get;
        set
        {
            field = value;
            ResetIcon();
        }
    } = 1;

    /// <summary>Shows an object of this kind.</summary>
    /// <returns>Whether there is such a kind.</returns>
    public bool Show(string prefabName, bool anchorToBottomOfBounds = true) =>
        DrawnObject.CreateIcon_ForPlume(prefabName, new(this, anchorToBottomOfBounds: anchorToBottomOfBounds, changeSortingLayer: true));

    /// <summary>Takes the place of what was shown before.</summary>
    /// <param name="alignToBottom">Stands on the lower edge in place of the middle.</param>
    /// <param name="isAdjustScaleByChainSize">The farther up in its chain, the larger.</param>
    public void AttachDrawnObject(DrawnObject drawnObject, bool alignToBottom, bool isAdjustScaleByChainSize = false)
    {
        if (m_drawnObject && m_drawnObject != drawnObject) DestroyDrawnObject();
        (m_drawnObject, m_alignToBottom, IsAdjustScaleByChainSize) = (drawnObject, alignToBottom, isAdjustScaleByChainSize);
        ResetIcon();
        Punch();
    }

    public void DestroyDrawnObject()
    {
        DrawnObject.DestroyDrawnObject_UI_Icon(m_drawnObject);
        m_drawnObject = null;
    }

    public void SetIconScale(float scale) => m_scale = scale;

    /// <summary>Fits the object in anew.</summary>
    public void ResetIcon() => Resize();

    protected override void Arrange(Vector2 size)
    {
        CollectRenderers();
        if (!m_drawnObject) return;
        var root = m_drawnObject.m_root;
        var picture = m_drawnObject.Renderer.Sprite.Box;
        float scale = ScaleFor(new(picture.Width, picture.Height), size);
        root.Scale = new(scale * (m_drawnObject.adjustUIIconByCustomScale ? m_drawnObject.uiIconCustomScale : 1));
        float y = m_alignToBottom ? picture.Bottom * scale - size.Y / 2 : picture.MidY * scale;
        root.LocalPosition = new(-picture.MidX * scale + m_drawnObject.IconPosXOffset, y + m_drawnObject.IconPosYOffset, 0);
    }

    public void Punch()
    {
        if (!m_drawnObject) return;
        Tween.Stop(SceneObject, Appear);
        Tween.Value(SceneObject, Appear, .3f, share => SceneObject.Scale = new(1 + .12f * MathF.Sin(share * MathF.PI)));
    }

    protected override void OnEnabled() => Punch();

    float ScaleFor(Vector2 picture, Vector2 place)
    {
        if (picture.X <= 0 || picture.Y <= 0) return 1;
        float scale = m_scale * MathF.Min(place.X / picture.X, place.Y / picture.Y);
        if (!IsAdjustScaleByChainSize) return scale;
        float flatness = MathF.Min(picture.X / picture.Y, picture.Y / picture.X);
        float aspect = picture.X < picture.Y ? float.Lerp(1.2f, 1, flatness) : float.Lerp(1, 1.2f, flatness);
        return scale * aspect * float.Lerp(.65f, 1.15f, ChainShareOf(m_drawnObject!.Definition));
    }

    /// <summary>How far up in its chain the object is.</summary>
    static float ChainShareOf(MatchObjectDefinition definition)
    {
        if (definition.m_locKey_Chain == "") return 1;
        int length = MatchObjectDefinition.Definitions.Values.Count(it => it.m_locKey_Chain == definition.m_locKey_Chain);
        return Math.Clamp((float)definition.ChainPosition / length, 0, 1);
    }
}
