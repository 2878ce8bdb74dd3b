namespace Corvalis.Brambleton;

/// <summary>How a kind of buff counts, and what it is called.</summary>
[Sheet(Sheet)]
public sealed class BuffData
{
    const string Sheet = "BuffList";

    static Dictionary<BuffImproveID, BuffData>? buffDataDict;

    public static readonly SheetColumns<BuffData> Columns = new()
    {
        { "id", static (buff, cell) => buff.id = cell.Enum<BuffImproveID>(), Presence.Required },
        { "percentage", static (buff, cell) => buff.percentage = cell.Int32 == 1, Presence.Required },
        { "key-name", static buff => ref buff.key_name, Presence.Required },
    };

    public BuffImproveID id;

    /// <summary>Whether its values are hundredths.</summary>
    public bool percentage;

    public string key_name = "";

    public static BuffData? GetBuffDataByID(BuffImproveID id) => (buffDataDict ??= Load()).GetValueOrDefault(id);

    static Dictionary<BuffImproveID, BuffData> Load()
    {
        Dictionary<BuffImproveID, BuffData> buffs = [];
        foreach (var row in new ExcelTextDatabase(Sheet).Rows)
        {
            var buff = Columns.Read(row);
            buffs[buff.id] = buff;
        }
        return buffs;
    }
}
