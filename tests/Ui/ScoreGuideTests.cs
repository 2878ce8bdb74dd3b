/*
 * Taps stars in the score guide, closes it and looks for "rate" among the calls the scripted SDK
 * recorded; the last star tapped decides.
 */
namespace Corvalis.Brambleton.Tests;

public class ScoreGuideTests
{
    [Theory]
    [InlineData("Star3 Star5", true)]
    [InlineData("Star5 Star4", false)]
    [InlineData("", false)]
    public void OnlyWhoGivesAllStarsIsAskedToSaySoInPublic(string taps, bool isAsked)
    {
        using var player = new Player();
        var sdk = new ScriptedSdk();
        VantorSdk.Services = sdk;
        VantorSdk.Init();
        UIManager.Instance.OpenUIPanel(UIPanel_ScoreGuide.Path, UILayer.Popup, hideOpenUI: true);
        player.Step();
        foreach (string star in taps.Split(' ', StringSplitOptions.RemoveEmptyEntries)) player.Tap(star);
        player.Tap("CloseBtn");
        Assert.Equal(isAsked, sdk.Calls.Contains("rate"));
        // Set after closing in all three cases, even when no star was tapped.
        Assert.Equal(1, Prefs.GetInt(UIPanel_ScoreGuide.FirstLike));
    }
}
