namespace Corvalis.Brambleton;

/// <remarks>Buffs outlive the run.</remarks>
public static partial class BuffImproveManager
{
    /// <summary>Until there are buffs, what was saved of them stays as it is.</summary>
    [NotBuilt]
    public static SaveData_BuffImproveManager? GetSaveDataObject() => ModelPlayerData.localSavePlayerData?.m_buffAdditive;

    [NotBuilt]
    public static void InitFromSaveData(SaveData_BuffImproveManager data) { }
}
