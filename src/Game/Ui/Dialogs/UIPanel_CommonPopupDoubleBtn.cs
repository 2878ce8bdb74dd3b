/*
 * Shows a question with two buttons and a close box. The constructor builds empty widgets, and
 * InitFromDefinition fills them and keeps the callbacks. The three click handlers meet in Answer,
 * which runs the chosen callback and closes the panel.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks one thing, with two buttons.</summary>
[Panel(Path)]
public sealed class UIPanel_CommonPopupDoubleBtn : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_CommonPopupDoubleBtn";

    readonly UILabel titleLabel;
    readonly UILabel bodyLabel;
    readonly UIButton btnLeft;
    readonly UIButton btnRight;

    Action? btnLeftCallback;
    Action? btnRightCallback;

    /// <summary>
    /// Red and green hold only until InitFromDefinition sets the tones from the definition.
    /// </summary>
    public UIPanel_CommonPopupDoubleBtn() => titleLabel = Window("", 820, close: ClickCloseBtn, content: Column(Far,
        Wide(Row(Far, Messenger(), bodyLabel = Text(left: true))),
        Row(Gap, btnLeft = Button(Red, "", ClickBtnLeft, 320), btnRight = Button(Green, "", ClickBtnRight, 320))));

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var texts = (UIPanelData_CommonPopupDoubleBtn)definition;
        titleLabel.Text = texts.titleStr;
        bodyLabel.Text = texts.bodyStr;
        (btnLeft.Text, btnRight.Text) = (texts.btnLeftTxt, texts.btnRightTxt);
        (btnLeft.Tone, btnRight.Tone) = (UIGlobal.ToneOf(texts.btnLeftType), UIGlobal.ToneOf(texts.btnRightType));
        (btnLeftCallback, btnRightCallback) = (texts.btnLeftCallback, texts.btnRightCallback);
    }

    void ClickBtnLeft() => Answer(btnLeftCallback);

    void ClickBtnRight() => Answer(btnRightCallback);

    /// <summary>
    /// Closing runs neither button's callback.
    /// </summary>
    void ClickCloseBtn() => Answer(null);

    /// <summary>There is one answer, however often the player taps.</summary>
    void Answer(Action? callback)
    {
        (btnLeftCallback, btnRightCallback) = (null, null);
        // The callback came in as an argument, so it still runs though the fields are cleared. A
        // second tap, even during this call, finds null.
        callback?.Invoke();
        UIManager.Instance.CloseUIPanel(this);
    }
}
