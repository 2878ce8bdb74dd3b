namespace Corvalis.Brambleton.Offline;

/// <summary>Codes that are good for something, each once.</summary>
/// <param name="folder">Where older games have written down the used ones.</param>
sealed class GiftCodes(string folder)
{
    readonly Remembered<List<string>> _used = new("Codes", folder, "codes.txt") { ReadOld = static texts => [.. texts[0].Split((char[])['\r', '\n']).Where(static it => GoodsOf(it) is not null)] };

    /// <summary>What is in each, as the game reads it.</summary>
    static string? GoodsOf(string code) => CodeGoods.Plain(code) switch
    {
        "GOODMORNING" => """{"goods_type":3,"goods_id":"","goods_num":5}""",
        "SLEEPYHEAD" => """{"goods_type":2,"goods_id":"","goods_num":100}""",
        _ => null,
    };

    public string Look(string code) =>
        GoodsOf(code) is not { } goods ? """{"status":201}""" : IsUsed(code) ? """{"status":202}""" : $$"""{"status":200,"data":[{{goods}}]}""";

    public string Use(string code)
    {
        if (GoodsOf(code) is null || IsUsed(code)) return """{"status":202}""";
        _used.Value.Add(CodeGoods.Plain(code));
        _used.Keep();
        return """{"status":200}""";
    }

    public IEnumerable<string> Files => _used.OldFiles;

    bool IsUsed(string code) => _used.Value.Contains(CodeGoods.Plain(code));
}
