using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>Something that the little one wishes for. It is fulfilled by whoever has enough stars; they aren't spent.</summary>
[Sheet("BabyTask_Task")]
public sealed class BabyTask_TaskData
{
    public static readonly SheetColumns<BabyTask_TaskData> Columns = new()
    {
        { "Task ID", d => ref d.taskID, Required },
        { "Description", d => ref d.description, Required },
        { "Unlock", (d, cell) => d.unlockTaskIDList = [.. cell.String.Split(',', StringSplitOptions.RemoveEmptyEntries)] },
        { "icon", d => ref d.spriteName, Required },
        { "iconAtlas", d => ref d.spriteAtlasName },
        { "Star Condition", d => ref d.starCondition, Required },
        { "Commond ID", d => ref d.commondID },
        { "Prefab", d => ref d.prefabKey },
        { "before", d => ref d.beforeState },
        { "after", d => ref d.afterState },
        { "Key_Button", d => ref d.Key_Button },
    };

    /// <summary>The chapter, and its place there: "1_1" comes first.</summary>
    public string taskID = "";

    public string description = "";

    /// <summary>What comes after it.</summary>
    public List<string> unlockTaskIDList = [];

    public string spriteName = "";
    public string spriteAtlasName = "";
    public int starCondition;
    public int commondID = -1;

    /// <summary>Which part of the little one's home changes, from which look to which.</summary>
    public string prefabKey = "";
    public string beforeState = "";
    public string afterState = "";

    /// <summary>What the player says when he puts it there.</summary>
    public string Key_Button = "";

    /// <summary>What has to come before it.</summary>
    public List<string> parentList { get; } = [];

    public int ChapterID => int.Parse(taskID.Split('_')[0]);

    public int TaskIndex => int.Parse(taskID.Split('_')[1]);

    public bool IsUnlock { get; set; }

    /// <summary>It was brought, and the home has changed.</summary>
    public bool IsPlayOver { get; set; }

    /// <summary>It has uncovered its piece of the picture, and made way for the next.</summary>
    public bool IsCollected { get; set; }

    public bool IsCanReceive => IsUnlock && !IsCollected && LevelDataManager.TotalStarsEarned >= starCondition;
}
