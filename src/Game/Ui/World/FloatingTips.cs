using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tells over a thing what creatures can get out of it.</summary>
public sealed partial class FloatingTips : Component_WorldTip
{
    const string HarvestTip = "Prefabs/Plume/InWorld/WorldUI_ItemCollect_Popup";
    const float TimeToRise = .2f, Rise = .25f;

    static readonly Vector2 Size = new(6, .8f);

    readonly Timer _timer = new(3);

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
        var tip = Create(prefabName, position.AsVector2(), Size, (canvas, box) => Paint(canvas, box, picture, words));
        tip.AutoHideWhenTimeOut = !harvestEnable && !fullHarvest;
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
        Tween.Value(made, "Rise", TimeToRise, share =>
        {
            tip.PutAt(place + new Vector2(0, size.Y / 2 + Rise * (share - 1)));
            tip.Fade(share);
        }, Ease.OutQuad);
        return tip;
    }

    static void Paint(SKCanvas canvas, SKRect box, string picture, string words)
    {
        const float Height = 56, Picture = 60;

        var style = new TextStyle(34, White, Tokens.Night);
        float width = Picture + 24 + (words == "" ? 0 : style.Measure(words) + 12);
        var glass = SKRect.Create(box.MidX - width / 2, box.MidY - Height / 2, width, Height);
        canvas.Glass(glass, Height / 2);
        canvas.Picture(picture, SKRect.Create(glass.Left + 10, glass.MidY - Picture / 2, Picture, Picture), 3);
        if (words != "") canvas.Write(words, glass with { Left = glass.Left + 10 + Picture }, style);
    }
}
