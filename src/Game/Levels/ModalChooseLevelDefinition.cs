namespace Corvalis.Brambleton;

/// <summary>Opens the level chooser.</summary>
/// <param name="showAssignLevel">Whether it scrolls to a level.</param>
/// <param name="isFinishLevelCB">Whether it shows what a finished level has opened.</param>
public sealed class ModalChooseLevelDefinition(
    bool showAssignLevel, string showLevelID, bool isFinishLevelCB = false, bool isShowUseTween = false, bool isHideUseTween = false)
    : ModalDialogDefinition(Path)
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_ChooseLevel_2021";

    public bool showAssignLevel { get; } = showAssignLevel;
    public string showLevelID { get; } = showLevelID;
    public bool isFinishLevelCB { get; } = isFinishLevelCB;
    public bool isShowUseTween { get; } = isShowUseTween;
    public bool isHideUseTween { get; } = isHideUseTween;
}
