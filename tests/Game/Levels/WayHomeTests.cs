/*
 * Plays a win and the way home in a simulated game, then checks what the player owns. The tests
 * enter the home, mark two earlier levels as won and either win Level_2_3B or announce a finished
 * level directly. After that they step frames, press buttons and go back from windows, and the
 * length of the wait before a press decides what it does. Two tests also pull the plug on the way
 * and start new games from the disks that are left, so the state after an interruption can be
 * compared with what should have come home.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>A win is celebrated, its gifts are chosen, and the player goes home. Wherever the game is killed meanwhile, he has everything once.</summary>
public sealed class WayHomeTests : IDisposable
{
    const string Played = "Level_2_3B";
    /// <summary>
    /// Counted in frames, as run.Step takes them: 3 * Second lets 180 frames pass.
    /// </summary>
    const int Second = 60;

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, true)]
    [InlineData(true, false)]
    public void WhereverThePlugIsPulledEachGiftComesOnce(bool isHomeFull, bool comesByShip)
    {
        // Each Pull leaves another disk in plug.Left, in order of time. The index of a disk
        // therefore tells how far the player had come when the game ended.
        var plug = new PulledPlug(_folder);
        int chosen;
        string all;
        using (var run = new GameRun(_folder.Path))
        {
            GoHome(run);
            Win(Consts.LEVEL_START_1B, Consts.LEVEL_Grasslands_2B);
            Game.GoodsShipOn = comesByShip;
            while (isHomeFull && !Board.Instance.BoardTooFullFor()) DrawnObject.CreateInFreeCell("PlainGrass");
            // Gifts joins the sorted names with spaces, so two games compare equal whatever the
            // order of their parcels. It has to be empty here, or older gifts would be counted
            // with those of the win.
            Assert.Equal("", Gifts);
            Game.LoadLevel(Played);
            run.Until(static () => Game.IsPlayable && Game.CurrentLevelID == Played);
            Game.LevelCompleted();
            run.Step(2);
            // The panel may take up to 10 * 480 frames to appear. Waiting in pieces leaves a disk
            // after each of them, so the celebration is interrupted at several moments and not
            // only at its end.
            for (int i = 0; i < 10 && !CommonUISystem.uiPanel_LevelComplete; i++) Wait(run, 8 * Second);
            Assert.True(CommonUISystem.uiPanel_LevelComplete);
            Wait(run, Second);
            // The panel of the win is told to go back in each round until the menu of gifts stands
            // there, since a single call may come too early.
            run.Until(static () =>
            {
                if (CommonUISystem.uiPanel_LevelComplete is var win && win) win.GoBack();
                return Menu;
            });
            // The number of disks so far is the border between two rules: those below it come from
            // before the menu was seen, those from it on have to hold the final gifts.
            chosen = plug.Left.Count;
            Wait(run, Second);
            UIManager.Instance.CloseAllUI(); // whatever does that, the menu comes again
            // First it has to be gone and then back. Waiting only for the menu would be satisfied
            // by the one that is just closing.
            run.Until(static () => !Menu);
            run.Until(static () => Menu);
            run.Step(Second);
            // The button is looked up anew after each tap, because a tap changes what can be
            // taken. The loop ends when no such text is found.
            while (Interface.FindText("Take") is var take && take)
            {
                Tap(take);
                Wait(run, 2);
            }
            Menu!.GoBack();
            // Five disks, five frames apart, catch the 25 frames after he leaves, when the gifts
            // are on their way from the level to the home.
            for (int i = 0; i < 5; i++) Wait(run, 5);
            GoHome(run);
            // Read from the finished run, this is the measure for the disks that were left since
            // the menu came.
            all = Gifts;
            Wait(run, Second);
        }
        // Without this, a win that brings nothing would pass, since nothing equals nothing on the
        // later disks too.
        Assert.NotEqual("", all);
        foreach (var (i, disk) in plug.Left.Index())
        {
            using var run = new GameRun(disk);
            GoHome(run);
            // The win and its suitcase have to be there exactly once on every disk, even on the
            // earliest, which is left while the celebration still runs.
            Assert.Equal((1, 1), (LevelDataManager.LevelData[Played].TimesWon, VictoryChestManager.NumberOfOccupiedSlots()));
            // With four disks before the menu, disks 0 to 3 need exactly three owls among their
            // gifts, whatever else is there, while disk 4 and later ones need the same gifts as
            // the finished run.
            if (i >= chosen) Assert.Equal(all, Gifts);
            else Assert.Equal(3, Gifts.Split(' ').Count(static gift => gift == "Dragon_Owl_0"));
        }

        void Wait(GameRun run, int frames)
        {
            run.Step(frames);
            plug.Pull();
        }
    }

    /// <summary>One tap is enough for gifts, but what is sold there is sold nowhere else.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1000, true)]
    public void WhoeverCanBuySomethingIsntSentHomeWithHisGifts(int dew, bool stays)
    {
        using var run = new GameRun(_folder.Path);
        GoHome(run);
        Win(Consts.LEVEL_START_1B, Consts.LEVEL_Grasslands_2B);
        // The purse is filled before the win, so it is already known when the menu appears. With 0
        // he can buy nothing there, with 1000 he can.
        ConsoleCommands.SetPremium(dew);
        WinAndSeeGifts(run);
        Menu!.GoBack(); // too soon, and meant for what stood there before
        run.Step(Second);
        // The gifts are still waiting, which proves that the early press was ignored and hasn't
        // taken them.
        Assert.True((bool)Interface.FindText("Take"));
        Menu!.GoBack();
        run.Step(3 * Second);
        // The second press takes the gifts in both cases. With 0 the menu closes as well, with
        // 1000 it stays open without them and needs one more press.
        Assert.Equal((stays, false), (Menu != null, (bool)Interface.FindText("Take")));
        if (stays) Menu!.GoBack();
        run.Until(static () => Game.InHomeCampArea && Game.IsPlayable);
    }

    /// <summary>One of the three that he has only waits for a tap.</summary>
    [Theory]
    [InlineData("Make room", 3)]
    [InlineData("Leave it here", 2)]
    public void NoSuitcaseStaysBehindWithoutAQuestion(string answer, int suitcases)
    {
        using var run = new GameRun(_folder.Path);
        GoHome(run);
        Win(Consts.LEVEL_START_1B, Consts.LEVEL_Grasslands_2B);
        // Three suitcases are put in before the win, so the one that it brings finds no free place
        // and the question has to be asked.
        for (int i = 0; i < 3; i++) VictoryChestManager.AddNewChestToInventory("Suitcase_T1");
        var first = VictoryChestManager.chestsInventory[0];
        Assert.True(VictoryChestManager.StartUnlocking(first));
        // Shortened by its whole time, the first suitcase is ready at once, and only the other two
        // remain locked.
        first.Shorten(first.TimeToUnlockFromDefinition);
        WinAndSeeGifts(run);
        UIManager.Instance.CloseAllUI(); // whatever does that, it lies there again
        run.Until(static () => !Menu);
        run.Until(static () => Menu);
        run.Step(Second);
        // Going back first takes the gifts and only later leads to the question, so it is repeated
        // with two seconds between, at most ten times. If the answer never shows up, the tap below
        // fails.
        for (int i = 0; i < 10 && !Interface.FindText(answer); i++)
        {
            Assert.NotNull(Menu); // he isn't sent home yet
            Menu.GoBack();
            run.Step(2 * Second);
        }
        Tap(Interface.FindText(answer)!);
        run.Step(2 * Second);
        // This window belongs to the way on which room is made. After it is closed the menu is
        // there again and has to be left once more.
        if (Interface.FindText("Take it") is var take && take)
        {
            Tap(take);
            run.Step(Second);
            UIManager.GetLastShowingUI()!.GoBack();
            run.Step(2 * Second);
            Menu!.GoBack();
        }
        run.Until(static () => Game.InHomeCampArea && Game.IsPlayable);
        // The ready suitcase isn't locked, so two of the first three count. Making room adds the
        // new one, 2 + 1 = 3, and leaving it keeps 2.
        Assert.Equal(suitcases, VictoryChestManager.chestsInventory.Count(static chest => chest.GetState() is VictoryChestState.Locked));
    }

    /// <summary>He hasn't said that it may stay, so it waits at home for the next free place.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void NoSuitcaseIsLostBecauseTheGameEndsBesideIt(bool isOneReady)
    {
        var plug = new PulledPlug(_folder);
        using (var run = new GameRun(_folder.Path))
        {
            GoHome(run);
            Win(Consts.LEVEL_START_1B, Consts.LEVEL_Grasslands_2B);
            for (int i = 0; i < 3; i++) VictoryChestManager.AddNewChestToInventory("Suitcase_T1");
            var first = VictoryChestManager.chestsInventory[0];
            Assert.True(VictoryChestManager.StartUnlocking(first));
            if (isOneReady) first.Shorten(first.TimeToUnlockFromDefinition);
            WinAndSeeGifts(run);
            // The plug is pulled while the menu is open and no answer has been given, so this disk
            // knows of the fourth suitcase only as something undecided.
            plug.Pull();
        }
        // Both rounds start from the same disk. The first only goes home and ends, which must not
        // use up the waiting suitcase, and the second counts what is left.
        for (int start = 0; start < 2; start++)
        {
            using var run = new GameRun(plug.Left[0]);
            GoHome(run);
            // Only the first suitcase was ever started, so he gets enough to have the others
            // opened too.
            Currencies.SetCurrencyAmount(CurrencyID.Premium, 1000, allowOverflowOfCap: true);
            int count = 0;
            // The search starts over after each suitcase, because the waiting one can move into a
            // place only once it is free.
            while (start > 0 && Array.Find(VictoryChestManager.chestsInventory, static it => it.IsNotEmpty) is { } suitcase)
            {
                Assert.True(VictoryChestManager.CollectChest(suitcase));
                count++;
            }
            // Round 0 collects nothing and expects 0. Round 1 expects the three that were put in
            // and the one from the win, 1 * 4.
            Assert.Equal(start * 4, count);
        }
    }

    [Fact]
    public void TheHillTellsOnceWhatIsNewAndLeadsToTheSuitcases()
    {
        using var run = new GameRun(_folder.Path);
        GoHome(run);
        Win(Consts.LEVEL_START_1B, Consts.LEVEL_Grasslands_2B);
        // The tip is marked as pending by hand, so the popup has a lesson to lead to. At the end
        // it must not be pending any more.
        UI_TutorManager.UpdateTutorState(TutorStep.Tip_UnlockChest, isPending: true);
        VictoryChestManager.AddNewChestToInventory("Suitcase_T1");
        LevelManager.lastEnterLevelInfo = new(Consts.LEVEL_Grasslands_2B, 6, 0, 0);
        LevelManager.ShowFinishedLevel();
        run.Until(static () => UIManager.GetUIByPrefabName(Component_VictoryPopup.Path));
        var popup = UIManager.GetUIByPrefabName(Component_VictoryPopup.Path)!;
        run.Step(Second);
        popup.GoBack();
        Assert.True(popup.isShowUI); // nobody can have read it by now
        // Together with the first second he has had four by now, and the same press that was
        // ignored before closes the popup.
        run.Step(3 * Second);
        popup.GoBack();
        run.Step(Second);
        Assert.False(popup.isShowUI);
        Newcomer.Learn(run);
        Assert.True(UIManager.GetUIByPrefabName(Component_Plume_ModalVictoryChestRoom.Path));
        Assert.False(UI_TutorManager.IsPending(TutorStep.Tip_UnlockChest));
    }

    [Fact]
    public void WhoeverUnpacksHisFirstSuitcaseIsntToldThatThereWillBeSome()
    {
        using var run = new GameRun(_folder.Path);
        GoHome(run);
        Win(Consts.LEVEL_START_1B, Consts.LEVEL_Grasslands_2B);
        VictoryChestManager.AddNewChestToInventory("Suitcase_T1");
        // Unlocking has begun before the level is announced as finished, so he knows suitcases
        // already and the popup would be late.
        Assert.True(VictoryChestManager.StartUnlocking(VictoryChestManager.chestsInventory[0]));
        LevelManager.lastEnterLevelInfo = new(Consts.LEVEL_Grasslands_2B, 6, 0, 0);
        LevelManager.ShowFinishedLevel();
        // The flag is awaited first raised and then lowered. Waiting only for its end could
        // succeed before anything has begun.
        run.Until(static () => LevelManager.isFinishLevelCB);
        run.Until(static () => !LevelManager.isFinishLevelCB);
        run.Step(Second);
        Assert.False(UIManager.GetUIByPrefabName(Component_VictoryPopup.Path));
    }

    /// <summary>Nobody reads of a prize while a lesson points past it, or misses it because he looks into the shop first.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheHillTeachesOnceThePrizeForSeveralWinsIsRead(bool looksElsewhere)
    {
        using var run = new GameRun(_folder.Path);
        GoHome(run);
        Win(Consts.LEVEL_START_1B, Consts.LEVEL_Grasslands_2B);
        UI_TutorManager.UpdateTutorState(TutorStep.Tip_UnlockChest, isPending: true);
        VictoryChestManager.AddNewChestToInventory("Suitcase_T1");
        // The assignment inside the index names the level just won and fetches its data in one go.
        // Two wins and an earned egg are what the dialog about the prize is shown for.
        var level = LevelDataManager.LevelData[Game.m_levelJustWon = Consts.LEVEL_Grasslands_2B];
        (level.TimesWon, level.RewardPrefabNameEarned) = (2, "Mystery_Egg_1");
        LevelManager.lastEnterLevelInfo = new(level.LevelID, 6, 0, 0);
        LevelManager.ShowFinishedLevel();
        if (looksElsewhere)
        {
            // After 40 frames the shop opens in the middle of the sequence and stays for 100 more.
            // The dialog has to come all the same once the shop is closed.
            run.Step(40);
            UberShopSystem.OpenUberShop();
            run.Step(100);
            UIManager.GetLastShowingUI()!.GoBack();
        }
        run.Until(static () => UIManager.GetLastShowingUI() is Component_Plume_ModalDialog1ButtonPlain);
        run.Step(2 * Second);
        // The dialog has been open for two seconds and no lesson has started. It may begin only
        // after the dialog is closed.
        Assert.False(UI_TutorManager.IsTutoring);
        UIManager.GetLastShowingUI()!.GoBack();
        run.Until(static () => UI_TutorManager.IsTutoring);
    }

    static void WinAndSeeGifts(GameRun run)
    {
        Game.LoadLevel(Played);
        run.Until(static () => Game.IsPlayable && Game.CurrentLevelID == Played);
        Game.LevelCompleted();
        run.Until(static () =>
        {
            if (CommonUISystem.uiPanel_LevelComplete is var win && win) win.GoBack();
            return Menu;
        });
    }

    /// <summary>
    /// Null when the panel doesn't exist or exists but isn't shown, so a hidden menu counts as
    /// gone. It is looked up at each use, because closing and reopening may change what is found.
    /// </summary>
    static PopupUIBase? Menu => UIManager.GetUIByPrefabName(UIPanel_BringHomeReward.Path) is var menu && menu && menu.isShowUI ? menu : null;

    /// <summary>What has come home and isn't unpacked yet: in parcels and on ships.</summary>
    static string Gifts => string.Join(' ', DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs)
        .SelectMany(static parcel => parcel.CustomLootBundle.GetAllListPrefabNames()).Concat(GoodsShipManager.GetPerfabNameFromGoodsShip()).Order());

    static void Tap(Widget widget)
    {
        Input.Press(widget.PlaceOnScreen);
        // One frame lies between press and release, so the game sees the finger down before it is
        // lifted.
        FrameLoop.Step();
        Input.Release(widget.PlaceOnScreen);
    }

    /// <summary>Only then there is a choice, and suitcases.</summary>
    static void Win(params string[] levels)
    {
        foreach (var level in levels.Select(static it => LevelDataManager.LevelData[it]))
        {
            level.TimesWon = 1;
            // Saved right away, so the earlier wins are also on the disks from which later games
            // start.
            QVSaveLoad.SaveLevelStats(level.GetSaveDataObject(), level.LevelID);
        }
    }

    static void GoHome(GameRun run)
    {
        // Entering is needed only when no level is loaded. Otherwise he is already on his way, and
        // waiting is enough.
        if (Game.CurrentLevel is null) run.Enter();
        run.Until(static () => Game.InHomeCampArea && Game.IsPlayable);
        run.Step(Second);
    }
}
