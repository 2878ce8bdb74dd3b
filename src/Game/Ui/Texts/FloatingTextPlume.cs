using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A notice on the interface that needs no answer: it pops up, rises and is gone.</summary>
public sealed class FloatingTextPlume : Component
{
    public const string Path = "Prefabs/Plume/GameUI/UI_FloatingText";

    /// <summary>Seconds for the shortest notice, and for each letter of a longer one. A sign of Chinese or Japanese says as much as three letters.</summary>
    const float lifeTime = 1.5f, SecondsForLetter = .06f;
    const char FirstBroadSign = '\u2E80';
    const float Rise = 90;
    const int MostParked = 4;

    /// <summary>Pixels of a frame, for a notice that makes room for the next one.</summary>
    const float Haste = 12;

    const float MostDrop = 120;

    /// <summary>At both sides of the screen stands what mustn't be covered.</summary>
    const float Border = 210;

    readonly UIIcon _picture = Kit.Icon("", 64);
    readonly UILabel contentTxt = Kit.Wide(Shells.Notice("", Violet));

    /// <summary>Keeps the words apart from those of a window.</summary>
    readonly Surface _glass;
    readonly Pinned _place;

    static FloatingTextPlume? _latest;

    /// <summary>The one that has come after it, and stands below it.</summary>
    FloatingTextPlume? _next;

    /// <summary>How far it has made room.</summary>
    float _lift;

    /// <summary>How far it stands below its place, because something else is there.</summary>
    float _drop;

    Action? _done;
    Func<bool>? _holds;

    /// <summary>Whether it was said over the board; null until the first frame, in which a panel may open along with it.</summary>
    bool? _isOfBoard;

    public FloatingTextPlume()
    {
        _glass = new(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(48, 10, 48, 14), Kit.Row(Near, _picture, contentTxt)) { IsSolid = false };
        _place = new(.5f, .47f, _glass, Border);
        _place.SceneObject.Parent = SceneObject;
    }

    /// <summary>How many notices are shown or wait for their turn.</summary>
    public static int currentShowingCount { get; set => field = Math.Max(0, value); }

    public static void DefineTemplate() => Templates.Define(Path, static () =>
    {
        var made = new SceneObject(Path);
        made.Add<FloatingTextPlume>();
        return made;
    });

    static bool IsPlaceTaken => CommonUISystem.Exists && CommonUISystem.Instance.mainPanel.IsTopTaken;

    /// <summary>How long a notice has to stand there.</summary>
    public static float SecondsToRead(string text) => MathF.Max(lifeTime, text.Sum(static letter => letter < FirstBroadSign ? SecondsForLetter : 3 * SecondsForLetter));

    float Height => SceneObject.LocalPosition.Y + _lift;

    /// <summary>Where it ends below, before it rises.</summary>
    float Foot => _glass.PlaceOnScreen.Y + _glass.Size.Y / 2 + Height;

    public void StartShow(string text, string picture) => Play(text, Violet, Recycle, picture);

    /// <summary>Begins anew, if it is still shown.</summary>
    /// <param name="picture">Of what the words are about, for whoever doesn't know its name yet.</param>
    /// <param name="holds">Whether it is still so. If it isn't, the words go at once.</param>
    public void Play(string text, Tone tone, Action done, string picture = "", Func<bool>? holds = null)
    {
        _picture.Picture = picture;
        _picture.SceneObject.Active = picture != "";
        Tween.Stop(SceneObject);
        SceneObject.LocalPosition = default;
        if (_latest && _latest != this) _latest._next = this;
        (_latest, _next, _lift, _drop) = (this, null, 0, IsPlaceTaken ? MostDrop : 0);
        (_done, _isOfBoard, _holds) = (done, null, holds);
        contentTxt.Style = contentTxt.Style with { Edge = tone.Edge };
        contentTxt.Text = text;
        _place.TakenAtRight = 0; // lines that were broken for the drawer would reach down to it
        _glass.Alpha = 1;
        _glass.SceneObject.Scale = new(.5f);
        Tween.Scale(_glass.SceneObject, "Pop", .25f, Vector2.One, Ease.OutBack);
        float seconds = SecondsToRead(text);
        Tween.Move(SceneObject, "Rise", seconds, new(0, Rise, 0), Ease.OutQuad).Done = done;
        Tween.Value(SceneObject, "Fade", seconds, share => _glass.Alpha = 8 * (1 - share));
    }

    protected override void OnUpdate()
    {
        const float AboveTheMiddle = 200; // there lies what he is shown

        _isOfBoard ??= !UIManager.HasUI;
        if (_isOfBoard.Value && UIManager.HasUI)
        {
            Tween.Stop(SceneObject);
            _done!();
            return;
        }
        if (_holds?.Invoke() == false) Leave();
        var panel = UIManager.GetLastShowingUI();
        _glass.Tint = White.WithAlpha(UIManager.HasUI ? (byte)255 : (byte)0);
        MakeRoom();
        if (IsPlaceTaken) _drop = MathF.Min(_drop + Haste, MostDrop);
        _place.SceneObject.LocalPosition = new(0, (panel ? panel.HeightOfNotices : AboveTheMiddle - _drop) + _lift, 0);
        StandByDrawer(CommonUISystem.Instance.mainPanel.OfferShelf);
    }

    /// <summary>Above the open drawer, if it needs no more for that than it has dropped; else beside it.</summary>
    void StandByDrawer(UIShelf drawer)
    {
        float over = drawer.IsOpen ? MathF.Max(0, Foot - drawer.Top) : 0;
        bool isBeside = over > _drop;
        _place.TakenAtRight = isBeside ? drawer.Reach : 0;
        if (!isBeside) _place.SceneObject.LocalPosition += new Vector3(0, over, 0);
    }

    void Leave()
    {
        const float Seconds = .2f;

        _holds = null;
        Tween.Stop(SceneObject);
        float alpha = _glass.Alpha;
        Tween.Value(SceneObject, "Fade", Seconds, share => _glass.Alpha = alpha * (1 - share)).Done = _done;
    }

    void MakeRoom()
    {
        if (!_next || !_next.SceneObject.ActiveInTree) return;
        float missing = _next.Height + (_next._glass.Size.Y + _glass.Size.Y) / 2 - Height;
        _lift += Math.Clamp(missing, 0, Haste);
    }

    void Recycle()
    {
        currentShowingCount--;
        UIPoolManager.Instance.UnSpawn(Path, SceneObject, MostParked);
    }
}
