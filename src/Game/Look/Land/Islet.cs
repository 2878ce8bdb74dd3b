namespace Corvalis.Brambleton;

/// <summary>Land beside the home camp that belongs to no board: it is seen, but nobody can put anything there.</summary>
static class Islet
{
    /// <summary>The cell of the board's grid at its front left corner.</summary>
    const int Left = 10, Front = 33;

    /// <summary>The back row first.</summary>
    static readonly string[] Map =
    [
        " ## ",
        "####",
        "####",
        " ## ",
    ];

    public static int Right => Left + Map[0].Length;

    public static int Back => Front + Map.Length;

    /// <summary>A point of the world, in cells from the corner.</summary>
    public static Vector2 At(float x, float y) => Board.MapGridToWorld(Left + x, Front + y);

    /// <summary>Where there is land already, it makes way.</summary>
    public static void Lay(Land land, Soil soil)
    {
        for (int row = 0; row < Map.Length; row++)
            for (int column = 0; column < Map[row].Length; column++)
            {
                var (x, y) = (Left + column, Back - 1 - row);
                if (Map[row][column] == '#' && !land.IsSolid(x, y)) land[x, y] = new(soil);
            }
    }
}
