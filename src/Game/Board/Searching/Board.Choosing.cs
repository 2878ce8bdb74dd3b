namespace Corvalis.Brambleton;

/// <summary>Places that are drawn by lot.</summary>
public sealed partial class Board
{
    public Cell? GetRandomEmptyCell() => Globals.RandomElement(EmptyCells);

    public Cell? GetRandomEmptyLivingCell() => Globals.RandomElement(EmptyLivingCells);

    public Cell? GetRandomLivingCell(bool preferEmpty) =>
        Globals.RandomElement(preferEmpty && EmptyCells.Count > 0 ? EmptyLivingCells : LivingCells);

    /// <summary>A point where four cells meet.</summary>
    public Vector2 GetRandomPointOnInternalGridJoint() => RandomJoint(1, m_widthInCells - 1, 1, m_heightInCells - 1);

    /// <summary>Where creatures wander to: at home they only get about as far as their power has opened the land.</summary>
    public Vector2 GetRandomPointOnInternalGridJointStepByStep() => (Game.InAHomeArea, DrawnObject.TotalDragonPower) switch
    {
        (true, < 25) => RandomJoint(8, 26, 13, 25),
        (true, < 630) => RandomJoint(1, 43, 13, 33),
        _ => GetRandomPointOnInternalGridJoint(),
    };

    static Vector2 RandomJoint(int left, int right, int bottom, int top) =>
        MapGridToWorld(Globals.RandomInt(left, right), Globals.RandomInt(bottom, top));
}
