namespace Corvalis.Brambleton;

/// <summary>Lays meadow around the places of the map: surely where they stand and beside them, and less the farther away it is.</summary>
public static class WorldMapAutoFillTiles
{
    /// <summary>Where a step along the rows and one along the columns of its tiles lead. They lean like those of a board.</summary>
    static readonly Vector2 AlongRow = new(.66508967f, .15230432f), AlongColumn = new(-.27649668f, .43827516f);

    /// <summary>At the edges of a tile, and at its corners.</summary>
    static readonly (int X, int Y)[] Beside = [(-1, 0), (0, -1), (1, 0), (0, 1)], Across = [(-1, -1), (-1, 1), (1, -1), (1, 1)];

    public static Vector2 MapGridToWorld(Vector2 place) => AlongRow * place.X + AlongColumn * place.Y;

    public static Vector2 MapWorldToGrid(Vector2 point)
    {
        float determinant = AlongRow.X * AlongColumn.Y - AlongColumn.X * AlongRow.Y;
        return new((point.X * AlongColumn.Y - point.Y * AlongColumn.X) / determinant, (point.Y * AlongRow.X - point.X * AlongRow.Y) / determinant);
    }

    /// <param name="templates">How many kinds of tiles there are.</param>
    /// <param name="random">The same one lays the same land.</param>
    public static List<TileBU> LoadTiles(IEnumerable<Vector2> locations, int templates, Random random)
    {
        List<TileBU> tiles = [];
        HashSet<string> taken = [];
        foreach (var location in locations)
        {
            var cell = MapWorldToGrid(location);
            Add((int)MathF.Floor(cell.X), (int)MathF.Floor(cell.Y), per: 1);
        }
        for (int i = 0; i < tiles.Count; i++) // they get more on the way
        {
            float per = tiles[i].randomPer, half = per / 2;
            Spread(tiles[i], Beside, per, half);
            if (per > .5f) Spread(tiles[i], Across, half, per / 4);
        }
        return tiles;

        void Spread(TileBU from, (int X, int Y)[] ways, float chance, float next)
        {
            foreach (var (x, y) in ways)
                if (random.NextSingle() <= chance) Add(from.xIndex + x, from.yIndex + y, next);
        }

        void Add(int x, int y, float per)
        {
            var tile = new TileBU(x, y, per);
            if (!taken.Add(tile.tileId)) return;
            tile.prefabIndex = random.Next(templates) + 1;
            tiles.Add(tile);
        }
    }
}
