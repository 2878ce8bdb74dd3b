using static Corvalis.Brambleton.LandGrid;

namespace Corvalis.Brambleton;

/// <summary>How the fog lies that is left: how deep a square is in its bank, and on which side of the clear land.</summary>
/// <param name="squares">Those that may clear.</param>
/// <param name="isLand">Not water.</param>
sealed class FogBanks(FogMap fog, IEnumerable<(int X, int Y)> squares, Func<int, int, bool> isLand)
{
    readonly (int X, int Y)[] _squares = [.. squares.OrderBy(static square => MiddleOf(square.X, square.Y).Y)];
    readonly Dictionary<(int X, int Y), float> _nearestLand = [];

    /// <summary>From back to front.</summary>
    public IEnumerable<(int X, int Y)> Squares => _squares.Where(square => BankOf(square.X, square.Y) is not FogGroupID.NONE);

    public FogGroupID BankOf(int x, int y) => fog.GetFogGroupId(x, y);

    /// <summary>How many cells of the same bank lie between this one and its edge, 3 at most.</summary>
    public int DepthOf(int x, int y)
    {
        int depth = 0;
        while (depth < 3 && IsRinged(x, y, depth + 1)) depth++;
        return depth;
    }

    /// <summary>Whether the nearest clear land lies behind it: then it hides what stands there. All other fog lies behind all things.</summary>
    public bool IsFront(int x, int y) => _nearestLand.TryGetValue((x, y), out float height) && height < MiddleOf(x, y).Y;

    /// <summary>To be called when some has cleared: spreads from the shores of the clear land how far down it lies.</summary>
    public void FindNearestLand()
    {
        _nearestLand.Clear();
        var reached = new Queue<(int X, int Y)>();
        foreach (var (x, y) in Squares) Spread(x, y, toClear: true, static land => MiddleOf(land.X, land.Y).Y);
        reached = new(reached.OrderByDescending(land => _nearestLand[land])); // between two lands, fog hides nobody on the one before it
        while (reached.TryDequeue(out var from))
        {
            float height = _nearestLand[from];
            Spread(from.X, from.Y, toClear: false, _ => height);
        }

        void Spread(int x, int y, bool toClear, Func<(int X, int Y), float> heightOf)
        {
            foreach (var (stepX, stepY) in Sides)
            {
                var next = (X: x + stepX, Y: y + stepY);
                if (fog.Has(next.X, next.Y) && isLand(next.X, next.Y) && BankOf(next.X, next.Y) is FogGroupID.NONE == toClear
                    && _nearestLand.TryAdd(next, heightOf(next))) reached.Enqueue(next);
            }
        }
    }

    bool IsRinged(int x, int y, int distance)
    {
        var bank = BankOf(x, y);
        for (int i = -distance; i <= distance; i++)
        {
            if (!IsIn(bank, x + i, y + distance) || !IsIn(bank, x + i, y - distance)) return false;
            if (!IsIn(bank, x + distance, y + i) || !IsIn(bank, x - distance, y + i)) return false;
        }
        return true;
    }

    bool IsIn(FogGroupID bank, int x, int y) => fog.Has(x, y) && BankOf(x, y) == bank;
}
