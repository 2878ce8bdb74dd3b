/*
 * Builds the floating island as a template that LoadIslandSprite copies into the home area. Make
 * hangs two pictures under one object: a soft shadow that stays still and the island, which Hover
 * moves. Paint draws from back to front, so the order of its calls decides what covers what.
 */
using static Corvalis.Brambleton.Engine.Paints;
using static Corvalis.Brambleton.Engine.Tints;
using static Corvalis.Brambleton.SceneryPicture;

namespace Corvalis.Brambleton;

/// <summary>An island that hangs in the air beside the home camp, on a cloud, and waits for visitors.</summary>
static class IslandTipScene
{
    /// <summary>Behind the land that it belongs to.</summary>
    static readonly Vector2 Place = new(1.4f, 3.6f), Shadow = new(1.4f, 1.7f);

    public static SceneObject Make()
    {
        var top = new SceneObject(Consts.SceneHome_DemonIslandTip);
        top.Add<SceneHome_DemonIslandTip>();
        // Board heights grow upwards, so the shadow at 1.7 lies below the island at 3.6.
        Put(top, "Shadow", Shadow, new(-1.6f, -.5f, 1.6f, .5f), static brush => brush.Glow(1.5f, .4f, Rgb(0x14507A, .4f))).Layer = BoardLayer.Shadows;
        Put(top, "Island", Place, new(-1.7f, -2, 1.7f, 1.3f), Paint, Hover);
        return top;
    }

    /// <summary>Sand on a rock without a bottom, and somebody's hut.</summary>
    static void Paint(Brush brush)
    {
        // These two clouds lie behind the rock; the three at the end cover its front.
        PaintCloud(brush, -1.1f, .42f, .3f);
        PaintCloud(brush, 1.05f, .5f, .34f);
        PaintRock(brush);
        brush.Oval(0, .03f, 1.3f, .36f, Fill(Rgb(0xC79A5A)));
        brush.Ball(0, -.02f, 1.3f, .35f, (0xFFF0C4, 0xF7DC9C, 0xE2B873));
        brush.Canvas.Picture("1f334", new(-1.25f, -1.75f, .25f, -.1f));
        brush.Canvas.Picture("1f6d6", new(-.35f, -1.05f, .65f, .02f));
        brush.Canvas.Picture("1f334", new(.3f, -1.2f, 1.3f, .06f));
        brush.Canvas.Picture("1f41a", new(-.55f, -.12f, -.25f, .18f));
        PaintCloud(brush, -.72f, .62f, .3f);
        PaintCloud(brush, .6f, .74f, .32f);
        PaintCloud(brush, -.1f, .84f, .36f);
    }

    static void PaintRock(Brush brush)
    {
        // Brush heights grow downwards: the outline starts at .05 and hangs to about 1.13, within
        // the picture's lower edge of 1.3. The sand, 1.3 to each side, covers the top corners at
        // 1.28.
        using var rock = new SKPathBuilder();
        rock.MoveTo(-1.28f, .05f);
        rock.CubicTo(-1.1f, .5f, -.55f, .55f, -.35f, .95f);
        rock.CubicTo(-.2f, 1.2f, .1f, 1.2f, .25f, .9f);
        rock.CubicTo(.5f, .55f, 1.1f, .5f, 1.28f, .05f);
        rock.Close();
        brush.Draw(rock.Detach(), Slope(new(-.8f, 0), new(.5f, 1.1f), Rgb(0xD9A56C), Rgb(0xA9694A), Rgb(0x6B4238)));
    }

    static void PaintCloud(Brush brush, float x, float y, float size)
    {
        // Two smaller puffs at the sides, then the full one over them. With x = 1 and size .4 they
        // sit at .7 and 1.312.
        brush.Fluff(x - size * .75f, y + size * .12f, size * .62f);
        brush.Fluff(x + size * .78f, y + size * .14f, size * .6f);
        brush.Fluff(x, y, size);
    }

    /// <summary>
    /// Height and tilt run at different rates, .16 and .11, so they drift out of step and the
    /// motion looks less regular.
    /// </summary>
    static Pose Hover(float time, Vector2 at) => new(Y: .08f * Curves.Wave(time * .16f), Turn: Curves.Wave(time * .11f));
}
