using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>How likely a merge at home brings a horn to light. It gets less likely with every horn of the day.</summary>
[Sheet(Sheet)]
public sealed partial class DemonIslandHornDefinition
{
    const string Sheet = "DemonIslandHorn";

    static List<DemonIslandHornDefinition> _all = [];

    public static readonly SheetColumns<DemonIslandHornDefinition> Columns = new()
    {
        { "Item Num", d => ref d.timesLimit, Required },
        { "Item Chance", d => ref d.dropChance, Required },
    };

    /// <summary>It counts as long as there were fewer today; below 0, always.</summary>
    public int timesLimit;
    public float dropChance;

    /// <param name="dropped">Today.</param>
    public static float GetDropChance(int dropped) => _all.Find(it => it.timesLimit > dropped || it.timesLimit < 0)?.dropChance ?? 0;

    public static void LoadDemonIslandHornConfig() => _all = [.. Columns.ReadAll(Sheet)];
}
