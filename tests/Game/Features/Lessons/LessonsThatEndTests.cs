/*
 * Plays single lessons in a running game and checks that one whose things are missing ends or
 * never begins, while one that can still be done is taught to the end. Begin enters a home whose
 * land is awake and makes the lesson pending; the test then changes the board, starts the lesson
 * or lets the game do so, and has Newcomer.Learn play along until a condition holds. The board,
 * the tutor and the main panel are reached through static members, so a test must begin its game
 * before it touches them.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>A lesson that can't be done doesn't begin, or ends.</summary>
public class LessonsThatEndTests
{
    /// <summary>The lesson before it can wait, and he has merged them elsewhere meanwhile.</summary>
    [Fact]
    public void NobodyIsAskedForCinderEggsThatHeHasUsed()
    {
        using var folder = new TemporaryFolder();
        using var game = Begin(folder, TutorStep.Tip_SoulEgg2);
        // Both go before any lesson runs, so that the second lesson finds nothing to show when its
        // turn comes.
        foreach (int y in (int[])[18, 19]) Board.Instance.GetCell(14, y)!.Occupant!.DestroyDrawnObject_Immediate();
        // Begin has made the second lesson pending already. Now both wait, and the one before it
        // is started by hand.
        UI_TutorManager.UpdateTutorState(TutorStep.Tip_SoulEgg1, isPending: true);
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_SoulEgg1);
        Assert.False(Newcomer.Learn(game, static () => UI_TutorManager.currentTutorStep == TutorStep.Tip_SoulEgg2));
        Newcomer.AssertThatAllIsFree(game);
        // It mustn't stay pending either, or it would still count as a lesson to come.
        Assert.Equal((false, false), (UI_TutorManager.IsPending(TutorStep.Tip_SoulEgg2), DrawnObject.IsLessonNear));
        Assert.True(CommonUISystem.Instance.mainPanel.btn_Home_ChooseLevel.SceneObject.Active);
    }

    /// <summary>The gear can be reached between two lessons.</summary>
    [Theory]
    [InlineData(TutorStep.SD_DragonEggs, "Dragon_Crimson_0")]
    [InlineData(TutorStep.SD_MergeStep1, "PlainGrass")]
    [InlineData(TutorStep.SD_MergeStep2, "Vuzozuzazed_1")]
    [InlineData(TutorStep.SD_MergeStep3, "Dragon_Rock_0")]
    [InlineData(TutorStep.Tip_SoulEgg1, "Element_SoulEgg_5")]
    [InlineData(TutorStep.Tip_SoulEgg2, "Element_SoulEgg_6")]
    [InlineData(TutorStep.Tip_DemonIsland2, "DI_Tut_Rudder_1")]
    public void WhatItShowsMergesWhateverThePlayerHasSet(TutorStep lesson, string thing)
    {
        using var folder = new TemporaryFolder();
        using var game = Begin(folder, lesson);
        // One chain sets all three to true, so that the merge which the hand shows is tried under
        // each of these settings at once.
        Game.CampMergeRequiresOverlapToInitiate = Game.PreferDragonMerge5 = Game.CampAllowChainReactions = true;
        if (lesson == TutorStep.SD_MergeStep2) Put(thing, 22, 13); // the lessons before have brought them
        if (lesson == TutorStep.Tip_SoulEgg2) Put(thing, 15, 18);
        game.Step(60);
        // Being pending, the lesson may have begun by itself during the 60 steps. It is started
        // only if none is running.
        if (!UI_TutorManager.IsTutoring) UI_TutorManager.RunTutorWithTutorStep(lesson);
        Newcomer.Learn(game, static () => Newcomer.Step is UI_TutorShowWorldMask);
        // The things are counted only once the mask is up, so that nothing which happens before it
        // passes for the merge.
        int before = Count();
        Newcomer.Learn(game, () => Count() < before);
        Assert.True(Count() < before);

        // Those that are dying are left out, and no list at all counts as 0, so a merge that uses
        // up the last ones is seen as well.
        int Count() => DrawnObject.GetDefObject(thing)?.Count(static it => !it.IsDying) ?? 0;
    }

    /// <summary>Three there are, but the hand's way brings only two of them together.</summary>
    [Fact]
    public void NobodyIsShownAWayThatDoesntMerge()
    {
        using var folder = new TemporaryFolder();
        using var game = Begin(folder, TutorStep.SD_MergeStep3);
        // One is taken from its place and another put into a free cell: the number stays the same,
        // but not where they lie.
        Board.Instance.GetCell(27, 15)!.Occupant!.DestroyDrawnObject_Immediate();
        DrawnObject.CreateInFreeCell("Dragon_Rock_0");
        game.Step(120);
        CommonUISystem.Instance.TeachNext();
        Assert.False(Newcomer.Learn(game, static () => UI_TutorManager.IsTutoring));
        Assert.False(UI_TutorManager.IsPending(TutorStep.SD_MergeStep3));
    }

    /// <summary>He has dropped a piece of the wheel one cell off. On the way that the hand had shown before, they wouldn't meet any more.</summary>
    [Theory]
    [InlineData(39, 4, 38, 4)]
    [InlineData(39, 2, 38, 2)]
    [InlineData(38, 3, 38, 2)]
    public void TheHandLooksAgainWhereThingsLie(int fromX, int fromY, int toX, int toY)
    {
        using var folder = new TemporaryFolder();
        using var game = Begin(folder, TutorStep.Tip_DemonIsland2);
        Newcomer.Learn(game, static () => Newcomer.Step is UI_TutorShowWorldMask);
        // Moved only after the mask is up, when a way has been shown already. Now it has to be
        // found again from the new cell.
        Board.Instance.GetCell(fromX, fromY)!.Occupant!.PutOn(new(toX, toY, 1, 1));
        Assert.True(Newcomer.Learn(game, static () => DrawnObject.GetDefObject("DI_Tut_Rudder_2") is { Count: > 0 }));
    }

    /// <summary>The eggs go while the hand already shows what to do with them.</summary>
    [Fact]
    public void WhatCantBeDoneAnyMoreEndsByItself()
    {
        using var folder = new TemporaryFolder();
        using var game = Begin(folder, TutorStep.Tip_SoulEgg2);
        Put("Element_SoulEgg_6", 15, 18);
        game.Step(60);
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_SoulEgg2);
        Assert.True(Newcomer.Learn(game, static () => Newcomer.Step is UI_TutorShowWorldMask));
        // Ten seconds without a touch. The lesson has to last through them, which shows that it
        // ends later because of the egg and not because of the time.
        game.Step(10 * Clock.Rate);
        Assert.True(UI_TutorManager.IsTutoring);
        Board.Instance.GetCell(14, 19)!.Occupant!.DestroyDrawnObject_Immediate();
        game.Step(5 * Clock.Rate);
        Newcomer.AssertThatAllIsFree(game);
        Assert.False(UI_TutorManager.IsPending(TutorStep.Tip_SoulEgg2));
    }

    /// <summary>He looks away for long, and has tapped beside it now and then.</summary>
    [Fact]
    public void WhoeverTakesHisTimeIsStillTaught()
    {
        using var folder = new TemporaryFolder();
        using var game = Begin(folder, TutorStep.SD_MergeStep3);
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.SD_MergeStep3);
        Newcomer.Learn(game, static () => Newcomer.Step is UI_TutorShowWorldMask);
        // Six taps with a minute after each make six minutes in which nothing is learned.
        for (int i = 0; i < 6; i++)
        {
            game.Do(new PlayHand().Tap(new(200, 500)));
            game.Step(60 * Clock.Rate);
        }
        Assert.Equal(TutorStep.SD_MergeStep3, UI_TutorManager.currentTutorStep);
        Newcomer.Learn(game);
        // Those still in the fog can't be reached and don't count.
        Assert.DoesNotContain(DrawnObject.GetDefObject("Dragon_Rock_0")!, static egg => !egg.Dead && !egg.InFog);
    }

    /// <summary>
    /// The seed makes a failing run repeatable. Each round must be free again within LongestLock,
    /// and after at most 100 rounds no lesson may be near.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void NonsenseInTheFirstLessonsLeadsOutOfThem(int seed)
    {
        using var game = new GameRun(isTaught: true);
        game.Enter();
        game.Until(static () => UI_TutorManager.IsTutoring);
        var player = new Fumbler(seed);
        for (int i = 0; i < 100 && DrawnObject.IsLessonNear; i++) Assert.InRange(player.PlayUntilFree(game), 0, Fumbler.LongestLock);
        Assert.False(DrawnObject.IsLessonNear);
    }

    /// <summary>
    /// Clears the cell first, so that the new thing finds it free. It still has to fly there, which
    /// is why the callers step the game before they rely on it.
    /// </summary>
    static void Put(string thing, int x, int y)
    {
        // The var pattern matches null as well; the second half of the condition is what leaves an
        // empty cell alone.
        if (Board.Instance.GetCell(x, y)!.Occupant is var there && there) there!.DestroyDrawnObject_Immediate();
        DrawnObject.CreateAtPointAndSwoopToFreeCell(thing, Board.MapGridToWorld(x + .5f, y + .5f));
    }

    /// <summary>At home, where the land that it is about is awake.</summary>
    static GameRun Begin(TemporaryFolder folder, TutorStep lesson)
    {
        // The caller disposes of the game. Declared after the folder, it ends before the folder
        // goes.
        var game = new GameRun(folder.Path);
        if (lesson == TutorStep.Tip_DemonIsland2) UI_TutorManager.UpdateTutorState(lesson, isPending: true);
        game.Enter();
        foreach (var fog in (FogGroupID[])[FogGroupID.A, FogGroupID.B0, FogGroupID.B, FogGroupID.C]) Board.Instance.GetFogArea(fog)!.Unfog();
        if (lesson == TutorStep.Tip_DemonIsland2) Board.Instance.GetFogArea(FogGroupID.Z3)!.Unfog();
        game.Step(300);
        // Only after the 300 steps, so that a lesson doesn't begin while its land is still waking.
        // The one about the wheel is set before entering, too.
        UI_TutorManager.UpdateTutorState(lesson, isPending: true);
        return game;
    }
}
