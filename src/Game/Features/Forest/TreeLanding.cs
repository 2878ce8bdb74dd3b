/*
 * Builds one landing out of a door, a belonging, a sign, a passer-by, the planks and whatever is
 * to stand on them. The widgets are made once; Show then only swaps pictures, text and the door's
 * floor, so the same landing serves for the whole climb. The icons and the sign are blank until
 * Show has run.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A floor of the tall tree. Somebody lives behind each door: it has its colour, and something of theirs hangs beside it.</summary>
sealed class TreeLanding : UIAssembly
{
    /// <summary>
    /// Up to and including floor 25 the sign names 25, and from 26 on it names 50.
    /// </summary>
    const int Halfway = ForestRun.Top / 2;
    const string Cottage = "1f3e1", Gift = "1f381";

    /// <summary>They take turns, each time beside another door.</summary>
    static readonly string[] Belongings =
        ["1f452", "2602-fe0f", "1f9f9", "1f514", "1f9e3", "1f3b8", "1f5dd-fe0f", "1f5bc-fe0f", "1f3ee", "1f570-fe0f", "1f392"];

    /// <summary>Who comes by, from below to above.</summary>
    static readonly string[] Passers =
        ["1f98b", "1f41d", "1f426", "1f388", "1fa81", "1f54a-fe0f", "1fa82", "1f986", "1f681", "1f989", "1f987", "1f6f8", "1fa90"];

    readonly DoorOfFloor _door = new();
    readonly UIIcon _belonging = Icon("", 120, 6), _passer = Icon("", 130, 6), _waiting = Icon("", 62, 3);
    readonly UILabel _aim = Label("", Lead);

    /// <param name="standing">What stands on it.</param>
    public TreeLanding(Widget standing)
    {
        var size = TallTree.Landing;
        var sign = Over(new Drawing(136, 204, TallTree.PaintSign), .5f, .57f, Column(2, _waiting, _aim));
        // Paints nothing; it only gives the size against which the others are placed.
        Widget back = new Drawing(size.X, size.Y, static (_, _) => { });
        foreach (var (it, x, y) in ((Widget, float, float)[])[(_door, 0, 270), (_belonging, 196, 200), (sign, -196, 160), (_passer, 480, 20)])
            back = Over(back, .5f, 0, it, x, y);
        // The planks come after the door and the rest, so they cover whatever reaches below their
        // upper edge. What stands on them comes last.
        Whole = Over(Over(back, .5f, .5f, new Drawing(size.X, size.Y, TallTree.PaintLanding)), .5f, TallTree.Floor / size.Y, standing, dy: -145);
    }

    public void Show(int floor)
    {
        _door.Floor = floor;
        // Eleven belongings and five door tones share no divisor, so a pair would return only
        // after 55 floors, more than the tree has.
        _belonging.Picture = Belongings[floor % Belongings.Length];
        // Spreads the thirteen over the fifty floors, three or four floors each: floor 4 gives 39
        // / 50 = 0, floor 5 gives 1 and floor 50 gives 12, the last. A floor above Top would run
        // past the end.
        _passer.Picture = Passers[(floor - 1) * Passers.Length / ForestRun.Top];
        (_waiting.Picture, _aim.Text) = floor <= Halfway ? (Cottage, $"{Halfway}") : (Gift, $"{ForestRun.Top}");
    }

    sealed class DoorOfFloor : Widget
    {
        public int Floor
        {
            get;
            set
            {
                field = value;
                Repaint();
            }
        }

        /// <summary>
        /// Holds all that the picture depends on, the tone and the light. Anything else that
        /// PaintDoor takes from the floor must be added here.
        /// </summary>
        protected override object PaintKey => (typeof(DoorOfFloor), Floor % TallTree.Doors, IsLit);

        /// <summary>Nobody loses anything here.</summary>
        bool IsLit => ForestConfig.IsSafe(Floor);

        protected override Vector2 Measure(float room) => TallTree.Door;

        protected override void Paint(SKCanvas canvas, SKRect place) => TallTree.PaintDoor(canvas, place, Floor, IsLit);
    }
}
