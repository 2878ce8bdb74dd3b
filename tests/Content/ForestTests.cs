namespace Corvalis.Brambleton.Tests;

/// <summary>Climbs the tall tree as it was authored, thousands of times.</summary>
public class ForestTests
{
    const int Climbs = 10_000, Films = 1;

    static readonly ForestEventInfo Forest = new(ForestType.ForestBaking, 0, 1, 2);

    public ForestTests()
    {
        FreshStatics.Restore();
        UGameFileNames.Init();
        LootTable.LoadLootTables();
        MatchRecipe.LoadRecipes();
        MatchObjectDefinition.LoadMatchObjectDefs(out _);
        MonsterDefinition.LoadMonsterDefs();
        Globals.s_randomNumberGenerator = new(40);
        Prefs.SetInt("ForestSaveKey_PlayTimesToday", 1);
    }

    /// <summary>Half of all come to floor 15, and bring home a good bag. With a film against the first Yawn, one in twelve sees the top.</summary>
    [Fact]
    public void TenThousandClimbsAgreeWithTheTables()
    {
        int arrived = 0, sawTop = 0, sawTopWithFilm = 0, things = 0;
        for (int i = 0; i < Climbs; i++)
        {
            var run = ForestRun.Begin(Forest);
            Climb(run, until: 15, films: 0);
            if (run.CurForestLevel == 15)
            {
                arrived++;
                things += run.RewardDic.Values.Sum();
            }
            Climb(run, until: ForestRun.Top, films: 0);
            if (run.IsFinalLevel) sawTop++;
            run = ForestRun.Begin(Forest);
            Climb(run, until: ForestRun.Top, Films);
            if (run.IsFinalLevel) sawTopWithFilm++;
            Assert.All(run.RewardDic.Keys, static thing => Assert.Contains(thing, MatchObjectDefinition.Definitions.Keys));
        }
        Assert.Equal(.47, (double)arrived / Climbs, .03);
        Assert.Equal(.01, (double)sawTop / Climbs, .006);
        Assert.Equal(1 / 12d, (double)sawTopWithFilm / Climbs, .02);
        Assert.Equal(14 * 1.2, (double)things / arrived, .3);
    }

    /// <summary>Whatever is on the disk after any step is where the next run goes on: with the same bag, the same question and the same price.</summary>
    [Fact]
    public void AHundredWereCutOffAndWentOn()
    {
        var chance = new Random(7);
        for (int i = 0; i < 100; i++)
        {
            var run = ForestRun.Begin(Forest);
            for (int steps = chance.Next(60); steps > 0 && !run.IsFinalLevel; steps--) Step(run);
            run.Keep();
            var next = ForestRun.Find()!;
            next.Resume();
            run.Resume();
            Assert.Equal((run.Stage, run.CurForestLevel, run.GetReviveCost, run.SafeLevelCount), (next.Stage, next.CurForestLevel, next.GetReviveCost, next.SafeLevelCount));
            Assert.Equal(run.RewardDic, next.RewardDic);
            Assert.Equal(run.GetOpenIndexByLevel(5), next.GetOpenIndexByLevel(5));
            Assert.Equal(run.OpenCase, next.OpenCase);
            Assert.Equal((run.GetOpenIndexByLevel(5).Count > 0, run.FoundOn(5)), (next.FoundOn(5) is { } found && run.RewardDic.ContainsKey(found), next.FoundOn(5)));
            Assert.Equal(next.Stage is ForestStage.Yawn or ForestStage.Awake or ForestStage.Cottage ? PlaceOn(next.CurForestLevel) : null, next.OpenCase?.Place);
            Climb(next, ForestRun.Top, films: 50);
            Assert.True(next.IsFinalLevel);
        }
        ForestRun.Forget();
        Assert.Null(ForestRun.Find());
    }

    /// <summary>At the foot of the tree stands what is worth the climb.</summary>
    [Fact]
    public void NobodyIsShownAPrizeThatNoSuitcaseHas()
    {
        var all = Enumerable.Range(1, ForestRun.Top - 1).SelectMany(static floor => ForestConfig.GetForestDataByIndex(floor)!.rewardLootList)
            .SelectMany(static loot => LootTable.GetLoot_CreateIfNecessary(loot.lootPlus).GetAllLoots());
        Assert.Empty(ForestRun.Prizes.Except(ForestRun.TopPrizes).Except(all));
    }

    /// <summary>What each cottage is said to have is in one of its suitcases: in one of his, or in one that he leaves closed.</summary>
    [Fact]
    public void NoCottageLacksWhatWasPromised()
    {
        for (int i = 0; i < 100; i++)
        {
            var run = ForestRun.Begin(Forest);
            bool takesSecond = i % 2 == 0;
            while (!run.IsFinalLevel)
            {
                if (run.Stage == ForestStage.Cottage)
                {
                    List<string> found = [run.FoundOn(run.CurForestLevel)!];
                    if (takesSecond) run.CompleteCurLevel(second: true);
                    found.Add(run.FoundOn(run.CurForestLevel)!);
                    string promised = run.CurLevelData.rewardLootList.Single(static loot => loot.isPromised).Best;
                    Assert.Contains(ForestPrefabConfig.GetForestObjPrefabName(Forest.type, promised), found.Concat(run.GetShowRewards(closed: takesSecond ? 2 : 3)));
                }
                Step(run);
            }
        }
    }

    /// <param name="films">How often he stays awake.</param>
    static void Climb(ForestRun run, int until, int films)
    {
        while (run.CurForestLevel < until && (run.Stage != ForestStage.Yawn || films-- > 0)) Step(run);
    }

    /// <summary>What the player does next, who never pays for a second suitcase.</summary>
    static void Step(ForestRun run)
    {
        if (run.Stage == ForestStage.Yawn) run.Revive();
        else if (run.Stage == ForestStage.Cottage) run.GotoNextLevel();
        else if (run.CompleteCurLevel(second: run.Stage == ForestStage.Awake, PlaceOn(run.CurForestLevel)) is ForestPick.First or ForestPick.Second) run.GotoNextLevel();
    }

    /// <summary>The suitcase that he opens there.</summary>
    static int PlaceOn(int floor) => floor % 4;
}
