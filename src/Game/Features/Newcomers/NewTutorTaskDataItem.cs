using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>All tasks of newcomers by their names.</summary>
public sealed class NewTutorTaskData : Dictionary<string, NewTutorTaskDataItem>;

/// <summary>A newcomer's task as it was authored.</summary>
public sealed class NewTutorTaskDataItem
{
    [JsonIgnore]
    public string TaskName = "";

    /// <summary>What counts, and to what it has to be done: one kind of object, or all of a category.</summary>
    public GameActionTypeID GoalType;
    public string PrefabName = "";
    public CategoryID TargetCategory;

    public int TimesToComplete = 1;
    public string iconPrefab = "";
    public string Key_Title = "";
    public string Key_Help = "";

    /// <summary>A hint beside the player's picture; most tasks need none.</summary>
    public string Key_Tip = "";
    public string TipIconPrefab = "";

    /// <summary>Only a lesson gives the hint.</summary>
    public bool OnlyTutorTip;

    /// <summary>It waits until the player has seen how it goes.</summary>
    public bool TipAfterGuideAnim;

    public string reward = "";

    /// <summary>Something great was done for the first time, which is worth a window.</summary>
    public bool IsGreat;

    public Goal CreateGoal(int timesDoneSoFar) => new()
    {
        LocalID = TaskName,
        GoalType = GoalType,
        PrefabName = PrefabName,
        TargetCategory = TargetCategory,
        TimesToComplete = Math.Max(1, TimesToComplete),
        TimesDoneSoFar = timesDoneSoFar,
        IconPrefabName = iconPrefab,
        m_locKey_text = Key_Title,
        m_locKey_helpText = Key_Help,
        RewardPrefabName = reward,
    };
}
