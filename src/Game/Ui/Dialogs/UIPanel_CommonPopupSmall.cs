/*
 * Shows a question with one button and a close box. The constructor builds a button for each of
 * three colours, and InitFromDefinition shows the one that fits the definition. Confirming and
 * closing meet in Answer, which runs the callback and then closes the panel.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks one thing, with one button.</summary>
[Panel(Path)]
public sealed class UIPanel_CommonPopupSmall : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_CommonPopupSmall";

    readonly UILabel Label_Header;
    readonly UILabel Label_Body;
    readonly UIButton GreenBtn;
    readonly UIButton BlueBtn;
    readonly UIButton RedBtn;

    Action? OKCallback;
    Action? cancelCallback;

    /// <summary>
    /// The three buttons share Event_OK, so the colour has no bearing on the answer.
    /// </summary>
    public UIPanel_CommonPopupSmall() => Label_Header = Window("", 820, close: Event_Cancel, content: Column(Far,
        Wide(Row(Far, Messenger(), Label_Body = Text(left: true))),
        GreenBtn = Button(Green, "", Event_OK, 340),
        BlueBtn = Button(Blue, "", Event_OK, 340),
        RedBtn = Button(Red, "", Event_OK, 340)));

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var texts = (UIPanelData_CommonPopupSmall)definition;
        Label_Header.Text = texts.titleStr;
        Label_Body.Text = texts.bodyStr;
        (OKCallback, cancelCallback) = (texts.OKCallback, texts.cancelCallback);
        Offer(GreenBtn, UIBtnType.Green);
        Offer(BlueBtn, UIBtnType.Blue);
        Offer(RedBtn, UIBtnType.Red);

        void Offer(UIButton button, UIBtnType type)
        {
            // Compares the exact type: Blue shows the blue button and hides the other two. The
            // type must be Green, Blue or Red for a button to show.
            button.SceneObject.Active = texts.uiBtnType == type;
            button.Text = texts.btnTxt;
        }
    }

    void Event_OK() => Answer(OKCallback);

    /// <summary>
    /// A null cancelCallback is fine; the panel then just closes.
    /// </summary>
    void Event_Cancel() => Answer(cancelCallback);

    /// <summary>There is one answer, however often the player taps.</summary>
    void Answer(Action? callback)
    {
        (OKCallback, cancelCallback) = (null, null);
        callback?.Invoke();
        UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
    }
}
