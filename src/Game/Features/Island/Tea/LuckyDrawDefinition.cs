using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>How many sips of tea can be drawn on the island, and how likely they are at each draw of a day.</summary>
[Sheet(Sheet)]
public sealed partial class LuckyDrawDefinition
{
    const string Sheet = "LuckyDraw";

    public static readonly SheetColumns<LuckyDrawDefinition> Columns = new()
    {
        { "Uid", d => ref d.uid, Required },
        { "Reward", d => ref d.reward, Required },
        { "Weights_1", d => ref d.weights_1, Required },
        { "Weights_2", d => ref d.weights_2, Required },
        { "Weights_3", d => ref d.weights_3, Required },
        { "Weights_4", d => ref d.weights_4, Required },
    };

    public string uid = "";
    public int reward;
    public float weights_1, weights_2, weights_3, weights_4;

    /// <param name="draws">How many there were today.</param>
    public float WeightOf(int draws) => draws switch { 1 => weights_2, 2 => weights_3, 3 => weights_4, _ => weights_1 };

    /// <summary>In the order of the sheet.</summary>
    public static List<LuckyDrawDefinition> All { get; private set; } = [];

    public static LuckyDrawDefinition? TryGetDefinition(string uid) => All.Find(it => it.uid == uid);

    public static void LoadLuckyDrawConfig() => All = [.. Columns.ReadAll(Sheet)];
}
