using System.Diagnostics;
using System.Text.Json;

namespace Corvalis.Brambleton.Tests;

public sealed class ProgramTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("brambleton-tests-").FullName;

    [Theory]
    [InlineData("--size 10", "10 is no size such as 1280x720.")]
    [InlineData("--data", "--data needs a word after it.")]
    [InlineData("--colour red", "--colour means nothing here.")]
    [InlineData("--play -|Level_0_0", "There is no level Level_0_0.")]
    [InlineData("--play nowhere.play", "There is no script nowhere.play.")]
    [InlineData("--play - --data FOLDER/file/data", "The saved games can't be written")]
    [InlineData("--play - --data FOLDER/damaged", "The file of the saved games is damaged")]
    public void WhatCantWorkIsSaidWithoutAStackTrace(string arguments, string complaint)
    {
        File.WriteAllText(Path.Combine(_folder, "file"), "");
        Directory.CreateDirectory(Path.Combine(_folder, "damaged"));
        File.WriteAllText(Path.Combine(_folder, "damaged", "kh_db.db"), "This was written by something else.");

        using var game = new RunningGame(arguments.Replace("FOLDER", _folder).Split(' ', '|'));
        var (exitCode, complaints) = game.End();
        Assert.Contains(complaint, complaints);
        Assert.DoesNotContain("   at ", complaints);
        Assert.Equal(1, exitCode);
    }

    [Fact]
    public void AnotherProgramCanPlayAndFindsItsGameAgain()
    {
        using var game = new RunningGame("--play", "-", "--data", _folder);
        game.Say("level Level_1_1");
        game.Say("dragcell 2 5 2 4");
        game.Say("wait 3");
        var merged = JsonDocument.Parse(game.Ask("objects Vuzozuzazed_2")).RootElement;
        Assert.Equal((1, 2, 4, false), (merged.GetArrayLength(), merged[0].GetProperty("x").GetInt32(),
            merged[0].GetProperty("y").GetInt32(), merged[0].GetProperty("dead").GetBoolean()));

        game.Say("press settingBtn");
        var state = JsonDocument.Parse(game.Ask("state")).RootElement;
        Assert.Equal(("Level_1_1", "UIPanel_Setting"), (state.GetProperty("level").GetString(), state.GetProperty("panels")[0].GetString()));
        Assert.Equal(0, game.End().ExitCode);

        using var later = new RunningGame("--play", "-", "--data", _folder);
        later.Say("level Level_1_1");
        Assert.Equal(merged.ToString(), later.Ask("objects Vuzozuzazed_2"));
    }

    /// <summary>His language is chosen before there is a window.</summary>
    [Fact]
    public void WhoeverIsBackReadsNumbersInHisLanguage()
    {
        foreach (string script in (string[])["press settingBtn, wait 1, press languageBtn, wait 1, press Deutsch, press okBtn", "console OpenPanel FriendHub, wait 1, see 1.234"])
        {
            using var game = new RunningGame("--play", "-", "--data", _folder);
            foreach (string line in $"wait 1, console SkipLessons, enter, {script}".Split(", ")) game.Say(line);
            Assert.Equal(0, game.End().ExitCode);
        }
    }

    [Fact]
    public void ALineThatCantBeCarriedOutIsNamedAndTheOthersStillAre()
    {
        using var game = new RunningGame("--play", "-");
        game.Say("# a remark");
        game.Say("press nothing # that isn't there");
        game.Say("+1 fly");
        Assert.Contains("scene", game.Ask("state"));

        var (exitCode, complaints) = game.End();
        Assert.Equal(1, exitCode);
        Assert.Contains("Line 2, 'press nothing': There is no nothing to be seen.", complaints);
        Assert.Contains("Line 3, '+1 fly': There is no command 'fly'.", complaints);
    }

    /// <summary>The first lesson lights three eggs, and the rest has to wait.</summary>
    [Fact]
    public void APressThatCanDoNothingIsAMistake()
    {
        using var game = new RunningGame("--play", "-", "--data", _folder);
        game.Say("enter");
        game.Say("wait 5");
        game.Say("tapthing Vuzozuzazed_1");
        game.Say("dragcell 20 12 19 12");
        game.Say("dragcell 19 12 20 12");

        string complaints = game.End().Complaints;
        Assert.Contains("Line 3, 'tapthing Vuzozuzazed_1': A UISpotlight lies over it.", complaints);
        Assert.Contains("Line 4, 'dragcell 20 12 19 12': There is nothing to lift.", complaints);
        Assert.DoesNotContain("Line 5", complaints);
    }

    [Fact]
    public void EachFolderHasOneGameAtATime()
    {
        using var first = new RunningGame("--play", "-", "--data", _folder);
        first.Ask("state");
        using (var second = new RunningGame("--play", "-", "--data", _folder))
        {
            var (exitCode, complaints) = second.End();
            Assert.Equal(1, exitCode);
            Assert.Contains("Another game is playing with these saves.", complaints);
        }
        Assert.Equal(0, first.End().ExitCode);
    }

    /// <summary>The saves are open by then, and would keep it alive where nobody sees it.</summary>
    [Fact]
    public void WithoutAWindowTheGameEnds()
    {
        Environment.SetEnvironmentVariable("SDL_VIDEO_DRIVER", "none");
        using var game = new RunningGame("--play", "-", "--window", "--data", _folder);
        Environment.SetEnvironmentVariable("SDL_VIDEO_DRIVER", null);
        var (exitCode, complaints) = game.End();
        Assert.Equal(1, exitCode);
        Assert.NotEmpty(complaints);
    }

    [Fact]
    public void WhoeverWaitsForALineCanBeToldToEnd()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "It has no such signal.");
        using var game = new RunningGame("--play", "-");
        game.Say("size");
        game.Ask("state");
        Process.Start("kill", $"{game.Id}").WaitForExit();
        Assert.True(game.EndsByItself());
    }

    /// <summary>He shuts his computer down with the game open. His other one gets the latest town all the same.</summary>
    [Fact]
    public void WhoeverIsToldToEndSendsACopyFirst()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "It has no such signal.");
        string list = Path.Combine(_folder, "cloud", "google", "documents.json");
        using (var game = new RunningGame("--play", "-", "--data", _folder))
        {
            foreach (string line in "wait 1, console SkipLessons, enter, wait 5, console OpenPanel Login, wait 1, press googleBtn, wait 2".Split(", ")) game.Say(line);
            Assert.Equal(0, game.End().ExitCode);
        }
        Assert.False(File.Exists(list));

        Environment.SetEnvironmentVariable("SDL_VIDEO_DRIVER", "offscreen");
        using var seen = new RunningGame("Level_Home_Ex", "--size", "800x600", "--data", _folder);
        Environment.SetEnvironmentVariable("SDL_VIDEO_DRIVER", null);
        Assert.True(SpinWait.SpinUntil(() => File.Exists(list), TimeSpan.FromMinutes(1)));
        string first = File.ReadAllText(list);
        foreach (string signal in (string[])["-TERM", "-HUP"]) Process.Start("kill", [signal, $"{seen.Id}"]).WaitForExit(); // a session that ends sends both
        Assert.True(seen.EndsByItself());
        Assert.NotEqual(first, File.ReadAllText(list));
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
