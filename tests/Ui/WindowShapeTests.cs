/*
 * Checks the layout in windows of various shapes. ScreenFit turns a window's size into the size of
 * the screen that widgets are laid out on, and Screen.Fit applies it. The tests then look at real
 * widgets: whether a close button can be reached, how far a tab squeezes its word, and whether
 * pictures painted small keep their places.
 */
using SkiaSharp;

namespace Corvalis.Brambleton.Tests;

/// <summary>Whatever shape the window has, everything fits in and can be read.</summary>
public sealed class WindowShapeTests
{
    /// <summary>Pixels of a window in which a line of the smallest words can still be read.</summary>
    const float Readable = 14;

    [Theory]
    [InlineData(1920, 1080, 1920, 1080)]
    [InlineData(3840, 2160, 1920, 1080)]
    [InlineData(1280, 720, 1920, 1080)]
    [InlineData(3840, 1080, 3840, 1080)]
    [InlineData(1080, 1920, 1080, 1920)]
    [InlineData(1024, 768, 1663, 1247)]
    [InlineData(960, 1080, 1358, 1527)]
    public void TheScreenTakesTheShapeOfItsWindow(int width, int height, int screenWidth, int screenHeight)
    {
        var fit = new ScreenFit(width, height);
        // Small windows get a larger screen of the same shape: 1024 x 768 times 1.6238 is 1663 x
        // 1247, about as many pixels as 1920 x 1080 has. A window of 3840 x 1080 keeps its size.
        Assert.Equal((screenWidth, screenHeight), fit.Screen);
        // Scale leads from the screen back to window pixels. It is smallest for 1024 x 768, about
        // .616, so Tokens.Small must be about 22.7 or more.
        Assert.InRange(Tokens.Small * fit.Scale, Readable, float.PositiveInfinity);
    }

    [Theory]
    [InlineData(1080, 1920)]
    [InlineData(1000, 1000)]
    [InlineData(3840, 1080)]
    public void WidePanelsFitInAndCanBeUsed(int width, int height)
    {
        using var player = new Player();
        UIManager.Show(Modal_LanguageSelector.Path);
        player.Step();
        // The window changes while the panel is open, so the panel has to follow and not just open
        // in the right shape.
        Screen.Fit(new(width, height));
        var close = Interface.Find("CloseBtn")!.PlaceOnScreen;
        Assert.True(SKRect.Create(Screen.Width, Screen.Height).Inset(20).Contains(close.X, close.Y), $"It lies at {close}.");

        player.Tap("CloseBtn");
        Assert.Equal("", Player.Front);
    }

    /// <summary>The shop has five of them.</summary>
    [Theory]
    [InlineData(900, 1300)]
    [InlineData(1080, 1440)]
    [InlineData(1920, 1080)]
    public void ALongWordFitsOnATabBesideOthers(int width, int height)
    {
        using var player = new Player();
        Screen.Fit(new(width, height));
        const string Longest = "Aujourd’hui";
        Kit.Pin(GuiManager.UIRoot, .5f, .5f, new UITabs(static _ => { }, [.. Enumerable.Repeat(Longest, 5).Select(static word => new UITab("23f0", word))]));
        player.Step();
        var words = Interface.FindText(Longest)!;
        // Want without a limit gives the width the word would like; it may be squeezed to three
        // quarters of that, but no further.
        Assert.InRange(words.Size.X, words.Want(float.PositiveInfinity).X * .75f, float.PositiveInfinity);
    }

    /// <summary>Where they are painted small, the second one once lay over the first.</summary>
    [Fact]
    public void TwoTreesStandSideBySide()
    {
        using var meadow = new SKBitmap(200, 100);
        using var canvas = new SKCanvas(meadow);
        canvas.Scale(.498f);
        foreach (float place in new[] { 20f, 220f }) canvas.Picture("1f332", SKRect.Create(place, 20, 140, 140), 7);
        // At .498 the trees have their middles near 45 and 144, so both pixels are opaque only if
        // each tree stands in its own place.
        Assert.All(new[] { 45, 145 }, place => Assert.Equal(255, meadow.GetPixel(place, 45).Alpha));
    }
}
