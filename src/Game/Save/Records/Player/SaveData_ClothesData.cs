/*
 * Keeps two lists of clothes, those bought and those worn, each entry being a record of its own
 * with its place on the body, picture, suit and star count. The outer record's table writes the
 * lists, and the entry's table writes what is in them. Both enums of keys are called Keys, so the
 * tables name them in full where the other records import theirs.
 */
namespace Corvalis.Brambleton;

public static class SyncData_ClothesData
{
    public enum Keys
    {
        BuyClothesList, WearClothesList,
    }
}

public static class SyncData_ClothesChangeInfo
{
    public enum Keys
    {
        ClothType, ShowClothesUIPicName, SuitId, OpenStar, IsBuyUse,
    }
}

/// <summary>What is in the little one's wardrobe, and what it wears.</summary>
public sealed class SaveData_ClothesData : SaveRecord<SaveData_ClothesData>
{
    public List<SaveData_ClothesChangeInfo>? buyClothesList = [];
    public List<SaveData_ClothesChangeInfo>? wearClothesList = [];

    protected override RecordTable<SaveData_ClothesData> Table => _table;

    /// <summary>
    /// The two lists are saved apart, so a piece that is both bought and worn is written twice and
    /// loads as two separate objects.
    /// </summary>
    static readonly RecordTable<SaveData_ClothesData> _table = new RecordTable<SaveData_ClothesData>(format: 32)
        .List(SyncData_ClothesData.Keys.BuyClothesList, r => ref r.buyClothesList, since: 32)
        .List(SyncData_ClothesData.Keys.WearClothesList, r => ref r.wearClothesList, since: 32);
}

/// <summary>
/// One piece of clothing, in either list. It has a format number of its own, 33, which changes
/// independently of the wardrobe's 32.
/// </summary>
public sealed class SaveData_ClothesChangeInfo : SaveRecord<SaveData_ClothesChangeInfo>
{
    public ClothesTypeID clothType;

    /// <summary>Its picture, by which it is known, too.</summary>
    public string? showClothesUIPicName;

    public string? suitId;

    /// <summary>How many stars it asks for.</summary>
    public int openStar;

    public bool isBuyUse;

    protected override RecordTable<SaveData_ClothesChangeInfo> Table => _table;

    static readonly RecordTable<SaveData_ClothesChangeInfo> _table = new RecordTable<SaveData_ClothesChangeInfo>(format: 33)
        .Field(SyncData_ClothesChangeInfo.Keys.ClothType, r => ref r.clothType, FieldForms.Name<ClothesTypeID>(), since: 33)
        .Field(SyncData_ClothesChangeInfo.Keys.ShowClothesUIPicName, r => ref r.showClothesUIPicName, since: 33)
        .Field(SyncData_ClothesChangeInfo.Keys.SuitId, r => ref r.suitId, since: 33)
        .Field(SyncData_ClothesChangeInfo.Keys.OpenStar, r => ref r.openStar, since: 33)
        .Field(SyncData_ClothesChangeInfo.Keys.IsBuyUse, r => ref r.isBuyUse, since: 33);
}

/// <summary>Where something is worn. Saved by name.</summary>
public enum ClothesTypeID
{
    /// <summary>
    /// Since the name is what is saved, the order is free as far as the save goes, but a renamed
    /// member no longer matches older saves.
    /// </summary>
    SuitDisplay, Glasses, Hat, Shirt, Trousers, Overalls, Stockings, Cloak,
}
