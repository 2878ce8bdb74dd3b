/*
 * Registers the signs over things as templates by name and holds the painting they share. Each
 * template builds a scene object with a MarkerRenderer, which later calls the paint action with a
 * box in pixels. The painters take their measures from that box, so one drawing serves signs of
 * different sizes; the star and the candy are also used by the merge tips.
 */
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>How the signs over things look.</summary>
static class MarkerTemplates
{
    public static void Define()
    {
        Define("Lock", .5f, swing: 0, static (canvas, box) => canvas.Picture("1f512", box.Inset(4), shadow: 4));
        Define("TapArrow_Root", .8f, swing: .14f, static (canvas, box) => PaintArrow(canvas, box, Yellow));
        Define("BlueUseArrow_Root", .8f, swing: .14f, static (canvas, box) => PaintArrow(canvas, box, Blue));
        Define("GreenDownArrow_Root", .8f, swing: .1f, static (canvas, box) => PaintArrow(canvas, box, Green));
        Define("DoubleTapArrow_Root", .9f, swing: .14f, PaintDoubleArrow);
        Define("SceneWorldUI_Tap_Finger", .8f, swing: .14f, static (canvas, box) => canvas.Picture("1f446", box.Inset(4), shadow: 5));
        Define(PrefabDB.kPrefabName_GameObject_RedTarget, 1, swing: 0, TargetMark.Paint, static mark => mark.Add<TargetMark>());
    }

    /// <summary>A star with a number, for what one plays for.</summary>
    public static void PaintStar(SKCanvas canvas, SKRect box, string number)
    {
        canvas.Picture("2b50", box, shadow: 4);
        // The star's middle looks lower than the box's: in a box 100 high this one runs from 8 to
        // 100, so its middle lies at 54.
        var middle = new SKRect(box.Left, box.Top + box.Height * .08f, box.Right, box.Bottom);
        canvas.Write(number, middle, new(box.Height * .42f, White, Yellow.Edge));
    }

    /// <summary>A round candy with a number, for what would do, but could be more.</summary>
    public static void PaintCandy(SKCanvas canvas, SKRect box, string number)
    {
        var face = box.Inset(box.Width * .14f);
        canvas.Candy(face, face.Width / 2, Green);
        canvas.Write(number, face, new(face.Height * .58f, White, Green.Edge));
    }

    static void Define(string name, float size, float swing, Action<SKCanvas, SKRect> paint, Action<SceneObject>? equip = null) => Templates.Define(name, () =>
    {
        var made = new SceneObject(name);
        made.Add<MarkerRenderer>(it => (it.Size, it.Swing, it.Paint) = (new(size), swing, paint));
        // Comes after the renderer is added, since TargetMark looks for it when it starts.
        equip?.Invoke(made);
        return made;
    });

    static void PaintDoubleArrow(SKCanvas canvas, SKRect box)
    {
        // Lifted by this much, the upper head still fits into the box, at .18 to .44 of its
        // height; a shaft would begin above it.
        float way = box.Height * .34f;
        PaintArrow(canvas, new(box.Left, box.Top - way, box.Right, box.Bottom - way), Yellow, hasShaft: false);
        PaintArrow(canvas, box, Yellow, hasShaft: false);
    }

    /// <summary>Fat, round, and pointing down.</summary>
    public static void PaintArrow(SKCanvas canvas, SKRect box, Tone tone, bool hasShaft = true)
    {
        SKPoint[] head = [new(box.MidX - box.Width * .24f, box.MidY + box.Height * .02f), new(box.MidX, box.Bottom - box.Height * .22f),
            new(box.MidX + box.Width * .24f, box.MidY + box.Height * .02f)];
        SKPoint[] shaft = [new(box.MidX, box.Top + box.Height * .2f), head[1]];
        // Widest first, so each colour leaves a rim of the one before: in a box 80 wide the lines
        // are 28.8, 22.4 and 14.4. Shaft and head share each pass, so no rim cuts across the join.
        foreach (var (color, width) in new[] { (tone.Edge, .36f), (White, .28f), (tone.Full, .18f) })
        {
            if (hasShaft) canvas.Line(color, box.Width * width, shaft);
            canvas.Line(color, box.Width * width, head);
        }
    }
}
