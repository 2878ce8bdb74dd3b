using System.Collections;
using Corvalis.Brambleton.ElvesBook;

namespace Corvalis.Brambleton.Tests;

/// <summary>Somebody who looks in each day and never pays. He takes what waits for him, keeps his home in order, and goes out when there is nothing left to do.</summary>
/// <param name="rest">For how many frames he watches what he has done.</param>
sealed class Resident(GameRun run, int rest = 20)
{
    const float SecondsForALevel = 360, SecondsToFinish = 2400;
    const int FullPot = 30, SecondsToArrive = 40;

    /// <summary>So much of a visit he sees to his garden first.</summary>
    const float ShareAtHome = .35f;

    /// <summary>From here on, he has the book merge creatures and eggs by fives only.</summary>
    const int PluckForFives = 14;

    /// <summary>With fewer free cells, he sells the smallest things.</summary>
    const int LeastRoom = 25;

    /// <summary>How fast the clock goes: he does something every three or four seconds, and waiting is over at once.</summary>
    const int Leisure = 4, Napping = 16;

    const string Doorstep = QVDailyChestsManager.Daily_Chest_Prefab;

    static readonly string[] Boxes = ["Home_Chest", "Suitcase", "Treasure_Chest", "Egg_Box", "Nest_Crate", "Dream", "Dragon"], Riches = ["Magic_Coin", "Stone_", "Premium_", "Element_Birthday"];

    /// <summary>Which of it a purse holds, and what makes that larger.</summary>
    static readonly (string Name, CurrencyID Currency, CategoryID Store)[] Purses = [("Magic_Coin", CurrencyID.Emblems, CategoryID.CoinStorage), ("Stone_", CurrencyID.Stone, CategoryID.StoneStorage)];

    static IEnumerable<(string Name, CurrencyID Currency, CategoryID Store)> FullPurses => Purses.Where(static purse => Currencies.IsFull(purse.Currency));

    /// <summary>They belong to a level, as its goal does.</summary>
    static readonly Type[] PartsOfLevels = [typeof(Component_LevelGoalPopup), typeof(UIPanel_LevelComplete), typeof(UIPanel_BringHomeReward), typeof(UIPanel_ChooseLevel)];

    readonly GreedyPlayer _hands = new(rest, jumps: true);
    readonly List<string> _notes = [];
    readonly HashSet<string> _met = [];

    readonly List<(double Time, string Name)> _windows = [];

    /// <summary>Whether he has opened something himself, or is reading already.</summary>
    bool _isReading;

    /// <summary>What needn't be tried again today.</summary>
    readonly HashSet<DrawnObject> _tapped = [];
    readonly HashSet<ulong> _eggs = [.. Eggs];
    readonly Dictionary<string, int> _taken = [];
    double _begin;
    bool _leavesAnywhere;
    int _pennies = Currencies.Emblems, _dew = Currencies.Premium;

    /// <summary>How much is new in the book without a page that he could open.</summary>
    int _unread;

    public int Pennies { get; private set; }
    public int Dew { get; private set; }
    public int EggsFound { get; private set; }

    /// <summary>Seconds in which there was nothing to do.</summary>
    public int SecondsIdle { get; private set; }

    public IReadOnlyDictionary<string, int> Taken => _taken;

    public IReadOnlyList<string> Notes => _notes;

    /// <summary>Whom and what he has come across.</summary>
    public IReadOnlySet<string> Met => _met;

    public GameRun Run => run;

    /// <summary>How long this visit lasts.</summary>
    public float Minutes { get; private set; }

    /// <summary>How long he has really stayed: he wins what he has begun.</summary>
    public int SecondsLived => (int)(Clock.Time - _begin);

    public int TimesTaken(string gift) => _taken.GetValueOrDefault(gift);

    /// <summary>What has opened without being asked for, and when.</summary>
    public IReadOnlyList<(double Time, string Name)> Windows => _windows;

    public override string ToString() => string.Join(", ", _taken.OrderBy(static it => it.Key).Select(static it => $"{it.Key} {it.Value}").Concat(_notes));

    static IEnumerable<ulong> Eggs => DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.Eggs).Where(static egg => !egg.Dead).Select(static egg => egg.GUID);

    /// <summary>Looks around, and closes what opens by itself.</summary>
    /// <returns>Whether anything did.</returns>
    public bool Arrive()
    {
        int before = _windows.Count;
        for (int second = 0; second < SecondsToArrive; second++)
        {
            run.Step(Clock.Rate);
            var panel = FindWindow();
            if (UI_TutorManager.IsTutoring) Learn();
            else if (panel) Answer(panel!);
        }
        return _windows.Count > before;
    }

    /// <summary>What is in front, and counted if he hasn't asked for it.</summary>
    PopupUIBase? FindWindow()
    {
        var panel = UIManager.GetLastShowingUI();
        if (panel && !_isReading && !PartsOfLevels.Contains(panel!.GetType())) _windows.Add((Clock.Time, panel.GetType().Name));
        _isReading = panel;
        return panel;
    }

    bool IsEarly => Clock.Time < _begin + Minutes * 60 * ShareAtHome;

    /// <param name="leavesAnywhere">Else he wins what he has begun, and goes home first.</param>
    public void Live(float minutes, bool leavesAnywhere = false)
    {
        (Minutes, _begin, _leavesAnywhere) = (minutes, Clock.Time, leavesAnywhere);
        if (DrawnObject.TotalDragonPower >= PluckForFives) Game.PreferDragonMerge5 = true;
        for (double end = Clock.Time + minutes * 60; Clock.Time < end || !Game.InAHomeArea && !leavesAnywhere; Count())
        {
            Assert.True(Clock.Time < end + SecondsToFinish, $"{Game.CurrentLevelID} has no end.");
            Do(() =>
            {
                if (!Game.InAHomeArea) Act(_hands.Move());
                else if (!TakeGifts() && !Open() && !MakeRoom() && !CashIn() && !BuyLand() && !Shop() && !RaiseCreatures()
                    && !(IsEarly && Act(_hands.FindMove(looksUp: false))) && !Visit()
                    && !GoOut(end, tea: FullPot) && !Act(_hands.FindMove(looksUp: false)) && !GoOut(end, tea: 0) && !Act(_hands.FindMove())) Nap();
            });
        }
    }

    /// <summary>Does the next thing, once whatever is in the way has gone. The clock on the wall keeps up with him.</summary>
    void Do(Action next)
    {
        Listen();
        double ahead = Clock.Time - Clock.RealTime;
        Clock.Scale = Leisure;
        var panel = FindWindow();
        if (UI_TutorManager.IsTutoring) Learn();
        else if (panel) Answer(panel);
        else if (!Game.IsPlayable || Game.CurrentLevel!.State != LevelStateID.Playing) run.Step(30);
        else if (TomeTip.AnyTutorialShowing) Act(_hands.Move());
        else next();
        Clock.Step(Math.Max(0, Clock.Time - Clock.RealTime - ahead));
    }

    /// <summary>Whoever explains something to him is the only one who does.</summary>
    static void Listen()
    {
        var hud = CommonUISystem.Instance.mainPanel;
        (string Who, bool Speaks)[] voices =
        [
            ($"{UI_TutorManager.currentTutorStep}", UI_TutorManager.IsTutoring), ("owl", TomeTip.AnyTutorialShowing), ("task", hud.taskProfileTip.SceneObject.ActiveInTree),
            ("levels", hud.Headline_DragonsAsleep_WorldMapArrowReminder.IsShowing), ("book", hud.Headline_DragonsBook_ArrowReminder.IsShowing),
        ];
        string[] speakers = [.. voices.Where(static it => it.Speaks).Select(static it => it.Who)];
        Assert.True(speakers.Length < 2, $"{string.Join(", ", speakers)} speak at once.");
    }

    /// <summary>Does what a lesson shows.</summary>
    void Learn()
    {
        if (!Act(_hands.FindLesson())) run.Step(20);
    }

    /// <summary>Whatever his tap has opened he has asked for.</summary>
    bool Act(IEnumerable? move)
    {
        if (!run.Do(move)) return false;
        _isReading |= UIManager.HasUI;
        return true;
    }

    /// <summary>Merges whatever there is where he is now.</summary>
    public void Stay(float minutes)
    {
        for (double end = Clock.Time + minutes * 60; Clock.Time < end;) Do(() => Act(_hands.Move()));
    }

    public void Travel(Action setOff, Func<bool> isThere)
    {
        Clock.Scale = 1;
        setOff();
        run.Until(() => isThere() && Game.IsPlayable);
        Watch(2);
    }

    public void Watch(int seconds) => run.Step((int)(seconds * Clock.Rate / Clock.Scale));

    /// <returns>Whether he hasn't tried this before.</returns>
    public bool Try(DrawnObject thing) => _tapped.Add(thing);

    public void Meet(string who) => _met.Add(who);

    /// <summary>Says something in the line of this day.</summary>
    public void Note(string note) => _notes.Add(note);

    /// <summary>Counts what has come in since he has looked last.</summary>
    void Count()
    {
        Pennies += Math.Max(0, Currencies.Emblems - _pennies);
        Dew += Math.Max(0, Currencies.Premium - _dew);
        (_pennies, _dew) = (Currencies.Emblems, Currencies.Premium);
        if (Game.IsPlayable && Game.InAHomeArea) EggsFound += Eggs.Count(_eggs.Add);
    }

    void Answer(PopupUIBase panel)
    {
        bool isAnswered = panel switch
        {
            UIPanel_BringHomeReward => Finger.TryPress("Take"),
            Component_Plume_ModalChestOpen => Finger.TryPress("Open"),
            UIPanel_SecondConfirm => Finger.TryPress("No, thank you"),
            PassReclaimPanel => Finger.TryPress(Interface.Find("CloseBtn")),
            UIPanel_Common_ReclaimPanel => Leave(panel),
            _ => false,
        };
        if (!isAnswered) panel.GoBack();
        run.Step(60);
    }

    /// <summary>What he has hardly seen would come again.</summary>
    bool Leave(PopupUIBase panel)
    {
        Watch(4);
        UIManager.Instance.CloseUIPanel(panel);
        return true;
    }

    bool TakeGifts()
    {
        if (UI_FreeRewards_Btn.HasClaim && !Component_Plume_FreeRewards.IsCalendarLocked) return Take("calendar", Component_Plume_FreeRewards.Path, static panel =>
        {
            foreach (var week in panel.SceneObject.GetAll<UILoginReward7Day>()) week.ClaimNormalReward();
            foreach (var month in panel.SceneObject.GetAll<UILoginReward30Day>()) month.ClaimNormalReward();
        });
        if (LookUp()) return true;
        if (DailyTaskSystem.CanReceiveChest) return Take("list", UIPanel_DailyTask.Path, static _ => DailyTaskSystem.ReceiveChest(Interface.Find("_track")!));
        if (DailyTaskSystem.RewardsWaiting > 0) return Take("task", UIPanel_DailyTask.Path, static _ => Finger.TryPress("Claim"));
        if (GoalManager.StarGoals!.FindIndex(static goal => goal.m_completed) is >= 0 and var done) return Take("goal", () => InLevel_UIEventHandler.GoalTapped(done));
        if (DailyQuestManager.CollectAvailableItemsFromCamp() > 0) run.Step(90);
        if (DailyQuestManager.CheckAnyRewardCanReceive()) return Take("wish", () => Deal.Close(static () => DailyQuestManager.ReceiveAllReward(updateReclaim: true)));
        if (Look(static habit => habit.Share == 0)) return true;
        if (BattlePassActivity.CanReceiveCount(countVIP: false) > 0) return Take("pass", static () => BattlePassActivity.ReceiveAllUnlockedReward());
        if (VictoryChestManager.chestsInventory.FirstOrDefault(static place => place.GetState() == VictoryChestState.Ready) is { } ready)
            return Take("suitcase", () => VictoryChestManager.CollectChest(ready));
        if (VictoryChestManager.CanStartUnlocking && VictoryChestManager.chestsInventory.FirstOrDefault(static place => place.GetState() == VictoryChestState.Locked) is { } locked && VictoryChestManager.StartUnlocking(locked))
            UI_TutorManager.MarkDone(TutorStep.Tip_UnlockChest); // a player opens the rack for that, and knows the way from then on
        return false;
    }

    /// <summary>Elsewhere something is on.</summary>
    bool Visit() => Look(static habit => habit.Share > 0);

    bool Look(Func<Habit, bool> isMeant) =>
        Habit.All.Where(isMeant).Select(habit => habit.Look(this)).FirstOrDefault(static it => it is not null) is var (gift, take) && Take(gift, take);

    /// <summary>The book pays for each new thing that is looked up. It opens where there is one.</summary>
    bool LookUp()
    {
        int found = Menu_ItemsDiscovered.NewDiscoveryList.Count;
        var button = UI_Discovery_new_Btn.Current;
        if (found == _unread || !button || !button.SceneObject.ActiveInTree) return false;
        Take("book", UIPanel_Discovery_new.Path, static panel =>
        {
            foreach (var item in panel.SceneObject.GetAll<UI_Discovery_new_Item>()) item.Event_Clicked();
        });
        _unread = Menu_ItemsDiscovered.NewDiscoveryList.Count == found ? found : 0;
        return true;
    }

    bool Take(string gift, string path, Action<PopupUIBase> take)
    {
        _isReading = true;
        UIManager.Instance.OpenUIPanel(path, UILayer.Normal);
        run.Step(60);
        return Take(gift, () => take((PopupUIBase)UIManager.GetUIByPrefabName(path)!));
    }

    bool Take(string gift, Action take)
    {
        _isReading = true;
        take();
        _taken[gift] = TimesTaken(gift) + 1;
        run.Step(60);
        return true;
    }

    /// <summary>Boats, boxes and dreams.</summary>
    bool Open()
    {
        var thing = DrawnObject.GetAllDrawnObjects().Find(it => it.Idle && !it.Dead && !_tapped.Contains(it) && HasSomethingInside(it));
        if (!thing) return false;
        _tapped.Add(thing);
        return Take(thing.GetPrefabName() == Doorstep ? "doorstep" : "box", thing.ConfirmedTap);
    }

    static bool HasSomethingInside(DrawnObject thing)
    {
        if (thing.GetPrefabName() == Doorstep) return QVDailyChestsManager.IsDailyChestUnlocked;
        bool isBox = Array.Exists(Boxes, thing.Definition.PrefabName.StartsWith) && thing.Definition.TapBehavior is { CreateOnTap: not null };
        return thing.ShipRoot || isBox && (thing.m_onTapCostPaid || thing.Definition.TapBehavior!.OnTapGemCost == 0);
    }

    /// <summary>What fills the purse is put there as long as it has room, and jam is sold as long as the skipper wants none.</summary>
    bool CashIn()
    {
        bool sellsFruit = MatchObjectDefinition.GetDefinition(DailyQuestManager.RequestedItem) is not { } wish || !wish.HasCategory(CategoryID.Fruit);
        string[] wanted = [.. Riches.Except(FullPurses.Select(static purse => purse.Name))];
        var thing = GreedyPlayer.Movable.FirstOrDefault(it => it.Idle && !_tapped.Contains(it) && (it.HasCategory(CategoryID.Fruit) ? sellsFruit : Array.Exists(wanted, it.Definition.PrefabName.StartsWith)));
        if (!thing) return false;
        _tapped.Add(thing);
        if (thing.HasCategory(CategoryID.Fruit)) thing.TrySell();
        else thing.ConfirmedTap();
        run.Step(30);
        return true;
    }

    /// <summary>Where hardly anything finds room, the smallest things go.</summary>
    bool MakeRoom()
    {
        if (Board.Instance.EmptyLivingCells.Count >= LeastRoom) return false;
        var thing = GreedyPlayer.Movable.Where(it => it.Idle && !_tapped.Contains(it) && it.Definition.Matchable && !it.HasCategory(CategoryID.Eggs)).MinBy(static it => it.Definition.ItemLevel);
        if (!thing) return false;
        _tapped.Add(thing);
        thing.TrySell();
        run.Step(10);
        return true;
    }

    /// <summary>Leaves have cleared the fog, and somebody has to say so. Dew is for land, too: he has seen for weeks what sticks out of its fog.</summary>
    bool BuyLand()
    {
        var cleared = Board.Instance.m_fogMap.FogAreas.Values.FirstOrDefault(static it => it.IsReady && !it.IsAnyPremiumType && !it.IsLifting);
        if (cleared) return Take("fog", cleared.Tapped);
        var land = Board.Instance.m_fogMap.FogAreas.Values.Where(static it => it.IsAnyPremiumType && it.m_fogGoal!.m_completed && it.Price > 0).MinBy(static it => it.Price);
        return land && land.Price <= Currencies.Premium && land.TryBuy() && Take("garden", static () => { });
    }

    /// <summary>Whatever is cheapest: what a full purse needs to hold more; for bricks and, if there are more heads than beds, for pennies a house; else eggs.</summary>
    bool Shop()
    {
        bool needsBeds = Monster.NumMonsters > (Component_MonsterHome.GetAllMonsterHomes()?.Sum(static it => it.SoftCapacity) ?? 0);
        foreach (var closed in Component_Plume_BuildMenu.MenuItemDefinitions.Where(static it => it.ReadyToUnlock)) ShopSaveManager.NewUnlockActivated(closed.SaveID); // a tap, since he has the stars
        var houses = Component_Plume_BuildMenu.MenuItemDefinitions.Where(it => it.CostIncrementCategory == CategoryID.MonsterHouse && (needsBeds || it.CurrencyType == CurrencyID.Stone) || FullPurses.Any(purse => purse.Store == it.CostIncrementCategory));
        var eggs = Component_Plume_ShopMenu.MenuItemDefinitionsPerTag.GetValueOrDefault("home", []).Where(static it => it.ObjectDef!.HasCategory(CategoryID.Eggs));
        var offer = houses.Concat<ShopOffer>(eggs).Where(static it => it is { CurrencyType: not CurrencyID.Premium, Unlocked: true, IsSoldOut: false } && it.CanShowInShop() && it.CanPay()).MinBy(static it => it.GetCurrentCost());
        return offer is not null && Take(offer is BuildMenu_ItemDefinition ? "house" : "egg", () => new ShopPurchase(offer).CompletePurchase());
    }

    /// <summary>The book of bramblings says how many merges wait, and does them wherever they are.</summary>
    bool RaiseCreatures()
    {
        var leader = Monster.Monsters.Where(static it => GameData.HasBreed(it.Definition.m_locKey_Chain) && it.IsMergeableFromDragonBookUI()).GroupBy(static it => it.Definition)
            .FirstOrDefault(static kind => kind.Count() >= (MergeRules.OnlyFives ? 5 : 3))?.First();
        if (!leader) return false;
        _isReading = true;
        Component_UIButtonEventHandler.DragonBookButton_Pressed();
        run.Step(30);
        if (UIManager.GetLastShowingUI() is not ElvesBookView { Controller: { } book } view) return false;
        book.OnSwitchTab(view.GetTab(leader.Definition.m_locKey_Chain)!, forceSwitch: true);
        return Take("merge", () => book.MergeConfirmed(book.Book.GetItem(leader.GUID)!));
    }

    /// <summary>A new level each time. Later, the one in which fives are easy if today's list asks for them, or one that has a star left.</summary>
    /// <param name="tea">The least that there is in the pot, unless today's list sends him.</param>
    bool GoOut(double end, int tea)
    {
        bool isAsked = DailyTaskSystem.DailyTasks.Exists(static task => task is { Data.TaskType: TaskType.PlayLevel, Complete: false });
        if (!_leavesAnywhere && end - Clock.Time < SecondsForALevel || Currencies.Energy < tea && !isAsked) return false;
        string[] levels = [.. LevelDataManager.LevelIndexInfoDict.Values.Select(static it => it.ActiveLevel)];
        bool wantsFives = DailyTaskSystem.DailyTasks.Exists(static task => task is { Data.TaskType: TaskType.Merge5Item, Complete: false });
        string[] unfinished = Array.FindAll(levels, static name => LevelDataManager.LevelData[name]! is var it && it.CombinedStarTotal < it.ActiveStarGoals.Count);
        string level = Array.Find(levels, static name => !LevelDataManager.WasWon(name)) ?? (wantsFives ? levels[3] : PickOne(unfinished.Length > 0 ? unfinished : levels));
        if (Currencies.Energy < LevelManager.GetEnergyCost(LevelDataManager.LevelData[level]!) || !LevelManager.EnterLevelAndChargeEnergy(level)) return false;
        run.Until(() => Game.CurrentLevelID == level && Game.IsPlayable);
        return Take("level", static () => { });
    }

    static string PickOne(string[] levels) => levels[Globals.RandomInt(0, levels.Length - 1)];

    /// <summary>Waiting goes by quickly.</summary>
    void Nap()
    {
        Clock.Scale = Napping;
        run.Step(30);
        SecondsIdle += Napping / 2;
    }
}
