using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <remarks>The last week before the new year, by the server's clock.</remarks>
[Listens(nameof(Listen))]
public sealed partial class UI_Birthday_Shop_Btn
{
    const int NormalTasks = 4, SavedShopItems = 20, DaysOfParty = 7;

    /// <summary>How likely a merge brings a candle, for each fifteen that have come today.</summary>
    static readonly float[] Chances = [1, .8f, .6f, .5f, .4f, .3f, .2f, .1f, .01f];

    static bool isOpen;

    /// <summary>The day of the tasks that are there.</summary>
    static DateTime _today;

    public static List<AnniversaryTask> AnniversaryTasks { get; private set; } = [];

    public static List<AnniversaryShopItem> AnniversaryShopItems { get; private set; } = [];

    public static int Tokens
    {
        get => Prefs.GetInt(Consts.AnniversaryToken);
        private set => Prefs.SetInt(Consts.AnniversaryToken, value);
    }

    public static long SecondsLeft => Math.Max(0, (long)(EndTime - Now).TotalSeconds);

    static DateTime Now => LocalDB.GetServerSecTimeByZone();

    static DateTime StartTime => new(Now.Year, 12, 22);

    static DateTime EndTime => StartTime.AddDays(DaysOfParty);

    static bool CanRewardInShop => AnniversaryShopItems.Exists(static item => item.BuyTimesLeft > 0 && item.itemCost < Tokens);

    /// <summary>The player has another save now.</summary>
    public static void ResetInit() => (isOpen, _today) = (false, default);

    /// <summary>Whether a merge brings a candle now.</summary>
    public static bool CheckAndUpdateAllowSpawnToken()
    {
        if (!isOpen) return false;
        int today = Prefs.GetInt(Consts.AnniversaryShop_TokenMergeTimes);
        if (!Globals.Chance(Chances[Math.Clamp((today - 1) / 15, 0, Chances.Length - 1)])) return false;
        Prefs.SetInt(Consts.AnniversaryShop_TokenMergeTimes, today + 1);
        return true;
    }

    /// <summary>What is spent counts wherever the player is.</summary>
    public static void GenericSatisfyOnce_GoalChecker(GameActionTypeID action, int count)
    {
        if (action is Diamond or GameActionTypeID.Billing) Satisfy(task => task.GoalType == action, count);
    }

    /// <returns>Whether the player has got them now.</returns>
    public static bool Receive(AnniversaryTask task)
    {
        if (!Deal.Claim(task.State == PrizeState.Ready, give: () => Tokens += task.Data.reward, mark: task.Received)) return false;
        TrackToken($"get_token,{task.Data.reward},");
        TrackToken($"finish{task.Data.TaskID},1,");
        UpdatePip();
        return true;
    }

    /// <param name="shownAt">Where it flies from.</param>
    /// <returns>Whether the player has got it.</returns>
    public static bool Buy(AnniversaryShopItem item, Widget shownAt)
    {
        var goods = new RewardItemSystem.RewardGroup { groupData = { new(item.prefabName, 1) } };
        bool isBought = RewardItemSystem.Claim(item is { Affordable: true, BuyTimesLeft: > 0 }, goods, RewardFromType.BirthdayReward, shownAt, mark: () =>
        {
            Tokens -= item.itemCost;
            if (item.BuyTimesLeft != AnniversaryShopItem.Unlimited) item.BuyTimesLeft--;
        });
        if (!isBought) return false;
        TrackToken($"spend_token,{item.itemCost},");
        UpdatePip();
        return true;
    }

    public static void TrackToken(string what) => VantorSdk.TrackEvent("token", what + QVAnalyticsHelper.premiumUser);

    /// <summary>Looks whether it is time, and what there is to do today.</summary>
    internal static void Decide(int pluck)
    {
        if (!LocalDB.serverTimeRequestedBefore || Now.Date == _today) return;
        isOpen = Now > StartTime && Now <= EndTime && (isOpen || pluck >= LocalDB.UnlockEventPower && LevelDataManager.WasWon(Consts.LEVEL_START_1));
        if (!isOpen) return;
        _today = Now.Date;
        if (BeginsAnew(Consts.AnniversaryStartTime, StartTime))
        {
            Tokens = 0;
            for (int i = 0; i < SavedShopItems; i++) Prefs.DeleteKey(Consts.AnniversaryShop_BuyTime + i);
            Prefs.DeleteKey(Consts.AnniversaryTaskOrder);
        }
        LevelDataManager.LevelData[Consts.LEVEL_HOME].WindLootData?.UpdateNewLoot("Loot_WindLifeFlowerSeeds_Christmas");
        LoadAnniversaryData();
    }

    static void LoadAnniversaryData()
    {
        if (DataAsset.Load<AnniversaryData>() is not { } data)
        {
            EngineLog.Error("周年庆数据 asset文件丢失！");
            return;
        }
        AnniversaryShopItems = data.ChristmasShopItems;
        bool isNewDay = BeginsAnew(Consts.AnniversaryTaskUpdateTime, Now);
        int[] last = Prefs.GetString(Consts.AnniversaryTaskOrder) is { Length: > 0 } order ? [.. order.Split(',').Select(static number => UExt.Int32(number))] : [];
        if (isNewDay && last.Length > 0) Tokens += TasksOf(last).Where(static task => task.State == PrizeState.Ready).Sum(static task => task.Data.reward); // he went to bed before he took them
        AnniversaryTasks = TasksOf(isNewDay || last.Length == 0 ? Draw(data) : last);
        if (!isNewDay) return;
        foreach (var task in AnniversaryTasks) task.ResetTask();
        Prefs.SetInt(Consts.AnniversaryShop_TokenMergeTimes, 0);

        List<AnniversaryTask> TasksOf(int[] order)
        {
            var chosen = order[..^1].Select(i => data.AnniversaryTaskNormalItems.ElementAtOrDefault(i)).Append(data.AnniversaryTaskChallengeItems.ElementAtOrDefault(order[^1]));
            return [.. chosen.OfType<AnniversaryTaskItem>().Concat(data.AnniversaryTaskRegularItems).Select(static (item, i) => new AnniversaryTask(i, item))];
        }
    }

    /// <returns>The places of today's tasks in their lists; the last one is the hard one's, of which each day has its own.</returns>
    static int[] Draw(AnniversaryData data)
    {
        var normal = Globals.RandomizedListCopy(Enumerable.Range(0, data.AnniversaryTaskNormalItems.Count)).Take(NormalTasks);
        int[] order = [.. normal, Math.Max(0, (EndTime - Now.Date).Days - 1) % Math.Max(1, data.AnniversaryTaskChallengeItems.Count)];
        Prefs.SetString(Consts.AnniversaryTaskOrder, string.Join(',', order));
        return order;
    }

    /// <summary>Remembers the latest date. An earlier one brings nothing anew, since it would be given twice.</summary>
    static bool BeginsAnew(string key, DateTime date)
    {
        bool isNew = date.Date > DateForm.Day.Past(key, Now);
        if (isNew) DateForm.Day.Store(key, date);
        return isNew;
    }

    static void Listen()
    {
        GameActionHandler.OnAction += static (deed, thing) => { if (Game.InAHomeArea) Satisfy(task => task.Deed.IsDone(deed, thing)); };
        GameActionHandler.OnCount += GenericSatisfyOnce_GoalChecker;
    }

    static void Satisfy(Func<AnniversaryTaskItem, bool> isMeant, int count = 1)
    {
        foreach (var task in AnniversaryTasks)
            if (isMeant(task.Data)) task.SatisfyOnce(count);
    }
}
