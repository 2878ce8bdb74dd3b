using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Turns a code into what it is good for.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/GameUI/UIPanel_Redeem Code")]
public sealed class UIPanelRedeemCode : PopupUIBase
{
    readonly UITextField inputTxt = Field("UI/RedeemCode/Hint", 460);
    readonly UIButton requestBtn;

    public UIPanelRedeemCode() => Window("UI/RedeemCode/Title", 760, close: OnClose, content: Column(Far,
        Wide(Row(Far, Icon("1f381", 150, 8), Fill(Text("UI/RedeemCode/Note", left: true)))), inputTxt,
        requestBtn = Button(Green, "UI/RedeemCode/Open", OnConfirm, 320)));

    public override void OnShowBegin() => inputTxt.Text = "";

    void OnClose() => UIManager.Instance.CloseUIPanel(this);

    void OnConfirm() { }
}
