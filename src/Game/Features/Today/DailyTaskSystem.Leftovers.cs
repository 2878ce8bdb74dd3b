namespace Corvalis.Brambleton;

/// <remarks>What the player had earned and not taken when the day ended isn't lost: the boat brings it when he is home again.</remarks>
public static partial class DailyTaskSystem
{
    public static bool IsSomethingLeft => Prefs.GetString(Consts.DT_Left) != "";

    /// <summary>Whoever comes home for the first time in a run, or on a day, is greeted with it, after the windows of the day.</summary>
    internal static Turn Leftovers => new(Moment.Day, BringWhatIsLeft) { Who = Consts.DT_Left, Rank = 450, IsDue = static () => IsSomethingLeft, Arrives = BringWhatIsLeft };

    public static void BringWhatIsLeft() => Deal.Claim(IsSomethingLeft,
        static () => RewardItemSystem.GiveReward(Read(Prefs.GetString(Consts.DT_Left))?.groupData, RewardFromType.DailyTask),
        static () => Prefs.DeleteKey(Consts.DT_Left));

    internal static RewardItemSystem.RewardGroup? Read(string promise) => new RewardItemSystem.ParseRewardGroup().ParseData(promise, GroupLibUseType.DailyTask);

    static void KeepWhatIsLeft(DailyTaskDataGroup last)
    {
        DailyTask[] tasks = [.. last.DailyTaskDataItems.Select(static item => new DailyTask(item))];
        List<string> left = [.. tasks.Where(static task => task.State == PrizeState.Ready).Select(static task => task.Data.Promise)];
        if (Array.TrueForAll(tasks, static task => task.Complete) && LastReceiveChest.Date < DateForm.Day.Read(Prefs.GetString(Consts.DT_LastUpdateTime)))
        {
            int step = ChestStep;
            left.Add($"{DailyTaskData.DayReward[step]},{DailyTaskData.DayCount[step]}");
            Prefs.SetInt(Consts.DT_ChestIndex, step + 1);
        }
        if (left.Count == 0) return;
        if (IsSomethingLeft) left.Add(Prefs.GetString(Consts.DT_Left));
        Prefs.SetString(Consts.DT_Left, string.Join(';', left));
    }
}
