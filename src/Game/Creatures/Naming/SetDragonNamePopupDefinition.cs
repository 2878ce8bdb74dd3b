namespace Corvalis.Brambleton;

/// <summary>Asks for a creature's name.</summary>
/// <param name="callback">Gets the new name; an empty one if it keeps its own.</param>
public sealed class SetDragonNamePopupDefinition(bool isFirstDragon, Monster dragon, Action<string> callback) : ModalDialogDefinition(Path)
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_SetElvesName";

    public bool IsFirstDragon => isFirstDragon;

    public Monster Dragon => dragon;

    public Action<string> Callback => callback;
}
