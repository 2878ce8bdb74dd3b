namespace Corvalis.Brambleton;

/// <summary>Tells what a buff makes better, and by how much.</summary>
public sealed class ModalDefinition_BuffInfo(string title, string desc, string iconPrefabName, int oldCount, int newCount)
    : ModalDialogDefinition(ModalDialog_BuffInfo.Path)
{
    public string title { get; } = title;
    public string desc { get; } = desc;
    public string iconPrefabName { get; } = iconPrefabName;
    public int oldCount { get; } = oldCount;
    public int newCount { get; } = newCount;
}
