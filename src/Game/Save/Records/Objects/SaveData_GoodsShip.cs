/*
 * Keeps one reward ship, with its cargo per level, as a save record. The cargo travels as JSON
 * inside the record, by way of ExportCargo in the text form, and the ship type passes through
 * TypeOf there in both directions. The table joins these two special forms with the plain fields.
 */
using System.Text.Json;
using static Corvalis.Brambleton.SyncData_GoodsShip;

namespace Corvalis.Brambleton;

public static class SyncData_GoodsShip
{
    public enum Keys
    {
        /// <summary>
        /// The numbers are fixed by the save: Guid 0, ItemFromType 2, SortOrderIdx 6,
        /// OwnedLevelList 7, ShipType 8. The gaps must stay, or the later keys would move.
        /// </summary>
        Guid, ItemFromType = 2, SortOrderIdx = 6, OwnedLevelList, ShipType,
    }
}

/// <summary>A ship that brings rewards, and what is still on board for which level.</summary>
public sealed class SaveData_GoodsShip : SaveRecord<SaveData_GoodsShip>
{
    public string? guid;
    public RewardFromType itemFromType;
    public int sortOrderIdx;
    public List<OwnedLevel>? ownedLevelList;
    public GoodsShipType shipType = GoodsShipType.World;

    /// <summary>
    /// False for a missing list as well as for an empty one.
    /// </summary>
    public bool HasOwnedLevelData => ownedLevelList is { Count: > 0 };

    protected override RecordTable<SaveData_GoodsShip> Table => _table;

    /// <summary>A text that holds a JSON document of its own.</summary>
    static readonly FieldForm<List<OwnedLevel>?> _cargo = new("JSON text")
    {
        ToText = ExportCargo,
        FromTree = value => value is QVSyncObject ? null : JsonSerializer.Deserialize<List<OwnedLevel>>((string)value),
        ToBinary = (writer, levels) => writer.Write(JsonSerializer.Serialize(levels)),
        FromBinary = reader => JsonSerializer.Deserialize<List<OwnedLevel>>(reader.ReadString()),
    };

    /// <summary>Ships of no type are those of the world.</summary>
    static readonly FieldForm<GoodsShipType> _type = FieldForms.Number<GoodsShipType>() with
    {
        ToText = (text, type) => text.Write((int)TypeOf((int)type)),
        FromTree = value => TypeOf(FieldForms.Int.FromTree(value)),
    };

    /// <summary>
    /// Must stay below _cargo and _type: static fields are set up in the order they are written,
    /// and the table takes the values of both while it is built.
    /// </summary>
    static readonly RecordTable<SaveData_GoodsShip> _table = new RecordTable<SaveData_GoodsShip>(format: 1)
        .Field(Keys.Guid, r => ref r.guid)
        .Field(Keys.ItemFromType, r => ref r.itemFromType, FieldForms.Number<RewardFromType>())
        .Field(Keys.SortOrderIdx, r => ref r.sortOrderIdx)
        .Field(Keys.OwnedLevelList, r => ref r.ownedLevelList, _cargo)
        .Field(Keys.ShipType, r => ref r.shipType, _type);

    /// <summary>
    /// A missing or empty list becomes an empty object, not JSON text. FromTree sees that object
    /// and gives null, so an empty list comes back from the text form as null.
    /// </summary>
    static void ExportCargo(JsonBuffer text, List<OwnedLevel>? levels)
    {
        if (levels is { Count: > 0 })
        {
            text.Write(JsonSerializer.Serialize(levels));
            return;
        }
        EngineLog.Notice("Goods Ship Owned Level Error");
        text.WriteEmptyObject();
    }

    /// <summary>
    /// Zero and negative numbers count as World, while a positive one is cast without a check that
    /// the enum has it.
    /// </summary>
    static GoodsShipType TypeOf(int number) => number > 0 ? (GoodsShipType)number : GoodsShipType.World;
}
