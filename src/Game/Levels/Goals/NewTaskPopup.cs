namespace Corvalis.Brambleton;

/// <summary>A popup about goals or newcomers' tasks. It comes while the player is busy on the board, so it doesn't take his first tap for an answer.</summary>
public abstract class NewTaskPopup : PopupUIBase, IModalDialog
{
    const float SecondsToSeeIt = 1;

    double _shownAt = double.PositiveInfinity;

    protected bool IsAnswered { get; private set; }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public abstract void InitFromDefinition(ModalDialogDefinition definition);

    public override void OnShowBegin()
    {
        _shownAt = Clock.Time;
        CommonUISystem.Instance.mainPanel.HideMainPanelAnimation();
    }

    /// <summary>However it goes, the HUD is there again.</summary>
    public override void OnRemove()
    {
        if (!IsAnswered) CommonUISystem.Instance.mainPanel.ShowMainPanelAnimation();
    }

    public override void GoBack() => Event_OnConfirm();

    protected void Event_OnConfirm()
    {
        if (IsAnswered || Clock.Time - _shownAt < SecondsToSeeIt) return;
        IsAnswered = true;
        CommonUISystem.Instance.mainPanel.ShowMainPanelAnimation();
        Confirm();
        UIManager.Instance.CloseUIPanel(this);
    }

    protected abstract void Confirm();
}
