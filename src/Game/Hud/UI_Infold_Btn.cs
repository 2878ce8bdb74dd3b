using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Folds buttons away that are seldom used, and tells of the news behind them. They stand below it, so nobody beside it has to make way.</summary>
public sealed class UI_Infold_Btn : Widget
{
    const float FoldTime = .25f;
    const float HandleSize = 56;
    const float Down = 90;
    const string Folding = "Fold";

    readonly UIHudButton[] _folded;
    readonly Row _buttons;
    readonly Drawing _sign = new(HandleSize * .4f, HandleSize * .4f, static (canvas, place) => canvas.Sign(Sign.Back, place.Inset(3), Paper));
    readonly Over _handle;
    readonly UIBadge Pip = new("", 34) { Calms = true };

    public UI_Infold_Btn(params UIHudButton[] buttons)
    {
        _folded = buttons;
        _buttons = Hold(Row(Gap, buttons));
        _handle = Hold(Over(Round(Paper, _sign, Event_Clicked, HandleSize), .85f, .1f, Pip));
        _sign.SceneObject.Rotation = Down;
        (_buttons.SceneObject.Active, _buttons.Alpha) = (false, 0);
    }

    /// <summary>Stand at the other end of the screen. In a narrow window, some of their lines reach below it.</summary>
    public Lines? Opposite { get; set; }

    /// <summary>How large they were when these buttons got their place, and where it was.</summary>
    (Vector2 Size, float Edge) _latest;

    /// <summary>Up to here these buttons reach: others may stand farther right.</summary>
    float Edge => PlaceOnScreen.X + Size.X / 2;

    public bool IsOpen { get; private set; }

    /// <summary>A lesson has unfolded them. Once it shows nothing there any more, they fold again.</summary>
    bool _isOpenForLesson;

    /// <summary>The buttons, while they can be seen.</summary>
    public Widget? Unfolded => _buttons.SceneObject.ActiveInTree ? _buttons : null;

    int News => _folded.Where(static button => button.SceneObject.Active).Sum(static button => button.News);

    public bool IsFolding => Tween.IsRunning(_buttons.SceneObject);

    /// <summary>Without a button in it, it isn't there either.</summary>
    public void CheckStatus()
    {
        bool isOpenHere = Game.InDemonIsland || Game.InAHomeArea && !UI_TutorManager.IsPending(TutorStep.Tip_ItemStore);
        SceneObject.Active = isOpenHere && Array.Exists(_folded, static button => button.SceneObject.Active)
            && (Game.InDemonIsland || Acquaintance.Meets(nameof(UI_Infold_Btn), canWait: News == 0));
        if (SceneObject.Active) UpdatePip();
    }

    /// <summary>Counts what is new behind the folded buttons.</summary>
    public void UpdatePip()
    {
        int news = IsOpen ? 0 : News;
        Pip.Text = news > 0 ? $"{news}" : "";
    }

    /// <summary>Whoever is led to what lies in it meets it now.</summary>
    /// <param name="isForLesson">Then they fold again by themselves.</param>
    public void ForceUnfold(bool isForLesson = false)
    {
        Acquaintance.Make(nameof(UI_Infold_Btn));
        CheckStatus();
        if (IsOpen) return;
        Event_Clicked();
        _isOpenForLesson = isForLesson;
    }

    public void ForceFold()
    {
        if (IsOpen) Event_Clicked();
    }

    protected override void OnUpdate()
    {
        if (IsOpen && Opposite && (Opposite!.Size, Edge) != _latest) Resize();
        if (_isOpenForLesson && !UI_TutorManager.IsTutoring && !Array.Exists(_folded, static button => button == BouncingArrow.Target)) ForceFold();
    }

    protected override Vector2 Measure(float room) => _handle.Want(room);

    protected override void Arrange(Vector2 size)
    {
        Put(_handle, SKRect.Create(size.X, size.Y));
        var wish = _buttons.Want(Screen.Width);
        float right = size.X - Gap; // names are wider than their buttons, and more buttons stand below the gear
        float foot = Opposite ? Opposite!.FootAt(Edge - Gap - wish.X - Border) : 0;
        _latest = Opposite ? (Opposite!.Size, Edge) : default;
        Put(_buttons, SKRect.Create(right - wish.X, MathF.Max(size.Y, foot) + Far, wish.X, wish.Y));
    }

    void Event_Clicked()
    {
        (IsOpen, _isOpenForLesson) = (!IsOpen, false);
        UpdatePip();
        Tween.Stop(_sign.SceneObject, Folding);
        Tween.Rotate(_sign.SceneObject, Folding, FoldTime, IsOpen ? -Down : Down, Ease.OutQuad);
        if (IsOpen) _buttons.SceneObject.Active = true;
        Resize();
        float from = _buttons.Alpha, to = IsOpen ? 1 : 0;
        Tween.Stop(_buttons.SceneObject, Folding);
        Tween.Value(_buttons.SceneObject, Folding, IsOpen ? FoldTime : FoldTime / 2, share => _buttons.Alpha = float.Lerp(from, to, share), Ease.OutQuad).Done = () =>
        {
            if (!IsOpen) _buttons.SceneObject.Active = false;
        };
    }
}
