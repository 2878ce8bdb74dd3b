using static Corvalis.Brambleton.ObjectMovementStateID;

namespace Corvalis.Brambleton;

public sealed partial class MasterObjectMover
{
    /// <summary>In some places, fog that was touched shows what it wants until something else is touched.</summary>
    Component_FogArea? m_activeFogArea;

    public FogGroupID ActiveFogGroup => m_activeFogArea ? m_activeFogArea.m_fogGroup : FogGroupID.NONE;

    /// <summary>A press where there is nothing to select: sleeping land tells what it needs, free ground closes what is open over the board.</summary>
    void PressLand()
    {
        if (!GuidePlayManager.IsNoPlay) return;
        var cell = InputManager.CellUnderCursor;
        if (cell is { Dead: true, Fogged: false }) cell.DeathComponent!.TryShowMeterFromPlayerTouch(cell);
        else if (cell is not { Occupied: true, Fogged: false })
        {
            m_activeFogArea = FogThatAnswers(cell);
            if (m_tapTimer.Done || MovedFarEnoughToInitiateDrag()) m_objectToSend = null;
            m_originalClickPoint = InputManager.MouseFingerPosition;
            m_tapTimer.Reset();
            State = NoObjectSelected_MouseDown;
        }
    }

    void ReleaseLand()
    {
        State = None;
        if (m_tapTimer.Done || MovedFarEnoughToInitiateDrag()) return;
        bool onlyCloses = Component_WorldPopup.CurrentScenePopWorldUI || m_objectToSend;
        Component_WorldPopup.RemovePopWorldUI();
        if (m_objectToSend && m_objectToSend!.IsInADraggableState()) Send(m_objectToSend, InputManager.MouseFingerPositionWorldSpace);
        m_objectToSend = null;
        if (m_activeFogArea) Game.Place.OnFogTouched(m_activeFogArea, isTouched: true);
        else if (!onlyCloses && !UI_TutorManager.IsTutoring && FogUnder(InputManager.CellUnderCursor) is var fog && fog) fog.TappedBesideSign();
        if (InputManager.CellUnderCursor is { IsLockedKeyhole: true, KeyObjectDefinition: { } key })
            UIManager.ShowUIFloatingText(Terms.Say("Board/Keyhole", key.Name));
    }

    /// <summary>It shows what it wants, also if nobody has touched it: the next press ends that.</summary>
    public void SetActiveFogArea(Component_FogArea area)
    {
        if (m_activeFogArea != area) CancelHightScaleFogArea();
        m_activeFogArea = area;
    }

    void CancelHightScaleFogArea()
    {
        if (m_activeFogArea) Game.Place.OnFogTouched(m_activeFogArea, isTouched: false);
        m_activeFogArea = null;
    }

    static Component_FogArea? FogThatAnswers(Cell? cell) => FogUnder(cell) is var fog && fog && fog.IsBeClicked ? fog : null;

    /// <summary>Most land under fog has no cells yet.</summary>
    static Component_FogArea? FogUnder(Cell? cell)
    {
        if (cell is not null) return cell.FogArea;
        var grid = Board.MapWorldToGrid(InputManager.MouseFingerPositionWorldSpace);
        return Board.Instance.m_fogMap.GetFogAreaAt((int)MathF.Floor(grid.X), (int)MathF.Floor(grid.Y));
    }
}
