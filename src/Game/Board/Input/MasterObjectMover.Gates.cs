namespace Corvalis.Brambleton;

public sealed partial class MasterObjectMover
{
    static TouchGate? Gate => UI_TutorManager.IsTutoring ? TouchGate.Of(UI_TutorManager.currentTutorStep) : null;

    /// <summary>On the island, a lesson that names nothing forbids all.</summary>
    internal static bool CanBeSelectObject(DrawnObject obj)
    {
        if (!UI_TutorManager.IsTutoring || !(Game.InAHomeArea || Game.InDemonIsland)) return true;
        return Gate?.CanSelect(obj) ?? !Game.InDemonIsland;
    }

    /// <summary>Whether it could be touched but for a lesson, which runs or is on its way.</summary>
    public static bool IsHeldBack(DrawnObject thing) => (UI_TutorManager.IsTutoring || DrawnObject.IsLessonNear) && !thing.Dead && !thing.InFog
        && !(thing.IsInASelectableState() && CanBeSelectObject(thing));

    static bool CanBeTouchNoMouseDown() => Gate?.CanPress(InputManager.CellUnderCursor) ?? true;

    /// <summary>Before the first lessons on merging, nothing can be dragged in the home camp.</summary>
    static bool CanBeDraggingMoved(DrawnObject dragged, Vector2 worldPosition)
    {
        if (TouchGate.KeepsPlaces && dragged.RequiresCellPlacement) return CanTry(dragged, Board.Instance.GetCell(worldPosition));
        if (UI_TutorManager.IsTutoring) return Gate is not { } gate || Board.Instance.GetCell(worldPosition) is var cell && (gate.CanDrag(cell) || gate.LetsDrag && dragged.m_metaCell?.Anchor == cell);
        if (!Game.InAHomeArea || Game.GameState != GameStateID.InLevel) return true;

        bool waitsForSoulEgg = !UI_TutorManager.IsPending(TutorStep.Tip_SoulEgg1) && UI_TutorManager.IsPending(TutorStep.Tip_SoulEgg2);
        return !waitsForSoulEgg && !UI_TutorManager.IsPending(TutorStep.SD_MergeStep2);
    }

    /// <summary>While a lesson is on its way, the player may merge what he can lift. Nothing has to make way for it, and dropped anywhere else it goes back.</summary>
    static bool CanTry(DrawnObject dragged, Cell? cell) => cell is { Dead: false, Fogged: false }
        && (!cell.Occupied || cell.Occupant == dragged || HasPartner(cell, dragged) && cell.Neighbors.Any(neighbor => HasPartner(neighbor, dragged)));

    static bool HasPartner(Cell cell, DrawnObject dragged) =>
        cell is { Dead: false, Fogged: false, Occupant: var it } && it && it != dragged && it!.Definition == dragged.Definition;
}
