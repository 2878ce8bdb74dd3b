namespace Corvalis.Brambleton.Offline;

/// <summary>Codes that are good for something, each once.</summary>
/// <param name="file">Where the used ones are written down.</param>
sealed class GiftCodes(string file)
{
    /// <summary>What is in each, as the game reads it.</summary>
    static string? GoodsOf(string code) => code.Trim().ToUpperInvariant() switch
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
        WholeFile.Write(file, string.Join('\n', [.. Used, code.Trim().ToUpperInvariant()]), isPrecious: true);
        return """{"status":200}""";
    }

    public void Forget() => File.Delete(file);

    string[] Used => File.Exists(file) ? File.ReadAllLines(file) : [];

    bool IsUsed(string code) => Used.Contains(code.Trim().ToUpperInvariant());
}
