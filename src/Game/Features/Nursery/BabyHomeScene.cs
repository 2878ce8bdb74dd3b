/*
 * Builds the scene objects of the home and, apart from it, of the little one. Make hangs the parts
 * below "babyHome", each with its looks as children; BabyHomeKeeper reads this tree by name in
 * OnStarted, so names and depth of nesting are a contract between the two. MakeBaby layers body,
 * head and clothes, which move by the Pose functions at the end. Places on the islet count y
 * upward, while the boxes given to Put are in the painters' coordinates, where y grows downward.
 */
using static Corvalis.Brambleton.SceneryPicture;

namespace Corvalis.Brambleton;

/// <summary>Puts the little one's home on its islet.</summary>
static class BabyHomeScene
{
    /// <summary>From the foot of the house to the cuff of its cap, and to the top of its stovepipe.</summary>
    static readonly Vector2 Cuff = new(0, 1.62f), Stovepipe = new(1.16f, 1.5f);

    /// <summary>What the little one can get, and where it has its place.</summary>
    static readonly (string Name, string Picture, Vector2 Place, float Size)[] Wishes =
    [
        ("Pillow", "2601-fe0f", new(1.55f, .75f), .5f), ("PillowTwo", "1f90d", new(1.9f, .6f), .4f), ("Curtains", "1fa9f", new(2.75f, 2.3f), .6f),
        ("NightLight", "1f3ee", new(1.45f, 2.05f), .44f), ("Rug", "1f9f6", new(.75f, .95f), .4f), ("Shelf", "1f4da", new(3.35f, 2.45f), .55f),
        ("Teddy", "1f9f8", new(1.65f, 1.3f), .46f), ("TeddyFriend", "1f430", new(1.95f, 1.15f), .42f), ("Kite", "1fa81", new(.4f, 2.2f), .6f),
        ("Swing", "1f3a0", new(3.3f, 1.35f), .8f), ("Mobile", "1f390", new(2.65f, 1.45f), .5f), ("Clock", "1f570-fe0f", new(1, 2.1f), .46f),
    ];

    /// <summary>
    /// The same spot as House in BabyHomeKeeper, which lays the tap area and the news around it.
    /// Change both together.
    /// </summary>
    static Vector2 House => Islet.At(2, 2.5f);

    public static SceneObject Make()
    {
        var top = new SceneObject(Consts.BabyHomePath);
        top.Add<BabyHomeKeeper>();
        // The keeper finds this by name, and also "babyHome/House" for its punch. The looks of one
        // part need different names, because the keeper puts them into a dictionary that throws on
        // a duplicate.
        var home = new SceneObject("babyHome", top);
        AddGarden(new("Garden", home));
        AddHouse(new("House", home));
        AddLock(new("Chapter_1", home));
        foreach (var (name, picture, place, size) in Wishes) AddWish(new(name, home), picture, place, size);
        return top;
    }

    /// <summary>It sits in the grass, near its toys.</summary>
    public static SceneObject MakeBaby()
    {
        const float Neck = .55f;

        var lawn = Islet.At(1.2f, 1.1f);
        var top = new SceneObject(Consts.BabyRootPath) { LocalPosition = new(lawn, 0) };
        top.Add<Component_OssoBabyClothes>();
        var baby = new SceneObject(Consts.BabyRootPath, top) { LocalPosition = new(0, 0, lawn.Y) };
        Put(baby, "Body", default, new(-.55f, -.8f, .55f, .2f), BabyPainter.PaintBody, Breathe);
        // Turns around the neck, .55 above the foot, and lies just in front of the body.
        Put(baby, "Head", default, new(-.55f, -.9f, .55f, .1f), BabyPainter.PaintHead, LookAround, up: new(0, Neck), forward: .01f);
        // What is worn on the head gets the head's motion and pivot, the rest the body's.
        // Otherwise clothes would slide off what they cover.
        foreach (var (name, isOnHead, forward, paint) in BabyClothesPainter.Parts)
            if (isOnHead) Put(baby, name, default, new(-.75f, -1.2f, .75f, .1f), paint, LookAround, up: new(0, Neck), forward);
            else Put(baby, name, default, new(-.55f, -.8f, .55f, .2f), paint, Breathe, forward: forward);
        top.Add<Component_OssoBabyAnimator>();
        return top;
    }

    static void AddGarden(SceneObject garden)
    {
        // Lies flat on the ground, so it goes to the layer of the shadows.
        Put(garden, "Path", Islet.At(2.2f, 2), new(-.5f, -.2f, .6f, 1.4f), BabyGardenPainter.PaintPath).Layer = BoardLayer.Shadows;
        Put(garden, "Tree", Islet.At(.75f, 2.55f), new(-1, -2, 1, .3f), BabyGardenPainter.PaintTree, static (time, at) => ThingMotion.Breeze(time, at, .3f));
        Put(garden, "Poles", Islet.At(2.85f, 1.75f), new(-.3f, -1.3f, 1.5f, .2f), BabyGardenPainter.PaintPoles);
        // Same place as the poles. The pivot .82 up is the left end of the line, which is the
        // origin of PaintWashing.
        Put(garden, "Washing", Islet.At(2.85f, 1.75f), new(-.1f, -.4f, 1.3f, .5f), BabyGardenPainter.PaintWashing, Flutter, up: new(0, .82f), forward: .01f);
        Put(garden, "Toys", Islet.At(.5f, 1.5f), new(-.6f, -.6f, .7f, .3f), BabyGardenPainter.PaintToys);
        Flotilla.Launch(garden, Islet.At(4.5f, .1f), BoatPainter.PaintSailor, up: new(0, -.85f));
    }

    static void AddHouse(SceneObject house)
    {
        Put(house, "Egg", House, new(-1.6f, -2.4f, 1.6f, .5f), BabyHomePainter.PaintHouse);
        // Pivots at the cuff. Its .01 forward is more than the .005 of the shutters, so the order
        // is egg, shutters, nightcap.
        Put(house, "Nightcap", House, new(-1.6f, -1.3f, 1.1f, .5f), NightcapPainter.Paint, Nod, Cuff, forward: .01f);
        var smoke = EffectTemplates.Find(PrefabDB.kPrefabName_Particles_ChimneySmoke)!.Make();
        smoke.Parent = house;
        smoke.LocalPosition = new(House + Stovepipe, House.Y);
    }

    /// <summary>It isn't there until somebody brings it.</summary>
    /// <param name="place">In cells of the islet.</param>
    static void AddWish(SceneObject part, string picture, Vector2 place, float size)
    {
        var foot = Islet.At(place.X, place.Y);
        // The middle is raised by half the size, so the picture stands on its foot, while its
        // depth remains that of the foot. A .5 pillow is raised by .25.
        var look = new SceneObject("here", part) { LocalPosition = new(foot + new Vector2(0, size / 2), foot.Y) };
        // Starts switched off. The keeper turns it on for the state "show" or for this look's
        // name, "here".
        look.Add<MarkerRenderer>(it =>
        {
            (it.Layer, it.Size, it.IsOn) = (BoardLayer.Things, new(size), false);
            it.Paint = (canvas, box) => canvas.Picture(picture, box.Inset(4), 4);
        });
    }

    /// <summary>Whoever lives there is still asleep.</summary>
    static void AddLock(SceneObject locked)
    {
        Put(locked, "Shutters", House, new(-.8f, -1.3f, .8f, .1f), BabyHomePainter.PaintShutters, forward: .005f);
        var sign = new SceneObject("Sign", locked) { LocalPosition = new(Islet.At(2, .6f), 0) };
        sign.Add<MarkerRenderer>(static it =>
        {
            it.Size = LockSign.Size;
            // Uses the keeper's own constant, so the sign follows when the number of stars
            // changes.
            it.Paint = static (canvas, box) => LockSign.Paint(canvas, box, "2b50", $"{BabyHomeKeeper.StarsWanted}");
        });
        sign.Add<MakesWay>(static it => it.Reach = new(default, LockSign.Size));
    }

    static Pose Breathe(float time, Vector2 at) => ThingMotion.Breathe(time, at.X);

    /// <summary>
    /// The cube keeps small waves near rest, so the head looks ahead and turns now and then: a wave
    /// of .5 turns it by 7 * .125 = .875, one of 1 by 7.
    /// </summary>
    static Pose LookAround(float time, Vector2 at) =>
        new(Turn: 7 * MathF.Pow(Curves.Wave(time * .11f), 3), Y: .012f * Curves.Wave(time * .28f + at.X));

    static Pose Nod(float time, Vector2 at) => ThingMotion.Breeze(time, at, .8f) + new Pose(High: .015f * Curves.Wave(time * .2f));

    /// <summary>It hangs, so the wind takes its lower end.</summary>
    static Pose Flutter(float time, Vector2 at) => ThingMotion.Breeze(time, at, 2) * -1;
}
