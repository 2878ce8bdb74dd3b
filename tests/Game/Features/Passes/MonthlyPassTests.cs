namespace Corvalis.Brambleton.Tests;

public sealed class MonthlyPassTests : IDisposable
{
    readonly TemporaryFolder _folder = new();
    readonly List<string> _owed = [];

    public void Dispose() => _folder.Dispose();

    /// <summary>The player is away when the first season ends, sets his clock back in the second, and plays on into the third.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EachPrizeOfThreeSeasonsComesOnce(bool isGolden)
    {
        List<string> forgotten = [];
        Play("2027-01-20", _ =>
        {
            Begin(month: 1, isGolden);
            Reach(6);
            _owed.AddRange(PrizesOf(1, 6, isGolden));
            BattlePassActivity.ReceiveAllUnlockedReward();
            Reach(9);
            forgotten = PrizesOf(7, 9, isGolden);
        });
        Play("2027-03-03", game =>
        {
            _owed.AddRange(forgotten);
            game.Until(static () => BattlePassActivity.MonthlyIndex == 3);
            Begin(month: 3, isGolden);
            Reach(BattlePassData.LEVEL_MAX);
            _owed.AddRange(PrizesOf(1, BattlePassData.LEVEL_MAX, isGolden));
            BattlePassActivity.ReceiveAllUnlockedReward();
        });
        Play("2027-01-31", static game =>
        {
            Assert.Equal((3, BattlePassData.LEVEL_MAX, 0), (BattlePassActivity.MonthlyIndex, BattlePassActivity.GetCurrentLevel(), BattlePassActivity.CanReceiveCount(true)));
            Assert.False(CompetitionSeason.CheckReclaim());
        });
        Play("2027-03-31", game =>
        {
            Clock.Set(DateTimeOffset.Parse("2027-04-01T08:00Z"));
            Assert.False(CompetitionSeason.CheckReclaim());
            Begin(month: 4, isGolden);
            _owed.AddRange(PrizesOf(1, 1, isGolden));
            BattlePassActivity.ReceiveAllUnlockedReward();
            BattlePassActivity.ReceiveAllUnlockedReward();
        });
    }

    /// <summary>Whoever has done all levels for nothing is asked once more. What he has earned comes in any case.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoIsRemindedOfTheGoldenRowLosesNothing(bool buys)
    {
        Play("2027-05-30", static _ => Reach(BattlePassData.LEVEL_MAX));
        Play("2027-06-02", game =>
        {
            game.Until(static () => UIManager.GetLastShowingUI() is UIPanel_BuyBP_Tips { isShowUI: true });
            _owed.AddRange(PrizesOf(1, BattlePassData.LEVEL_MAX, buys));
            game.Step(60);
            if (buys) BuyGoldPass();
            else
            {
                Interface.Find("CloseBtn")!.Tapped!();
                game.Until(static () => Interface.FindText("No, thank you"));
                game.Step(30);
                Finger.Press("No, thank you");
            }
            game.Until(static () => BattlePassActivity.MonthlyIndex == 6);
            Assert.Equal((1, false), (BattlePassActivity.GetCurrentLevel(), BattlePassActivity.IsPayGoldPass));
        });
    }

    /// <summary>The next month has its own pass, and the one that the wrong clock has shown pays no second time.</summary>
    [Fact]
    public void NobodyWaitsYearsForAPassBecauseOfAWrongClock()
    {
        Play("2029-05-10", _ =>
        {
            Reach(3);
            _owed.AddRange(PrizesOf(1, 3, isGolden: false));
            BattlePassActivity.ReceiveAllUnlockedReward();
        });
        Play("2027-01-31", static _ =>
            Assert.Equal((1, 3, 0), (BattlePassActivity.MonthlyIndex, BattlePassActivity.GetCurrentLevel(), BattlePassActivity.CanReceiveCount(true))));
        Play("2027-02-01", static game => game.Until(static () => (BattlePassActivity.MonthlyIndex, BattlePassActivity.GetCurrentLevel()) == (2, 1)));
    }

    /// <summary>Late in the month, nobody could reach again what he has bought it for.</summary>
    [Fact]
    public void AGoldenPassThatOnlyAWrongDateHasEndedGoesOnWhereItWas()
    {
        Play("2027-05-20", _ =>
        {
            Begin(month: 5, isGolden: true);
            Reach(11);
            _owed.AddRange(PrizesOf(1, 11, isGolden: true));
            BattlePassActivity.ReceiveAllUnlockedReward();
        });
        Play("2027-07-02", static game => game.Until(static () => BattlePassActivity.MonthlyIndex == 7));
        Play("2027-05-21", _ =>
        {
            Assert.Equal((5, 11, true, 0), (BattlePassActivity.MonthlyIndex, BattlePassActivity.GetCurrentLevel(), BattlePassActivity.IsPayGoldPass, BattlePassActivity.CanReceiveCount(true)));
            Reach(12);
            _owed.AddRange(PrizesOf(12, 12, isGolden: true));
            BattlePassActivity.ReceiveAllUnlockedReward();
        });
        Play("2027-05-22", static _ =>
        {
            CompetitionSeason.BeginNext(); // a season whose record is lost
            Assert.Equal((12, true, 0), (BattlePassActivity.GetCurrentLevel(), BattlePassActivity.IsPayGoldPass, BattlePassActivity.CanReceiveCount(true)));
        });
    }

    /// <summary>Without the post boat, nobody wants thirty prizes on his board at once.</summary>
    [Fact]
    public void WithoutThePostBoatEachPrizeIsFetchedByItself()
    {
        using var game = new GameRun(_folder.Path);
        game.Enter();
        Game.GoodsShipOn = false;
        Reach(3);
        BattlePassSystem.ClickBattlePassBtn();
        game.Until(static () => Prefs.GetInt(Consts.BP_LastOpenLevel) == 3);
        game.Step(240);
        int waiting = BattlePassActivity.CanReceiveCount(countVIP: true);
        string prize = BattlePassActivity.GetRewardNormal(2)!.PrefabName;
        var card = BattlePassSystem.uiPanel_BattlePass!.SceneObject.GetAll<UI_BattlePassItem>().ElementAt(1);
        card.SceneObject.GetAll<UIPrize>().First(static it => it.State == PrizeState.Ready).Thing.Tapped!();
        Assert.Equal((waiting - 1, true, false), (BattlePassActivity.CanReceiveCount(countVIP: true), BattlePassActivity.GetReceiveNormalState(2), BattlePassActivity.GetReceiveNormalState(1)));
    }

    /// <summary>Whoever merges what he sees there comes closer to the next prize.</summary>
    [Fact]
    public void EachTaskHasAPictureOfWhatCounts()
    {
        using var game = new GameRun(_folder.Path);
        game.Enter();
        for (int level = 1; level <= BattlePassData.LEVEL_MAX; level++)
        {
            var task = BattlePassData.GetData(level)!;
            var pictured = MatchObjectDefinition.GetDefinition(task.IconPrefab);
            Assert.NotNull(pictured);
            if (task.TargetCategory is not (CategoryID.NONE or CategoryID.ANY)) Assert.True(pictured.HasCategory(task.TargetCategory), $"{level}: {task.IconPrefab}");
        }
    }

    /// <summary>At home, there may be nothing left to wake.</summary>
    [Theory]
    [InlineData(false, "UI/Pass/Task/Land")]
    [InlineData(true, "UI/Pass/Task/LandAway")]
    public void ATaskAboutLandSaysWhereThereIsSome(bool isAllAwake, string task)
    {
        using var game = new GameRun(_folder.Path);
        game.Enter();
        if (isAllAwake)
        {
            ConsoleCommands.UnfogAll();
            game.Until(static () => Board.Instance.m_fogMap.FogAreas.Count == 0);
            ConsoleCommands.HealAllLand();
            game.Step(60);
        }
        Reach(3);
        BattlePassSystem.ClickBattlePassBtn();
        game.Step(60);
        Assert.True(Interface.FindText(Terms.Say(task, BattlePassActivity.NextLevelData!.levelTimesToComplete)));
    }

    [Fact]
    public void APrizeThatGlowsIsTakenWhileLevelsStillOpen()
    {
        using var game = new GameRun(_folder.Path);
        game.Enter();
        Reach(5);
        BattlePassSystem.ClickBattlePassBtn();
        var panel = BattlePassSystem.uiPanel_BattlePass!;
        game.Until(() => Ready());
        Ready()!.Thing.Tapped!();
        Assert.Equal(0, BattlePassActivity.CanReceiveCount(countVIP: true));

        UIPrize? Ready() => panel.SceneObject.GetAll<UIPrize>().FirstOrDefault(static it => it.State == PrizeState.Ready);
    }

    /// <summary>What a level pays shows itself in a quiet moment. Whoever has been to the pass before that needs no window for it, and nobody sees in his first week what the golden pass would have.</summary>
    [Theory]
    [InlineData(8, false, true)]
    [InlineData(8, true, false)]
    [InlineData(7, false, false)]
    public void ALevelThatIsClaimedIsNoNews(int day, bool isClaimed, bool isShown)
    {
        using var game = new GameRun(_folder.Path);
        game.Enter();
        Prefs.SetInt("LoginDayCount", day);
        game.Step(240);
        Reach(2);
        UIManager.Instance.OpenUIPanel(Modal_Settings.Path, UILayer.Normal);
        var next = BattlePassActivity.NextLevelData!;
        for (int i = 0; i < next.levelTimesToComplete; i++) BattlePassActivity.GenericSatisfyOnce_GoalChecker(next.levelTaskType);
        Assert.Equal(3, BattlePassActivity.GetCurrentLevel());
        if (isClaimed) BattlePassActivity.Receive(3, isGolden: false);
        UIManager.Instance.CloseAllUI();
        game.Step(600);
        if (isClaimed) UIManager.Instance.CloseAllUI(); // the boat shows what it has brought
        game.Step(90 * Clock.Rate); // after so many windows, a quiet moment is late
        Assert.Equal(isShown, UIManager.GetLastShowingUI() is UIPanel_BattlePass_ShowReward);
    }

    /// <summary>Two taps, and no other window: then the boat brings all that has waited. Without it, those of the first level wait on.</summary>
    [Theory]
    [InlineData(true, false, 0)]
    [InlineData(true, true, 0)]
    [InlineData(false, true, 2)]
    public void APrizeIsTakenWhereItShowsItself(bool hasBoat, bool isGolden, int left)
    {
        using var game = new GameRun(_folder.Path);
        game.Enter();
        game.Step(240);
        if (isGolden) BuyGoldPass();
        Game.GoodsShipOn = hasBoat;
        Reach(2);
        UIManager.Instance.OpenUIPanel(UIPanel_BattlePass_ShowReward.Path, UILayer.PopupNear);
        for (int i = 0; i < 2; i++)
        {
            game.Step(120);
            Interface.Find("_continue")!.Tapped!();
        }
        game.Step(120);
        Assert.Equal((left, false), (BattlePassActivity.CanReceiveCount(countVIP: true), UIManager.HasUI));
    }

    /// <summary>Whoever has looked into the pass knows whom he can win there.</summary>
    [Fact]
    public void OnlyWhoHasntOpenedThePassIsToldOfIt()
    {
        const string Pass = "MonthPassFeature";
        using var game = new GameRun(_folder.Path);
        game.Enter();
        ConsoleCommands.ShowGreeting(Pass);
        Assert.IsType<UIPanel_BattlePass_ElfIntroduce>(UIManager.GetLastShowingUI());
        Prefs.SetInt(Consts.BP_NewSeasonTip, 0); // as if that had never come
        BattlePassSystem.ClickBattlePassBtn();
        game.Until(static () => Prefs.GetInt(Consts.BP_LastOpenLevel) > 0);
        Assert.Throws<FormatException>(static () => ConsoleCommands.ShowGreeting(Pass));
    }

    /// <summary>On the last evenings of a month, nobody can be won any more.</summary>
    [Theory]
    [InlineData(27, true)]
    [InlineData(29, false)]
    public void AtTheEndThePassWaitsForTheNextMonth(int day, bool isIntroduced)
    {
        using var game = new GameRun(_folder.Path, now: new(2027, 6, day, 9, 0, 0));
        game.Enter();
        Assert.Equal(isIntroduced, Record.Exception(static () => ConsoleCommands.ShowGreeting("MonthPassFeature")) is null);
    }

    /// <summary>Whoever has reached everything still buys haste, room and his rank, but nobody promises or shows him prizes.</summary>
    [Theory]
    [InlineData(5, "10 prizes at once")]
    [InlineData(29, "1 prize at once")]
    [InlineData(BattlePassData.LEVEL_MAX, null)]
    public void TheGreatPassPromisesThePrizesThatItBrings(int level, string? promise)
    {
        using var game = new GameRun(_folder.Path);
        game.Enter();
        BuyGoldPass();
        Reach(level);
        BattlePassActivity.ReceiveAllUnlockedReward();
        game.Step(240);
        UIManager.Instance.CloseAllUI(); // the boat shows what it has brought
        game.Step(60);
        UIManager.Instance.OpenUIPanel(UIPanel_BattlePass_Purchase.Path);
        game.Step(60);
        Assert.Equal(promise, Words.Split('\n', '.').FirstOrDefault(static line => line.Contains("at once")));
        UIManager.Instance.CloseAllUI();
        BattlePassActivity.OnPayGoldPass_VIP();
        game.Step(240);
        Assert.Equal((true, promise is not null), (Words.Contains("Golden rank 2"), Words.Contains("have opened")));
        Finger.Press("Go on");
        game.Step(60);
        Assert.Equal(promise is not null, UIManager.GetLastShowingUI() is UIPanel_BattlePass_ShowReward);
    }

    static string Words => string.Join('\n', UIManager.GetLastShowingUI()!.SceneObject.GetAll<UILabel>().Select(static label => label.Text));

    void Play(string date, Action<GameRun> play)
    {
        using var game = new GameRun(_folder.Path);
        Clock.Set(DateTimeOffset.Parse($"{date}T08:00Z"));
        game.Enter();
        game.Step(240);
        if (UIManager.GetLastShowingUI() is FullScreenGoodsShip) UIManager.Instance.CloseAllUI(); // the boat shows what it has brought
        play(game);
        game.Step(150);
        Assert.Equal(_owed.Order(), GoodsShipManager.GetPerfabNameFromGoodsShip().Order());
    }

    /// <summary>A season starts with its first level as a present, and nothing of the last one.</summary>
    static void Begin(int month, bool isGolden)
    {
        Assert.Equal((month, 1, false, 1), (BattlePassActivity.MonthlyIndex, BattlePassActivity.GetCurrentLevel(), BattlePassActivity.IsPayGoldPass, BattlePassActivity.CanReceiveCount(true)));
        if (isGolden) BuyGoldPass();
    }

    /// <summary>The store says that it is paid.</summary>
    static void BuyGoldPass() => Billing.OnPaymentResult(VantorSdk.PaymentResult.Success, 23);

    static void Reach(int level)
    {
        while (BattlePassActivity.GetCurrentLevel() < level) BattlePassActivity.ForceComplete(isGift: true);
    }

    static List<string> PrizesOf(int first, int last, bool isGolden) =>
    [
        .. Enumerable.Range(first, last - first + 1)
            .SelectMany(level => new[] { BattlePassActivity.GetRewardNormal(level)!, isGolden ? BattlePassActivity.GetRewardPay(level) : null })
            .OfType<RewardItem>().SelectMany(static prize => Enumerable.Repeat(prize.PrefabName, prize.Num)),
    ];
}
