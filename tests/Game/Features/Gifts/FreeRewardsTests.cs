/*
 * Checks the calendars of daily gifts, the welcome for players who come back, and the time without
 * naps, all of them bound to the date. The tests move Clock by hand and then call the check that
 * would otherwise notice the change, such as CheckNewDay, CheckStats or
 * CheckAndOpenReturnRewardSystem. What the calendars pay is compared as running totals from
 * CountGifts, while Claim takes whatever the open window offers.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class FreeRewardsTests
{
    /// <summary>
    /// Looked up anew each time. The exclamation mark only quiets the compiler: while the window is
    /// closed this counts as false, and tests rely on that.
    /// </summary>
    static Component_Plume_FreeRewards Panel => (Component_Plume_FreeRewards)UIManager.GetUIByPrefabName(Component_Plume_FreeRewards.Path)!;

    /// <summary>Two months of calendars: each day pays what it shows, once, whatever is tapped and however often the game is started.</summary>
    [Fact]
    public void EachDayPaysOnce()
    {
        using var folder = new TemporaryFolder();
        var day = new DateTime(2025, 1, 20, 9, 0, 0);
        int dew = 0, things = 0;
        // Three runs of 12 days go from 20 January to 24 February. The day is counted on across
        // runs, so each new game starts the morning after the last one ended.
        for (int run = 0; run < 3; run++)
        {
            using var game = new GameRun(folder.Path, now: day);
            game.Until(() => Game.IsLoaded);
            Game.GoTo(Consts.LEVEL_HOME);
            game.Until(() => Game.IsPlayable);
            // A new start may neither lose a gift nor pay one again, so the totals must be those
            // of the last run; at the very beginning both are 0.
            Assert.Equal((dew, things), CountGifts());
            // Whatever a new game brings besides the calendars is let in first and becomes the
            // base of the count. Otherwise it would look like a gift of some later day.
            if (run == 0)
            {
                BattlePassActivity.ReceiveAllUnlockedReward(); // else that would come by boat one day
                game.Step(10 * Clock.Rate);
                UIManager.Instance.CloseAllUI();
                game.Step(60);
                (dew, things) = CountGifts();
            }
            for (int i = 0; i < 12; i++, day = day.AddDays(1))
            {
                Clock.Set(new(day, TimeSpan.Zero));
                game.Step(1);
                LocalDB.CheckNewDay();
                // The month's table goes by the date, counted from 0, so 20 January is entry 19;
                // the week's goes by its own saved index. The entry is read before claiming, so
                // that the claim can't change which one is meant.
                var table = UI_FreeRewards_Btn.IsMonth ? (LoginRewardData)LoginReward30DayData.Instance : LoginReward7DayData.Instance;
                var prize = table.Of(UI_FreeRewards_Btn.IsMonth ? day.Day - 1 : LocalDB.loginReward7DayIdx)!;
                // Premium goods are added to the currency, while all others are counted as things
                // on ships.
                if (prize.goodsType == GoodsType.Premium) dew += prize.goodsCount;
                else things += prize.goodsCount;
                UIManager.Instance.OpenUIPanel(Component_Plume_FreeRewards.Path, UILayer.Normal);
                game.Until(() => Panel.SceneObject.ActiveInTree);
                Claim();
                // The second claim of the day must change nothing.
                Claim();
                game.Step(100);
                Panel.Event_OkayClicked();
                game.Step(60);
                Assert.Equal((dew, things), CountGifts());
            }
        }
    }

    /// <summary>Also when the game goes on running from month to month.</summary>
    [Fact]
    public void TheLastDayOfEachMonthPaysBest()
    {
        using var game = new GameRun();
        game.Enter();
        // The entries asked for are 30, 27, 30 and 29. The best prize must therefore move with the
        // length of the month, and Instance must follow the clock without a new start.
        foreach (var last in (ReadOnlySpan<DateTime>)[new(2027, 1, 31), new(2027, 2, 28), new(2027, 3, 31), new(2027, 4, 30)])
        {
            Clock.Set(new(last, TimeSpan.Zero));
            LocalDB.CheckNewDay();
            Assert.Equal("Mystery_Egg_3", LoginReward30DayData.Instance.Of(last.Day - 1)!.goodsName);
        }
    }

    /// <summary>Its gifts are gone at midnight.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheCalendarOpensAlsoForWhoeverTouchesSomethingElseFirst(bool isBusy)
    {
        using var game = new GameRun(now: new(2027, 2, 24, 18, 0, 0));
        // Set before the game has loaded, because this test waits for a window that opens by
        // itself.
        CommonUISystem.SkipsNews = false;
        game.Until(static () => Game.IsLoaded);
        // The won level and the third login day have to be there before going home, where the
        // calendar is expected.
        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
        Prefs.SetInt("LoginDayCount", 3);
        Game.GoTo(Consts.LEVEL_HOME);
        game.Until(static () => Game.IsPlayable);
        // Another window is open for five seconds and then closed; that must only delay the
        // calendar, not use up its chance.
        if (isBusy)
        {
            UIManager.Instance.OpenUIPanel(Modal_Settings.Path);
            game.Step(5 * Clock.Rate);
            UIManager.Instance.CloseAllUI();
        }
        // Gives it up to 120 seconds, but stops as soon as the window is there.
        for (int second = 0; second < 120 && !Panel; second++) game.Step(Clock.Rate);
        Assert.True(Panel);
    }

    [Fact]
    public void WhoeverWasAwayOnlyByAWrongClockIsNotWelcomedForYears()
    {
        using var game = new GameRun(now: new(2026, 3, 1));
        game.Enter();
        LocalDB.ClaimNormalLoginReward7Day();
        DrawnObject.TotalDragonPower = 50;
        var button = CommonUISystem.Instance.mainPanel.FreeRewardsBtn;
        // The jump to 2028 looks like two years away and opens the welcome. Back in 2026 only one
        // day has passed since the start, so the welcome must close again, although it began at a
        // date that now lies ahead.
        foreach (var (year, isWelcome) in (ReadOnlySpan<(int, bool)>)[(2028, true), (2026, false)])
        {
            Clock.Set(new(year, 3, 2, 12, 0, 0, TimeSpan.Zero));
            button.CheckAndOpenReturnRewardSystem();
            Assert.Equal(isWelcome, button.returnRewardOpen);
        }
    }

    /// <summary>Once a day is all that there is.</summary>
    [Fact]
    public void TheButtonForATimeWithoutNapsGoesWhenThatIsOver()
    {
        var evening = new DateTime(2027, 2, 24, 18, 0, 0);
        using var game = new GameRun(now: evening);
        game.Enter();
        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
        var button = CommonUISystem.Instance.mainPanel.ElvesLimitlessWork;
        Assert.True(IsThere(evening));
        // Begins the time without naps. The button stays while it runs, which is still so after 5
        // minutes and no longer after 15, and it is back the next day.
        UI_ElvesLimitlessWork.UpdateLW();
        Assert.True(IsThere(evening.AddMinutes(5)));
        Assert.False(IsThere(evening.AddMinutes(15)));
        Assert.True(IsThere(evening.AddDays(1)));

        // The button learns of the new time only through CheckStats, so that has to follow each
        // change of the clock.
        bool IsThere(DateTime time)
        {
            Clock.Set(new(time, TimeSpan.Zero));
            button.CheckStats();
            return button.SceneObject.Active;
        }
    }

    /// <summary>The window asks, so it has no cross; the back key and a tap beside it are a no.</summary>
    [Fact]
    public void NobodyBeginsTheTimeWithoutNapsByClosingItsWindow()
    {
        using var game = new GameRun(isTaught: true);
        game.Enter();
        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
        // A house and a sleeper are needed before the offer is wanted, so the new monster is sent
        // to bed once both have settled.
        DrawnObject.CreateInFreeCell("MonsterHouse_1");
        DrawnObject.CreateInFreeCell("Dragon_Crimson_1_Root");
        game.Step(300);
        Monster.AllMonsterToSleep(tutor: false);
        game.Until(static () => UI_ElvesLimitlessWork.IsWanted);
        UIManager.Show(Doors.Gifts, Doors.Energy);
        game.Step(60);
        Assert.True(Interface.FindText(Terms.Find("Script/Button_Cancel")));
        Assert.DoesNotContain(Panel.SceneObject.GetAll<UIButton>(), static it => it.Name == "CloseBtn" && it.SceneObject.ActiveInTree);
        Panel.GoBack();
        game.Step(60);
        // The window is gone, the offer can still be taken, and nothing has begun: a no doesn't
        // use up the day's turn.
        Assert.Equal((false, true, false), ((bool)Panel, UI_ElvesLimitlessWork.IsLimitlessAvailable, LocalDB.isELF_LimitlessWork));
    }

    /// <summary>He was away for a month from this machine, and only since yesterday from the other one.</summary>
    [Fact]
    public void NobodyIsWelcomedBackWhoHasPlayedElsewhere()
    {
        using var game = new GameRun(now: new(2026, 3, 1));
        game.Enter();
        LocalDB.ClaimNormalLoginReward7Day();
        Clock.Set(new(2026, 5, 1, 12, 0, 0, TimeSpan.Zero));
        DrawnObject.TotalDragonPower = 50;
        var button = CommonUISystem.Instance.mainPanel.FreeRewardsBtn;
        button.CheckAndOpenReturnRewardSystem();
        // Shows that two months away would be welcomed on this machine alone; without this, the
        // refusal below would prove nothing.
        Assert.True(button.returnRewardOpen);

        // The welcome already begun has to be removed first, or it would simply go on. Then the
        // other machine's last login, the day before, is taken over and the features are loaded
        // again before the button looks.
        Prefs.DeleteKey(Consts.ReturnReward_StartTime);
        LocalDB.TakeOverLoginRewards(30, new(2026, 4, 30));
        Feature.Load();
        button.CheckStatus();
        Assert.False(button.returnRewardOpen);
    }

    /// <summary>
    /// Needs the window to be open. It claims from whichever calendar is found there; the other
    /// gives an empty list and is passed over.
    /// </summary>
    static void Claim()
    {
        foreach (var week in Panel.SceneObject.GetAll<UILoginReward7Day>()) week.ClaimNormalReward();
        foreach (var month in Panel.SceneObject.GetAll<UILoginReward30Day>()) month.ClaimNormalReward();
    }

    /// <summary>
    /// The level lists of all ships are added up, so a gift counts from the moment it is loaded,
    /// wherever its ship is bound.
    /// </summary>
    static (int Dew, int Things) CountGifts() => (Currencies.Premium,
        GoodsShipManager.AllShipDataList.SelectMany(static ship => ship.ownedLevelList).Sum(static level => level.dataList.Count));
}
