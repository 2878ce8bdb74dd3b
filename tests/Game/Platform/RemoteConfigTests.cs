/*
 * Checks how settings from afar are read, with a scripted SDK that gives whatever answer the test
 * has laid down. The constructor resets the static state first, so that no setting kept from
 * another test is found, and then begins to collect the logged errors.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class RemoteConfigTests : IDisposable
{
    readonly ScriptedSdk _sdk = new();
    readonly LoggedErrors _errors;

    public RemoteConfigTests()
    {
        FreshStatics.Restore();
        _errors = [];
        VantorSdk.Services = _sdk;
        VantorSdk.Init();
    }

    public void Dispose() => _errors.Dispose();

    /// <summary>
    /// An empty answer leaves the default, which is true here. So does a broken one, but it logs an
    /// error. One that can be read replaces the default entirely: a missing show, a null or a 1
    /// gives false.
    /// </summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("""{"show":false}""", false)]
    [InlineData("""{"show":"True"}""", true)]
    [InlineData("""{"show":1}""", false)]
    [InlineData("{}", false)]
    [InlineData("null", false)]
    [InlineData("{oh", true)]
    public void WhatIsChangedFromAfarReplacesTheDefaultIfItCanBeRead(string changed, bool expected)
    {
        _sdk.Answers["getRemoteConfigString"] = changed;
        Assert.Equal(expected, RemoteConfigData.GetRemoteConfigBoolean(RemoteConfigKey.click_blank, "show"));
        Assert.Equal(changed == "{oh" ? 1 : 0, _errors.Count);
    }

    [Fact]
    public void ASettingIsAskedForAgainOnlyWhenForced()
    {
        // The 2 is never seen, because the 1 is still kept. Force brings the 3, and an empty
        // answer, even when forced, leaves that 3 in place.
        foreach (var (answer, isForced, expected) in new[] { ("""{"cd":1}""", false, 1), ("""{"cd":2}""", false, 1), ("""{"cd":3}""", true, 3), ("", true, 3) })
        {
            _sdk.Answers["getRemoteConfigString"] = answer;
            Assert.Equal(expected, (int)RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.life_video, isForced)!["cd"]!);
        }
    }
}
