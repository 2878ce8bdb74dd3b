namespace Corvalis.Brambleton;

/// <summary>The base of panels that fill the screen. They come and go at once, and close all others.</summary>
public abstract class UIPanelBase : PopupUIBase
{
    protected UIPanelBase()
    {
        uiPriority = UIPriority.Unique;
        SetCustomTweenTime(0, 0);
    }

    public virtual void PreloadUI() { }

    public virtual void ShowUIPanel() =>
        UIManager.Instance.OpenUIPanel(this, ShowUIType.AddFirst, hideOpenUI: true, firstUIShowTween: true, playSound: true);

    public virtual void HideUIPanel() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);

    public override void ShowPopupTween() => PutAtRest();

    public override void HidePopupTween() => DeactiveUI();
}
