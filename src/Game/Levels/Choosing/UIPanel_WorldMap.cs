using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The whole hill on one page, and the other places around it. A tap on a level leads to its part of the way.</summary>
[NotBuilt]
[Panel(Path)]
public sealed class UIPanel_WorldMap : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_WorldMap";

    readonly Map _map = new();
    readonly UITally Label_StarCount = new("2b50", 190, 64);

    public UIPanel_WorldMap()
    {
        new Pinned(.5f, .5f, _map, border: 0).SceneObject.Parent = mainContainer;
        Pin(mainContainer, 0, 0, Label_StarCount);
        Pin(mainContainer, 1, 0, Round(Red, Sign.Cross, Close, 88));
        Pin(mainContainer, 0, 1, new UIHudButton("26fa", "HUD/Home", static () => { }, 148));
        Pin(mainContainer, 1, 1, Row(Far,
            new UIHudButton("1f333", "HUD/Wood", static () => { }, 148), new UIHudButton("1f3dd-fe0f", "UI/Shop/Island", static () => { }, 148)));
    }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        _map.Show([3, 3, 2, 3, 1, 3, 3, 3, 2, 3, 3, 0, 2]);
        Label_StarCount.Text = "31/135";
    }

    void Close() => UIManager.Instance.CloseUIPanel(this);

    /// <summary>The hill, with a bead for each level: golden with all its stars, paper where some are missing, grey while it sleeps.</summary>
    sealed class Map : Widget
    {
        const float Usual = 64, Next = 92;

        readonly List<Widget> _beads = [];
        int _awake;

        public void Show(int[] stars)
        {
            foreach (var bead in _beads) bead.SceneObject.Destroy();
            _beads.Clear();
            _awake = stars.Length;
            for (int i = SleepingHill.Bends * SleepingHill.LevelsOnABend - 1; i >= 0; i--) // what is nearer lies in front
                _beads.Insert(0, Hold(i < _awake ? MakeWon(i + 1, stars[i]) : i == _awake ? MakeNext(i + 1) : MakeAsleep()));
            Resize();
        }

        protected override object PaintKey => (typeof(Map), _awake);

        protected override Vector2 Measure(float room) => Screen.Size;

        protected override void Arrange(Vector2 size)
        {
            for (int i = 0; i < _beads.Count; i++)
            {
                var stop = SleepingHill.StopOf(i, new(size.X, size.Y));
                PutAround(_beads[i], stop.X, stop.Y);
            }
        }

        protected override void Paint(SKCanvas canvas, SKRect place) => SleepingHill.Paint(canvas, place, _awake);

        static UIButton MakeWon(int number, int stars) => Round(stars == 3 ? Yellow : Paper, $"{number}", static () => { }, Usual);

        static Widget MakeNext(int number)
        {
            var bead = Round(Green, $"{number}", static () => { }, Next);
            bead.IsFocused = true;
            return Over(bead, .5f, 0, new UIPortrait(84), dy: -50);
        }

        static Drawing MakeAsleep() => new(34, 34, static (canvas, place) => canvas.Box(place, place.Width / 2, Tints.Rgb(0xB7A6E2), Tints.Rgb(0x8C78C4)));
    }
}
