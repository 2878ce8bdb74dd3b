namespace Corvalis.Brambleton;

/// <summary>Awake land that can't be reached lies at dusk, with all that is on it.</summary>
public sealed partial class Cell
{
    public bool IsCutOff { get; private set; }

    public void TryAddFillDeathColor() => SetCutOff(true);

    public void TryRemoveFillDeathColor() => SetCutOff(false);

    void SetCutOff(bool isCutOff)
    {
        if (Dead || IsCutOff == isCutOff) return;
        IsCutOff = isCutOff;
        board.OnCellChanged(this);
        if (!Occupied) return;
        if (isCutOff)
        {
            Occupant!.TryAddFillDeathColor();
            return;
        }
        Occupant!.TryRemoveFillDeathColor();
        GameActionHandler.RegisterAction(GameActionTypeID.Find, Occupant);
    }
}
