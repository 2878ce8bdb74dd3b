namespace Corvalis.Brambleton;

/// <remarks>The usual members: families that the player meets early, later, and last; and things by their worth.</remarks>
public static partial class GroupLibData
{
    static readonly string[][] Families = [["Crimson", "Green", "Grass"], ["Sharp", "Rock", "Butterfly"], ["Owl", "Pegasus", "Rooster"]];

    /// <summary>Whoever merges them may be offered more of the kind. The commonest aren't among them: everybody has enough of those.</summary>
    static readonly string[] Grown = ["Sharp", "Gargoyle", "Tribal"];

    static readonly string[][] Things =
    [
        ["Vuzozuzazed_1", "Green_Tree_1", "Life_Orb_1_Root", "Magic_Coin_1_Root"],
        ["Vuzozuzazed_5", "Green_Tree_5", "Hill_5", "Mushroom_5"],
        ["Vuzozuzazed_6", "Green_Tree_6", "Hill_6", "Mushroom_6"],
        ["Vuzozuzazed_7", "Green_Tree_7", "Hill_7", "Mushroom_7"],
        ["Green_Tree_8", "Hill_8", "Mushroom_8"],
    ];

    /// <returns>Null for what is no group.</returns>
    public static List<string>? GetInitData(string dataType)
    {
        if (!Enum.TryParse<GroupLibDataType>(dataType, ignoreCase: true, out var group)) return null;
        string[] words = $"{group}".Split('_');
        int rank = words[^1][0] - '0';
        return words[1] switch
        {
            "object" => [.. Things[rank]],
            "egg" => Members(Families[rank - 1], "0"),
            "nest" => Members(Families[rank - 1], "Nest"),
            "elflv1" => Members(Families[rank - 1], "1_Root"),
            var form => Members(Grown, $"{form[^1]}_Root"),
        };

        static List<string> Members(string[] families, string form) => [.. families.Select(family => $"Dragon_{family}_{form}")];
    }
}
