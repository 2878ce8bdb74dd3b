using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>His list: fourteen steps in twenty days. Then he writes a new one, and what wasn't taken yet is handed over.</remarks>
public static partial class DailyQuestManager
{
    public const int BP_TimeKeeping_Days = 20;
    public const int BP_RewardItem_Count = 14;

    /// <summary>How many lists of each kind there were before their number was saved.</summary>
    const int FirstGroupCount = 4;

    const float SecondsUntilReport = 10;

    /// <summary>Preference: until when the first class is paid.</summary>
    internal const string FirstClassDays = "DQ_FirstClassDays";

    static readonly PaidDays s_firstClass = new(FirstClassDays);

    public static DailyQuestRewardData? DailyQuestRewardData { get; private set; }

    /// <summary>What each step pays everybody.</summary>
    public static IReadOnlyList<DailyQuestRewardDataItem> RewardDataItems { get; private set; } = [];

    /// <summary>What it pays the guests of the first class besides.</summary>
    public static IReadOnlyList<DailyQuestRewardDataItem> VipRewardDataItems { get; private set; } = [];

    public static bool IsBuyVip => _quest.IsBuyVip;

    /// <summary>Steps that can be taken, or were.</summary>
    public static int FinishedRewardCount
    {
        get => _quest.FinishedRewardCount;
        set => _quest.FinishedRewardCount = value;
    }

    /// <summary>Whether the list is over, and a new one only waits until this one is settled.</summary>
    public static bool ReclaimReady { get; private set; }

    /// <summary>Which of the skipper's lists is in use; -1 before the first.</summary>
    public static int VipRewardGroupIndex
    {
        get => _quest.VipRewardGroupIndex;
        set => _quest.VipRewardGroupIndex = value;
    }

    /// <summary>Whether the first class can be bought: as long as the list runs, and then by those who have done all of it.</summary>
    internal static bool IsFirstClassOffered => IsListDone || !IsTimeOver;

    internal static bool IsListDone => FinishedRewardCount >= BP_RewardItem_Count;

    static bool IsTimeOver => SeasonBegin.Year > DateTime.UnixEpoch.Year && Clock.LocalDate > SeasonBegin.AddDays(BP_TimeKeeping_Days);

    static DateTime SeasonBegin => new DateTime(Math.Clamp(_quest.LastBPRefreshTime, 0, DateTime.MaxValue.AddYears(-1).Ticks)).Date;

    public static int GetBPTimeRemaining() => (int)(SeasonBegin.AddDays(BP_TimeKeeping_Days) - Clock.LocalDate).TotalSeconds;

    public static string GetBPTimeRemainingFormatted() => UIGlobal.GetFormatTime((long)GetBPTimeRemaining());

    /// <summary>The skipper begins a new list. What he got after the last step of the old one counts for it.</summary>
    public static void ResetBP()
    {
        if (DailyQuestRewardData is not { } lists) return;
        ReclaimReady = false;
        if (IsListDone) s_firstClass.Forget();
        (_quest.IsBuyVip, _quest.LastRewardGroupCount) = (false, lists.VipDataGroups.Count);
        _quest.FinishedRewardCount = Math.Max(0, FinishedRewardCount - BP_RewardItem_Count);
        _quest.LastBPRefreshTime = Clock.LocalDate.Ticks;
        VipRewardGroupIndex++;
        _quest.RewardStatus = string.Join(';', Enumerable.Repeat("0,0", lists.DataGroups[0].DailyQuestRewardDataItems.Count));
        TakeUpLists(VipRewardGroupIndex);
        LocalDB.SetFlag(Consts.DailyQuest_OpenThisTime, false);
        TellShip(static ship => ship.RefreshEgg());
        DelayInvoke.DelayDo(static () => Report(""), SecondsUntilReport, ignoreTimeScale: true);
        SaveQuestData();
    }

    /// <summary>Twenty days after its beginning, a list has to be settled first, however long the player was away, or is here already. So has one that was done yesterday.</summary>
    internal static void CheckSeason() => ReclaimReady = ReclaimReady && IsListDone || IsTimeOver;

    /// <summary>Asked when the player comes home: settles a list that is over.</summary>
    /// <returns>Whether he should see it first, because he could still have the first class.</returns>
    public static bool CheckReclaim()
    {
        if (!ReclaimReady) return false;
        if (!IsBuyVip && IsListDone) return true;
        Settle();
        return false;
    }

    public static void SaveQuestData()
    {
        if (Game.IsLoaded) QVSaveLoad.SavePlayerData();
    }

    static void LoadSeason(bool isNewPlayer)
    {
        ReclaimReady = false;
        DailyQuestRewardData = DataAsset.Load<DailyQuestRewardData>();
        if (DailyQuestRewardData is not { DataGroups.Count: > 0, VipDataGroups.Count: > 0 } lists)
        {
            DailyQuestRewardData = null;
            EngineLog.Error("DailyQuestRewardData 数据不存在 ! ");
            return;
        }
        foreach (var item in lists.DataGroups.Concat(lists.VipDataGroups).SelectMany(static group => group.DailyQuestRewardDataItems)) item.InitRewardData();
        if (isNewPlayer || CheckShouldUpdateBP()) ResetBP();
        else
        {
            KeepPlaceAmongLists(lists.VipDataGroups.Count);
            TakeUpLists(VipRewardGroupIndex);
        }
        if (s_firstClass.Hold(Clock.LocalDate)) _quest.IsBuyVip = true; // only a wrong date has ended it; now it ends with the list, once that is settled
    }

    static bool CheckShouldUpdateBP()
    {
        if (SeasonBegin.Year <= DateTime.UnixEpoch.Year) return true;
        CheckSeason();
        return !ReclaimReady && IsListDone && !CheckAnyRewardCanReceive() && ShouldRefresh();
    }

    /// <summary>There may be more lists now, or fewer; the player goes on with his.</summary>
    static void KeepPlaceAmongLists(int count)
    {
        int before = _quest.LastRewardGroupCount > 0 ? _quest.LastRewardGroupCount : FirstGroupCount;
        if (_quest.LastRewardGroupCount != count) VipRewardGroupIndex = VipRewardGroupIndex % before + count * (VipRewardGroupIndex / before);
        _quest.LastRewardGroupCount = count;
    }

    static void TakeUpLists(int index)
    {
        var lists = DailyQuestRewardData!;
        index = Math.Max(0, index);
        RewardDataItems = lists.DataGroups[index % lists.DataGroups.Count].DailyQuestRewardDataItems;
        VipRewardDataItems = lists.VipDataGroups[index % lists.VipDataGroups.Count].DailyQuestRewardDataItems;
    }

    /// <summary>Shows a list that is over, unless it has been settled meanwhile.</summary>
    internal static Turn LastList => new(Moment.Change, static () => UIPanel_DailyQuest_new.Show(openUI: true))
    {
        Who = UIPanel_DailyQuest_new.Path, Rank = 500, IsDue = CheckReclaim, Arrives = Settle, Debt = static () => $"{VipRewardGroupIndex}",
    };

    static void EndSeason()
    {
        ReclaimReady = true;
        Turns.Ask(LastList with { IsDue = static () => ReclaimReady });
    }

    static void Settle() => Deal.Close(static () => ReceiveAllReward(updateReclaim: true));

    /// <summary>What was taken, step by step: "1,0" where only the free half was.</summary>
    static (bool Free, bool Vip)[] ReadStatus()
    {
        string[] entries = (_quest.RewardStatus ?? "").Split(';');
        return [.. Enumerable.Range(0, RewardDataItems.Count).Select(i => i < entries.Length && entries[i] != "" ? ReadStep(entries[i]) : (false, false))];

        (bool, bool) ReadStep(string entry)
        {
            if (entry.Split(',') is [var free, var vip] && TryRead(free, out int hasFree) && TryRead(vip, out int hasVip)) return (hasFree != 0, hasVip != 0);
            EngineLog.Error($"UI_DailyQuest_Item {Array.IndexOf(entries, entry)} > status > {entry} > Bad Data :(");
            return (true, true);
        }

        static bool TryRead(string text, out int number) => int.TryParse(text, CultureInfo.InvariantCulture, out number);
    }
}
