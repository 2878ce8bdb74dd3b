using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tells over a thing what creatures can get out of it.</summary>
public sealed partial class FloatingTips : Component_WorldTip
{
    const string HarvestTip = "Prefabs/Plume/InWorld/WorldUI_ItemCollect_Popup";
    const float TimeToRise = .2f, Rise = .25f;

    const float GlassHeight = 56, PictureSize = 60; // pixels

    static readonly Vector2 Size = new(6, .8f);
    static readonly TextStyle Style = new(34, White, Tokens.Night);

    readonly Timer _timer = new(3);

    /// <summary>How much higher it stands, since others are being read where it would be.</summary>
    float _lift;

    public bool AutoHideWhenTimeOut { get; private set; }

    /// <param name="harvestLeft">0 is for ever, below 0 isn't told. While nothing can be harvested, the seconds until then.</param>
    /// <param name="fullHarvest">There is no room for one more.</param>
    /// <param name="reason">The term for why nothing can ever be harvested.</param>
    public static FloatingTips? CreateInfoTips(string prefabName, Vector3 position, bool harvestEnable, int harvestLeft, bool fullHarvest, string reason)
    {
        if (prefabName != HarvestTip)
        {
            EngineLog.Error($"Prefab Lost :{prefabName}");
            return null;
        }
        var (picture, words) = harvestEnable ? ("1f33e", harvestLeft > 0 ? $"{harvestLeft}" : harvestLeft == 0 ? "∞" : "")
            : fullHarvest ? ("1f423", "")
            : harvestLeft > 0 ? ("23f3", Terms.Say("Script/RestsFor", Timer.GetDisplayString(harvestLeft, addLeadingZeros: false)))
            : ("1f6ab", Terms.Find(reason));
        var (room, foot) = (new Vector2(WidthOf(words) / MarkerRenderer.PixelsPerUnit, Size.Y), new Vector2(0, Size.Y / 2));
        var tip = Create(prefabName, FloatingText.KeepOnScreen(position.AsVector2() + foot, room) - foot, Size, (canvas, box) => Paint(canvas, box, picture, words));
        tip.AutoHideWhenTimeOut = !harvestEnable && !fullHarvest;
        tip._lift = Headroom.Take(tip.SceneObject, tip.SceneObject.Position.AsVector2(), room);
        return tip;
    }

    public void Hide() => SceneObject.Destroy();

    public void Event_Hide() => Hide();

    protected override void OnUpdate()
    {
        if (!AutoHideWhenTimeOut) return;
        _timer.Update(Clock.FrameTime);
        if (_timer.Done || Input.WasPressed) Hide(); // whoever goes on has read it, and wants to see what lies behind
    }

    /// <summary>It rises to its place.</summary>
    static FloatingTips Create(string name, Vector2 place, Vector2 size, Action<SKCanvas, SKRect> paint)
    {
        var made = new SceneObject(name, Board.InWorldUIRoot);
        made.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (size, paint));
        var tip = made.Add<FloatingTips>();
        tip.PutAt(place + new Vector2(0, size.Y / 2));
        tip.Fade(0);
        Tween.Value(made, "Rise", TimeToRise, share =>
        {
            tip.PutAt(place + new Vector2(0, size.Y / 2 + tip._lift + Rise * (share - 1)));
            tip.Fade(share);
        }, Ease.OutQuad);
        return tip;
    }

    static float WidthOf(string words) => PictureSize + 24 + (words == "" ? 0 : Style.Measure(words) + 12);

    static void Paint(SKCanvas canvas, SKRect box, string picture, string words)
    {
        float width = WidthOf(words);
        var glass = SKRect.Create(box.MidX - width / 2, box.MidY - GlassHeight / 2, width, GlassHeight);
        canvas.Glass(glass, GlassHeight / 2);
        canvas.Picture(picture, SKRect.Create(glass.Left + 10, glass.MidY - PictureSize / 2, PictureSize, PictureSize), 3);
        if (words != "") canvas.Write(words, glass with { Left = glass.Left + 10 + PictureSize }, Style);
    }
}
