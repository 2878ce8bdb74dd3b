using static Corvalis.Brambleton.SyncData_StageActivity;

namespace Corvalis.Brambleton;

public static class SyncData_StageActivity
{
    public enum Keys
    {
        curentStageScore, receiveStage,
    }
}

/// <summary>How far the player has climbed among others.</summary>
public sealed class SaveData_StageActivity : SaveRecord<SaveData_StageActivity>
{
    public int curentStageScore;

    /// <summary>Whether the present of each stage was taken.</summary>
    public List<bool>? receiveStage;

    protected override RecordTable<SaveData_StageActivity> Table => _table;

    static readonly RecordTable<SaveData_StageActivity> _table = new RecordTable<SaveData_StageActivity>(format: 23)
        .Field(Keys.curentStageScore, r => ref r.curentStageScore)
        .Field(Keys.receiveStage, r => ref r.receiveStage, FieldForms.Flags);
}
