using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>The lists from which each day gets one, and the chests for those who do all of it.</summary>
public sealed class DailyTaskData
{
    /// <summary>One a day, in turn.</summary>
    public string[] DayReward = [];

    /// <summary>How many of each.</summary>
    public int[] DayCount = [];

    /// <summary>From the least pluck to the most.</summary>
    public List<DailyTaskDataGroup> DailyTaskDataGroups = [];

    /// <summary>The last one that asks for no more pluck than there is; the first for everybody else.</summary>
    public int GetTaskGroupIndexByDragonPower(int power) => Math.Max(0, DailyTaskDataGroups.FindLastIndex(group => group.DragonPower <= power));

    /// <summary>Lists for the same pluck take turns.</summary>
    public int ChooseFor(DateTime day, int power)
    {
        int pluck = DailyTaskDataGroups[GetTaskGroupIndexByDragonPower(power)].DragonPower;
        return DailyTaskDataGroups.FindIndex(group => group.DragonPower == pluck) + DateOnly.FromDateTime(day).DayNumber % DailyTaskDataGroups.Count(group => group.DragonPower == pluck);
    }
}

/// <summary>The list of a day for players of some strength.</summary>
public sealed class DailyTaskDataGroup
{
    /// <summary>It is saved under this, so that it may stand elsewhere tomorrow.</summary>
    public string Name = "";

    /// <summary>The least that a player has who gets it.</summary>
    public int DragonPower;

    public List<DailyTaskDataItem> DailyTaskDataItems = [];
}

/// <summary>A task of the day as it was authored.</summary>
public sealed class DailyTaskDataItem
{
    const string UsualReward = "Premium_1_Root,1";

    /// <summary>Its place in its list. How far it is, is saved under this number.</summary>
    [JsonIgnore]
    public int TaskID;

    public TaskType TaskType;

    /// <summary>What counts, and to what it has to be done: one kind of object, or any of a category.</summary>
    public GameActionTypeID GoalType;
    public string PrefabName = "";
    public CategoryID TargetCategory;

    public string Key_Title = "";
    public string Picture = "";
    public int TimesToComplete = 1;
    public string reward = "";

    public string Promise => reward != "" ? reward : UsualReward;

    /// <summary>A name that stands for a group is the same all day.</summary>
    public RewardItemSystem.RewardGroup? RewardList => DailyTaskSystem.Read(Promise);

    public Deed Deed => new(GoalType, PrefabName, TargetCategory);
}
