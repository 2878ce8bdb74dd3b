using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>What some places on the ranks bring.</summary>
/// <param name="startRankIdx">The first of them; the winner's is 0.</param>
/// <param name="endRankIdx">The last one.</param>
public sealed record RankRewardData(int rewardIdx, int startRankIdx, int endRankIdx, IReadOnlyList<GoodsData> goodsList)
{
    static readonly (int Start, int End)[] Places = [(0, 0), (1, 1), (2, 2), (3, 9), (10, 19), (20, 99)];

    /// <summary>Reads "Event_Elf2_Nest,2;Green_Tree_8,1", as the server writes it.</summary>
    /// <param name="idx">Its place among those that the server names.</param>
    /// <param name="nameOf">What a thing is at the event.</param>
    public static RankRewardData Read(string? text, int idx, Func<string, string> nameOf)
    {
        var (start, end) = Places.ElementAtOrDefault(idx);
        return new(idx, start, end,
        [
            .. (text ?? "").Split(';').Select(static part => part.Split(',')).Where(static part => part.Length > 1).Select(part =>
                new GoodsData(GoodsType.Item, nameOf(part[0]), int.TryParse(part[1], CultureInfo.InvariantCulture, out int count) ? count : 0)),
        ]);
    }
}
