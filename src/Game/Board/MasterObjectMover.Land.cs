using static Corvalis.Brambleton.ObjectMovementStateID;

namespace Corvalis.Brambleton;

public sealed partial class MasterObjectMover
{
    /// <summary>A press where there is nothing to select: sleeping land tells what it needs, free ground closes what is open over the board.</summary>
    void PressLand()
    {
        if (!GuidePlayManager.IsNoPlay) return;
        var cell = InputManager.CellUnderCursor;
        if (cell is { Fogged: true }) return;
        if (cell is { Dead: true })
        {
            cell.DeathComponent!.TryShowMeterFromPlayerTouch(cell);
        }
        else if (cell is not { Occupied: true })
        {
            m_originalClickPoint = InputManager.MouseFingerPosition;
            m_tapTimer.Reset();
            State = NoObjectSelected_MouseDown;
        }
    }

    void ReleaseLand()
    {
        State = None;
        if (!m_tapTimer.Done && !MovedFarEnoughToInitiateDrag()) Component_WorldPopup.RemovePopWorldUI();
    }
}
