namespace Corvalis.Brambleton;

/// <summary>The pass of the month.</summary>
public static partial class BattlePassActivity
{
    /// <summary>Until there is a pass, what was saved of it stays as it is.</summary>
    [NotBuilt]
    public static SaveData_BattlePassActivity GetSaveDataObject() => QVSaveLoad.LoadBattlePassActivity() ?? new();
}
