namespace Corvalis.Brambleton;

/// <summary>Tells what a fog asks for. The texts are final.</summary>
public sealed class ModalDefinition_GoalFogInfo(string objectiveCount, string goalText, string goalText2) : ModalDialogDefinition(GoalFog_InfoPanel.Path)
{
    public string objectiveCount { get; } = objectiveCount;
    public string goalText { get; } = goalText;
    public string goalText2 { get; } = goalText2;
}
