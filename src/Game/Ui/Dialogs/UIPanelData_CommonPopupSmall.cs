namespace Corvalis.Brambleton;

/// <summary>A question with one button; closing it is the other answer. The texts are final.</summary>
public sealed class UIPanelData_CommonPopupSmall(
    string titleStr, string bodyStr, UIBtnType uiBtnType, string btnTxt, Action? OKCallback, Action? cancelCallback = null)
    : ModalDialogDefinition(UIPanel_CommonPopupSmall.Path)
{
    public string titleStr { get; } = titleStr;
    public string bodyStr { get; } = bodyStr;
    public UIBtnType uiBtnType { get; } = uiBtnType;
    public string btnTxt { get; } = btnTxt;
    public Action? OKCallback { get; } = OKCallback;
    public Action? cancelCallback { get; } = cancelCallback;
}
