namespace Corvalis.Brambleton;

/// <summary>A square of the board.</summary>
public sealed record IntCoordinate2D(int X, int Y);
