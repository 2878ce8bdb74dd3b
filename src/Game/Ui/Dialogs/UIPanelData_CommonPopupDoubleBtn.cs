/*
 * Carries the texts, button types and callbacks of a two-button question to
 * UIPanel_CommonPopupDoubleBtn, whose path it gives to the base class. The panel copies them in
 * InitFromDefinition.
 */
namespace Corvalis.Brambleton;

/// <summary>A question with two buttons in colours of the caller's choice. The texts are final.</summary>
public sealed class UIPanelData_CommonPopupDoubleBtn(
    string title, string body, UIBtnType btnLeftType, string btnLeftTxt, UIBtnType btnRightType, string btnRightTxt,
    Action? btnLeftCallback, Action? btnRightCallback)
    : ModalDialogDefinition(UIPanel_CommonPopupDoubleBtn.Path)
{
    public string titleStr { get; } = title;
    public string bodyStr { get; } = body;
    public UIBtnType btnLeftType { get; } = btnLeftType;
    public string btnLeftTxt { get; } = btnLeftTxt;
    public UIBtnType btnRightType { get; } = btnRightType;
    public string btnRightTxt { get; } = btnRightTxt;
    /// <summary>
    /// May be null; the left button then only closes the panel.
    /// </summary>
    public Action? btnLeftCallback { get; } = btnLeftCallback;
    public Action? btnRightCallback { get; } = btnRightCallback;
}
