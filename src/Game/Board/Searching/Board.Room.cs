/*
 * Answers from the list of empty living cells whether the board can take more. The two properties
 * for beings only compare its count with a limit. The overloads for a definition also look for a
 * fitting place, which for larger objects means trying blocks with IsFreeBlock.
 */
namespace Corvalis.Brambleton;

/// <summary>Whether there is room for more.</summary>
public sealed partial class Board
{
    public bool BoardTooFullForBeingToMakeNewObjects => EmptyLivingCells.Count < 6;

    public bool BoardTooFullForBeingToHarvest => EmptyLivingCells.Count < 4;

    public bool BoardTooFullFor() => !EmptyLivingCells.Exists(static cell => !cell.IsLockedKeyhole);

    public bool BoardTooFullFor(string prefabName) => BoardTooFullFor(MatchObjectDefinition.Definitions[prefabName]!);

    public bool BoardTooFullFor(MatchObjectDefinition def)
    {
        const int Spare = 2; // cells that have to be left beside a large object
        if (!def.RequiresCellPlacement) return false;
        int width = def.WidthInTiles, height = def.HeightInTiles, area = width * height;
        if (area == 1) return BoardTooFullFor();
        // A 2 x 2 object needs 4 + 2 = 6 empty cells, and one of them must be the lower left
        // corner of a free block. The count comes first because it spares the scan.
        return EmptyLivingCells.Count < area + Spare || !EmptyLivingCells.Exists(cell => IsFreeBlock(cell.XIndex, cell.YIndex, width, height));
    }

    bool IsFreeBlock(int left, int bottom, int width, int height)
    {
        for (int x = left; x < left + width; x++)
            for (int y = bottom; y < bottom + height; y++)
                if (GetCell(x, y) is not { Fogged: false, EmptyAndAlive: true, IsLockedKeyhole: false }) return false;
        return true;
    }
}
