/*
 * Saves how far the pictures are uncovered, as a root record that holds a list of chapter records.
 * Each record type gives its base a RecordTable through Table, and that table ties keys from the
 * matching Keys enum to fields by reference. A chapter record keeps its marks in two lists, one
 * for pieces and one for presents.
 */
namespace Corvalis.Brambleton;

public static class SyncData_BabyTask_ChapterData
{
    public enum Keys
    {
        chapterDataList,
    }
}

public static class SyncData_BabyTask_ChapterInfo
{
    public enum Keys
    {
        ChapterID, isUnlock, pictureUnlockArray, isCollectArray,
    }
}

/// <summary>The little one's pictures, as far as they can be seen.</summary>
public sealed class SaveData_BabyTask_ChapterData : SaveRecord<SaveData_BabyTask_ChapterData>
{
    public List<SaveData_BabyTask_ChapterInfo>? chapterDataList = [];

    protected override RecordTable<SaveData_BabyTask_ChapterData> Table => _table;

    static readonly RecordTable<SaveData_BabyTask_ChapterData> _table = new RecordTable<SaveData_BabyTask_ChapterData>(format: 55)
        .List(SyncData_BabyTask_ChapterData.Keys.chapterDataList, r => ref r.chapterDataList);
}

public sealed class SaveData_BabyTask_ChapterInfo : SaveRecord<SaveData_BabyTask_ChapterInfo>
{
    /// <summary>
    /// Both lists start with this many zeros, so a new record has no piece uncovered and no present
    /// taken.
    /// </summary>
    const int Pieces = 12;

    public int ChapterID;
    public bool isUnlock;

    /// <summary>1 for each piece of the picture that can be seen.</summary>
    public List<int>? pictureUnlockArray = [.. new int[Pieces]];

    /// <summary>1 for each number of pieces whose present was taken.</summary>
    public List<int>? isCollectArray = [.. new int[Pieces]];

    protected override RecordTable<SaveData_BabyTask_ChapterInfo> Table => _table;

    /// <summary>
    /// A further field needs a key in the enum above and a line here, or the table knows nothing of
    /// it.
    /// </summary>
    static readonly RecordTable<SaveData_BabyTask_ChapterInfo> _table = new RecordTable<SaveData_BabyTask_ChapterInfo>(format: 22)
        .Field(SyncData_BabyTask_ChapterInfo.Keys.ChapterID, r => ref r.ChapterID, since: 22)
        .Field(SyncData_BabyTask_ChapterInfo.Keys.isUnlock, r => ref r.isUnlock, since: 22)
        .Field(SyncData_BabyTask_ChapterInfo.Keys.pictureUnlockArray, r => ref r.pictureUnlockArray, FieldForms.Ints, since: 22)
        .Field(SyncData_BabyTask_ChapterInfo.Keys.isCollectArray, r => ref r.isCollectArray, FieldForms.Ints, since: 22);
}
