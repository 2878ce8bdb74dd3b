using static Corvalis.Brambleton.DiscoveryItemStateID;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>One step of a chain: a shade as long as nobody has seen it, golden while it waits to be looked up, and then itself.</summary>
public sealed class UI_Discovery_new_Item : Widget
{
    public const float Height = 204;
    const float Tile = 132;

    readonly DiscoveryBook _book;
    readonly Component_Plume_DrawnObjectIcon _icon = new(Tile * .76f);
    readonly UILabel _name;
    readonly Widget _reward;
    readonly bool _hasArrow;

    /// <param name="hasArrow">Whether it leads to a neighbour at its right.</param>
    /// <param name="tapped">Told after it was looked up, if it was new.</param>
    internal UI_Discovery_new_Item(DiscoveryBook book, MatchObjectDefinition kind, bool hasArrow, Action<UI_Discovery_new_Item> tapped)
    {
        (_book, ObjectDefinition, _hasArrow, IsSolid) = (book, kind, hasArrow, true);
        Hold(_icon);
        _name = Hold(new UILabel(kind.m_locKey_Name, new(Small, Tokens.Ink)) { IsWide = true, MostLines = 2 });
        _reward = Hold(Icon(book.Pay == CurrencyID.Premium ? "1f4a7" : "1fa99", Tile * .6f, 6));
        _icon.Show(kind.PrefabName, anchorToBottomOfBounds: false);
        Tapped = () =>
        {
            Event_Clicked();
            tapped(this);
        };
        UpdateInfo();
    }

    /// <summary>Turns a thing into its shade.</summary>
    internal static SKColorFilter Shade => field ??= SKColorFilter.CreateBlendMode(Soft.WithAlpha(150), SKBlendMode.SrcIn);

    public MatchObjectDefinition ObjectDefinition { get; }

    public DiscoveryItemStateID m_discoveryState { get; private set; }

    /// <summary>Whether the left page shows it.</summary>
    public bool IsOpen
    {
        get;
        set
        {
            field = value;
            Repaint();
        }
    }

    bool IsWonder => ObjectDefinition.HasCategory(CategoryID.Wonders) || ObjectDefinition.ChainPosition == ObjectDefinition.ChainObj?.ChainSize;

    /// <summary>Reads anew what the player knows of it.</summary>
    public void UpdateInfo()
    {
        m_discoveryState = _book.StateOf(ObjectDefinition);
        bool isWaiting = m_discoveryState == JustDiscoveredAndUnlockable, isKnown = m_discoveryState == Discovered;
        _reward.SceneObject.Active = isWaiting;
        _icon.SceneObject.Active = !isWaiting;
        _icon.Filter = isKnown ? null : Shade;
        _name.Alpha = isKnown || isWaiting ? 1 : .85f;
        Repaint();
    }

    /// <summary>What was found is looked up now, and pays. Its picture is a surprise until then.</summary>
    public void Event_Clicked()
    {
        if (m_discoveryState != JustDiscoveredAndUnlockable) return;
        bool isPaid = _book.LookUp(ObjectDefinition);
        UpdateInfo();
        DiscoverySounds.Play(ObjectDefinition);
        UIEffect.Play("ParticleRoot_ChestUnlock", _icon.SceneObject);
        _icon.Punch();
        if (isPaid) FlyReward();
        UI_Discovery_new_Btn.Refresh();
    }

    protected override object PaintKey => (typeof(UI_Discovery_new_Item), m_discoveryState, _hasArrow, IsWonder, IsOpen);

    protected override Vector2 Measure(float room) => new(room, Height);

    protected override void Arrange(Vector2 size)
    {
        PutAround(_icon, size.X / 2, Tile / 2);
        PutAround(_reward, size.X / 2, Tile / 2);
        Put(_name, SKRect.Create(4, Tile + 10, size.X - 8, _name.Want(size.X - 8).Y));
    }

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        var tile = Boxes.Around(place.MidX, place.Top + Tile / 2, Tile, Tile);
        if (_hasArrow) PaintArrow(canvas, place.Right, tile.MidY);
        if (IsOpen) canvas.Rim(tile.Grown(8), Tile * .22f + 8, 6, Blue.Light, Blue.Full);
        if (m_discoveryState is JustDiscoveredAndUnlockable) UISlot.PaintGround(canvas, tile, isBest: true);
        else if (m_discoveryState == Discovered) UISlot.PaintGround(canvas, tile, IsWonder);
        else canvas.Hollow(tile, Tile * .22f);
    }

    /// <summary>Half of it lies on the neighbour's ground.</summary>
    static void PaintArrow(SKCanvas canvas, float x, float y) => canvas.Polygon(HoneyLow, new(x - 8, y - 12), new(x + 6, y), new(x - 8, y + 12));

    void FlyReward()
    {
        var hud = CommonUISystem.Instance.mainPanel;
        if (_book.Pay == CurrencyID.Premium) UICollectEffect.CollectPremiumFlyAnimateOnUI(1, _icon.SceneObject, doDepth: false);
        else UICollectEffect.StartPlay(UICollectEffectType.sell, _icon.SceneObject, hud.Bar_Coins.Icon, 1);
    }
}
