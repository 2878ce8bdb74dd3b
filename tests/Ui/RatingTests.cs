/*
 * Checks who is led to rate the game in public, who may write a mail instead, and when the
 * question comes again. A ScriptedSdk stands behind VantorSdk and records calls, so "rate" among
 * them means the player was asked. The constructor puts it in place before Init and sets the
 * clock, which tests then move by hand. Taps are given as names of widgets, in order.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class RatingTests : IDisposable
{
    readonly Player _player = new();
    readonly ScriptedSdk _sdk = new() { Answers = { ["isNetworkConnected"] = true } };

    public RatingTests()
    {
        VantorSdk.Services = _sdk;
        VantorSdk.Init();
        Clock.Set(new(2026, 3, 4, 5, 6, 7, TimeSpan.Zero));
    }

    public void Dispose() => _player.Dispose();

    /// <summary>Whoever gives fewer may write why, if there is somebody who reads it.</summary>
    [Theory]
    [InlineData("Star3 Star5", true, false)]
    [InlineData("Star5 Star4", false, true)]
    [InlineData("", false, false)]
    public void OnlyWhoGivesAllStarsIsAskedToSaySoInPublic(string taps, bool isAsked, bool writes)
    {
        const string Address = "BRAMBLETON_FEEDBACK_ADDRESS";

        List<string> opened = [];
        Links.Opener = opened.Add;
        Environment.SetEnvironmentVariable(Address, "olive@example.org");
        UIManager.Instance.OpenUIPanel(UIPanel_ScoreGuide.Path, UILayer.Popup, hideOpenUI: true);
        _player.Step();
        // The last star tapped counts: Star3 then Star5 gives five and asks for a rating, Star5
        // then Star4 gives four and leads to a mail, and no star leads to neither.
        Tap(taps);
        Tap("CloseBtn");
        Assert.Equal(isAsked, _sdk.Calls.Contains("rate"));
        Assert.Equal(1, Prefs.GetInt(UIPanel_ScoreGuide.FirstLike));
        _player.Step(90);
        UIManager.Instance.CloseAllUI(); // he was thanked
        _player.Step(90);
        // Null removes the variable, which belongs to the whole process; it goes before the last
        // assertion so that a failure there doesn't leave it to other tests.
        Environment.SetEnvironmentVariable(Address, null);
        Assert.Equal(writes, opened.Exists(static it => it.StartsWith("mailto:", StringComparison.Ordinal)));
    }

    [Theory]
    [InlineData("okButton yesBtn", true, "UIPanel_GenericPopup1", false)]
    [InlineData("okButton noBtn", false, "", false)]
    [InlineData("okButton laterBtn", false, "", true)]
    [InlineData("okButton CloseBtn", false, "", true)]
    [InlineData("redButton", false, "UIPanel_GenericPopup1", false)]
    public void OnlyWhoLikesTheGameIsAskedToRateIt(string taps, bool hasRated, string expectedFront, bool isAskedAgain)
    {
        Assert.True(RatingPrompt.IsDue);
        Game.ShowPreRateDialog();
        _player.Step();
        Tap(taps);
        Assert.Equal((hasRated, expectedFront, false), (_sdk.Calls.Contains("rate"), Player.Front, RatingPrompt.IsDue));
        // Four days bring the question back only for those who put it off, with laterBtn or
        // CloseBtn. A yes, a no or the redButton settles it.
        Clock.Step(TimeSpan.FromDays(4).TotalSeconds);
        Assert.Equal(isAskedAgain, RatingPrompt.IsDue);
    }

    /// <summary>He is asked for stars all the same, and thanked for them.</summary>
    [Fact]
    public void WithoutAPageNobodyIsAskedToRateTheGame()
    {
        _sdk.Answers["canRate"] = false;
        // Not put off either: without a page the question is dropped, not kept for later.
        Assert.Equal((false, false), (RatingPrompt.IsDue, RatingPrompt.IsPutOff));
        UIManager.Instance.OpenUIPanel(UIPanel_ScoreGuide.Path, UILayer.Popup, hideOpenUI: true);
        _player.Step();
        Tap("Star5 CloseBtn");
        _player.Step(90);
        Assert.True(Interface.FindText(Terms.Find("UI/ScoreGuide/Thanks")));
    }

    void Tap(string names)
    {
        // An empty string would otherwise split into one empty name, and the case without taps
        // would look for a widget called "".
        foreach (string name in names.Split(' ', StringSplitOptions.RemoveEmptyEntries)) _player.Tap(name);
    }
}
