namespace Corvalis.Brambleton;

/// <summary>Objects that are only shown, in a panel or over the board.</summary>
public partial class DrawnObject
{
    /// <summary>Only drawn: it is on no list, and no game goes on with it.</summary>
    public bool IsIcon;

    public IconOptions _iconOptions;
    public SceneObject? Icon_SuperRootForAnchor;
    public bool adjustUIIconByCustomScale;
    public float uiIconCustomScale = 1;
    public Vector2 SpriteSize;
    public int IconPosXOffset;
    public int IconPosYOffset;

    [NotBuilt]
    public static DrawnObject? CreateIcon_ForPlume(string prefabName, IconOptions options, bool IsAdjustScaleByChainSize = false) => null;

    [NotBuilt]
    public static DrawnObject? CreateIcon_ForInWorld(string prefabName, Vector3 worldPos = default) => null;

    [NotBuilt]
    public static void DestroyDrawnObject_UI_Icon(DrawnObject? icon) { }

    public void InitAsIcon(IconOptions options)
    {
        SetMatchState(MatchStateID.Icon);
        (IsIcon, _iconOptions) = (true, options);
    }

    /// <summary>Drawn on a keyhole, to say what fits.</summary>
    public void InitAsKeyhole() => SetMatchState(MatchStateID.Keyhole);

    public void InitAsDrawOnly()
    {
        SetMatchState(MatchStateID.DrawOnly);
        IsIcon = true;
    }
}
