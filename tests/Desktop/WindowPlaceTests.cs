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
        var place = new WindowPlace(SKRectI.Create(left, top, width, height), IsMaximized: false, IsFull: false);
        Assert.Equal(SKRectI.Create(leftNow, topNow, widthNow, heightNow), place.FitInto(new(1920, 30, 3840, 1080)));
    }

    /// <summary>Else nothing would keep it readable.</summary>
    [Fact]
    public void APlaceWithoutASizeIsForgotten()
    {
        using var folder = new TemporaryFolder();
        using var saves = QVSyncManagerSQLite.Open(folder.Path);
        default(WindowPlace).Remember();
        Assert.Null(WindowPlace.Recall());
    }

    /// <summary>A smaller display makes it smaller, but only there.</summary>
    [Fact]
    public void TheWindowComesBackAsThePlayerHasLeftIt()
    {
        Assert.SkipWhen(OperatingSystem.IsMacOS(), "There, only a program's first thread may open one.");
        using var folder = new TemporaryFolder();
        Assert.Equal((800, 600), Play((700, 650)));
        Assert.Equal((700, 650), Play((5000, 4000)));
        var (width, height) = Play();
        Assert.True(width < 5000 && height < 4000);
        Play();
        using var saves = QVSyncManagerSQLite.Open(folder.Path);
        Assert.Equal(new(5000, 4000), WindowPlace.Recall()!.Value.Free.Size);

        (int Width, int Height) Play((int Width, int Height)? pulled = null)
        {
            using var saves = QVSyncManagerSQLite.Open(folder.Path);
            using var window = new GameWindow("", 800, 600, isShown: false);
            window.Show(WindowPlace.Recall());
            var fit = window.Fit;
            if (pulled is { } size) window.Resize(size.Width, size.Height);
            window.Remember();
            return (fit.Width, fit.Height);
        }
    }
}
