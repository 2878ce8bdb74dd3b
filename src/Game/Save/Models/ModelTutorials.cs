namespace Corvalis.Brambleton;

/// <summary>Brings back what the player has been told.</summary>
public static class ModelTutorials
{
    public static SaveData_Tutorial? LoadData()
    {
        var saved = QVSaveLoad.LoadTutorial();
        TomeTip.InitFromSaveData(saved ?? new());
        return saved;
    }
}
