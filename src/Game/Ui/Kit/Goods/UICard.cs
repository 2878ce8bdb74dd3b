using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A ware: its picture on a stage in the colour of its price, its name, what it does, and the button. All of it may change.</summary>
public class UICard : UIAssembly
{
    const float Padding = 22;

    readonly Surface _frame;
    readonly Stage _stage;
    readonly Widget _lock = Icon("1f512", 110, 8);
    readonly UILabel _left = Label("", Small, Tints.Rgb(0xFFEFB8));
    readonly Surface _leftGround;
    readonly UILabel _rank = Label("", Small, White);
    readonly Surface _rankGround;
    readonly UILabel _note = Label("", Small, Soft);

    /// <param name="picture">A thing of the board or an icon, smaller than the stage.</param>
    /// <param name="button">At the lower edge; as wide as the card.</param>
    /// <param name="more">Between the note and the button: what else is in it.</param>
    public UICard(Widget picture, Widget button, float width = 392, float height = 600, float stageHeight = 278, Widget? more = null)
    {
        _stage = new Stage(width - 2 * Padding, stageHeight, picture);
        _leftGround = OnGlass(_left);
        _rankGround = OnGlass(_rank);
        var stage = Over(Over(Over(_stage, .5f, .5f, _lock), .5f, 1, _leftGround, dy: -20), .8f, 0, _rankGround, dy: 30);
        _frame = new Surface(static (canvas, place) => canvas.Frame(place, 40, 10), new(Padding, Padding, Padding, 26),
            new Content(stage, Column(8, Title, Wide(_note), more, Fill(Space(0)), Wide(button))))
        {
            Width = width,
            Height = height,
        };
        const float TagRoom = 240;
        var tag = new Surface(static (_, _) => { }, default, new Row(0, Tag) { IsLeft = true, IsWide = true }) { Width = TagRoom, IsSolid = false }; // a long word grows to the right
        Whole = Over(_frame, 0, 0, tag, dx: TagRoom / 2 + 10, dy: 26);
        (IsLocked, Left, Note, Rank) = (false, "", "", "");
    }

    public UILabel Title { get; } = Label("", Lead);

    /// <summary>What a tap beside the button does, if anything.</summary>
    public Action? FrameTapped
    {
        get => _frame.Tapped;
        set => _frame.Tapped = value;
    }

    /// <summary>Half a sentence; without one there is more room.</summary>
    public string Note
    {
        get => _note.Text;
        set
        {
            _note.Text = value;
            _note.SceneObject.Active = value != "";
        }
    }

    /// <summary>A word in the corner: "new", say.</summary>
    public UIBadge Tag { get; } = Badge("", 56);

    /// <summary>How many or how much time is left.</summary>
    public string Left
    {
        get => _left.Text;
        set
        {
            _left.Text = value;
            _leftGround.SceneObject.Active = value != "";
        }
    }

    /// <summary>How far up its chain it is: "Step 3".</summary>
    public string Rank
    {
        get => _rank.Text;
        set
        {
            _rank.Text = value;
            _rankGround.SceneObject.Active = value != "";
        }
    }

    /// <summary>Violet for dew, yellow for pennies, blue for gifts.</summary>
    public Tone Tone
    {
        get => _stage.Tone;
        set => _stage.Tone = value;
    }

    /// <summary>It can't be had yet; the button tells what is missing.</summary>
    public bool IsLocked
    {
        get;
        set
        {
            field = value;
            _stage.IsGrey = value;
            _lock.SceneObject.Active = value;
        }
    }

    static Surface OnGlass(UILabel words) => new(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(18, 2, 18, 2), words);

    /// <summary>The words keep their size. The stage gives way where there are many.</summary>
    sealed class Content : Widget
    {
        const float Gap = 8;

        readonly Widget _stage, _words;

        public Content(Widget stage, Widget words) => (_stage, _words) = (Hold(stage), Hold(words));

        protected override Vector2 Measure(float room) => new(room, _stage.Want(room).Y + Gap + _words.Want(room).Y);

        protected override void Arrange(Vector2 size)
        {
            float stage = Math.Clamp(size.Y - Gap - _words.Want(size.X).Y, 0, _stage.Want(size.X).Y);
            Put(_stage, SKRect.Create(size.X, stage));
            Put(_words, new(0, stage + Gap, size.X, size.Y));
        }
    }

    /// <summary>What the picture stands before. Both shrink together.</summary>
    sealed class Stage : Widget
    {
        const float Radius = 26;

        readonly Widget _picture;
        readonly float _width, _height;

        public Stage(float width, float height, Widget picture) => (_width, _height, _picture) = (width, height, Hold(picture));

        public Tone Tone
        {
            get;
            set
            {
                field = value;
                Repaint();
            }
        } = Yellow;

        public bool IsGrey
        {
            get;
            set
            {
                field = value;
                Repaint();
            }
        }

        protected override object PaintKey => (typeof(Stage), Tone, IsGrey);

        protected override Vector2 Measure(float room) => new(MathF.Min(room, _width), _height);

        protected override void Arrange(Vector2 size)
        {
            _picture.SceneObject.Scale = new(size.Y / _height);
            PutAround(_picture, size.X / 2, size.Y * .48f);
        }

        protected override void Paint(SKCanvas canvas, SKRect place)
        {
            var tone = IsGrey ? Grey : Tone;
            canvas.Box(place, Radius, tone.Light, tone.Full);
            canvas.Rays(place, Radius, White.WithAlpha(120));
            canvas.Rim(place, Radius, 3, tone.Lip.WithAlpha(120), White.WithAlpha(160));
        }
    }
}
