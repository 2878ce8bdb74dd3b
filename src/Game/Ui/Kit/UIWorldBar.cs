using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A bar over a thing on the board, with the button that hurries it.</summary>
public sealed class UIWorldBar : Widget
{
    readonly UIProgress _progress;
    readonly Widget _bar;

    /// <param name="hurried">None where nothing can be hurried.</param>
    public UIWorldBar(string picture, Tone tone, Action? hurried = null)
    {
        _progress = Progress(tone, 160, 38);
        Widget bar = Over(_progress, 0, .45f, Icon(picture, 64, 3));
        if (hurried is not null) bar = Over(bar, 1, .5f, Round(Violet, Sign.Next, hurried, 54), dx: 8);
        _bar = Hold(bar);
    }

    /// <summary>0 is empty, 1 full.</summary>
    public float Value
    {
        get => _progress.Value;
        set => _progress.Value = value;
    }

    public string Text
    {
        get => _progress.Text;
        set => _progress.Text = value;
    }

    protected override Vector2 Measure(float room) => _bar.Want(room);

    protected override void Arrange(Vector2 size) => Put(_bar, SKRect.Create(size.X, size.Y));
}
