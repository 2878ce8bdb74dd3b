namespace Corvalis.Brambleton;

/// <summary>Objects that are only shown, in a panel or over the board.</summary>
public partial class DrawnObject
{
    /// <summary>Only drawn: it is on no list, and no game goes on with it.</summary>
    public bool IsIcon;

    public IconOptions _iconOptions;
    public bool adjustUIIconByCustomScale;
    public float uiIconCustomScale = 1;
    public Vector2 SpriteSize;
    public int IconPosXOffset;
    public int IconPosYOffset;

    /// <summary>Shows a kind in a panel. What its place shows already stays, if it is the same.</summary>
    /// <param name="options">Name the place.</param>
    /// <param name="IsAdjustScaleByChainSize">The farther up in its chain, the larger.</param>
    public static DrawnObject? CreateIcon_ForPlume(string prefabName, IconOptions options, bool IsAdjustScaleByChainSize = false)
    {
        var container = options.container;
        if (string.IsNullOrEmpty(prefabName) || !container) return null;
        var shown = container.DrawnObj;
        if (shown && shown.PrefabName == prefabName)
        {
            container.ResetIcon();
            return shown;
        }
        var icon = CreateIcon(prefabName, options);
        if (!icon) return null;

        Globals.RemoveShadows(icon);
        if (prefabName.StartsWith("GoldStorage_", StringComparison.Ordinal)) HideTapsLeft(icon);
        if (options.removeParticleSystems) Globals.RemoveAllParticleSystemsFrom(icon.m_root);
        icon.m_root.Parent = container.SceneObject;
        Globals.SetLayerOnAll(icon.m_root, container.SceneObject.Layer);
        container.AttachDrawnObject(icon, options.anchorToBottomOfBounds, IsAdjustScaleByChainSize);
        return icon;
    }

    /// <summary>Shows a kind in the world, without a shadow and at rest.</summary>
    public static DrawnObject? CreateIcon_ForInWorld(string prefabName, Vector3 worldPos = default)
    {
        var icon = CreateIcon(prefabName, default);
        if (!icon) return null;
        Globals.RemoveShadows(icon);
        OrrinTween.DisableBaseAnims(icon);
        icon.SetRootPosition(worldPos);
        return icon;
    }

    /// <summary>Icons are on no list, so they just go.</summary>
    public static void DestroyDrawnObject_UI_Icon(DrawnObject? icon)
    {
        if (!icon) return;
        if (DEBUG.PrintObjectDestruction) DEBUG.Log($"Destroying DrawnObject as Icon: {icon.PrefabName} [GUID: {icon.m_guid}]");
        icon.m_destroyedProperly = true;
        icon.m_root.Destroy();
    }

    public void InitAsIcon(IconOptions options)
    {
        SetMatchState(MatchStateID.Icon);
        (IsIcon, _iconOptions) = (true, options);
        TakeOffTheBoard();
    }

    /// <summary>Drawn on a keyhole, to say what fits.</summary>
    public void InitAsKeyhole() => SetMatchState(MatchStateID.Keyhole);

    public void InitAsDrawOnly()
    {
        SetMatchState(MatchStateID.DrawOnly);
        IsIcon = true;
        TakeOffTheBoard();
    }

    static DrawnObject? CreateIcon(string prefabName, IconOptions options)
    {
        var icon = MatchObjectDefinition.ContainsKey(prefabName) ? Create(prefabName, isIcon: true) : CreateTemporaryObject(prefabName, 1, 1);
        if (!icon) return null;
        if (icon.IsTemporary && ObjectTemplates.PictureOf(prefabName) is { } picture) icon.Renderer.Sprite = picture;
        icon.InitAsIcon(options);
        icon.PrefabName = prefabName;
        return icon;
    }

    static void HideTapsLeft(DrawnObject icon)
    {
        foreach (var taps in icon.m_root.GetAll<TapsLeft_Visualizer>(inactive: true)) taps.SceneObject.Active = false;
    }

    /// <summary>Panels have places of their own: there, nobody shall hit it for something on the board.</summary>
    void TakeOffTheBoard()
    {
        foreach (var collider in m_root.GetAll<Collider>(inactive: true)) collider.IsOn = false;
    }
}
