namespace Corvalis.Brambleton;

/// <summary>The pass of the month.</summary>
public static partial class BattlePassActivity
{
    [NotBuilt]
    public static SaveData_BattlePassActivity GetSaveDataObject() => new();
}
