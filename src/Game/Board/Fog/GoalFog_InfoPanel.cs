/*
 * Shows the count and two texts of a fog's goal in a popup window. The constructor lays out the
 * labels empty, and InitFromDefinition fills them from the definition that names this panel's
 * Path. The green button closes the window and opens the panel that leads on.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tells what a fog asks for before it lifts.</summary>
[Panel(Path)]
public sealed class GoalFog_InfoPanel : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_GoalFogInfo";

    readonly UILabel FogGoals_ObjectiveCount = Label("", Title);
    readonly UILabel FogGoals_GoalText;
    readonly UILabel FogGoals_GoalText2;

    public GoalFog_InfoPanel() => Window("UI/GoalFogInfo/Title", 820, close: Closeclick, content: Column(Far,
        Wide(Row(Far,
            Column(Near, Icon("1f525", 130, 6), FogGoals_ObjectiveCount),
            Column(Gap, FogGoals_GoalText = Text(left: true), FogGoals_GoalText2 = Text(color: Soft, left: true)))),
        Button(Green, "UI/Pluck/More", ClickCloseBtn, 340)));

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        // Any other kind of definition throws here, before a label has changed.
        var texts = (ModalDefinition_GoalFogInfo)definition;
        (FogGoals_ObjectiveCount.Text, FogGoals_GoalText.Text, FogGoals_GoalText2.Text) = (texts.objectiveCount, texts.goalText, texts.goalText2);
    }

    void Closeclick() => UIManager.Instance.CloseUIPanel(this);

    /// <summary>Leads on to where the player finds what is missing.</summary>
    void ClickCloseBtn()
    {
        // Both the window's close control and the green button come through Closeclick.
        Closeclick();
        UIManager.Instance.OpenUIPanel(UIPanel_GoalFogInfo_GoPanel.Path);
    }
}
