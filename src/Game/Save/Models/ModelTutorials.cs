namespace Corvalis.Brambleton;

/// <summary>Brings back what the player has been told.</summary>
public static class ModelTutorials
{
    public static SaveData_Tutorial? LoadData()
    {
        var saved = QVSaveLoad.LoadTutorial();
        if (saved is not null) TomeTip.InitFromSaveData(saved);
        return saved;
    }
}
