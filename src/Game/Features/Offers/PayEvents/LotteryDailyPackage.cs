using System.Globalization;
using static Corvalis.Brambleton.SyncData_Lottery;

namespace Corvalis.Brambleton;

public static class SyncData_Lottery
{
    public enum Keys
    {
        Id, Times, LastGrant, Drawn1, Drawn2, Drawn3,
    }
}

/// <summary>A lucky dip: three lists of prizes, one after the other, and none comes twice. When all are gone, the next dip is filled.</summary>
public sealed class LotteryDailyPackage : UnnumberedRecord<LotteryDailyPackage>
{
    string? _id = "";
    int _times;
    SaveData_TimeStamp? _lastGrant = new();
    List<int>? _drawn1 = [], _drawn2 = [], _drawn3 = [];

    /// <summary>How often he may still reach in.</summary>
    public int LuckTimes => _times;

    public string LotteryId => Data?.Id ?? "";

    /// <summary>The dip that was begun; one that is gone from the sheet makes way for the first.</summary>
    LotteryDailyData? Data => LotteryDailyData.All.Find(data => data.Id == _id) ?? LotteryDailyData.All.FirstOrDefault();

    protected override RecordTable<LotteryDailyPackage> Table => _table;

    static readonly RecordTable<LotteryDailyPackage> _table = new RecordTable<LotteryDailyPackage>(format: 1)
        .Field(Keys.Id, r => ref r._id)
        .Field(Keys.Times, r => ref r._times)
        .Field(Keys.LastGrant, r => ref r._lastGrant, alwaysWritten: true)
        .Field(Keys.Drawn1, r => ref r._drawn1, FieldForms.Ints)
        .Field(Keys.Drawn2, r => ref r._drawn2, FieldForms.Ints)
        .Field(Keys.Drawn3, r => ref r._drawn3, FieldForms.Ints);

    /// <summary>All prizes of this dip, with what was drawn already.</summary>
    public WeightedList<RewardItem> GetAllRewards()
    {
        var all = new WeightedList<RewardItem>();
        foreach (var (list, _) in DropLists()) all.AddRange(list);
        return all;
    }

    /// <summary>Once a day he may reach in for nothing. A clock that was set back brings no second time.</summary>
    public void AddLuckTimes()
    {
        var last = new TimeStamp(_lastGrant ?? new());
        if (last.IsToday() || last is { Going: true, IsFromWrongClock: false }) return;
        SaleManager.Close(() => (_times, _lastGrant) = (_times + 1, SaveData_TimeStamp.Now()));
    }

    /// <returns>Null when he may not, or there is nothing.</returns>
    public RewardItem? ReceiveRandomReward()
    {
        if (_times < 1)
        {
            Toast.ShowTip("TaskResult/LotteryLess", InfoTextColorID.Blue, TextTypeID.LocKey);
            return null;
        }
        var (list, keep) = DropLists().FirstOrDefault(static it => it.List.UnSelectCount > 0);
        if (list?.GetRandomUnSelectElementWeighted() is not { } reward) return null;
        return SaleManager.Close(() =>
        {
            reward.GetRewardLucky();
            _times--;
            keep(list.SelectTimeList);
            if (DropLists().All(static it => it.List.UnSelectCount == 0)) Begin(LotteryDailyData.After(LotteryId));
        }) ? reward : null;
    }

    void Begin(string id) => (_id, _drawn1, _drawn2, _drawn3) = (id, [], [], []);

    IEnumerable<(WeightedList<RewardItem> List, Action<List<int>> Keep)> DropLists()
    {
        if (Data is not { } data) yield break;
        yield return (Fill(data.DropList1, _drawn1), drawn => _drawn1 = drawn);
        yield return (Fill(data.DropList2, _drawn2), drawn => _drawn2 = drawn);
        yield return (Fill(data.DropList3, _drawn3), drawn => _drawn3 = drawn);
    }

    /// <summary>What the sheet has got since then counts as not drawn.</summary>
    static WeightedList<RewardItem> Fill((string Name, int Weight)[] prizes, List<int>? drawn)
    {
        var list = new WeightedList<RewardItem>();
        for (int i = 0; i < prizes.Length; i++)
            list.Add(new(prizes[i].Name, 1, RewardFromType.Default), prizes[i].Weight, drawn?.ElementAtOrDefault(i) ?? 0);
        return list;
    }
}

/// <summary>What is in a dip.</summary>
[Sheet(Sheet)]
public sealed class LotteryDailyData
{
    const string Sheet = "DailyLottery";

    public static readonly SheetColumns<LotteryDailyData> Columns = new()
    {
        { "id", static row => ref row.Id, Presence.Required },
        { "dropList1", static (row, cell) => row.DropList1 = ParseDropListInfo(cell.String) },
        { "dropList2", static (row, cell) => row.DropList2 = ParseDropListInfo(cell.String) },
        { "dropList4", static (row, cell) => row.DropList3 = ParseDropListInfo(cell.String) },
    };

    static List<LotteryDailyData>? s_all;

    public string Id = "";

    public (string Name, int Weight)[] DropList1 = [], DropList2 = [], DropList3 = [];

    public static List<LotteryDailyData> All => s_all ??= [.. Columns.ReadAll(Sheet)];

    /// <summary>Behind the last one comes the first.</summary>
    public static string After(string id) => All.Count == 0 ? "" : All[(All.FindIndex(data => data.Id == id) + 1) % All.Count].Id;

    /// <param name="cell">"Mystery_Egg_1:10,Magic_Coin_3_Root:5".</param>
    static (string, int)[] ParseDropListInfo(string cell) =>
        [.. cell.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(static prize => prize.Split(':')).Select(static it => (it[0], int.Parse(it[1], CultureInfo.InvariantCulture)))];
}
