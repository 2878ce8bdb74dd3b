/*
 * Calls Game.StartUp directly and steps FrameLoop by hand to see what the loading screen asks,
 * tells or refuses. The constructor restores the statics before each test, because the game keeps
 * its state in them, and then begins to collect errors. Dispose demands that none are left, so a
 * test that expects errors has to count and clear them itself.
 */
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Tests;

/// <summary>What may happen on the loading screen before anybody can play.</summary>
public sealed class StartUpTests : IDisposable
{
    /// <summary>
    /// In frames. It is the length of a fixed wait as well as the limit for Until.
    /// </summary>
    const int Patience = 600;

    readonly LoggedErrors _errors;

    public StartUpTests()
    {
        FreshStatics.Restore();
        _errors = [];
    }

    [Fact]
    public void WhereOthersAreToldNobodyComesInBeforeHeHasAnswered()
    {
        const string Server = "BRAMBLETON_EVENT_SERVER";
        // Set before StartUp and removed in the finally block, as the environment belongs to the
        // whole process and other tests would see it.
        Environment.SetEnvironmentVariable(Server, "https://example.com/events");
        try
        {
            Game.StartUp();
            Step(Patience);
            Assert.False(Game.IsLoaded);
            // Two questions come one after the other. The second is declined, so the game loads
            // but Track stays off.
            foreach (string answer in (string[])["Fine with me", "Better not"])
            {
                Finger.Press(answer);
                Step(60);
            }
            Assert.Equal((true, 1, false), (Game.IsLoaded, Prefs.GetInt(Consts.PU_Clicked), Track.Enabled));
        }
        finally
        {
            Environment.SetEnvironmentVariable(Server, null);
        }
    }

    [Theory]
    [InlineData(null, "be read just now")]
    [InlineData("/home/nobody", "belongs in /home/nobody")]
    public void WithoutSavedGamesNobodyPlaysButIsToldWhy(string? protectedPlace, string told)
    {
        (Game.CanStart, Game.ProtectedPlace) = (false, protectedPlace);
        Game.StartUp();
        Step(Patience);
        Assert.Contains(Scenes.Components, it => it is UILabel label && label.Text.Contains(told));
        Assert.Equal((true, false), (Game.HasFailed, Game.IsLoaded));
        Finger.Press("Good night");
        Assert.True(FrameLoop.HasEnded);
    }

    [Fact]
    public void SavedGamesThatFailToOpenAreNoReasonToBeginAnew()
    {
        using var folder = new TemporaryFolder();
        using var saves = QVSyncManagerSQLite.Open(folder.Path);
        // Nothing has created this folder, so the saves can't be opened. The game must fail with
        // one error instead of loading as if there were none.
        QVSaveLoad.localManager = new(Path.Combine(folder.Path, "gone"));
        Game.StartUp();
        Step(Patience);
        Assert.Equal((true, false), (Game.HasFailed, Game.IsLoaded));
        Assert.Single(_errors);
        _errors.Clear();
    }

    /// <param name="complaints">Errors in the log.</param>
    [Theory]
    [InlineData("""{"show":"1","version":"1.10.0"}""", true, 0)]
    [InlineData("""{"show":2,"version":"2.0.0"}""", true, 0)]
    [InlineData("""{"show":"0","version":"9.0.0"}""", false, 0)]
    [InlineData("""{"show":"1","version":"1.9.3"}""", false, 0)]
    [InlineData("""{"show":"1","version":"1.x.0"}""", false, 1)]
    [InlineData("""{"show":"1","version":"2.0"}""", false, 1)]
    [InlineData("""{"show":"maybe","version":"2.0.0"}""", false, 1)]
    [InlineData("null", false, 1)]
    public void ANewerVersionIsAnnouncedIfThePublisherWantsThat(string news, bool isAnnounced, int complaints)
    {
        // 1.9.3 is the version to compare with. Its parts count as numbers: 1.10.0 is newer,
        // though as text it would sort before 1.9.3. News that can't be read, such as 2.0 with
        // only two parts, is logged once and not announced.
        VantorSdk.Services = new ScriptedSdk { Answers = { ["getConfig"] = "1.9.3", ["isAIHelpInitialized"] = false } };
        Game.StartUp();
        Until(() => Interface.Find("enterBtn") && Interface.Find("enterBtn")!.SceneObject.ActiveInTree);
        UILoadingLogin.Instance.Parse(JsonNode.Parse(news));
        UILoadingLogin.Instance.UpdateBtnState();
        Assert.Equal(isAnnounced, UIManager.GetUIByPrefabName(UIPanel_UpdateVersion.Path) != null);
        Assert.Equal(complaints, _errors.Count);
        _errors.Clear();
    }

    public void Dispose()
    {
        // The using disposes the collector even if the assertion throws.
        using (_errors) Assert.Empty(_errors);
    }

    static void Step(int frames)
    {
        for (int i = 0; i < frames; i++) FrameLoop.Step();
    }

    static void Until(Func<bool> isThere)
    {
        // Gives up after Patience frames and then asks once more, so a condition that is never met
        // fails the test instead of hanging it.
        for (int i = 0; i < Patience && !isThere(); i++) FrameLoop.Step();
        Assert.True(isThere());
    }
}
