namespace Corvalis.Brambleton;

public sealed partial class Board
{
    [NotBuilt]
    public SaveData_Board GetSaveDataObject() => new();

    /// <summary>Counts the land that sleeps, that is awake, and that lies under fog.</summary>
    [NotBuilt]
    public void SetLandHealthStats(out int unhealedCellCount, out int healedCellCount, out int foggedCellCount) =>
        unhealedCellCount = healedCellCount = foggedCellCount = 0;

    [NotBuilt]
    public int GetHealedCellCount() => 0;

    public int GetInitialHealedCellCount() => _initialHealedCellCount;

    [NotBuilt]
    public bool IsAllLandHealed_ExcludingFoggedPremium() => false;

    [NotBuilt]
    public void FreeHealDeadCells() { }
}
