namespace Corvalis.Brambleton;

/// <summary>The cells from one to another, both included.</summary>
public readonly record struct CellSpan(int FromX, int FromY, int ToX, int ToY)
{
    public bool Contains(Cell? cell) =>
        cell is not null && cell.XIndex >= FromX && cell.XIndex <= ToX && cell.YIndex >= FromY && cell.YIndex <= ToY;
}
