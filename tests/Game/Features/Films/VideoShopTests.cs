/*
 * Plays through the places where films pay: the shop among the free rewards, the films of an
 * event, and the dialogs that start a film by themselves. BeginFilms has to come before a film is
 * asked for, because it puts in the scripted SDK that has one ready. Watch and Press then act on
 * the rows as a player would, while the answers of the SDK are sent by hand, twice for each film.
 * What was paid is read from the goods waiting on ships, from saved counters, or from the
 * currency.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class VideoShopTests
{
    /// <summary>
    /// Collected anew from the open panels at each use, so an index means the same row only as long
    /// as the order stays the same.
    /// </summary>
    static Component_Plume_VideoReward_Item[] Rows => [.. UIManager.GetAllShowingUI().SelectMany(static panel => panel.SceneObject.GetAll<Component_Plume_VideoReward_Item>())];

    static string[] NameRows() => [.. Rows.Select(static row => row.SceneObject.GetAll<UILabel>().First().Text)];

    /// <summary>
    /// Counts entries over all ships and levels. It is a running total, so a test has to take it
    /// before and after and compare the difference.
    /// </summary>
    static int ThingsOnShips => GoodsShipManager.AllShipDataList.SelectMany(static ship => ship.ownedLevelList).Sum(static level => level.dataList.Count);

    /// <summary>Two days at the pictures: each gift pays as often as it says, the free one once, and whoever watches much gets something on top.
    /// Whatever is tapped twice, answered twice or started anew pays nothing more.</summary>
    [Fact]
    public void EachFilmCountsOnce()
    {
        using var folder = new TemporaryFolder();
        // The runs share one folder and lie 12 hours apart: 9:00 and 21:00 on the 20th, then the
        // same on the 21st. Even runs are therefore the first of their day, and odd ones must find
        // everything already taken.
        for (int run = 0; run < 4; run++)
        {
            bool isFirstOfDay = run % 2 == 0;
            using var game = new GameRun(folder.Path, now: new DateTime(2025, 1, 20, 9, 0, 0).AddHours(run * 12));
            game.Until(() => Game.IsLoaded);
            Game.GoTo(Consts.LEVEL_HOME);
            game.Until(() => Game.IsPlayable);
            BeginFilms();
            LocalDB.UpdateVideoShopPushedState(true);
            int things = ThingsOnShips;
            var panel = (Component_Plume_FreeRewards)UIManager.Instance.OpenUIPanel(Component_Plume_FreeRewards.Path)!;
            panel.SwitchTabTo(Component_Plume_FreeRewards.Films);
            game.Step(60);
            // With the free row moved from the front to the end, the row for four films moves up
            // from 3 to 2. Both are picked before the first tap, so that a new order can't swap
            // them.
            var (free, fourTimesADay) = isFirstOfDay ? (Rows[0], Rows[3]) : (Rows[^1], Rows[2]); // it stands first while it can be taken
            for (int tap = 0; tap < 2; tap++) Press(free);
            game.Step(60);
            // One film more than the row allows. In the evening run the count is still 4, as it is
            // kept from the morning and nothing is added.
            for (int film = 0; film < 5; film++) Watch(game.Step, fourTimesADay);
            Assert.Equal((4, isFirstOfDay), (Component_Plume_VideoReward.AccumWatchAdTimes, Component_Plume_VideoReward.HasTier));
            var prizes = UIManager.GetUIByPrefabName(Component_Plume_FreeRewards.Path)!.SceneObject.GetAll<UITrack>().Single().SceneObject.GetAll<UIPrize>().ToArray();
            // Only prizes that are ready are tapped. In the morning this takes the one tier that
            // was reached, and HasTier turns false.
            foreach (var prize in prizes)
                if (prize.State == PrizeState.Ready) prize.Thing.Tapped!();
            // One free gift, four films and one prize for watching much make 6 in the morning; in
            // the evening the difference is 0.
            Assert.Equal(isFirstOfDay ? 1 + 4 + 1 : 0, ThingsOnShips - things);
            Assert.False(Component_Plume_VideoReward.HasTier);
            game.Step(60);
            // Opening the tab again must leave the rows in the order they have now.
            string[] places = NameRows();
            panel.SwitchTabTo(Component_Plume_FreeRewards.Films);
            game.Step(60);
            Assert.Equal(places, NameRows());
        }
    }

    /// <summary>From then on there are films, and they wait until he asks.</summary>
    [Fact]
    public void WhoClosesTheCalendarSeesNoFilms()
    {
        using var game = new HeadlessGame("..", isHome: true);
        LocalDB.UpdateVideoShopPushedState(false);
        var panel = (Component_Plume_FreeRewards)UIManager.Instance.OpenUIPanel(Component_Plume_FreeRewards.Path)!;
        panel.SwitchTabTo(Component_Plume_FreeRewards.Calendar);
        game.Step(60);
        panel.Event_OkayClicked();
        game.Step(60);
        Assert.Equal((false, false), (UIManager.HasUI, Component_Plume_FreeRewards.AreFilmsLocked));
    }

    /// <summary>Three films for a gift, seen in an event: its days are the server's, and its next one begins anew.</summary>
    [Theory]
    [InlineData(EventTypeID.CommonScoreCollection, "E_AD_Times_0", "F_AD_Times_0")]
    [InlineData(EventTypeID.FestivalScoreCollection, "F_AD_Times_0", "E_AD_Times_0")]
    public void AnEventHasItsOwnFilms(EventTypeID kind, string own, string other)
    {
        using var game = new HeadlessGame("...\n...\n...", prepare: level => level.EventType = kind);
        BeginFilms();
        LocalDB.UpdateServerTime(1_800_000_000);
        UIManager.Instance.OpenUIPanel(Component_Plume_VideoReward_Event.Path);
        game.Step(60);
        // Three films complete the first gift and the fourth counts towards the next, which is why
        // FilmsSeen is 1 below and not 4.
        for (int film = 0; film < 4; film++) Watch(game.Step, Rows[0]);
        Assert.Equal(1, game.TakeErrors()); // one gift, of which the small game has never heard
        Assert.Equal((2, false), (Prefs.GetInt(own), Prefs.HasKey(other)));
        Assert.Equal(1, new EventVideoSlot(Component_Plume_VideoReward_Event.VideoRewardItems[0]!, 0).FilmsSeen);
        // Each kind of event has its own reset, and only the one that belongs to the kind removes
        // the key checked here.
        if (kind == EventTypeID.FestivalScoreCollection) Component_Plume_VideoReward_Event.ResetFestivalVideoData();
        else Component_Plume_VideoReward_Event.ResetEventVideoData();
        Assert.False(Prefs.HasKey(own));
    }

    /// <summary>What the publisher has set and nobody can use is replaced; what is offered has a name.</summary>
    [Theory]
    [InlineData("", 0, 8)]
    [InlineData("", 40, 8)]
    [InlineData("", 701, 8)]
    [InlineData("""{"free_7days":{}}""", 0, 2)]
    public void ThereIsAlwaysSomethingToBeHad(string settings, int pluck, int expected)
    {
        using var game = new HeadlessGame("...", isHome: true);
        BeginFilms(settings);
        Prefs.SetString(Consts.AD_VideoShopRecordTime, $"{Clock.LocalDate.ToFileTime()}");
        Prefs.SetInt(Consts.AD_DragonPowerRecord, pluck);
        // Comes last, so that the settings, the date and the power are in place when the lists are
        // built. Without settings there are 8 gifts at each power tried; with an empty
        // "free_7days" there are 2. The 3 prizes for watching much are there in each case.
        Component_Plume_VideoReward.InitData();
        Assert.Equal((expected, 3), (Component_Plume_VideoReward.VideoRewardItems.Count, Component_Plume_VideoReward.AccumRewardItems.Count));
    }

    /// <summary>A film that begins by itself begins once, and whoever doesn't want it is asked no more.</summary>
    [Theory]
    [InlineData(false, false, 1, 1)]
    [InlineData(false, true, 0, 0)]
    [InlineData(true, false, 1, 1)]
    [InlineData(true, true, 0, 0)]
    public void AFilmMayBeginByItself(bool isWanted, bool isDeclined, int films, int cups)
    {
        using var game = new HeadlessGame("...", isHome: true);
        var sdk = BeginFilms();
        int tea = Currencies.Energy, declined = 0;
        // Two different dialogs lead to the same end: one film and one cup, or one refusal. The
        // cup comes from the callback GiveCup in the first, and from the arguments in the second.
        UIManager.Show(isWanted
            ? new ModalDefinition_AutoAD("", "", ADTag.Energy, Currencies.GiveCup, () => declined++)
            : ModalDialogDefinition.Presets.AutoToAdDialog("", "", CurrencyID.Energy, 5, null, false, null, () => declined++, ADRewardType.Energy));
        game.Step(60);
        // Going back has to come before the long wait, in which the film would begin by itself.
        if (isDeclined) UIManager.GetAllShowingUI().Single().GoBack();
        game.Step(300);
        // Sent after a refusal too: an answer to a film that was never shown must not give a cup.
        VantorSdkListener.Receive("onReceiveReward", "0|1|Energy");
        game.Step(30);
        Assert.Equal((films, cups, isDeclined ? 1 : 0), (sdk.Calls.Count(static call => call.StartsWith("showReward")), Currencies.Energy - tea, declined));
    }

    /// <summary>
    /// Sends both answers even if the row couldn't be pressed. That is how the fifth film of a day
    /// is tried: the answers come, but nothing may be counted.
    /// </summary>
    static void Watch(Action<int> step, Component_Plume_VideoReward_Item row)
    {
        Press(row);
        for (int answer = 0; answer < 2; answer++) VantorSdkListener.Receive("onReceiveReward", "0|1|Default");
        step(60);
        // Moves the clock on by 31 seconds, so that the wait between two films is over and the row
        // can be pressed again by the next call.
        Clock.Set(new(Clock.LocalDate.AddSeconds(31), TimeSpan.Zero));
        step(90);
    }

    /// <summary>
    /// A disabled button is passed over without failing, as a tap on it does nothing for a player
    /// either. Tests can therefore tap more often than is allowed and check only what was paid.
    /// </summary>
    static void Press(Component_Plume_VideoReward_Item row)
    {
        var button = row.SceneObject.GetAll<UIPrice>().Single().Button;
        if (button.IsEnabled) button.Tapped!();
    }

    /// <summary>
    /// Services must be set before Init, so that Init already meets the scripted answers. The
    /// settings are what the SDK gives as remote configuration; the SDK is returned for tests that
    /// look at its calls.
    /// </summary>
    static ScriptedSdk BeginFilms(string settings = "")
    {
        var sdk = new ScriptedSdk { Answers = { ["hasRewardAd"] = true, ["getRemoteConfigString"] = settings } };
        VantorSdk.Services = sdk;
        VantorSdk.Init();
        return sdk;
    }
}
