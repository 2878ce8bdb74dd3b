namespace Corvalis.Brambleton;

/// <summary>Announces what wins the level.</summary>
public sealed class ModalDialogDefinition_LevelGoalPopup() : ModalDialogDefinition(Component_LevelGoalPopup.Path);
