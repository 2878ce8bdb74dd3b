namespace Corvalis.Brambleton;

/// <remarks>Whoever has played before gets his own game back, rather than being taught once more.</remarks>
public sealed partial class UIPanel_MainPanel
{
    const string SaveDataPanel = $"{Folder}GameUI/UIPanel_SaveData_AndroidLogin";

    public UIHudButton recoverGameDataBtn { get; } = new("2601-fe0f", "", OnRecoverGameData, SmallSize) { LeadsTo = SaveDataPanel };

    static void OnRecoverGameData() => UIManager.Instance.OpenUIPanel(SaveDataPanel);
}
