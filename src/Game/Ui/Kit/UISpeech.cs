using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Somebody says something: he stands at the left, his words on paper beside him.</summary>
public sealed class UISpeech : UIAssembly
{
    const float Tip = 26;

    /// <param name="speaker">A picture, or a thing of the board; "1f989" is the owl, who says whatever nobody else does.</param>
    /// <param name="below">Under the words: a button, a count of pages.</param>
    /// <param name="beside">To their right: what they are about.</param>
    public UISpeech(Widget speaker, float width, string name = "", Widget? below = null, Widget? beside = null)
    {
        Speaker = Label(name, Lead, Violet.Lip, left: true);
        Speaker.SceneObject.Active = name != "";
        Paper = new Surface(Paint, new(Tip + 34, 24, 34, 26), Row(Gap, Fill(Column(8, Wide(Speaker), Words, below)), beside)) { Width = width };
        Whole = Row(4, speaker, Paper);
    }

    /// <summary>What the words stand on. It keeps taps from what lies behind.</summary>
    public Widget Paper { get; }

    /// <summary>Who speaks.</summary>
    public UILabel Speaker { get; }

    /// <summary>At most two short sentences.</summary>
    public UILabel Words { get; } = Text(left: true);

    static new void Paint(SKCanvas canvas, SKRect place)
    {
        const float Radius = 30;

        place.Left += Tip;
        canvas.Shadow(place, Radius, 8, 90);
        canvas.Polygon(PageLow, new(place.Left + 4, place.MidY - 20), new(place.Left - Tip, place.MidY + 8), new(place.Left + 4, place.MidY + 24));
        canvas.Box(place, Radius, Page, PageLow);
        canvas.Rim(place, Radius, 3, White, White.WithAlpha(120));
    }
}
