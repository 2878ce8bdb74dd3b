using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks once, before the game begins, whether the rules are fine. Both can be read. Where nobody else is told anything, it never comes.</summary>
[Panel(Path)]
public sealed class UIPanel_PrivacyUpdate : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_PrivacyUpdate";

    readonly UILabel _truth = Text(left: true);

    public UIPanel_PrivacyUpdate() => Window("UI/Privacy/Title", 880, content: Column(Far,
        Wide(Row(Far, Messenger(), _truth)),
        Row(Gap, Button(Paper, "UI/Privacy/Policy", Event_PolicyClicked, 360, "1f50f"), Button(Paper, "UI/Privacy/Terms", Event_ServiceClicked, 360, "1f4dc")),
        Button(Green, "UI/Privacy/Agree", Event_Confirm, 380, height: 104)));

    public override void OnRefresh() => _truth.Text = DataPolicy.Truth;

    /// <summary>It has to be answered.</summary>
    public override void GoBack() { }

    static void Event_PolicyClicked() => Read("UI/Privacy/Policy", DataPolicy.Truth);

    static void Event_ServiceClicked() => Read("UI/Privacy/Terms", Terms.Find("Privacy/Rules"));

    static void Read(string title, string text) => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(Terms.Find(title), text));

    /// <summary>The rules are fine; whether others may be told is another question.</summary>
    void Event_Confirm()
    {
        UIManager.Instance.CloseUIPanel(this);
        DataPolicy.Dialogs.ShowDialog(GDPRDialogController.DialogType.Consent, new() { SHOW_WITH_ALLOW_DENY = true });
    }
}
