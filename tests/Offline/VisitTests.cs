using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

public sealed class VisitTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>Everybody's garden can be looked at, and at home all is as it was: goals, finds, fog, things and money.</summary>
    [Fact]
    public void AVisitChangesNothingAtHome()
    {
        using var run = new GameRun(_folder.Path, now: new(2026, 5, 4, 9, 0, 0), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        run.Enter();
        DrawnObject.CreateInFreeCell("Dragon_Crimson_3_Root");
        run.Step(300);
        GoHome(run, Game.Request_LoadHome); // the fog that the creature lifts is gone when one comes back
        FirestoreSocialDataManager.RequestSocialInit(isMask: false, null);
        run.Step(10);
        var before = Home();
        foreach (string friend in (string[])["Hob", "Somebody", "Early"])
        {
            FirestoreSocialDataManager.RequestVisitCamp(friend);
            run.Until(static () => Game.GameState == GameStateID.InFriendCamp);
            run.Step(300);
            Assert.True(DrawnObject.GetAllDrawnObjects().Count > 5);
            if (friend == "Hob") FirestoreSocialDataManager.RequestLikeClick(friend, null);
            GoHome(run, FriendPlace.Leave);
            Assert.Equal(before, Home());
        }
    }

    /// <summary>What a friend wishes for is told by the skipper who lies at his garden. Whoever brings it has less at home, and is thanked there.</summary>
    [Fact]
    public void AFriendIsHelpedWhereHisShipLies()
    {
        using var run = new GameRun(_folder.Path, now: new(2026, 5, 4, 9, 0, 0), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        run.Enter();
        FirestoreSocialDataManager.RequestSocialInit(isMask: false, null);
        run.Step(10);
        var (friend, wish) = FirestoreSocialDataManager.MsgHelpDic.First();
        string item = DailyQuestManager.GetQuestDataById(wish.QuestID)!.requestedItemId;
        int before = Count(item);
        for (int i = 0; i < wish.NeedCount; i++) DrawnObject.CreateInFreeCell(item);
        run.Step(120);

        FirestoreSocialDataManager.RequestVisitCamp(friend);
        run.Until(static () => Game.GameState == GameStateID.InFriendCamp);
        run.Step(300);
        Tap(run, nameof(DailyQuestShipClick));
        Tap(run, "btnHelpFriend");
        run.Step(120);
        Assert.True(UIPanel_DailyQuest_new.Opened); // it stays, and shows that he has all
        Assert.Equal((1, false), (FirestoreSocialDataManager.TaskAssistCount, ((UIButton)Interface.Find("btnHelpFriend")!).IsEnabled));

        GoHome(run, FriendPlace.Leave);
        Assert.Equal(before, Count(item));
        Assert.Single(DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs), static parcel => parcel.CustomLootBundle.GetAllListPrefabNames().Contains("Magic_Coin_3_Root"));
        Assert.Null(Interface.Find(nameof(DailyQuestShipClick)));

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
        Assert.Equal((true, 0), (DailyQuestManager.HasCalledFriends, DailyQuestManager.FinishedRewardCount));

        Clock.Set(new(2026, 5, 4, 10, 0, 0, TimeSpan.Zero));
        UIPanel_DailyQuest_new.Show(openUI: true);
        run.Step(180);
        Assert.Equal((false, 1), (DailyQuestManager.HasQuest, DailyQuestManager.FinishedRewardCount));
        Assert.IsType<UIPanel_FriendLike>(UIManager.GetLastShowingUI());
    }

    static void Tap(GameRun run, string name)
    {
        var place = Interface.Find(name)!.PlaceOnScreen;
        Input.Press(place);
        run.Step(2);
        Input.Release(place);
        run.Step(60);
    }

    static void GoHome(GameRun run, Action leave)
    {
        leave();
        run.Until(static () => Game.GameState == GameStateID.InLevel && Game.IsPlayable);
        run.Step(60);
    }

    static string Home()
    {
        var level = Game.CurrentLevel!.Data;
        var goals = level.FogGoals.Values.Concat(level.AllGoalsIDMap.Values).Select(static goal => $"{goal.LocalID} {goal.TimesDoneSoFar} {goal.m_completed} {goal.m_received}");
        var found = MatchObjectDefinition.Definitions.Values.Where(static kind => kind!.m_discoveryState != DiscoveryItemStateID.Undiscovered).Select(static kind => kind!.PrefabName);
        var things = DrawnObject.GetAllDrawnObjects().Where(static it => it.Idle).Select(static it => it.GetPrefabName()).Order();
        return string.Join('\n', [.. goals, .. found, .. things, $"{Board.Instance.m_fogMap.FogAreas.Count} fogs, {Currencies.Emblems} pennies, {Currencies.Premium} dew, {OwnedMonsterManager.GetOwnedMonstersCount()}"]);
    }
}
