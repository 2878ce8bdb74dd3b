/*
 * Visits friends' gardens in an offline world, and tries the lists, quests and cards that belong
 * to friends and to the player himself. Most tests start a GameRun at a fixed date, enter, and let
 * RequestSocialInit and a few steps bring the friends before they ask for a visit or open a panel.
 * After a request the run is stepped, or waits until the game has reached the state it needs.
 * GoHome leads back from a visit, Tap touches a thing by its name, and Home puts the state at home
 * into a text that can be compared.
 */
using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

public sealed class VisitTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each case, so none finds what another has saved.
    /// </summary>
    readonly TemporaryFolder _folder = new();

    /// <summary>
    /// It's called after the test method has returned. By then the run there is disposed, and
    /// nobody plays in the folder any more.
    /// </summary>
    public void Dispose() => _folder.Dispose();

    /// <summary>Everybody's garden can be looked at, and at home all is as it was: goals, finds, fog, things and money.</summary>
    [Fact]
    public void AVisitChangesNothingAtHome()
    {
        using var run = new GameRun(_folder.Path, now: new(2026, 5, 4, 9, 0, 0), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        run.Enter();
        DrawnObject.CreateInFreeCell("Dragon_Crimson_3_Root");
        run.Step(20 * Clock.Rate); // it lifts one fog after the other
        // Home is loaded once before it is described, as it will be after each visit. So both
        // texts tell of a place that has just been loaded.
        GoHome(run, Game.Request_LoadHome);
        FirestoreSocialDataManager.RequestSocialInit(isMask: false, null);
        run.Step(10);
        var before = Home();
        // Asked for in mixed case, while the friend's tag is expected in capitals: "Hob" comes
        // back as "HOB".
        foreach (string friend in (string[])["Hob", "Somebody", "Early"])
        {
            FirestoreSocialDataManager.RequestVisitCamp(friend);
            run.Until(static () => Game.GameState == GameStateID.InFriendCamp);
            run.Step(300);
            Assert.True(DrawnObject.GetAllDrawnObjects().Count > 5);
            Assert.Equal(friend.ToUpperInvariant(), FirestoreSocialDataManager.VisitUserData!.userExtraInfo!.friendTag);
            // One visit includes a like, so the comparison below also covers what liking might do
            // to the things and money at home.
            if (friend == "Hob") FirestoreSocialDataManager.RequestLikeClick(friend, null);
            GoHome(run, FriendPlace.Leave);
            Assert.Equal(before, Home());
        }
    }

    /// <summary>Friends have a piece of their own, and their bramblings don't stand still for ever.</summary>
    [Fact]
    public void AGuestHearsOtherMusicAndSeesEverybodyStrollAbout()
    {
        using var run = new GameRun(_folder.Path, now: new(2026, 5, 4, 9, 0, 0), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        run.Enter();
        FirestoreSocialDataManager.RequestSocialInit(isMask: false, null);
        run.Step(10);
        FirestoreSocialDataManager.RequestVisitCamp("Hob");
        run.Until(static () => Game.GameState == GameStateID.InFriendCamp);
        run.Step(60);
        Assert.Equal("garden", MusicManager.Instance.TrackName);
        run.Step(60 * Clock.Rate);
        List<(Monster Who, Vector2 Place)> resting = [.. Monster.ActiveMonsters.Select(static it => (it, it.Position2D))];
        Assert.NotEmpty(resting);
        // Ten minutes of game time at most, at Clock.Rate steps a second. It ends sooner once
        // everybody has moved.
        for (int i = 0; i < 10 * 60 * Clock.Rate && resting.Count > 0; i++) // whoever sits on sleeping land takes his time
        {
            run.Step(1);
            // Whoever has once left his place is struck off, and stays so even if he returns to
            // it.
            resting.RemoveAll(static it => it.Who.Position2D != it.Place);
        }
        Assert.Empty(resting);
        GoHome(run, FriendPlace.Leave);
        run.Step(60);
        Assert.StartsWith("home", MusicManager.Instance.TrackName);
    }

    /// <summary>He has pluck enough for his first season of leaves, but a lesson keeps it from him, and he leaves that for a friend. There, no fog waits for leaves.</summary>
    [Fact]
    public void ASeasonThatWasHeldUpBeginsAtHome()
    {
        using var run = new GameRun(_folder.Path, now: new(2026, 10, 10, 13, 0, 0), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        run.Enter();
        FirestoreSocialDataManager.RequestSocialInit(isMask: false, null);
        run.Step(600);
        // The lesson opens before he gets the win and the four creatures. The other way round, the
        // season could begin before anything holds it up.
        ConsoleCommands.ShowLesson(nameof(TutorStep.Tip_Discovery));
        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
        for (int i = 0; i < 4; i++) DrawnObject.CreateInFreeCell("Dragon_Crimson_4_Root");
        run.Step(60);
        // Without an open lesson, the season wouldn't have been held up, and the rest would prove
        // nothing.
        Assert.True(UI_TutorManager.IsTutoring);
        FirestoreSocialDataManager.RequestVisitCamp("Hob");
        run.Until(static () => Game.GameState == GameStateID.InFriendCamp);
        run.Step(600);
        Assert.False(LeafActivityManager.IsActivityNow);
        GoHome(run, FriendPlace.Leave);
        // The date is still the same. What has changed is that he is home again, and that has to
        // be enough.
        run.Until(static () => LeafActivityManager.IsActivityNow);
    }

    /// <summary>What a friend wishes for is told by the skipper who lies at his garden. Whoever brings it has less at home, and is thanked there; on the way he hears so, unless he is back sooner.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AFriendIsHelpedWhereHisShipLies(bool staysForThanks)
    {
        using var run = new GameRun(_folder.Path, now: new(2026, 5, 4, 9, 0, 0), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        run.Enter();
        FirestoreSocialDataManager.RequestSocialInit(isMask: false, null);
        run.Step(10);
        var (friend, wish) = FirestoreSocialDataManager.MsgHelpDic.First();
        string item = DailyQuestManager.GetQuestDataById(wish.QuestID)!.requestedItemId;
        // Nothing of this kind may be left over, so that he has exactly NeedCount of them and a
        // count of 0 at the end shows that all were given. ToList makes a copy to walk through, as
        // destroying things may change the collection they come from.
        foreach (var other in (DrawnObject.GetDefObject(item) ?? []).ToList()) other.DestroyDrawnObject();
        for (int i = 0; i < wish.NeedCount; i++) DrawnObject.CreateInFreeCell(item);
        run.Step(120);
        // His own quest is done first, and the panel shows no needed item for it. The icon that
        // appears at the friend's ship can then only be the friend's wish.
        DailyQuestManager.CompleteQuestByFriend();
        UIPanel_DailyQuest_new.Show(openUI: true);
        run.Step(120);
        Assert.Null(Interface.Find("neededIconItem"));
        UIPanel_DailyQuest_new.Hide();
        run.Step(120);

        FirestoreSocialDataManager.RequestVisitCamp(friend);
        run.Until(static () => Game.GameState == GameStateID.InFriendCamp);
        run.Step(300);
        Tap(run, nameof(DailyQuestShipClick));
        Assert.NotNull(Interface.Find("neededIconItem")); // also when the player's own skipper wants nothing
        // Both numbers are NeedCount because exactly that many were made: for a wish of three, he
        // has three of three.
        Assert.NotNull(Interface.FindText(Terms.Say("UI/Trader/FromHome", wish.NeedCount, wish.NeedCount)));
        Tap(run, "btnHelpFriend");
        Assert.Equal(0, FirestoreSocialDataManager.TaskAssistCount); // it would be the last of them, so he asks
        // The handler is called directly instead of a tap on the screen. First throws if no
        // question with such a button is open.
        UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIButton>().First(static it => it.Text == Terms.Find("Script/Button_Okay")).Tapped!();
        run.Step(90);
        Assert.True(UIPanel_DailyQuest_new.Opened); // it stays, and shows that he has all
        // The help has counted once, and the button is disabled, so it can't be given a second
        // time.
        Assert.Equal((1, false), (FirestoreSocialDataManager.TaskAssistCount, ((UIButton)Interface.Find("btnHelpFriend")!).IsEnabled));

        // The thanks isn't there yet 90 steps after his okay, but it is after 180 more. Whoever
        // leaves before that mustn't find it open at home either.
        if (staysForThanks) run.Step(180);
        Assert.Equal(staysForThanks, UIManager.GetLastShowingUI() is UIPanel_DailyQuest_RewardTip);
        GoHome(run, FriendPlace.Leave);
        run.Step(180);
        Assert.IsNotType<UIPanel_DailyQuest_RewardTip>(UIManager.GetLastShowingUI());
        Assert.Equal(0, Count(item));
        // Exactly one parcel with this coin, whether he waited for the thanks or not: leaving
        // early costs him nothing.
        Assert.Single(DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs), static parcel => parcel.CustomLootBundle.GetAllListPrefabNames().Contains("Magic_Coin_3_Root"));
        Assert.Null(Interface.Find(nameof(DailyQuestShipClick)));

        // There may be no list for a kind, which counts as 0. Dead things can still be listed, so
        // they are left out.
        static int Count(string item) => DrawnObject.GetDefObject(item)?.Count(static it => !it.Dead) ?? 0;
    }

    /// <summary>It needs no gift of the player's own, and no way home.</summary>
    [Fact]
    public void WhoeverOpensTheSkippersListHearsWhoHasHelped()
    {
        using var run = new GameRun(_folder.Path, now: new(2026, 5, 4, 9, 0, 0), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        run.Enter();
        Prefs.SetInt("LoginDayCount", 3);
        DailyQuestManager.RenewDay();
        FirestoreSocialDataManager.RequestSocialInit(isMask: false, null);
        run.Step(10);
        FirestoreSocialDataManager.RequestFriendHelp(DailyQuestManager.OpenQuestID, DailyQuestManager.RemainingItemCount, DailyQuestManager.RequestItemCount, null);
        run.Step(10);
        // Friends have been called, but nothing has come yet. Otherwise the 1 below wouldn't show
        // that opening the list brings it.
        Assert.Equal((true, 0), (DailyQuestManager.HasCalledFriends, DailyQuestManager.FinishedRewardCount));

        // From nine to ten o'clock. No visit and no delivery of his own follows, only the opening
        // of the list.
        Clock.Set(new(2026, 5, 4, 10, 0, 0, TimeSpan.Zero));
        UIPanel_DailyQuest_new.Show(openUI: true);
        run.Step(180);
        Assert.Equal((false, 1), (DailyQuestManager.HasQuest, DailyQuestManager.FinishedRewardCount));
        Assert.IsType<UIPanel_FriendLike>(UIManager.GetLastShowingUI());
    }

    /// <summary>On a friend's card one can say goodbye to him. The list that comes back from behind it knows.</summary>
    [Fact]
    public void TheListOfFriendsKnowsWhatWasDoneOnACard()
    {
        using var run = new GameRun(_folder.Path, now: new(2026, 5, 4, 9, 0, 0), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        run.Enter();
        FirestoreSocialDataManager.RequestSocialInit(isMask: false, null);
        run.Step(10);
        UIManager.Instance.OpenUIPanel(UIPanel_Friend.Path, UILayer.Normal);
        run.Step(120);
        // He must be seen on the list now, or his absence at the end would prove nothing.
        string friend = FirestoreSocialDataManager.MyFriendDic.Values.MaxBy(static it => it.OnlineTime)!.Name;
        Assert.NotNull(Interface.FindText(friend));
        Assert.NotNull(Interface.FindText($"{FirestoreSocialDataManager.GiftLeftSendCount}/10"));

        string id = FirestoreSocialDataManager.MyFriendDic.First(it => it.Value.Name == friend).Key;
        // The card opens over the list, which isn't opened anew afterwards. It has to notice by
        // itself that the friend is gone.
        var card = UIManager.Instance.OpenUIPanel(new ProfileModalDefinition(showExtraInfo: true, id) { isSocialFirend = true }, UILayer.Normal);
        run.Step(120);
        FirestoreSocialDataManager.RequestDeleteFriend(id, null);
        run.Step(10);
        UIManager.Instance.CloseUIPanel(card!);
        run.Step(120);
        Assert.IsType<UIPanel_Friend>(UIManager.GetLastShowingUI());
        Assert.Null(Interface.FindText(friend));
    }

    /// <summary>Whoever has greeted all sees the next ones, as long as there are any.</summary>
    [Fact]
    public void NobodyIsAskedToGreetAllWhereNobodyIsLeft()
    {
        // Keeps a list that never runs out from going on for ever: nine presses are let through,
        // and a tenth fails the test.
        const int MostPages = 9;

        using var run = new GameRun(_folder.Path, now: new(2026, 5, 4, 9, 0, 0), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        run.Enter();
        FirestoreSocialDataManager.RequestSocialInit(isMask: false, null);
        run.Step(10);
        ((UIPanel_Friend)UIManager.Instance.OpenUIPanel(UIPanel_Friend.Path, UILayer.Normal)!).OnTabClicked(UIPanel_Friend.Find);
        run.Step(120);
        int pages = 0;
        // Each press that succeeds is one page. The loop ends when there is nothing left to press
        // with these words.
        for (; Press("Greet all"); pages++) Assert.True(pages < MostPages);
        Assert.NotNull(Interface.FindText("You know everybody now."));
        Assert.True(pages > 1 && Press("Others"));

        // False if nothing with these words can be pressed. Otherwise it waits until the next page
        // has had time to appear.
        bool Press(string words)
        {
            if (!Finger.TryPress(words)) return false;
            run.Step(120);
            return true;
        }
    }

    /// <summary>One in a parcel is the player's, too; and a wonder that he has known stays in his collection.</summary>
    [Fact]
    public void ThePlayersCardCountsHisWonders()
    {
        const string Wonder = "Clock_8";

        using var run = new GameRun(_folder.Path, now: new(2026, 5, 4, 9, 0, 0));
        run.Enter();
        var standing = DrawnObject.CreateInFreeCell(Wonder);
        // The second one arrives as a gift and isn't set up in the garden. With the standing one,
        // the card has to say "x2".
        QVFriendUtils.DropGiftsInCamp([Wonder]);
        run.Step(120);
        MatchObjectDefinition.GetDefinition(Wonder)!.m_discoveryState = DiscoveryItemStateID.Discovered;
        Assert.True(AreTwoOnCard());
        // Only the one from the gift is left, so "x2" has to go, while the collection still says
        // 1.
        standing!.TrySetToSetToDying(DeathReasonID.HarvestedAway);
        run.Step(120);
        Assert.False(AreTwoOnCard());

        bool AreTwoOnCard()
        {
            var card = UIManager.Instance.OpenUIPanel(Doors.Profile, UILayer.Normal);
            run.Step(120);
            // The collection counts kinds that were discovered, not pieces: it is 1 of all wonders
            // with two of them, and also with one.
            Assert.NotNull(Interface.FindText($"1/{MatchObjectDefinition.Definitions.Values.Count(static it => it!.HasCategory(CategoryID.Wonders))}"));
            bool areTwo = Interface.FindText("x2") != null;
            UIManager.Instance.CloseUIPanel(card!);
            run.Step(60);
            return areTwo;
        }
    }

    /// <summary>And ranks that are over don't ask for his new one.</summary>
    [Fact]
    public void WhoeverIsRefusedANameLeavesWithTheOldOne()
    {
        using var run = new GameRun(_folder.Path, now: new(2026, 5, 4, 9, 0, 0), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        run.Enter();
        Feast.Event.Board = "over";
        // The elements are evaluated from left to right, so these are four presses of CloseBtn in
        // a row. After the refused name something stays open twice, and the third press leaves
        // nothing. The other name is through with a single press.
        Assert.Equal([true, true, false, false], [StaysWith("Shit"), Stays(), Stays(), StaysWith("Massimo")]); // first he is told why

        bool StaysWith(string name)
        {
            UIManager.Instance.OpenUIPanel(Doors.Profile, UILayer.Normal);
            run.Step(120);
            ((UITextField)Interface.Find("CampNameInput")!).Text = name;
            return Stays();
        }

        // Presses whichever CloseBtn is found, be it the card's or that of something above it, and
        // tells whether any panel is still open.
        bool Stays()
        {
            Assert.True(Finger.TryPress(Interface.Find("CloseBtn")));
            run.Step(60);
            return UIManager.HasUI;
        }
    }

    /// <summary>
    /// Press and release are two steps apart, so that the game sees the finger down before it is
    /// lifted. The place is read once, and both happen there even if the thing moves.
    /// </summary>
    static void Tap(GameRun run, string name)
    {
        var place = Interface.Find(name)!.PlaceOnScreen;
        Input.Press(place);
        run.Step(2);
        Input.Release(place);
        run.Step(60);
    }

    /// <summary>
    /// Takes the way home as an action, since it is another one from a friend's garden than from a
    /// level. It returns only when the level can be played and has run for 60 steps.
    /// </summary>
    static void GoHome(GameRun run, Action leave)
    {
        leave();
        run.Until(static () => Game.GameState == GameStateID.InLevel && Game.IsPlayable);
        run.Step(60);
    }

    /// <summary>
    /// Describes home line by line, so that a failed comparison shows which goal, find or thing has
    /// changed.
    /// </summary>
    static string Home()
    {
        var level = Game.CurrentLevel!.Data;
        var goals = level.FogGoals.Values.Concat(level.AllGoalsIDMap.Values).Select(static goal => $"{goal.LocalID} {goal.TimesDoneSoFar} {goal.m_completed} {goal.m_received}");
        var found = MatchObjectDefinition.Definitions.Values.Where(static kind => kind!.m_discoveryState != DiscoveryItemStateID.Undiscovered).Select(static kind => kind!.PrefabName);
        // Sorted, as the same things may be listed in another order after loading. What isn't idle
        // is left out, because it may be about to change. Names are compared, not places.
        var things = DrawnObject.GetAllDrawnObjects().Where(static it => it.Idle).Select(static it => it.GetPrefabName()).Order();
        return string.Join('\n', [.. goals, .. found, .. things, $"{Board.Instance.m_fogMap.FogAreas.Count} fogs, {Currencies.Emblems} pennies, {Currencies.Premium} dew, {OwnedMonsterManager.GetOwnedMonstersCount()}"]);
    }
}
