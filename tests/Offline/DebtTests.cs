/*
 * Checks that what a pass or the daily list still owes after its time comes as cargo on the fourth
 * morning, once and complete. Start opens a run at a chosen date on one shared folder, so whatever
 * a run saved is there for the next. Earn unlocks rewards and returns the names to expect, Settle
 * collects what is waiting, and LookAround plays through a morning. The test compares the cargo
 * before and after each of five mornings with the list from Earn. Start has to come first, because
 * the other helpers work on the run in _run or on the game's static state.
 */
using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>What a pass or a list still owes when its time is over. He looks things up each morning, touches the board between, and goes, so that its window never has a turn.</summary>
public sealed class DebtTests : IDisposable
{
    const string Month = "month's pass", Small = "small pass", Island = "island's pass", List = "skipper's list";
    const int Levels = 3, TimesToLook = 5;

    static readonly DateTime Spring = new(2027, 5, 10, 9, 0, 0), Summer = new(2027, 6, 2, 9, 0, 0), Later = new(2027, 7, 2, 9, 0, 0);

    readonly TemporaryFolder _folder = new();

    GameRun? _run;

    public void Dispose()
    {
        // The run goes first, since it works in the folder that is deleted next.
        _run?.Dispose();
        _folder.Dispose();
    }

    /// <summary>He has settled the last one himself, while it waited for its window. That doesn't count for this one. From the third morning on, he leaves the game open.</summary>
    [Theory]
    [InlineData(Month)]
    [InlineData(Small)]
    [InlineData(Island)]
    [InlineData(List)]
    public void ItComesByBoatOnTheFourthMorning(string what)
    {
        Start(Spring);
        GrowUp(_run!);
        LookAround(what);
        Earn(what);
        Start(Summer);
        LookAround(what);
        Settle(what);
        // The second Earn is the debt under test; the names from the first were dropped, as Settle
        // has just collected those.
        string[] owed = Earn(what);
        List<string[]> mornings = [];
        for (int day = 0; day < 5; day++)
        {
            // Taken before the clock moves on. Remove takes out one match for each earlier thing,
            // so duplicates count: [a] before and [a, a] after leave [a].
            List<string> before = [.. Cargo];
            // Days 0 to 2 restart the game on 2, 3 and 4 July; days 3 and 4 set the clock of the
            // running game to the 5th and 6th, so the delivery can't depend on a start.
            if (day < 3) Start(Later.AddDays(day));
            else Clock.Set(new(Later.AddDays(day), TimeSpan.Zero));
            LookAround(what);
            List<string> come = [.. Cargo];
            before.ForEach(thing => come.Remove(thing));
            mornings.Add([.. come.Order()]);
        }
        Assert.Equal([[], [], [], owed, []], mornings);
        Assert.False(what switch { Month => CompetitionSeason.ReclaimReady, List => DailyQuestManager.ReclaimReady, _ => PassOf(what).ReclaimReady });
    }

    /// <summary>What the island pays may wait at home.</summary>
    static IEnumerable<string> Cargo =>
        [.. GoodsShipManager.GetPerfabNameFromGoodsShip(), .. QVSaveLoad.LoadBringHomeData()?.m_drawnObjectsData?.Select(static it => it.m_prefabName!) ?? []];

    static ScoredPass PassOf(string what) => what == Small ? MiniBattlePassSystem.Instance : IslandBattlePassSystem.Instance;

    /// <returns>What it pays.</returns>
    static string[] Earn(string what)
    {
        IEnumerable<(string Name, int Count)> prizes;
        if (what == Month)
        {
            // Read before the loop completes levels: from level 4, the prizes are those of 5, 6
            // and 7.
            int first = BattlePassActivity.GetCurrentLevel() + 1;
            for (int i = 0; i < Levels; i++) BattlePassActivity.ForceComplete(isGift: true);
            prizes = Enumerable.Range(first, Levels).Select(static level => BattlePassActivity.GetRewardNormal(level)!).Select(static it => (it.PrefabName, it.Num));
        }
        else if (what == List)
        {
            DailyQuestManager.FinishedRewardCount = DailyQuestManager.BP_RewardItem_Count;
            DailyQuestManager.SaveQuestData();
            prizes = DailyQuestManager.RewardDataItems.SelectMany(static step => step.rewardList!.groupData).Select(static it => (it.name, it.count));
        }
        else
        {
            var pass = PassOf(what);
            if (what == Island && !Prefs.HasKey(Consts.IBP_Reclaim)) pass.UpdateReclaimTime(); // his first deed there does that
            for (int i = 0; i < Levels; i++) pass.ForceFinishLevel();
            prizes = Enumerable.Range(0, Levels).SelectMany(level => pass.RewardsOf(level, isGolden: false)).Select(static it => (it.name, it.count));
        }
        // Names that MatchObjectDefinition doesn't know are left out, a prize of 2 becomes two
        // entries, and the sorting matches that of the mornings.
        return [.. prizes.Where(static it => MatchObjectDefinition.ContainsKey(it.Name)).SelectMany(static it => Enumerable.Repeat(it.Name, it.Count)).Order()];
    }

    static void Settle(string what)
    {
        DailyTaskSystem.BringWhatIsLeft();
        CompetitionSeason.Settle();
        BattlePassActivity.ReceiveAllUnlockedReward(); // its first level is a present
        if (what == List) Deal.Close(static () => DailyQuestManager.ReceiveAllReward(updateReclaim: true));
        else if (what != Month) PassOf(what).Settle();
    }

    void LookAround(string what)
    {
        if (what == Island && !Game.InDemonIsland)
        {
            Game.GoTo(Consts.LEVEL_ISLAND);
            _run!.Until(static () => Game.InDemonIsland && Game.IsPlayable);
        }
        _run!.Step(Clock.Rate);
        for (int i = 0; i < TimesToLook; i++)
        {
            UIManager.Instance.OpenUIPanel(Modal_Settings.Path);
            _run.Step(Clock.Rate);
            UIManager.Instance.CloseAllUI();
            _run.Step(Clock.Rate);
            Input.Press(default);
            _run.Step(1);
            Input.Release(default);
            _run.Step(2 * Clock.Rate);
        }
    }

    void Start(DateTime now)
    {
        // The old run has to be closed before a new one opens the same folder.
        _run?.Dispose();
        _run = new(_folder.Path, now: now, world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        CommonUISystem.SkipsNews = false;
        _run.Enter();
    }

    /// <summary>All of them are open to him.</summary>
    internal static void GrowUp(GameRun run)
    {
        SharedGardenTests.GrowUp(run);
        Prefs.SetInt(Consts.MBP_OpenBefore, 1);
        Prefs.SetInt(Consts.MBP_NewPlayerType, 2);
        MiniBattlePassSystem.Instance.Initialize(force: true);
    }
}
