using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>Somebody on the ranks of an event.</summary>
/// <param name="uid">His account.</param>
/// <param name="avatarUrl">The name of his picture.</param>
public sealed record RankData(int rankIdx, string uid, int score, string userName, string avatarUrl)
{
    /// <summary>As it is kept, with numbers as texts.</summary>
    public JsonObject Export() => new()
    {
        [nameof(rankIdx)] = rankIdx.ToString(CultureInfo.InvariantCulture),
        [nameof(uid)] = uid,
        [nameof(score)] = score.ToString(CultureInfo.InvariantCulture),
        [nameof(userName)] = userName,
        [nameof(avatarUrl)] = avatarUrl,
    };

    public static RankData Import(JsonObject kept)
    {
        return new(Number(nameof(rankIdx)), Text(nameof(uid)), Number(nameof(score)), Text(nameof(userName)), Text(nameof(avatarUrl)));

        string Text(string name) => $"{kept[name]}";

        int Number(string name) => int.TryParse(Text(name), CultureInfo.InvariantCulture, out int number) ? number : 0;
    }
}
