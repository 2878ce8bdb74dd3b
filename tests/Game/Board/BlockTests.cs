/*
 * Draws small boards as text and checks where blocks, rings, gifts and merged things find their
 * place. A dot is a free cell, a blank is a hole, a letter is an object, and a colon is land that
 * can't be used yet. The last line of the text is row 0, so y grows upwards. Tests about sight ask
 * CameraManager which cells are uncovered, and therefore depend on the view as well as on the
 * board.
 */
namespace Corvalis.Brambleton.Tests;

public class BlockTests
{
    static Board TheBoard => Board.Instance;

    /// <summary>
    /// The corner is the middle less half the size, rounded: 5.7 - 1 = 4.7 gives 5, and 5.3 - 1 =
    /// 4.3 gives 4.
    /// </summary>
    [Theory]
    [InlineData(5.5f, 3, 4)]
    [InlineData(5f, 2, 4)]
    [InlineData(5.7f, 2, 5)]
    [InlineData(5.3f, 2, 4)]
    public void ABlockLiesWhereItsMiddleIsNearestToThePoint(float middle, int size, int corner) =>
        Assert.Equal(corner, Board.GetLowerLeftMetaCellCornerIndex(middle, size));

    /// <summary>
    /// At the edge, 9.9 - 1 would round to 9, but a block of 2 on ten columns can begin at 8 at
    /// most. In the second row, cell 1,0 is a hole, so the one above is taken. Four cells don't fit
    /// into three rows, which gives null.
    /// </summary>
    [Theory]
    [InlineData("moves in from the edge", 9.9f, 1.9f, 2, "8,1")]
    [InlineData("gives way to a hole", 1.5f, .5f, 1, "1,1")]
    [InlineData("is larger than the board", 1, 1, 4, "")]
    public void ABlockStaysOnTheBoard(string what, float x, float y, int size, string corner)
    {
        using var game = new HeadlessGame("..........\n..........\n.  .......");
        var block = TheBoard.GetMetaCell_CenteredOn(Board.MapGridToWorld(x, y), size, size);
        Assert.Equal($"{what}: {corner}", $"{what}: {(block is null ? "" : $"{block.m_xCellIndexLowerLeft},{block.m_yCellIndexLowerLeft}")}");
    }

    /// <summary>
    /// Blocks of 2 by 2 surround cell 2,2. Without overlap their corners run from 0 to 3, so that
    /// none covers the cell; with overlap they run from 1 to 3, and the block at 1,1 covers it.
    /// </summary>
    [Theory]
    [InlineData(false, "0,3 1,3 2,3 3,3 3,2 3,1 3,0 2,0 1,0 0,0 0,1 0,2")]
    [InlineData(true, "1,3 2,3 3,3 3,2 3,1 2,1 1,1 1,2")]
    public void RingsGoRoundClockwise(bool allowOverlap, string corners)
    {
        using var game = new HeadlessGame(string.Join('\n', Enumerable.Repeat("......", 6)));
        var ring = TheBoard.GetMetaCellRing(TheBoard.GetCell(2, 2)!, 1, 1, allowOverlap, 1, 2, 2, false, false, true, true);
        Assert.Equal(corners, string.Join(' ', ring.Select(block => $"{block.m_xCellIndexLowerLeft},{block.m_yCellIndexLowerLeft}")));
    }

    [Fact]
    public void TheOuterRingIsWhatOneSeesFromTheSea()
    {
        using var game = new HeadlessGame(" .. \n....\n .. ");
        // The inner cells 1,1 and 2,1 are missing, as they don't touch the outside.
        Assert.Equal("0,1 1,2 2,2 3,1 2,0 1,0", string.Join(' ', TheBoard.OutterRingCells.Select(cell => $"{cell.XIndex},{cell.YIndex}")));
    }

    /// <summary>
    /// In the first row, the two columns at the right are free for a block of 2. In the last, the
    /// gaps are colons, which don't count as free.
    /// </summary>
    [Theory]
    [InlineData(".a...\n..a..", 2, false)]
    [InlineData("a.a.a\n.a.a.", 2, true)]
    [InlineData("aaaaa\naa..a", 1, false)]
    [InlineData("aaaaa\naa::a", 1, true)]
    public void ABoardIsTooFullWithoutAFreeBlock(string board, int size, bool isTooFull)
    {
        using var game = new HeadlessGame(board);
        Assert.Equal(isTooFull, TheBoard.BoardTooFullFor(new MatchObjectDefinition { WidthInTiles = size, HeightInTiles = size }));
    }

    /// <summary>Presents lay below the buttons at the edges, and nobody found them there.</summary>
    [Theory]
    [InlineData("at home", true, false, true)]
    [InlineData("at home, and all that is seen is taken", true, true, false)]
    [InlineData("in a level", false, false, false)]
    public void WhatThePlayerHasAskedForLiesWhereHeCanReachIt(string what, bool isHome, bool isFull, bool isInSight)
    {
        using var game = new HeadlessGame(new string('.', 40), isHome: isHome);
        var view = CameraManager.Instance;
        // The search starts from a cell that the player can't see, so a visible result shows that
        // the place was moved.
        var hidden = TheBoard.LivingCells.Find(cell => !view.IsUncovered(cell.Center))!;
        if (isFull)
            foreach (var cell in TheBoard.LivingCells.FindAll(cell => view.IsUncovered(cell.Center))) DrawnObject.Create("a")!.PutOn(new(cell));
        var place = DrawnObject.CreateInFreeCell("x", searchCenter: hidden.Center)!.m_metaCell!.Center;
        Assert.Equal((what, isInSight), (what, view.IsUncovered(place)));
        // In a level, or when no visible cell is free, the thing stays exactly where the search
        // began.
        if (!isInSight) Assert.Equal(hidden.Center, place);
    }

    /// <summary>What a nest had hatched hid below the shop, beside an egg that lay there already.</summary>
    [Fact]
    public void WhatATapBringsOutAtHomeJoinsNoneBelowTheButtons()
    {
        using var game = new HeadlessGame(string.Join('\n', Enumerable.Repeat(new string('.', 24), 24)), isHome: true);
        game.Step(2);
        var view = CameraManager.Instance;
        var covered = TheBoard.LivingCells.FindAll(cell => view.IsOnScreen(cell.Center) && !view.IsUncovered(cell.Center));
        // Nine counts the cell itself and its eight neighbours, all covered. Any place right
        // beside the kin would be hidden, too.
        var below = covered.Find(cell => covered.Count(other => Math.Abs(other.XIndex - cell.XIndex) < 2 && Math.Abs(other.YIndex - cell.YIndex) < 2) == 9)!;
        var kin = DrawnObject.Create("a")!;
        kin.Definition.m_locKey_Chain = "letters";
        kin.PutOn(new(below));
        game.Step(2);
        var place = TheBoard.GetFarmTownEmptyMetaCellByMatchDefinitionInScreen(kin.Definition, view.Position2D, cellRadius: -1)!;
        Assert.True(view.IsUncovered(place.Center));
    }

    /// <summary>Eggs that were merged on a scrap of land amid sleep hatched far away, where nobody looked.</summary>
    [Theory]
    [InlineData("a.a\n.a.", 1)]
    [InlineData("a.a\naaa", 2)]
    public void WhatIsMergedAtHomeStaysBesideItsPartners(string scrap, int results)
    {
        // The scrap begins at column 7, behind a column of colons, and six free columns at the
        // left could draw the results away.
        using var game = new HeadlessGame($"{string.Join('\n', scrap.Split('\n').Select(static row => $"......:{row}"))}\n......::::\n......::::", isHome: true);
        // The middle object goes up into the gap. That joins three for one result, or five for
        // two.
        game.Drag((8, 2), (8, 3));
        Assert.Equal(results, TheBoard.LivingCells.Count(static cell => cell.XIndex > 6 && cell.Occupant && cell.Occupant.GetPrefabName() == "b"));
    }

    /// <summary>A prize lay behind a house, and whoever had won it saw nothing.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatIsGivenLiesBehindNothingLarge(bool isHome)
    {
        using var game = new HeadlessGame("........\n........\n........\n...q....\n........\n........", isHome: isHome);
        var house = TheBoard.GetCell(3, 2)!.Occupant!.SceneObject.Get<Collider>()!;
        // The larger collider reaches beyond the house's own cell, so free cells around it are
        // hidden as well. The search starts one unit above its position, within that reach.
        house.Size = new(3);
        for (int i = 0; i < 5; i++)
        {
            var gift = DrawnObject.CreateInFreeCell("a", searchCenter: house.SceneObject.Position.AsVector2() + Vector2.UnitY)!;
            Assert.False(house.Contains(gift.Position2D + new Vector2(0, .3f)));
        }
    }
}
