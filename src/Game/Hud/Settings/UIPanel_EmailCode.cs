using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Takes down where letters may be sent, should the game get lost.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/GameUI/UIPanel_EmailCode")]
public sealed class UIPanel_EmailCode : PopupUIBase
{
    readonly UITextField inputTxt = Field("UI/Email/Hint", 560);

    public UIPanel_EmailCode()
    {
        inputTxt.Limit = 60;
        Window("UI/Email/Title", 820, close: Click_Close, content: Column(Far,
            Wide(Row(Far, Messenger(), Fill(Text("UI/Email/Note", left: true)))), inputTxt, Button(Green, "UI/Email/Keep", Click_Confirm, 320)));
    }

    public override void OnShowBegin() => inputTxt.Text = "";

    void Click_Close() => UIManager.Instance.CloseUIPanel(this);

    void Click_Confirm() { }
}
