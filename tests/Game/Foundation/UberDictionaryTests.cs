/*
 * Checks what UberDictionary does with missing and repeated keys. The strict mode is a static
 * flag, so Dispose switches it off again, or it would stay on for later tests.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class UberDictionaryTests : IDisposable
{
    readonly LoggedErrors _errors = [];

    public void Dispose()
    {
        DEBUG.CheckForMissingOrDupedKeys = false;
        _errors.Dispose();
    }

    [Fact]
    public void AMissingKeyReadsAsTheDefaultKey()
    {
        // The third argument names the default key. Without one, an int table falls back to key 0,
        // while a string table gives null.
        var named = new UberDictionary<string, string>("Named", "Tests", "some") { ["some"] = "A" };
        var numbered = new UberDictionary<int, string> { [0] = "zero" };
        Assert.Equal(("A", "zero"), (named["other"], numbered[5]));
        Assert.False(named.TryGetValue("other", out _));
        Assert.Null(new UberDictionary<string, string> { ["some"] = "A" }["other"]);
        Assert.Empty(_errors);
    }

    [Theory]
    [InlineData(false, "last", "key repeat error!!!!key:some")]
    [InlineData(true, "first", "*** Trying to add Duplicate Key: some\n--> In dictionary: Named[Tests]")]
    public void ARepeatedKeyIsReported(bool strict, string kept, string report)
    {
        DEBUG.CheckForMissingOrDupedKeys = strict;
        // The initializer calls Add for each pair, which is where the repeat is noticed; the
        // indexer form would not go through Add.
        var table = new UberDictionary<string, string>("Named", "Tests") { { "some", "first" }, { "other", "" }, { "some", "last" } };
        Assert.Equal(kept, table["some"]);
        Assert.Equal(["some", "other"], table.GetKeysAsStrings());
        Assert.Equal([report], _errors);
    }
}
