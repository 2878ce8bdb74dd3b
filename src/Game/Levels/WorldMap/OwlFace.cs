/*
 * Draws the owl's picture and then paints over its two eyes to suit the Expression. Paint finds
 * each eye from fractions of the place it is given, and PaintEye either lowers a lid over the
 * pictured eye or covers it with discs or a star. Its measures are multiples of the eye's radius,
 * so a face scales as a whole.
 */
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The owl with the face it pulls: only its eyes tell.</summary>
sealed class OwlFace(float size) : Widget
{
    /// <summary>Where the eyes of the picture are and how large, as parts of its width.</summary>
    const float FromMiddle = .173f, Height = .297f, Radius = .107f;

    static readonly SKColor Lid = Tints.Rgb(0x7A5545), Pupil = Tints.Rgb(0x3B2638);

    public QVZezoHud.Expression Expression
    {
        get;
        set
        {
            field = value;
            Repaint();
        }
    }

    /// <summary>
    /// Apart from the place, Expression is the only thing that changes what Paint draws.
    /// </summary>
    protected override object PaintKey => (typeof(OwlFace), Expression);

    protected override Vector2 Measure(float room) => new(size);

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        canvas.Picture("1f989", place, 8);
        // Side is -1 for the left eye and 1 for the right. In a place 100 wide and high, they lie
        // 17.3 either side of the middle and 29.7 down, with a radius of 10.7.
        foreach (int side in (int[])[-1, 1])
            PaintEye(canvas, new(place.MidX + side * FromMiddle * place.Width, place.Top + Height * place.Height), Radius * place.Width, side);
    }

    void PaintEye(SKCanvas canvas, SKPoint eye, float radius, int side)
    {
        // A value without a case leaves the eyes of the picture as they are.
        switch (Expression)
        {
            case QVZezoHud.Expression.Normal:
                Close(turn: 0, down: -.25f);
                break;
            case QVZezoHud.Expression.Worried:
                // Multiplying by side mirrors the tilt, so both lids rise towards the middle of
                // the face.
                Close(turn: side * 24, down: -.15f);
                break;
            case QVZezoHud.Expression.Happy:
                Close(turn: 0, down: 1);
                // The line has to follow Close, whose lid would otherwise cover it.
                using (var line = Paints.Line(Pupil, radius * .3f))
                using (var smile = Brush.Curve(new(eye.X - radius * .7f, eye.Y + radius * .25f), new(eye.X, eye.Y - radius * .9f), new(eye.X + radius * .7f, eye.Y + radius * .25f)))
                    canvas.DrawPath(smile, line);
                break;
            case QVZezoHud.Expression.Surprised:
                Disc(radius * 1.12f, White);
                Disc(radius * .34f, Pupil);
                break;
            case QVZezoHud.Expression.Excited:
                Disc(radius * .86f, Pupil);
                // Moves only this call's copy of the point. Disc reads it when called, so the
                // glint lands up and to the left of the pupil already drawn, in both eyes.
                eye.Offset(-radius * .28f, -radius * .32f);
                Disc(radius * .3f, White);
                break;
            case QVZezoHud.Expression.Impressed:
                Disc(radius * 1.05f, Pupil);
                canvas.Picture("2b50", Boxes.Around(eye.X, eye.Y, radius * 1.9f, radius * 1.9f));
                break;
        }

        // Despite its name, across is used as the radius.
        void Disc(float across, SKColor color)
        {
            using var paint = Paints.Fill(color);
            canvas.DrawCircle(eye, across, paint);
        }

        // A lid comes down to there: -1 is open, 1 is shut.
        void Close(float turn, float down)
        {
            using var paint = Paints.Fill(Lid);
            using var builder = new SKPathBuilder();
            builder.AddCircle(eye.X, eye.Y, radius * 1.04f);
            using var ball = builder.Detach();
            // Save and Restore keep the clip and the turn to this one lid; otherwise they would
            // also affect the smile and the other eye.
            canvas.Save();
            canvas.ClipPath(ball, antialias: true);
            canvas.RotateDegrees(turn, eye.X, eye.Y);
            // The lower edge lies down * 1.1 radii below the centre: -.25 stops .275 above it,
            // while 1 passes the rim of the ball at 1.04 and shuts the eye. The spare width and
            // height keep the ball covered when the lid is tilted.
            canvas.DrawRect(SKRect.Create(eye.X - radius * 2, eye.Y - radius * 3, radius * 4, radius * (3 + down * 1.1f)), paint);
            canvas.Restore();
        }
    }
}
