/*
 * Lays the backdrops from TallTree behind one another and lets a single number, the floor, decide
 * how they look. Show turns it into a height from 0 to 1 and derives each tint, the stars' opacity
 * and the places of sun and clouds from that alone. Nothing is remembered from the last call, so
 * floors may come in any order, and fractions between them too.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The tall tree and what lies around it. The way up takes long: below it is spring and morning, at the top winter and night.</summary>
sealed class TreeOutlook
{
    /// <summary>From the first floor to the last, in equal steps.</summary>
    static readonly SKColor[]
        Heavens = Tones(0x8FCDEB, 0x79C3F2, 0x74B7E8, 0x8C8EDB, 0x55479C, 0x1D2253),
        Horizons = Tones(0xE9DCF6, 0xDDF3FB, 0xFFF0CC, 0xFFC08F, 0xEE8AA6, 0x66509F),
        Leaves = Tones(0xB9EC88, 0xDDF07E, 0x9CE08C, 0xFFCB62, 0xE97F66, 0xA9BCF4),
        Lights = Tones(0xFFFFFF, 0xFFFFFF, 0xFFFAEE, 0xFFE3CB, 0xD2B4D2, 0x8F8CC8);

    readonly Widget _heaven, _horizon, _stars, _clouds, _trunk, _leaves;
    readonly SceneObject _sun, _sky;

    public TreeOutlook(SceneObject owner)
    {
        (_horizon, _heaven) = (Lay(owner, TallTree.PaintHorizon, .05f), Lay(owner, TallTree.PaintHeaven, .05f));
        // What is laid later lies in front: the sun covers stars, and clouds cover the sun.
        _stars = Lay(owner, TallTree.PaintStars);
        Pin(_sun = new("Sun", owner), .27f, .1f, Icon("1f31e", 190, 0));
        // The clouds hang on an object of their own, so that they can sink without the other
        // layers.
        _clouds = Lay(_sky = new("Clouds", owner), TallTree.PaintClouds);
        (_trunk, _leaves) = (Lay(owner, TallTree.PaintTrunk), Lay(owner, TallTree.PaintLeaves));
    }

    /// <param name="floor">Also on the way from one to the next.</param>
    public void Show(float floor)
    {
        // Floor 1 gives 0, floor 25.5 gives .5 and floor 50 gives 1.
        float height = Math.Clamp((floor - 1) / (ForestRun.Top - 1), 0, 1);
        (_heaven.Tint, _horizon.Tint, _leaves.Tint) = (At(Heavens, height), At(Horizons, height), At(Leaves, height));
        _clouds.Tint = _trunk.Tint = At(Lights, height);
        // Passes 0 at a height of .7, a little above floor 35, and 1 at .95, between floors 47 and
        // 48. Outside that stretch the value leaves the range from 0 to 1.
        _stars.Alpha = height * 4 - 2.8f;
        // The square makes it sink slowly at first: by .325 of the screen halfway up, and by 1.3
        // at the top.
        _sun.LocalPosition = new(0, -height * height * 1.3f * Screen.Height, 0);
        _sky.LocalPosition = new(0, (.2f - height * .5f) * Screen.Height, 0);
    }

    static Backdrop Lay(SceneObject owner, Action<SKCanvas, SKRect> paint, float softness = 1)
    {
        var layer = new Backdrop(1, paint) { Softness = softness };
        Pin(owner, .5f, .5f, layer);
        return layer;
    }

    static SKColor[] Tones(params ReadOnlySpan<uint> tones)
    {
        var colors = new SKColor[tones.Length];
        for (int i = 0; i < tones.Length; i++) colors[i] = Tints.Rgb(tones[i]);
        return colors;
    }

    static SKColor At(SKColor[] tones, float height)
    {
        float place = height * (tones.Length - 1);
        // Of six tones, height .5 gives place 2.5, an even mix of tones 2 and 3. At height 1 the
        // cap keeps below at 4, so tone 5 counts in full and nothing is read past the end. It
        // takes at least two tones.
        int below = Math.Min((int)place, tones.Length - 2);
        return Tints.Mix(tones[below], tones[below + 1], place - below);
    }
}
