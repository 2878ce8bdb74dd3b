/*
 * Gets the home camp ready for the island's beginning and helps its lessons along. One method
 * empties a small block of cells, another sends rudders to free cells, and the rest pass a request
 * on to the ship, the touch flag or an open panel. They take no arguments and return nothing, so
 * all they work on is in the constants here or in the game's shared state.
 */
namespace Corvalis.Brambleton;

/// <remarks>The island's own lessons come with it. What can be done at home for its beginning is there.</remarks>
public sealed partial class UI_TutorDoAction
{
    const string Rudder = "DI_Tut_Rudder_1";

    /// <summary>
    /// Cells of the board, two columns by three rows: X 38 to 39, Y 2 to 4.
    /// </summary>
    static readonly (int X, int Y)[] StartLand = [(38, 2), (38, 3), (38, 4), (39, 2), (39, 3), (39, 4)];
    /// <summary>
    /// Points and not cells: a rudder only starts from here.
    /// </summary>
    static readonly Vector2[] Rudders = [new(45.25f, 13.19f), new(44.55f, 12.33f), new(46.25f, 11.99f)];

    public static void ClearItemsForIslandStart()
    {
        foreach (var (x, y) in StartLand)
        {
            // A cell that is missing or empty is passed over.
            var there = Board.Instance.GetCell(x, y)?.Occupant;
            if (there) there.DestroyDrawnObject_Immediate();
        }
    }

    public static void ReadyItemsForIslandStart()
    {
        // Where a rudder lands depends on which cells are free at that moment.
        foreach (var place in Rudders) DrawnObject.CreateAtPointAndSwoopToFreeCell(Rudder, place);
    }

    public static void ShowBrokenShip() => DemonIslandManager.StartBrokenShip();

    public static void DemonIsland_EnableTouch() => UI_TutorManager.IslandTouchEnableTag = true;

    [NotBuilt]
    public static void DestroyStartIsland() { }

    [NotBuilt]
    public static void DemonIsland_WorkerChangeLayer() { }

    [NotBuilt]
    public static void DemonIsland_WorkerUnlock() { }

    [NotBuilt]
    public static void DemonIsland_WorkerFly() { }

    [NotBuilt]
    public static void DemonIsland_Obstacle_OpenUI() { }

    [NotBuilt]
    public static void DemonIsland_EvilFog_AddArrow() { }

    [NotBuilt]
    public static void DemonIsland_ChangeMagicCraftsmanLayer() { }

    [NotBuilt]
    public static void DemonIsland_UnlockFog_OpenUI() { }

    [NotBuilt]
    public static void DemonIsland_StormPort_HighLightFog() { }

    [NotBuilt]
    public static void DemonIsland_PullBtn_TipArrow() { }

    [NotBuilt]
    public static void DemonIsland_Unlock_Task() { }

    [NotBuilt]
    public static void DemonIsland_ShipLayer() { }

    [NotBuilt]
    public static void DemonIsland_UndoShipLayer() { }

    public static void ShowDemonShipDragAnim()
    {
        // Plays only if the ship's panel is found, so that has to be open first.
        if (UIManager.GetUIByPrefabName(UIPanel_DemonShip.Path) is UIPanel_DemonShip panel) panel.ShowDragAnim();
    }

    [NotBuilt]
    public static void DemonIsland_AutoCastle2() { }
}
