using System.Diagnostics;
using Corvalis.Brambleton.Desktop;
using SkiaSharp;

namespace Corvalis.Brambleton.Tests;

public sealed class WindowPlaceTests
{
    /// <summary>The display has a bar of 30 pixels at its top, and stands to the right of another one.</summary>
    [Theory]
    [InlineData(2100, 200, 900, 700, 2100, 200, 900, 700)]
    [InlineData(1920, 61, 960, 1019, 1920, 61, 960, 1019)] // half of it, with nothing left over
    [InlineData(3500, 900, 900, 700, 2940, 380, 900, 700)]
    [InlineData(-400, -300, 900, 700, 1920, 70, 900, 700)] // where it stood, there is no display any more
    [InlineData(2000, 100, 2560, 1400, 1920, 70, 1920, 1010)] // that one was larger
    public void ADisplayShowsAllOfIt(int left, int top, int width, int height, int leftNow, int topNow, int widthNow, int heightNow)
    {
        var place = new WindowPlace(SKRectI.Create(left, top, width, height), IsMaximized: false, IsFull: true);
        Assert.Equal(place with { Free = SKRectI.Create(leftNow, topNow, widthNow, heightNow) }, place.FitInto(new(1920, 30, 3840, 1080)));
    }

    /// <summary>It was left on a display that is gone.</summary>
    [Fact]
    public void TheWindowComesBackAsItWasLeft()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Nobody can tell the game there to end.");
        using var folder = new TemporaryFolder();
        using (QVSyncManagerSQLite.Open(folder.Path)) new WindowPlace(SKRectI.Create(9000, 9000, 700, 650), IsMaximized: false, IsFull: false).Remember();

        Environment.SetEnvironmentVariable("SDL_VIDEO_DRIVER", "offscreen");
        using var game = new RunningGame("Level_1_1", "--data", folder.Path);
        Environment.SetEnvironmentVariable("SDL_VIDEO_DRIVER", null);
        Assert.True(SpinWait.SpinUntil(() => File.Exists(folder.File("diary.txt")) && File.ReadAllText(folder.File("diary.txt")).Contains("Level_Load"), TimeSpan.FromMinutes(1)));
        Process.Start("kill", $"{game.Id}").WaitForExit();
        Assert.True(game.EndsByItself());

        using var saves = QVSyncManagerSQLite.Open(folder.Path);
        var left = WindowPlace.Recall()!.Value.Free;
        Assert.Equal((700, 650), (left.Width, left.Height));
        Assert.InRange(left.Left, 0, 2000);
    }
}
