namespace Corvalis.Brambleton;

/// <remarks>Knows what the player has bought and unlocked.</remarks>
public static partial class ShopSaveManager
{
    static SaveData_Shop _saved = new();

    public static SaveData_Shop GetSaveDataObject()
    {
        _saved.m_dailyPass = DailyPass.GetSaveDataObject();
        _saved.m_exists_dailyPass = _saved.m_dailyPass is not null;
        return _saved;
    }

    /// <summary>Takes the place of all that was known, a month of dew included.</summary>
    public static void InitFromSaveData(SaveData_Shop data)
    {
        _saved = data;
        DailyPass.InitFromSaveData(data.m_dailyPass);
    }
}
