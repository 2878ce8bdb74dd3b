using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Paper that hangs over a thing on the board: what there is to do, and a button for each way to do it. One is open at a time.</summary>
public sealed partial class WorldBubble : Component, IGameObjectInputListener
{
    const float Narrowest = 252, Side = 22, NewsHeight = 34, ButtonHeight = 82, PictureSize = 54, Between = 10, Tip = 26;

    /// <summary>Shadows reach out of the paper.</summary>
    const float Shade = 8;

    /// <param name="news">What stands above the buttons: <see cref="Steps"/> or <see cref="Time"/>.</param>
    /// <param name="ways">The first is the usual one.</param>
    public static WorldBubble ShowOver(DrawnObject thing, Action<SKCanvas, SKRect>? news, params ReadOnlySpan<BubbleWay> ways)
    {
        float newsHeight = news is null ? -Between : NewsHeight;
        float width = Narrowest, height = Side + newsHeight + ways.Length * (ButtonHeight + Between) + Side;
        foreach (var way in ways) width = MathF.Max(width, way.Style.Measure(way.Words) + PictureSize + 4 * Side);
        var size = new Vector2(width, height + Tip) + new Vector2(2 * Shade);
        var made = new SceneObject(nameof(WorldBubble), Board.InWorldUIRoot);
        made.Add<Collider>(it => it.Size = size / MarkerRenderer.PixelsPerUnit);
        made.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (size / MarkerRenderer.PixelsPerUnit, (canvas, box) => Paint(canvas, box, news)));
        float y = size.Y / 2 - Shade - Side - newsHeight;
        foreach (var way in ways)
        {
            y -= Between + ButtonHeight / 2;
            Button.Create(made, new(0, y), new(width - 2 * Side, ButtonHeight), way);
            y -= ButtonHeight / 2;
        }
        var popup = made.Add<Component_WorldPopup>();
        popup.Init(thing, incrementY: size.Y / 2 / MarkerRenderer.PixelsPerUnit);
        popup.Event_ToCallWhenDestroy += _ => { if (thing) thing.WakeUp(); };
        thing.WakeUp(); // what hangs over it makes room
        return made.Add<WorldBubble>();
    }

    /// <summary>What is left of a pile, or of a mine before it rests.</summary>
    public static Action<SKCanvas, SKRect> Steps(int all, int left) => (canvas, place) => PaintSteps(canvas, place.Inset(4), all, left);

    /// <summary>How long it will take.</summary>
    public static Action<SKCanvas, SKRect> Time(string time) =>
        (canvas, place) => PaintInMiddle(canvas, place, "23f0", time, new(Lead, Tokens.Ink), place.Height + 6);

    /// <summary>How much of somebody's time is left.</summary>
    public static Action<SKCanvas, SKRect> Store(float share, string time) => (canvas, place) =>
    {
        UIProgress.PaintBar(canvas, place, share, Green);
        PaintInMiddle(canvas, place, "23f0", time, new(Body, White, Night), place.Height + 12);
    };

    /// <summary>What is left lies at the left and is green.</summary>
    internal static void PaintSteps(SKCanvas canvas, SKRect place, int all, int left)
    {
        for (int i = 0; i < all; i++) PaintStep(canvas, place, all, i, i < left);
    }

    static void PaintStep(SKCanvas canvas, SKRect place, int all, int number, bool isLeft)
    {
        const float Gap = 4;

        float step = (place.Width + Gap) / all;
        UIProgress.PaintBar(canvas, SKRect.Create(place.Left + number * step, place.Top, step - Gap, place.Height), isLeft ? 1 : 0, Green);
    }

    /// <summary>A tap on the paper is none on the board.</summary>
    public void On_GameObject_Tapped() { }

    /// <summary>A lesson points at its first button.</summary>
    public void AddFinger()
    {
        var finger = Templates.Find("SceneWorldUI_Tap_Finger")?.Copy(SceneObject);
        if (finger) finger.LocalPosition = SceneObject.Find(nameof(Button))!.LocalPosition + new Vector3(.3f, -.5f, -.2f);
    }

    /// <summary>The step that comes next is lit and goes out, again and again.</summary>
    void Pulse(int all, int left)
    {
        const float Seconds = .6f, Dimmest = .25f;

        var paper = SceneObject.Get<MarkerRenderer>()!;
        var light = new SceneObject("Next step", SceneObject) { LocalPosition = new(0, 0, -.05f) }.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (paper.Size, (canvas, box) =>
        {
            var place = PlaceOfNews(box.Inset(Shade)).Inset(4);
            PaintStep(canvas, place, all, left - 1, isLeft: true);
        }));
        Tween.Value(light.SceneObject, "Pulse", Seconds, share => light.Alpha = float.Lerp(1, Dimmest, share), Ease.Soft).Swings = true;
    }

    static void Paint(SKCanvas canvas, SKRect box, Action<SKCanvas, SKRect>? news)
    {
        const float Radius = 30;

        var paper = box.Inset(Shade) with { Bottom = box.Bottom - Shade - Tip };
        canvas.Frame(paper, Radius, 7);
        canvas.Polygon(HoneyLow, new(paper.MidX - 22, paper.Bottom - 3), new(paper.MidX, paper.Bottom + Tip), new(paper.MidX + 22, paper.Bottom - 3));
        news?.Invoke(canvas, PlaceOfNews(paper));
    }

    static SKRect PlaceOfNews(SKRect paper) => SKRect.Create(paper.Left + Side, paper.Top + Side - 4, paper.Width - 2 * Side, NewsHeight);

    static void PaintInMiddle(SKCanvas canvas, SKRect place, string picture, string words, TextStyle style, float size)
    {
        float width = style.Measure(words), left = place.MidX - (width + size + 8) / 2;
        canvas.Picture(picture, SKRect.Create(left, place.MidY - size / 2, size, size), 3);
        canvas.Write(words, SKRect.Create(left + size + 8, place.Top, width, place.Height), style);
    }

    /// <summary>A button on the paper.</summary>
    sealed class Button : Component, IGameObjectInputListener
    {
        BubbleWay _way;

        /// <param name="place">From the middle of the paper, in pixels.</param>
        public static void Create(SceneObject paper, Vector2 place, Vector2 size, BubbleWay way)
        {
            var box = (size + new Vector2(2 * Shade)) / MarkerRenderer.PixelsPerUnit;
            var made = new SceneObject(nameof(Button), paper) { LocalPosition = new(place / MarkerRenderer.PixelsPerUnit, -.1f) };
            made.Add<Collider>(it => it.Size = box);
            made.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (box, (canvas, place) => Paint(canvas, place.Inset(Shade), way)));
            made.Add<Button>(it => it._way = way);
        }

        public void On_GameObject_Tapped()
        {
            SceneObject.Parent!.Get<Component_WorldPopup>()!.OnHide();
            _way.Clicked();
        }

        static void Paint(SKCanvas canvas, SKRect face, BubbleWay way)
        {
            canvas.Candy(face, 24, way.Tone);
            PaintInMiddle(canvas, face with { Bottom = face.Bottom - 8 }, way.Picture, way.Words, way.Style, PictureSize);
        }
    }
}

/// <summary>One way to do what a bubble is about.</summary>
/// <param name="IsTooDear">The player can't pay it. He may press it all the same, and is told what is missing.</param>
public readonly partial record struct BubbleWay(string Picture, string Words, Tone Tone, Action Clicked, bool IsTooDear = false)
{
    internal TextStyle Style => new(Lead, IsTooDear ? Currencies.Color_CurrencyTextUnaffordable : White, IsTooDear ? White : Tone.Edge);
}
