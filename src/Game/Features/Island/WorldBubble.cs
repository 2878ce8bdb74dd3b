using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Paper that hangs over a thing on the board: what there is to do, and a button for each way to do it. One is open at a time.</summary>
public sealed class WorldBubble : Component, IGameObjectInputListener
{
    const float Narrowest = 252, Side = 22, NewsHeight = 34, ButtonHeight = 82, PictureSize = 54, Between = 10, Tip = 26;

    /// <summary>Shadows reach out of the paper.</summary>
    const float Shade = 8;

    /// <param name="news">What stands above the buttons: <see cref="Steps"/> or <see cref="Time"/>.</param>
    /// <param name="ways">The first is the usual one.</param>
    public static WorldBubble ShowOver(
        DrawnObject thing, Action<SKCanvas, SKRect> news, params ReadOnlySpan<(string Picture, string Words, Tone Tone, Action Clicked)> ways)
    {
        float width = Narrowest, height = Side + NewsHeight + ways.Length * (ButtonHeight + Between) + Side;
        foreach (var (_, words, tone, _) in ways) width = MathF.Max(width, StyleOn(tone).Measure(words) + PictureSize + 4 * Side);
        var size = new Vector2(width, height + Tip) + new Vector2(2 * Shade);
        var made = new SceneObject(nameof(WorldBubble), Board.InWorldUIRoot);
        made.Add<Collider>(it => it.Size = size / MarkerRenderer.PixelsPerUnit);
        made.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (size / MarkerRenderer.PixelsPerUnit, (canvas, box) => Paint(canvas, box, news)));
        float y = size.Y / 2 - Shade - Side - NewsHeight;
        foreach (var (picture, words, tone, clicked) in ways)
        {
            y -= Between + ButtonHeight / 2;
            Way.Create(made, new(0, y), new(width - 2 * Side, ButtonHeight), (canvas, face) => PaintWay(canvas, face, picture, words, tone), clicked);
            y -= ButtonHeight / 2;
        }
        made.Add<Component_WorldPopup>().Init(thing, incrementY: size.Y / 2 / MarkerRenderer.PixelsPerUnit);
        return made.Add<WorldBubble>();
    }

    /// <summary>What is left of a pile, or of a mine before it rests.</summary>
    public static Action<SKCanvas, SKRect> Steps(int all, int left) => (canvas, place) => PaintSteps(canvas, place.Inset(4), all, left);

    /// <summary>How long it will take.</summary>
    public static Action<SKCanvas, SKRect> Time(string time) =>
        (canvas, place) => PaintInMiddle(canvas, place, "23f0", time, new(Lead, Tokens.Ink), place.Height + 6);

    /// <summary>What is left lies at the left and is green.</summary>
    internal static void PaintSteps(SKCanvas canvas, SKRect place, int all, int left)
    {
        const float Gap = 4;

        float step = (place.Width + Gap) / all;
        for (int i = 0; i < all; i++)
            UIProgress.PaintBar(canvas, SKRect.Create(place.Left + i * step, place.Top, step - Gap, place.Height), i < left ? 1 : 0, Green);
    }

    /// <summary>A tap on the paper is none on the board.</summary>
    public void On_GameObject_Tapped() { }

    static void Paint(SKCanvas canvas, SKRect box, Action<SKCanvas, SKRect> news)
    {
        const float Radius = 30;

        var paper = box.Inset(Shade) with { Bottom = box.Bottom - Shade - Tip };
        canvas.Frame(paper, Radius, 7);
        canvas.Polygon(HoneyLow, new(paper.MidX - 22, paper.Bottom - 3), new(paper.MidX, paper.Bottom + Tip), new(paper.MidX + 22, paper.Bottom - 3));
        news(canvas, SKRect.Create(paper.Left + Side, paper.Top + Side - 4, paper.Width - 2 * Side, NewsHeight));
    }

    static void PaintWay(SKCanvas canvas, SKRect face, string picture, string words, Tone tone)
    {
        canvas.Candy(face, 24, tone);
        PaintInMiddle(canvas, face with { Bottom = face.Bottom - 8 }, picture, words, StyleOn(tone), PictureSize);
    }

    static TextStyle StyleOn(Tone tone) => new(Lead, White, tone.Edge);

    static void PaintInMiddle(SKCanvas canvas, SKRect place, string picture, string words, TextStyle style, float size)
    {
        float width = style.Measure(words), left = place.MidX - (width + size + 8) / 2;
        canvas.Picture(picture, SKRect.Create(left, place.MidY - size / 2, size, size), 3);
        canvas.Write(words, SKRect.Create(left + size + 8, place.Top, width, place.Height), style);
    }

    /// <summary>A button on the paper.</summary>
    sealed class Way : Component, IGameObjectInputListener
    {
        Action _clicked = null!;

        /// <param name="place">From the middle of the paper, in pixels.</param>
        public static void Create(SceneObject paper, Vector2 place, Vector2 size, Action<SKCanvas, SKRect> paint, Action clicked)
        {
            var box = (size + new Vector2(2 * Shade)) / MarkerRenderer.PixelsPerUnit;
            var made = new SceneObject(nameof(Way), paper) { LocalPosition = new(place / MarkerRenderer.PixelsPerUnit, -.1f) };
            made.Add<Collider>(it => it.Size = box);
            made.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (box, (canvas, place) => paint(canvas, place.Inset(Shade))));
            made.Add<Way>(it => it._clicked = clicked);
        }

        public void On_GameObject_Tapped()
        {
            Component_WorldPopup.RemovePopWorldUI();
            _clicked();
        }
    }
}
