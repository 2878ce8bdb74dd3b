namespace Corvalis.Brambleton.Tests;

/// <summary>What the island says to those who try something there.</summary>
public sealed class IslandAnswersTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>Also if one lies only half on the other.</summary>
    [Theory]
    [InlineData("DI_A_Mine_1", 0, "UI/Mine/Grows")]
    [InlineData("DI_A_Mine_1", 1, "UI/Mine/Grows")]
    [InlineData("DI_A_Mine_3", 0, "UI/Mine/Largest")]
    public void WhoPutsAMineOnAnotherHearsHowMinesGrow(string kind, int right, string term)
    {
        using var run = Sail();
        ConsoleCommands.UnfogAll();
        run.Step(600);
        DrawnObject[] mines = [DrawnObject.CreateInFreeCell(kind)!, DrawnObject.CreateInFreeCell(kind)!];
        run.Step(120);
        CameraManager.Instance.ReleaseForTutor();
        CameraManager.Instance.Position2D = mines[1].Position2D;
        run.Step(30);
        var camera = CameraManager.Instance.Camera;
        var way = mines[1].Position2D - mines[0].Position2D + Board.MapGridToWorld(right, 0) - Board.MapGridToWorld(0, 0);
        var (start, end) = (camera.ToScreen(mines[0].Position2D), camera.ToScreen(mines[0].Position2D + way));
        Input.Press(start);
        run.Step(3);
        Input.Move(end);
        run.Step(60);
        Input.Release(end);
        run.Step(60);
        string words = Terms.Find(term);
        Assert.Contains(Scenes.Components.OfType<WordsRenderer>(), it => it.Text.ReplaceLineEndings(" ") == words);
    }

    /// <summary>Three of the one before it would do nothing.</summary>
    [Theory]
    [InlineData("DI_A_Mine_2", "UI/Mine/Grows")]
    [InlineData("DI_A_StormPort_Max", "UI/Castle/Recipe")]
    [InlineData("DI_A_StormPort_5", "UI/Book/Unknown")]
    public void TheBookSaysHowTheNextStepComesAbout(string kind, string words)
    {
        using var run = Sail();
        UIManager.Instance.OpenUIPanel(new DiscoveryMenuNewDefinition(MatchObjectDefinition.GetDefinition(kind), UIPanel_Discovery_Island.Path));
        run.Step(40);
        Assert.True((bool)Interface.FindText(Terms.Find(words)));
    }

    /// <summary>Its price turns green when there is enough dew, but not before it is for sale at all.</summary>
    [Fact]
    public void LandForDewSaysAtTheFirstTapWhatItWaitsFor()
    {
        using var run = Sail();
        var land = Board.Instance.GetFogArea(FogGroupID.DIG1)!;
        Currencies.Credit(CurrencyID.Premium, land.Price);
        run.Step(60);
        land.Tapped();
        run.Step(60);
        var ferry = MatchObjectDefinition.GetDefinition("DI_A_StormPort_5")!;
        Assert.True((bool)Interface.FindText(Terms.Say("UI/DemonIsland/LandUnlockTip", ferry.Name)));
        Assert.False(land.CanBePaid);
        DrawnObject.CreateInFreeCell(ferry.PrefabName);
        run.Until(() => land.CanBePaid);
        land.Tapped();
        run.Until(static () => UIManager.GetLastShowingUI() is Component_Plume_PremiumLand);
        Currencies.Credit(CurrencyID.Premium, -1);
        Assert.False(land.CanBePaid);
    }

    /// <summary>Light over both would lie across half of the island.</summary>
    [Fact]
    public void ALessonOnlyLightsTheCraftsmanWhomItIsAbout()
    {
        using var run = Sail();
        UI_TutorManager.StopCurrentTutor();
        UI_TutorManager.MarkDone([.. Enum.GetValues<TutorStep>().Where(static it => it != TutorStep.Tip_DemonIsland_MagicCraftsman)]);
        var former = DrawnObject.CreateInFreeCell("DI_Item_MagicCraftsman")!;
        for (var mist = FogGroupID.DI1; mist <= FogGroupID.DI5; mist++) ConsoleCommands.Unfog($"{mist}");
        run.Step(600);
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_DemonIsland_MagicCraftsman);
        run.Until(static () => Scenes.Components.Any(static it => it is Component_FingelGuide));
        var taught = Board.Instance.GetCell(9, 11)!.Occupant!;
        Assert.Equal((former.GetPrefabName(), true, false), (taught.GetPrefabName(), taught.IsRaised, former.IsRaised));
    }

    /// <summary>Packs with a button can be found behind it, and there is one price a week. So he is offered the one that has none, once he clears something away, and another one only if he has seen that today.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ThePackWithoutAButtonComesBeforeAllOthers(bool wasSeen)
    {
        const int MayHearPrices = 8;

        using var run = new GameRun(_folder.Path, now: new(2027, 3, 1, 10, 0, 0));
        run.Enter();
        Prefs.SetInt("LoginDayCount", MayHearPrices);
        LocalDB.SetFlag(Consts.DIM_OnceValueToday, wasSeen);
        run.SailToIsland();
        run.Step(1200);
        Assert.Equal((wasSeen, wasSeen), (UIManager.HasUI, UIManager.GetLastShowingUI() is UIPanel_VigorSupplyPack));
        if (wasSeen) return;
        Worker.AddWorkers();
        Assert.True(run.Work(DrawnObject.GetAllDrawnObjects().OfType<ObstacleObject>().First(static it => !it.InFog && !it.Dead)));
        run.Until(static () => UIManager.GetLastShowingUI() is UIPanel_VigorValuePack);
    }

    GameRun Sail()
    {
        var run = new GameRun(_folder.Path, now: new(2027, 3, 1, 10, 0, 0));
        run.Enter();
        run.SailToIsland();
        return run;
    }
}
