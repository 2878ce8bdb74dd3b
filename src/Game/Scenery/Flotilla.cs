using static Corvalis.Brambleton.SceneryPicture;

namespace Corvalis.Brambleton;

/// <summary>Half eggshells that drift around the land. Those of an event are loaded with what it is about.</summary>
static class Flotilla
{
    /// <summary>By the event's name. Whoever doesn't know his event gets balloons.</summary>
    static readonly (string Event, string Cargo)[] Cargoes =
    [
        ("Halloween", "1f383"), ("Christmas", "1f384"), ("Baking", "1f9c1"), ("Diy", "1f9f0"), ("Sakura", "1f338"), ("Lover", "1f49d"),
        ("GlamourQueen", "1f451"), ("EasterDay", "1f95a"), ("ClassicalConcert", "1f3bb"), ("Carnival", "1f3aa"), ("SummerBeach", "1f6df"),
        ("Pharaoh", "1f42b"), ("Undead", "1f47b"), ("Tropic", "1f34d"), ("Thanksgiving", "1f967"), ("PolarKingdom", "1f427"),
        ("Atlantis", "1f42c"), ("HangingGarden", "1fab4"), ("Arena", "1f3f9"), ("Aladdin", "1fa94"), ("Avalon", "1f3f0"),
        ("Newyear", "1f3ee"), ("Patrick", "1f340"), ("Tulip", "1f337"), ("Midsummer", "1f33b"), ("Alice", "1f3a9"), ("Birthday", "1f388"),
        ("SchoolDays", "1f392"), ("WizardOZ", "1f32a-fe0f"), ("Oktoberfest", "1f968"), ("Beauty", "1f339"), ("EarlsCastle", "1f3f0"),
        ("Holmes", "1f50d"), ("WonderMuseum", "1f3fa"), ("WildWest", "1f335"), ("Discovery", "1f9ed"), ("Undefine", "1f388"), ("NONE", "1f388"),
    ];

    /// <summary>From the upper left and the lower right corner of the box around the board: the grid is askew, so both are at sea.</summary>
    static readonly Vector2[] LeftMoorings = [new(-.1f, -.9f), new(1.3f, .2f)], RightMoorings = [new(.1f, 0), new(-1.5f, -1.1f)];

    public static SKRect Boat => new(-.7f, -1.1f, .7f, .3f);

    public static void Define()
    {
        foreach (var (name, cargo) in Cargoes) Templates.Define($"Event/BG_Level_{name}_Root", () => Make(cargo));
    }

    /// <summary>Around a numbered level, one is out for a sail.</summary>
    public static void SendSailor(SceneObject sea) => Put(sea, "Boat", FromRight(RightMoorings[0]), Boat, BoatPainter.PaintSailor, Drift);

    static SceneObject Make(string cargo)
    {
        var top = new SceneObject("Flotilla");
        foreach (var at in LeftMoorings.Select(FromLeft).Concat(RightMoorings.Select(FromRight)))
            Put(top, "Boat", at, Boat, brush => BoatPainter.PaintCarrier(brush, cargo), Drift);
        return top;
    }

    static Vector2 FromLeft(Vector2 mooring) => new Vector2(Board.Instance.m_bounds.Min.X, Board.Instance.m_bounds.Max.Y) + mooring;

    static Vector2 FromRight(Vector2 mooring) => new Vector2(Board.Instance.m_bounds.Max.X, Board.Instance.m_bounds.Min.Y) + mooring;

    public static Pose Drift(float time, Vector2 at) => new(
        X: .3f * Curves.Wave(time * .03f + at.X),
        Y: .03f * Curves.Wave(time * .3f + at.X),
        Turn: 4 * Curves.Wave(time * .23f + at.Y));
}
