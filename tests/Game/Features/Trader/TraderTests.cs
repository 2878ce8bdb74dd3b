/*
 * Tests the trader's daily wish, which is paid from things on the home board, and the list of
 * rewards that each granted wish moves on by one step. Most tests start a GameRun and put the
 * static DailyQuestManager into the state they need, by Load or by setting FinishedRewardCount.
 * Fulfil grants a wish, Claim takes the rewards that are ready, and CountGifts tells whether
 * something was paid. Load needs a game that has loaded its data, and what has been collected or
 * opened shows only after some steps.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class TraderTests
{
    /// <summary>A list from its first wish to its last, over restarts and a new year: each step pays once, and the next list begins by itself.</summary>
    [Fact]
    public void EachWishPaysOneStep()
    {
        using var folder = new TemporaryFolder();
        // Four runs of four days make sixteen wishes, from 24 December to 8 January. The day is
        // declared outside of both loops, so each run goes on where the last one stopped.
        var day = new DateTime(2025, 12, 24, 9, 0, 0);
        int paid = 0;
        for (int run = 0; run < 4; run++)
        {
            using var game = new GameRun(folder.Path, now: day);
            GoHome(game);
            for (int i = 0; i < 4; i++, day = day.AddDays(1))
            {
                Clock.Set(new(day, TimeSpan.Zero));
                game.Step(60);
                Assert.True(DailyQuestManager.HasQuest);
                Fulfil(game);
                Assert.False(DailyQuestManager.HasQuest);
                // Counts the steps over all lists, so the sum goes on rising when a list ends: its
                // last step turns into one more finished group and a count of 0.
                Assert.Equal(++paid, DailyQuestManager.VipRewardGroupIndex * DailyQuestManager.BP_RewardItem_Count + DailyQuestManager.FinishedRewardCount);
                int before = CountGifts();
                for (int claim = 0; claim < 2; claim++) Claim(); // the first may end a list, and then the next has begun
                Assert.True(CountGifts() > before);
                before = CountGifts();
                // All has been taken by now, so another claim must leave the gifts as they are.
                Claim();
                Assert.Equal(before, CountGifts());
            }
        }
        Assert.Equal(1, DailyQuestManager.VipRewardGroupIndex);
    }

    /// <summary>A saved wish for a thing that there isn't becomes one that can be granted.</summary>
    [Fact]
    public void EveryWishCanBeGranted()
    {
        using var game = new GameRun();
        game.Until(static () => Game.IsLoaded);
        var wishes = DailyQuestData.Columns.ReadAll("DailyQuests").ToList();
        Assert.NotEmpty(wishes);
        foreach (var wish in wishes)
        {
            // No definition has this name, so Load must replace it with something that exists. The
            // id of the wish is passed to the assertion to name the row that fails.
            DailyQuestManager.Load(new() { questId = wish.questId, requestedItemId = "Nothing_1" });
            Assert.True(MatchObjectDefinition.ContainsKey(DailyQuestManager.RequestedItem), wish.questId);
        }
    }

    /// <summary>
    /// He wants 8. The first deal is asked about even with 9 at hand. Later it depends on what
    /// would remain: 9 of Hill_2 leave one, so nobody asks, but a single one would be the last of
    /// its kind. The last Hill_1 goes without a question.
    /// </summary>
    [Theory]
    [InlineData("Hill_1", 9, 0, true)]
    [InlineData("Hill_1", 1, 1, false)]
    [InlineData("Hill_2", 1, 1, true)]
    [InlineData("Hill_2", 9, 1, false)]
    public void NobodyGivesHisFirstThingsOrTheLastOfAKindByMistake(string kind, int count, int deals, bool isAsked)
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        DailyQuestManager.Load(new() { questId = kind, requestedItemId = kind, requestedItemCount = 8, hasActiveQuest = true, numOfQuestsCompleted = deals });
        // The board may already hold some of this kind, and then count would not be the true
        // number. GetDefObject may give null for none, and the list is copied because destroying
        // changes what is on the board.
        foreach (var other in (DrawnObject.GetDefObject(kind) ?? []).ToList()) other.DestroyDrawnObject();
        for (int i = 0; i < count; i++) DrawnObject.CreateInFreeCell(kind);
        game.Step(5);
        bool isGiven = false;
        // Runs the action at once if there is nothing to ask. Otherwise it opens a question and
        // the action waits for the answer, so exactly one of the two results below may be true.
        DailyQuestManager.AskBefore(() => isGiven = true);
        game.Step(30);
        Assert.Equal((!isAsked, isAsked), (isGiven, UIManager.HasUI));
        // Only the case with one Hill_2 comes here: 8 are wanted, 8 - 1 = 7 are missing, and the
        // warning about the last one stands on the line below that.
        if (isAsked && count < 8) Assert.NotNull(Interface.FindText(Terms.Join("{0}\n{1}", Terms.Say("UI/Trader/Missing", 8, 8 - count), Terms.Find("UI/Trader/Last"))));
    }

    /// <summary>The skipper asks about a hill at midnight, and a little later he wishes for something else.</summary>
    [Theory]
    [InlineData("Hill_2", true)]
    [InlineData("Hill_3", false)]
    public void WhoSaysYesMeansWhatHeWasAskedFor(string later, bool isGiven)
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        Wish("Hill_2");
        bool hasGiven = false;
        DailyQuestManager.AskBefore(() => hasGiven = true);
        game.Step(60);
        // The wish changes while the question is still open. Okay may go through only if the same
        // thing is wanted as when it was asked, so Hill_2 is given and Hill_3 isn't.
        Wish(later);
        UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIButton>().First(static it => it.Text == Terms.Find("Script/Button_Okay")).Tapped!();
        game.Step(60);
        Assert.Equal(isGiven, hasGiven);

        void Wish(string kind)
        {
            // No completed quests are set, which makes it a first deal and so brings up the
            // question. The wished thing is put on the board each time, so that Hill_3 isn't held
            // back just for the lack of one.
            DailyQuestManager.Load(new() { questId = kind, requestedItemId = kind, requestedItemCount = 1, hasActiveQuest = true });
            DrawnObject.CreateInFreeCell(kind);
            game.Step(5);
        }
    }

    [Fact]
    public void WhileHisButtonIsPointedAtMarksFollowTheBoard()
    {
        const string Kind = "Hill_1";
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        DailyQuestManager.Load(new() { questId = Kind, requestedItemId = Kind, requestedItemCount = 2, hasActiveQuest = true });
        foreach (var other in (DrawnObject.GetDefObject(Kind) ?? []).ToList()) other.DestroyDrawnObject();
        // Two are wanted and three are there, so one must stay without a mark.
        var gifts = Enumerable.Range(0, 3).Select(static _ => DrawnObject.CreateInFreeCell(Kind)!).ToList();
        var sign = Component_Plume_DailyQuest_Progress.Create(gifts[2]);
        // The sign is moved to the middle of the view, so that the position of its button on the
        // screen can be reached by the pointer.
        sign.SceneObject.Position = new(CameraManager.Instance.Position2D, -5);
        game.Step(30);
        Input.Move(CameraManager.Instance.Camera.ToScreen(sign.SceneObject.GetAll<WorldButton>().Single().SceneObject.Position.AsVector2()));
        game.Step(30);
        Assert.Equal([true, true, false], gifts.Select(static it => it.Highlighted));

        // The pointer isn't moved again. The mark must pass to the third by itself when one of the
        // first two is gone.
        gifts[0].DestroyDrawnObject();
        game.Step(30);
        Assert.Equal([true, true], gifts.Skip(1).Select(static it => it.Highlighted));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhateverHeWishesForCanBeBroughtToHisShip(bool isWished)
    {
        using var game = new GameRun();
        game.Until(static () => Game.IsLoaded);
        ConsoleCommands.SkipLessons();
        LevelDataManager.LevelData[Consts.LEVEL_START_1].TimesWon = 1;
        Game.GoTo(Consts.LEVEL_HOME);
        game.Until(static () => Game.IsPlayable);
        game.Step(120);
        // Whatever opened on arrival has to go, because HasUI is the result of this test and must
        // stand for the trader's question alone.
        UIManager.Instance.CloseAllUI(progressCB: false, isUseTween: false);
        DrawnObject.CreateInFreeCell(DailyQuestManager.RequestedItem);
        var gift = DrawnObject.CreateInFreeCell(isWished ? DailyQuestManager.RequestedItem : "Hill_1")!;
        // The bubble hangs above the ship by its own height. Camera and pointer are both brought
        // there first, so that the thing is over the bubble from the moment it is taken up.
        var bubble = DailyQuestManager.shipObj!.Position2D + new Vector2(0, Component_Plume_DailyQuest_Progress.Height);
        CameraManager.Instance.Position2D = bubble;
        game.Step(5);
        Input.Move(CameraManager.Instance.Camera.ToScreen(bubble));
        MasterObjectMover.Instance.TakeOver(gift);
        game.Step(30);
        Assert.Equal(isWished, UIManager.HasUI); // it is the first deal, so he asks
    }

    /// <summary>He got some of what he wished for, but not all. At midnight he wishes for something else.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatHeDidNotPayForComesBack(bool isAtHome)
    {
        const string Kind = "Hill_2";
        using var folder = new TemporaryFolder();
        var day = new DateTime(2025, 3, 1, 23, 0, 0);
        using (var game = new GameRun(folder.Path, now: day))
        {
            game.Enter();
            game.Step(300);
            // The refresh time is that of this day, so the wish isn't renewed as soon as it is
            // loaded. At 23:00 he gets 2 of 8, and the wish stays open over midnight.
            DailyQuestManager.Load(new() { isEnabled = true, lastRefreshTime = day.Ticks, questId = Kind, requestedItemId = Kind, requestedItemCount = 8, hasActiveQuest = true });
            foreach (var other in (DrawnObject.GetDefObject(Kind) ?? []).ToList()) other.DestroyDrawnObject();
            for (int i = 0; i < 2; i++) DrawnObject.CreateInFreeCell(Kind);
            game.Step(5);
            Assert.Equal(2, DailyQuestManager.CollectAvailableItemsFromCamp());
            game.Step(90);
            // This must run while the first game is still open. In the other case the day changes
            // between two games, and the saved count has to bring the things back.
            if (isAtHome) AssertThatItComesBack(game);
        }
        if (isAtHome) return;
        using var next = new GameRun(folder.Path, now: day.AddDays(1));
        next.Enter();
        AssertThatItComesBack(next);

        void AssertThatItComesBack(GameRun game)
        {
            Clock.Set(new(day.AddDays(1), TimeSpan.Zero));
            game.Step(120);
            // The day has been renewed during the steps above. A second renewal must not pay
            // again, so there are still 2 on the ship and not 4.
            DailyQuestManager.RenewDay(); // and only once
            Assert.Equal((0, 2), (DailyQuestManager.CollectedItemCount, GoodsShipManager.AllShipDataList
                .SelectMany(static ship => ship.ownedLevelList).SelectMany(static level => level.dataList).Count(static it => it.prefabName == Kind)));
        }
    }

    /// <summary>The skipper is there by then.</summary>
    static void GoHome(GameRun game)
    {
        // LevelData can be changed only after loading, and the win is entered before going home,
        // so that the level starts with it.
        game.Until(static () => Game.IsLoaded);
        LevelDataManager.LevelData[Consts.LEVEL_START_1].TimesWon = 1;
        Game.GoTo(Consts.LEVEL_HOME);
        game.Until(static () => Game.IsPlayable);
    }

    static void Claim() => Deal.Close(static () => DailyQuestManager.ReceiveAllReward(updateReclaim: true));

    /// <summary>He gets what he asks for and no more, and nothing that sleeps.</summary>
    static void Fulfil(GameRun game)
    {
        // Both are read before anything is given, since the wish is closed once it is granted. One
        // more than wanted is made: for a wish of 3 there are 4, the first call takes 3, the
        // second 0, and one that is awake remains. Sleeping ones are left on the board and are not
        // counted.
        string item = DailyQuestManager.RequestedItem;
        int wanted = DailyQuestManager.RequestItemCount;
        var others = (DrawnObject.GetDefObject(item) ?? []).Where(static it => !it.Dead).ToList();
        foreach (var other in others) other.DestroyDrawnObject();
        for (int i = 0; i < wanted + 1; i++) DrawnObject.CreateInFreeCell(item);
        game.Step(5);
        Assert.Equal(wanted, DailyQuestManager.CollectAvailableItemsFromCamp());
        Assert.Equal(0, DailyQuestManager.CollectAvailableItemsFromCamp());
        game.Step(90);
        Assert.Single(DrawnObject.GetDefObject(item)!, static it => !it.Dead);
    }

    /// <summary>The first class pays for the steps behind the player, too, and ends with its list.</summary>
    [Fact]
    public void TheFirstClassDoublesTheWholeList()
    {
        using var game = new GameRun(now: new(2025, 3, 1));
        game.Until(() => Game.IsLoaded);
        Game.GoTo(Consts.LEVEL_HOME);
        game.Until(() => Game.IsPlayable);
        // Five finished steps are the indices 0 to 4, so StateOf(4) is the last one behind the
        // player and StateOf(5) the first one ahead. The pair holds the free prize and then that
        // of the first class.
        DailyQuestManager.FinishedRewardCount = 5;
        Claim();
        Assert.Equal((PrizeState.Taken, PrizeState.Locked), DailyQuestManager.StateOf(4));
        // Stands for the answer of the shop to a purchase that went well. The free prize stays
        // taken, and only the one of the first class becomes ready.
        Billing.OnPaymentWithPayloadResult(VantorSdk.PaymentResult.Success, UIPanel_DailyQuest_new.BillingId, """{"billingId":428}""");
        Assert.Equal((PrizeState.Taken, PrizeState.Ready), DailyQuestManager.StateOf(4));
        Assert.Equal((PrizeState.Coming, PrizeState.Coming), DailyQuestManager.StateOf(5));
        Claim();
        Assert.False(DailyQuestManager.CheckAnyRewardCanReceive());
        // The next list starts at 0 and without the first class, which has to be bought again.
        DailyQuestManager.ResetBP();
        Assert.Equal((false, 0), (DailyQuestManager.IsBuyVip, DailyQuestManager.FinishedRewardCount));
    }

    /// <summary>The list is longer than its window, which opens where something waits, and goes on from there.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    [InlineData(12)]
    public void TheListOpensWhereItPays(int taken)
    {
        using var game = new GameRun(now: new(2025, 3, 1));
        game.Enter();
        // The steps before are claimed first, and then the count goes up by one, so that just the
        // step with index taken is waiting when the panel opens. At 0 there is nothing to claim
        // beforehand.
        DailyQuestManager.FinishedRewardCount = taken;
        if (taken > 0) Claim();
        game.Step(300);
        UIManager.Instance.CloseAllUI(); // the boat shows what it has brought
        game.Step(60);
        DailyQuestManager.FinishedRewardCount = taken + 1;
        UIPanel_DailyQuest_new.Show(openUI: true);
        game.Step(120);
        AssertSeen(taken);
        Claim();
        // With that step taken nothing waits any more, so the list has to move on to the one that
        // comes next.
        UIPanel_DailyQuest_new.UpdatePanelInfo();
        game.Step(60);
        AssertSeen(taken + 1);

        static void AssertSeen(int step)
        {
            var panel = UIPanel_DailyQuest_new.Opened!;
            var list = panel.SceneObject.GetAll<UIScroll>().Single();
            // Where the top of the row lies in the window. With an offset of five rows step 5 is
            // at 0. It must lie between 0 and the height of the window less one row, give or take
            // 1, so the whole row can be seen.
            float top = step * (UI_DailyQuest_Item.Height + Tokens.Near) - list.Offset;
            Assert.InRange(top, -1, list.Size.Y - UI_DailyQuest_Item.Height + 1);
        }
    }

    /// <summary>A list that is over asks once whether he wants its first class, and doesn't stay behind the question. One that is done is over on the next day, and asks even if he has taken all that it pays everybody.</summary>
    [Theory]
    [InlineData(DailyQuestManager.BP_TimeKeeping_Days + 1, false)]
    [InlineData(1, true)]
    public void WhoeverRefusesTheFirstClassIsDoneWithTheList(int days, bool isTaken)
    {
        using var folder = new TemporaryFolder();
        var begin = new DateTime(2025, 3, 1, 9, 0, 0);
        using (var game = new GameRun(folder.Path, now: begin))
        {
            GoHome(game);
            DailyQuestManager.FinishedRewardCount = DailyQuestManager.BP_RewardItem_Count;
            if (isTaken) Claim();
            // The count was set directly and not by granting wishes, so it is saved here for the
            // next game to find.
            DailyQuestManager.SaveQuestData();
            game.Step(200);
        }
        using (var game = new GameRun(folder.Path, now: begin.AddDays(days)))
        {
            GoHome(game);
            int before = CountGifts();
            UIPanel_DailyQuest_new.Show(openUI: true);
            game.Step(120);
            Assert.IsType<UIPanel_BuyDailyQuestBP_Tips>(UIManager.GetLastShowingUI());
            // Going back is the refusal. It must close the question and the list behind it, so no
            // window is left.
            UIManager.GetLastShowingUI()!.GoBack();
            game.Step(120);
            Assert.False(UIManager.HasUI);
            // Refusing still pays the free prizes that had not been taken. If they had been, the
            // gifts stay the same. In both cases nothing is left to reclaim and the next list
            // begins at 0.
            Assert.Equal((!isTaken, false, 0), (CountGifts() > before, DailyQuestManager.ReclaimReady, DailyQuestManager.FinishedRewardCount));
        }
    }

    /// <summary>His ship still sells it until then, so nothing ends that he could be asked about. Its clock says so.</summary>
    [Fact]
    public void TheListIsntOverBeforeTheNextDay()
    {
        using var game = new GameRun(now: new(2025, 3, 1));
        GoHome(game);
        DailyQuestManager.FinishedRewardCount = DailyQuestManager.BP_RewardItem_Count;
        UIPanel_DailyQuest_new.Show(openUI: true);
        // All steps are done, but it is still the same day, so closing the offer must lead back to
        // the very same panel instead of ending the list.
        UIPanel_DailyQuest_new.OfferFirstClass();
        game.Step(120);
        Interface.Find("CloseBtn")!.Tapped!();
        game.Step(120);
        Assert.Same(UIPanel_DailyQuest_new.Opened, UIManager.GetLastShowingUI());
        Assert.All(UIPanel_DailyQuest_new.Opened!.SceneObject.GetAll<UICountdown>(), static clock => Assert.InRange(clock.SecondsLeft, 1, 24 * 60 * 60));
    }

    /// <summary>What a friend brings counts on the day of the wish. Whoever helps a friend gives what he has at home, and is thanked there once.</summary>
    [Fact]
    public void FriendsHelpEachOther()
    {
        using var game = new GameRun(now: new(2025, 3, 1));
        game.Enter();
        DailyQuestManager.RenewDay();
        // Both are read while the wish is open, because the help of the friend closes it and they
        // are needed again further down.
        string wish = DailyQuestManager.OpenQuestID, item = DailyQuestManager.GetQuestDataById(wish)!.requestedItemId;
        // The next refresh less the 86400 seconds of a day is the midnight before today, so this
        // help belongs to a day that is over and must not count.
        FirestoreSocialDataManager.SelfTaskHelpData = new(wish, DailyQuestManager.GetNextRefreshTimeUTC() - 86400, HelpCompleted: true);
        Assert.False(DailyQuestManager.TakeFriendsHelp());
        // A friend who comes twice grants the wish only once, so the count stops at 1.
        foreach (int _ in (int[])[1, 2]) ConsoleCommands.FriendBringsWish();
        Assert.Equal((1, false), (DailyQuestManager.FinishedRewardCount, DailyQuestManager.HasQuest));

        int before = DrawnObject.GetDefObject(item)?.Count(static it => !it.Dead) ?? 0;
        // Three are added and the friend needs 2, so one more than before must remain. The second
        // visit must neither take any again nor bring a second parcel.
        for (int i = 0; i < 3; i++) DrawnObject.CreateInFreeCell(item);
        game.Step(120);
        ConsoleCommands.HelpFriend(wish, count: 2);
        for (int visit = 0; visit < 2; visit++)
        {
            Game.GoTo(Consts.LEVEL_HOME);
            game.Step(60);
            game.Until(static () => Game.IsPlayable);
            game.Step(60);
            Assert.Equal(before + 1, DrawnObject.GetDefObject(item)!.Count(static it => !it.Dead));
            Assert.Single(DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs), static parcel => parcel.CustomLootBundle.GetAllListPrefabNames().Contains("Magic_Coin_3_Root"));
        }
    }

    /// <summary>It is never worth less than what simpler wishes pay: a drop is worth five pennies.</summary>
    [Theory]
    [InlineData("PlainGrass", "Magic_Coin_3_Root")]
    [InlineData("Bramble_1", "Magic_Coin_3_Root")]
    [InlineData("Mushroom_2", "Premium_2_Root")]
    public void ADearWishOfAFriendPaysDew(string wish, string thanks)
    {
        using var game = new GameRun(now: new(2025, 3, 1));
        game.Enter();
        // The thanks follow from the row of the wish alone, so none has to be loaded or granted.
        Assert.Equal(thanks, DailyQuestManager.ThanksFor(DailyQuestManager.GetQuestDataById(wish)!));
    }

    /// <summary>
    /// Adds premium currency and the number of things on all ships, each as one whatever it is
    /// worth. The sum means nothing by itself and serves to compare before and after.
    /// </summary>
    static int CountGifts() =>
        Currencies.Premium + GoodsShipManager.AllShipDataList.SelectMany(static ship => ship.ownedLevelList).Sum(static level => level.dataList.Count);
}
