using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks once, before the game begins, whether the rules are fine. Both can be read.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/GameUI/UIPanel_PrivacyUpdate")]
public sealed class UIPanel_PrivacyUpdate : PopupUIBase
{
    public UIPanel_PrivacyUpdate() => Window("UI/Privacy/Title", 880, content: Column(Far,
        Wide(Row(Far, Messenger(), Fill(Text("UI/Privacy/Note", left: true)))),
        Row(Gap, Button(Paper, "UI/Privacy/Policy", Event_PolicyClicked, 360, "1f50f"), Button(Paper, "UI/Privacy/Terms", Event_ServiceClicked, 360, "1f4dc")),
        Button(Green, "UI/Privacy/Agree", Event_Confirm, 380, height: 104)));

    void Event_PolicyClicked() { }

    void Event_ServiceClicked() { }

    void Event_Confirm() => UIManager.Instance.CloseUIPanel(this);
}
