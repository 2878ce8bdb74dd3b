/*
 * Shows a title, a description and a yellow button, and passes clicks to the callbacks from
 * SetCallBack. They are kept after a click, so each tap calls them again until the owner closes
 * the window.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A small window where something is bought; whoever opens it fills it and closes it.</summary>
public class UIPanel_SubWindow_Small : UIPanelBase
{
    readonly UIButton BuyBtn;

    Action? buyBtnCallBack;
    Action? closeBtnCallBack;

    public UIPanel_SubWindow_Small() => titleLabel = Window("", 820, close: ClickCloseBtn, content: Column(Far,
        describeLabel = Text(), BuyBtn = Button(Yellow, "", ClickBuyBtn, 340)));

    public UILabel titleLabel { get; }
    public UILabel describeLabel { get; }
    /// <summary>
    /// The buy button's own label, so text written here appears on the button.
    /// </summary>
    public UILabel countLabel => BuyBtn.Words!;

    /// <summary>
    /// Replaces both callbacks together; passing null for one makes its click do nothing.
    /// </summary>
    public void SetCallBack(Action? buyBtnCallBack, Action? closeBtnCallBack) =>
        (this.buyBtnCallBack, this.closeBtnCallBack) = (buyBtnCallBack, closeBtnCallBack);

    public override void InitPanel()
    {
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);
        SetTweenTime(show: .25f, hide: .5f);
    }

    public override void ShowPopupTween() => ShowWithMotion();

    public override void HidePopupTween() => HideWithMotion();

    void ClickBuyBtn() => buyBtnCallBack?.Invoke();

    void ClickCloseBtn() => closeBtnCallBack?.Invoke();
}
