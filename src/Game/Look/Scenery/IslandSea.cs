using static Corvalis.Brambleton.Engine.Paints;
using static Corvalis.Brambleton.Engine.Tints;
using static Corvalis.Brambleton.SceneryPicture;

namespace Corvalis.Brambleton;

/// <summary>What lies off the island: sandbanks with palms, and the slipper that wasn't lost alone.</summary>
static class IslandSea
{
    public const string Path = "Event/BG_Level_DemonIsland_Root";

    /// <summary>So little that nothing touches the island, and enough to see that it is far off.</summary>
    const float Farness = .06f;

    static readonly SKRect Bank = new(-1.9f, -2.3f, 1.9f, .7f);

    public static SceneObject Make()
    {
        var top = new SceneObject("IslandSea");
        top.Add<ParallaxLayer>(static it => (it.m_cameraOriginPoint, it.m_movementFactor) = (Board.Instance.m_bounds.Center, Farness));
        Put(top, "Slipper", At(27, -4), Bank, PaintSlipper, Rock);
        Put(top, "Garden", At(8.2f, -.6f), Bank, static brush => PaintBank(brush, "1f334", "26f1-fe0f"));
        Put(top, "Palms", At(1, 14), Bank, static brush => PaintBank(brush, "1f334", "1f334"));
        Put(top, "Hut", At(33, 13), Bank, static brush => PaintBank(brush, "1f334", "1f6d6"));
        Put(top, "Beacon", At(8, 27), Bank, static brush => PaintBank(brush, "1f5fc", "1f334"));
        foreach (var (place, cargo) in new[] { (At(12, -5), "1f34d"), (At(36, 6), "1f965"), (At(4, 21), "1f9a6") })
            Flotilla.Launch(top, place, brush => BoatPainter.PaintCarrier(brush, cargo));
        return top;
    }

    /// <summary>By the cells of the board's grid, beyond its land.</summary>
    static Vector2 At(float x, float y) => Board.MapGridToWorld(x, y);

    static void PaintBank(Brush brush, string tall, string small)
    {
        PaintSand(brush);
        brush.Canvas.Picture(tall, new(-1.15f, -2.05f, .65f, -.02f));
        brush.Canvas.Picture(small, new(.05f, -1.1f, 1.05f, .06f));
        brush.Canvas.Picture("1f41a", new(-.95f, -.12f, -.67f, .14f));
    }

    /// <summary>As large as a garden, and somebody has planted one.</summary>
    static void PaintSlipper(Brush brush)
    {
        PaintSand(brush);
        brush.Canvas.Save();
        brush.Canvas.RotateDegrees(68);
        brush.Canvas.Picture("1fa74", new(-1.3f, -1.15f, .9f, 1.1f));
        brush.Canvas.Restore();
        brush.Canvas.Picture("1f334", new(.45f, -1.5f, 1.45f, -.1f));
    }

    static void PaintSand(Brush brush)
    {
        brush.Oval(0, .12f, 1.75f, .5f, Fill(Rgb(0xFFFFFF, .55f), .05f));
        brush.Oval(0, .1f, 1.6f, .42f, Fill(Rgb(0xC9A06A)));
        brush.Ball(0, .03f, 1.55f, .38f, (0xFFF0C4, 0xF7DC9C, 0xE2B873));
    }

    static Pose Rock(float time, Vector2 at) => new(Y: .02f * Curves.Wave(time * .2f), Turn: .6f * Curves.Wave(time * .15f));
}
