/*
 * Lets the neighbour's routines, DrawnObjectAuto321 for merging and DrawnObjectAutoSort for
 * tidying up, work on boards written as text, one character for a cell and one line for a row. The
 * merging tests first give "a" a chain type that he is told to use, then start the routine, which
 * gets on only while the game is stepped, and compare the board, the camera or the locks
 * afterwards. Where real kinds, languages or panels matter, a whole GameRun takes the place of the
 * small board.
 */
namespace Corvalis.Brambleton.Tests;

public class AssistantTests
{
    /// <summary>
    /// Seven make two merges and leave one. Five make one and leave two, for he takes three at a
    /// time and not five. In the last board the A doesn't help the two others to a third.
    /// </summary>
    [Theory]
    [InlineData("a.a.a.a\na.a.a..", 1, 2)]
    [InlineData("a.a.a\n.a.a.", 2, 1)]
    [InlineData("a.a\nA..", 2, 0)]
    public void TheNeighbourMergesByThreesAndLeavesTheRest(string board, int left, int merged)
    {
        using var game = new HeadlessGame(board);
        MatchObjectDefinition.Definitions["a"]!.chainType = DiscoveryChainType.Resource;
        List<DiscoveryChainType> uses = [DiscoveryChainType.Resource];
        // The plan is asked before anything moves, and what he does afterwards has to agree with
        // it.
        Assert.Equal(merged, Globals.GetMerge321ObjListByChainType(uses)!.Values.Sum(static it => it["b"]));

        Game.Instance.StartRoutine(Globals.DrawnObjectAuto321(uses));
        game.Step(600);
        Assert.Equal((left, merged), (game.Board.Count(square => square == 'a'), game.Board.Count(square => square == 'b')));
        // While he works, these hold the player and the creatures back. One left on would keep
        // them locked after he has finished.
        Assert.Equal((false, false, false), (DrawnObject.autoMatching, Monster.PausedByGuide, UIMostTopInteractiveMask.Instance.IsShowing));
    }

    /// <summary>Who holds back for another star doesn't want to win yet.</summary>
    [Fact]
    public void HeLeavesTheWinningMergeToThePlayer()
    {
        // With b as the thing that wins the level, the only merge on this board would end it.
        using var game = new HeadlessGame("a.a.a", prepare: static level => level.LevelCompletion_PrefabName = "b");
        MatchObjectDefinition.Definitions["a"]!.chainType = DiscoveryChainType.Resource;
        Game.Instance.StartRoutine(Globals.DrawnObjectAuto321([DiscoveryChainType.Resource]));
        game.Step(300);
        Assert.Equal("a.a.a", game.Board);
    }

    /// <summary>
    /// 15 times 12 are 180 things, or 60 merges, in 600 steps: ten steps for each on average. The
    /// mask must be gone by then as well.
    /// </summary>
    [Fact]
    public void HeHurriesWhereThereIsMuchToMerge()
    {
        using var game = new HeadlessGame(string.Join('\n', Enumerable.Repeat(new string('a', 15), 12)));
        MatchObjectDefinition.Definitions["a"]!.chainType = DiscoveryChainType.Resource;
        Game.Instance.StartRoutine(Globals.DrawnObjectAuto321([DiscoveryChainType.Resource]));
        game.Step(10 * 60);
        Assert.Equal((0, false), (game.Board.Count(square => square == 'a'), UIMostTopInteractiveMask.Instance.IsShowing));
    }

    /// <summary>
    /// The three lie in corners, so there is a reason to move the view. Place and zoom must still
    /// be exactly what they were.
    /// </summary>
    [Fact]
    public void HeLeavesALockedViewAlone()
    {
        using var game = new HeadlessGame("a...........\n............\na..........a");
        MatchObjectDefinition.Definitions["a"]!.chainType = DiscoveryChainType.Resource;
        var camera = CameraManager.Instance;
        camera.isLocked = true;
        var before = (camera.Position2D, camera.Zoom);
        Game.Instance.StartRoutine(Globals.DrawnObjectAuto321([DiscoveryChainType.Resource]));
        game.Step(60);
        Assert.Equal(before, (camera.Position2D, camera.Zoom));
    }

    [Fact]
    public void AfterwardsThePlayerSeesWhatHeLookedAtBefore()
    {
        using var game = new HeadlessGame("a...........\n............\na..........a");
        MatchObjectDefinition.Definitions["a"]!.chainType = DiscoveryChainType.Resource;
        var camera = CameraManager.Instance;
        camera.Position2D = Brambleton.Board.Instance.GetCell(0, 0)!.Center;
        // One step lets the camera settle before its place is noted as the one to come back to.
        game.Step();
        var before = camera.Position2D;
        Game.Instance.StartRoutine(Globals.DrawnObjectAuto321([DiscoveryChainType.Resource]));
        game.Step(40);
        // Without this, a camera that had never moved would pass the check below.
        Assert.True(Vector2.Distance(before, camera.Position2D) > 1);
        game.Step(400);
        Assert.Equal(0, Vector2.Distance(before, camera.Position2D), .1f);
    }

    /// <summary>
    /// One of the three is destroyed after 15 steps, while they are on their way. Two can't merge,
    /// so both must be idle again instead of waiting for it.
    /// </summary>
    [Fact]
    public void WhoseLeaderIsGoneIsFreeAgain()
    {
        using var game = new HeadlessGame("a...a...a");
        MatchObjectDefinition.Definitions["a"]!.chainType = DiscoveryChainType.Resource;
        Game.Instance.StartRoutine(Globals.DrawnObjectAuto321([DiscoveryChainType.Resource]));
        game.Step(15);
        Brambleton.Board.Instance.GetCell(0, 0)!.Occupant!.DestroyDrawnObject();
        game.Step(300);
        Assert.Equal(2, DrawnObject.DrawnObjectLists[MatchObjectDefinition.Definitions["a"]!]!.Count(static it => it.Idle));
    }

    /// <summary>Whoever keeps them out of a merge doesn't keep out the flowers, too.</summary>
    [Fact]
    public void MoneyAndClocksAreNeitherPlantsNorHouses()
    {
        using var run = new GameRun();
        run.Enter();
        string[] kinds = ["Magic_Coin_2_Root", "Premium_2_Root", "Clock_2", "Dream_2", "Life_Orb_2_Root", "DI_Item_Horn_1"];
        Assert.All(kinds, static kind => Assert.Equal(DiscoveryChainType.Else, MatchObjectDefinition.Definitions[kind]!.chainType));
    }

    /// <summary>In some languages, it takes two lines to say what he does, and there may be more to merge than is seen at once.</summary>
    [Fact]
    public void HisButtonStandsOnThePaperInEachLanguage()
    {
        using var run = new GameRun();
        run.Enter();
        // Goes through a copy, as destroying things changes what there is to go through.
        foreach (var thing in DrawnObject.GetAllDrawnObjects().ToArray()) thing.DestroyDrawnObject_Immediate();
        // Up to twenty kinds that can merge, three things of each: that makes as many as 60 things
        // and a long list for him.
        var kinds = MatchObjectDefinition.Definitions.Values.Where(static it => it is { chainType: DiscoveryChainType.Resource, Matchable: true, WidthInTiles: 1, MatchRecipe: not null }).Take(20);
        foreach (var kind in kinds.SelectMany(static it => Enumerable.Repeat(it, 3))) DrawnObject.CreateInFreeCell(kind.PrefabName);
        run.Step(60);
        foreach (var (_, language) in LanguageManager.LocalizedLanguageNameToCode)
        {
            LanguageManager.CurrentLangaugeCode = language;
            UIManager.Show(UIPanelMergeAssistant.Path);
            run.Step(60);
            // From the button, the way leads outwards to the nearest Surface, which is the paper
            // that it has to stand on.
            var button = Interface.Find("mergeBtn")!;
            var paper = button.Around!;
            while (paper is not Surface) paper = paper.Around!;
            Assert.True(FootOf(button) <= FootOf(paper) + 1, language);
            UIManager.Instance.CloseAllUI();
            run.Step(60);
        }

        // The place is the middle of a widget, and y grows downwards, so half the height leads to
        // its foot.
        static float FootOf(Widget widget) => widget.PlaceOnScreen.Y + widget.Size.Y / 2;
    }

    /// <summary>Whoever never looks for him would miss him just when he is needed.</summary>
    [Theory]
    [InlineData(4, 0)]
    [InlineData(8, 1)]
    public void OnceTheLawnIsFullHeOffersToTidyUp(int rows, int offers)
    {
        // Four rows fill 40 of 50 cells, eight fill 80 of 90. The last row stays free in both.
        using var game = new HeadlessGame(string.Join('\n', Enumerable.Repeat("xxxxxxxxxx", rows)) + "\n..........", isHome: true);
        DrawnObject.TotalDragonPower = 20;
        UI_TutorManager.MarkDone(TutorStep.Tip_MergeAssist);
        int seen = 0;
        // Two rounds of five minutes, yet one offer at most is expected: he doesn't repeat it in
        // the second round.
        for (int i = 0; i < 2; i++)
        {
            Deal.Close(static () => RewardItemSystem.GiveReward(new RewardItemSystem.ParseRewardGroup().ParseData("x,1")?.groupData, RewardFromType.UberShop)); // its ship unloads itself
            game.Step(300 * Clock.Rate);
            // The panel alone isn't enough, it must have the button for tidying up.
            if (UIManager.GetLastShowingUI() is UIPanelMergeAssistant && Interface.Find("tidyBtn")) seen++;
            UIManager.Instance.CloseAllUI();
        }
        Assert.Equal(offers, seen);
    }

    /// <summary>
    /// The first board has room to move things about. The second has no free cell at all, so they
    /// can only change places.
    /// </summary>
    [Theory]
    [InlineData("a...b\n..x..\nb...a")]
    [InlineData("abab\nbaba\nxxxx")]
    public void TidyingUpBringsFamiliesTogetherAndLosesNobody(string board)
    {
        using var game = new HeadlessGame(board);
        // A common chain key makes one family of both kinds.
        foreach (var kind in new[] { "a", "b" }) MatchObjectDefinition.Definitions[kind]!.m_locKey_Chain = "Letters";
        Game.Instance.StartRoutine(Globals.DrawnObjectAutoSort());
        game.Step(900);

        // Sorted, the texts tell who is there and not where. Missing cells at the end are filled
        // up as free ones.
        Assert.Equal(board.Order(), game.Board.PadRight(board.Length, '.').Order().Take(board.Length));
        var letters = Brambleton.Board.Instance.AllCells.FindAll(static cell => cell.Occupant && cell.Occupant.Definition.PrefabName != "x");
        Assert.All(letters, static cell => Assert.Contains(cell.Neighbors, static it => it.Occupant && it.Occupant.Definition.PrefabName != "x"));
    }
}
