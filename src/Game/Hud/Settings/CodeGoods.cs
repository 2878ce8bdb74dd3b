using System.Text.Json;

namespace Corvalis.Brambleton;

/// <summary>Hands over what codes are good for, once. The publisher has to strike a code out first, and what he says to that may never arrive.
/// So it is written down before; whoever then hears that his code is used gets what he is owed.</summary>
public static class CodeGoods
{
    public const string OwedKey = "CodesOwed";

    /// <summary>By the plain codes. Older games have kept them as they were typed.</summary>
    static Dictionary<string, List<GoodsData>> Owed
    {
        get => Prefs.GetString(OwedKey) is { Length: > 0 } text && QVJson.Deserialize<Dictionary<string, List<GoodsData>>>(text) is { } all
            ? all.DistinctBy(static it => Plain(it.Key)).ToDictionary(static it => Plain(it.Key), static it => it.Value) : [];
        set => Prefs.SetString(OwedKey, value.Count == 0 ? "" : JsonSerializer.Serialize(value));
    }

    /// <summary>"Good morning!" is the same code as GOODMORNING.</summary>
    public static string Plain(string code) => string.Concat(code.Where(char.IsLetterOrDigit)).ToUpperInvariant();

    public static bool IsOwed(string code) => Owed.ContainsKey(Plain(code));

    public static void Owe(string code, List<GoodsData> goods)
    {
        Owed = new(Owed) { [Plain(code)] = goods };
        Prefs.Save();
    }

    public static void Forget(string code) => Owed = Owed.Where(it => it.Key != Plain(code)).ToDictionary();

    /// <returns>False if he has it already, or nothing can be saved just now.</returns>
    public static bool Give(string code) =>
        Deal.Claim(IsOwed(code), () => Globals.ClaimGoodsReward(Owed[Plain(code)], RewardFromType.CdKey, showGoodsPanel: true), mark: () => Forget(code));
}
