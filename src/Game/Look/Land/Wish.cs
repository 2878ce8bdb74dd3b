namespace Corvalis.Brambleton;

/// <summary>Something so large that it sticks out of the fog which hides its feet.</summary>
/// <param name="X">The cell at its lower left.</param>
/// <param name="Middle">Of the cells that it stands on, in units, y down.</param>
readonly record struct Wish(int X, int Y, SKPoint Middle, MatchObjectDefinition Definition);
