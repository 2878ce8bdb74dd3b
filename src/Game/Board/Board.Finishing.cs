namespace Corvalis.Brambleton;

public sealed partial class Board
{
    void FinishBoardCreation()
    {
        m_fogMap.SetVisibilityOfFogUI();
        SetAllCellDirectionalLinks();
        InitOutterRingDeadCells();
        _initialHealedCellCount = GetHealedCellCount();
        PrepareCamera(CameraManager.Instance);
        Game.ForgetFlightsToFog();
        StartRoutine(LiftPaidFog());
    }

    /// <summary>Fog that the player has paid for, or can pay for at home, lifts once he has looked around.</summary>
    IEnumerator<Wait?> LiftPaidFog()
    {
        yield return Wait.Seconds(.3f);
        foreach (var area in m_fogMap.FogAreas.Values)
            if (area.IsBought) area.Unfog();
        GoalManager.UpdateAllLeafFogGoalState();
        GoalManager.DragonPowerChanged(); // fog doesn't remember how much it has been paid
        foreach (var area in m_fogMap.FogAreas.Values) area.GoOnLifting();
        Game.CheckToUnfogInHomeAreaOnEnterHome();
    }

    void InitOutterRingDeadCells()
    {
        OutterRingCells = GetOutterCellRing();
        foreach (var cell in OutterRingCells) cell.IsOutterRingCell = true;
        OutterRingDeadCells = OutterRingCells.FindAll(static cell => cell.Dead);
    }

    /// <summary>A save knows where the player looked last; else the map or the level's data say where to begin.</summary>
    void PrepareCamera(CameraManager camera)
    {
        camera.isHomeArea = m_ownerLevel.IsHomeLevel();
        camera.bounds = camera.isHomeArea ? BoundsOfGround() : m_bounds;
        if (LoadedFromSave) return;

        const float WidthOfGoals = .12f;
        bool isTall = Screen.Height > Screen.Width; // there, the goals stand above the land
        camera.ShowBoard(this, isTall ? 0 : WidthOfGoals);
        if (m_ownerLevel.Data.StartCameraVars is var (x, y, zoom)) (camera.Position2D, camera.Zoom) = (new(x, y), zoom);
        if (m_mapData.CameraStart is var (column, row)) camera.Position2D = MapGridToWorld(column, row);
        if (isTall && camera.isHomeArea) camera.Position2D = camera.Position2D with { X = MiddleOfWhatIsSeen() };
    }

    float MiddleOfWhatIsSeen()
    {
        var free = AllCells.FindAll(static cell => !cell.Fogged).ConvertAll(static cell => cell.Center.X);
        return (free.Min() + free.Max()) / 2;
    }

    /// <summary>The land, fogged or not. There is more room in the north, where the maple would stand behind the purse.</summary>
    Bounds BoundsOfGround()
    {
        var north = new Vector2(0, 2);
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        for (int x = 0; x < m_widthInCells; x++)
            for (int y = 0; y < m_heightInCells; y++)
            {
                if (m_mapData[MapTileLayerID.Ground, x, y] is null) continue;
                var middle = MapGridToWorld(x + .5f, y + .5f);
                (low, high) = (Vector2.Min(low, middle), Vector2.Max(high, middle));
            }
        return Bounds.Between(low, high + north);
    }
}
