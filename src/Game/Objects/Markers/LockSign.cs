using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The sign over what is locked: it tells what it wants on dark glass, under a lock, and turns green once there is enough.</summary>
static class LockSign
{
    const float Round = 31;

    /// <summary>In units.</summary>
    public static readonly Vector2 Size = new(2.4f, 1.5f);

    /// <summary>With room for a price in the shop's own words.</summary>
    public static readonly Vector2 ShopSize = Size with { X = 3.6f };

    /// <param name="share">How much of it is there already, from 0 to 1.</param>
    public static void Paint(SKCanvas canvas, SKRect box, string picture, string price, bool isReady = false, float share = 0)
    {
        var text = new TextStyle(40, White, isReady ? Green.Edge : Tokens.Ink);
        float width = MathF.Min(MathF.Ceiling((text.Measure(price) + 92) / 8) * 8, box.Width - 24); // else its pictures lay a bit elsewhere for each price, and their shadows were cast anew
        var pill = SKRect.Create(box.MidX - width / 2, box.Bottom - 80, width, 62);
        if (isReady) canvas.Candy(pill, Round, Green);
        else canvas.Glass(pill, Round);
        if (!isReady && share > 0) PaintProgress(canvas, pill, share);
        canvas.Picture(picture, SKRect.Create(pill.Left - 12, pill.Top - 14, 80, 80), shadow: 3);
        canvas.Picture(isReady ? "1f513" : "1f512", SKRect.Create(box.MidX - 29, pill.Top - 54, 58, 58), shadow: 3);
        canvas.Write(price, new(pill.Left + 66, pill.Top, pill.Right - 12, pill.Bottom), text);
    }

    /// <summary>A glow in the glass, beside the picture.</summary>
    static void PaintProgress(SKCanvas canvas, SKRect pill, float share)
    {
        const float Picture = 48;
        canvas.Save();
        canvas.ClipRect(pill with { Right = pill.Left + Picture + (pill.Width - Picture) * share });
        canvas.Box(pill.Inset(5), pill.Height / 2 - 5, Green.Light.WithAlpha(190), Green.Full.WithAlpha(190));
        canvas.Restore();
    }
}
