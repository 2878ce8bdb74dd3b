using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <summary>Tells a tip, page by page, over whatever is open. When the player has read it, what waits for that goes on.</summary>
public sealed class UIPanel_TomeTipDialog
{
    const float SecondsUntilShop = .5f;

    /// <summary>Where its middle stands, from the top of the screen, and where it goes if that covers buttons of a panel.</summary>
    const float Low = .84f, High = .3f;

    readonly SceneObject _top;
    readonly TipDialog _view;
    readonly Over _page;
    readonly float _clearance;
    readonly Component_Plume_UITransition m_transitioner;
    TomeTip? m_currentTomeTip;
    HelpArrowTypeID _arrow;
    Action? _next;
    string? drawnObjectSelectedGameTip;
    float goNextTutorDelay = -1;

    /// <param name="clearance">Pixels for what stands below it and can still be seen.</param>
    public UIPanel_TomeTipDialog(SceneObject owner, int depth, float clearance = 0)
    {
        _top = new("TomeTipContainer", owner) { Depth = depth };
        _view = new(PreviousTapped);
        _clearance = clearance;
        _page = Kit.Over(new Backdrop(1, static (_, _) => { }) { Softness = .02f, IsOpenToDrags = true, Tapped = () => Tapped(forceComplete: false) }, .5f, Low, _view, dy: -clearance);
        Kit.Pin(_top, .5f, .5f, _page);
        m_transitioner = new(_page, .15f, .15f);
        _page.SceneObject.Active = false;
    }

    public bool IsShowing => m_transitioner.IsShowing;

    /// <summary>Fills in the page that the tip has got to.</summary>
    /// <param name="def">The thing that the player has selected, if it is about that.</param>
    public void SetData(TomeTip tomeTip, MatchObjectDefinition? def)
    {
        if (def is not null) drawnObjectSelectedGameTip = def.Selected_GameTip;
        m_currentTomeTip = tomeTip;
        var page = tomeTip.CurrentStep;
        string focus = page.HasFocalObject ? def?.PrefabName ?? page.FocalObjectPrefab : "";
        _view.Show(Terms.Find(tomeTip.m_locKey_header), page.Text, page.PageNumber, tomeTip.NumPages, page.SpeakerPrefab, focus);
        OrrinTween.PunchScale(_view.SceneObject, "Punch TomeTip", 1, .025f);
        PointAt(page.ArrowID);
    }

    /// <summary>Each page has its own arrow, and the last one goes with the tip.</summary>
    void PointAt(HelpArrowTypeID arrow)
    {
        if (_arrow != HelpArrowTypeID.NONE) BouncingArrow.Disable(_arrow);
        BouncingArrow.Enable(_arrow = arrow);
    }

    /// <summary>How long the running lesson waits when this tip was read.</summary>
    public void SetGoNextTutorDelayTime(float delay) => (goNextTutorDelay, _next) = (delay, UI_TutorManager.NextFromHere());

    public void Show()
    {
        _page.Shift = new(0, FindHeight());
        m_transitioner.Show();
    }

    /// <summary>A panel that takes things from the board lies along the lower edge, and may be what the tip is about. On others, it covers as few buttons as it can.</summary>
    float FindHeight()
    {
        const float OverPanel = 360;

        if (UIManager.DropPlace is not null) return -OverPanel;
        float up = (High - Low) * Screen.Height;
        return UIManager.HasUI && CountCovered(up) < CountCovered(-_clearance) ? up : -_clearance;
    }

    int CountCovered(float shift)
    {
        var size = _view.Want(Screen.Width);
        return Interface.CountButtons(Boxes.Around(Screen.Middle.X, Low * Screen.Height + shift, size.X, size.Y));
    }

    public void Hide()
    {
        m_transitioner.HideImmediate();
        PointAt(HelpArrowTypeID.NONE);
    }

    /// <summary>The player has read a page. One that is just vanishing was read already.</summary>
    /// <param name="forceComplete">Leaves out those that are left.</param>
    public void Tapped(bool forceComplete)
    {
        if (!IsShowing || m_currentTomeTip is not { } tip) return;
        tip.Advance(forceComplete);
        if (!tip.DialogComplete)
        {
            SetData(tip, null);
            return;
        }
        Hide();
        tip.TomeTipFinishedShowing();
        GoOn();
        Feature.Tell(it => it.OnTipRead(tip.ID));
    }

    /// <summary>The level is won: nobody reads on.</summary>
    public void ForceCompleteAndHide() => Tapped(forceComplete: true);

    public void PreviousTapped()
    {
        if (m_currentTomeTip is not { } tip) return;
        tip.GoBackOnePage();
        SetData(tip, null);
    }

    void GoOn()
    {
        var (delay, next, selected) = (goNextTutorDelay, _next, drawnObjectSelectedGameTip);
        (goNextTutorDelay, _next, drawnObjectSelectedGameTip) = (-1, null, null);
        if (UI_TutorManager.IsTutoring)
        {
            if (UI_TutorManager.currentTutorStep == Tip_TapCoin) Turns.Ask(Moment.Free, TeachOfShop);
            DelayInvoke.DelayDo(next, delay);
        }
        else if (selected == $"{Tip_TapCoin}") DelayInvoke.DelayDo(TeachOfShop, SecondsUntilShop);
        else if (!UIManager.HasUI) UIManager.Instance.ProgressCallBack(isResetMainPanel: false); // else it follows the last panel
    }

    /// <summary>Whoever knows pennies is shown where to spend them.</summary>
    static void TeachOfShop() => UI_TutorManager.Teach("pennies");
}
