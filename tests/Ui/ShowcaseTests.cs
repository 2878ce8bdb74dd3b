/*
 * Checks how WidgetPainter mixes board things, shown through a Showcase, with ordinary widgets,
 * and how it treats widgets without a size or slow to paint. Each test pins widgets to the top
 * layer, steps the player so they are laid out, draws into a bitmap and reads single pixels around
 * the middle of the screen. Square is the board thing; Paint makes the plain widgets around it.
 */
using SkiaSharp;

namespace Corvalis.Brambleton.Tests;

/// <summary>Things of the board among the widgets of a panel.</summary>
public class ShowcaseTests
{
    static readonly Vector2 Middle = Screen.Middle;

    [Theory]
    [InlineData("stands between the widgets below and above it", 1, 0, 0xFF0000, 0x0000FF, 0x00FF00)]
    [InlineData("is cut off to a circle", 1, 100, 0xFF0000, 0x0000FF, 0x000000)]
    [InlineData("fades with its panel", .5f, 0, 0x800000, 0x000080, 0x008000)]
    public void AThingIsDrawnLikeAWidget(string what, float alpha, float radius, int thing, int above, int corner)
    {
        using var player = new Player();
        var place = new Square { Radius = radius, CutsOff = radius > 0 };
        var widgets = Kit.Over(Kit.Over(Paint(radius > 0 ? SKColors.Black : SKColors.Lime, 220), .5f, .5f, place), .5f, .5f, Paint(SKColors.Blue, 40));
        // The group must fade as one. At .5 over black the red square gives 800000; were each
        // widget faded by itself, the lime below would shine through and give 804000.
        widgets.Alpha = alpha;
        Kit.Pin(UIManager.GetUIParent(UILayer.MostTop), .5f, .5f, Kit.Over(Paint(SKColors.Black, 400), .5f, .5f, widgets));
        player.Step(1);

        using var batch = new SpriteBatch(SKImage.Create(new(64, 64)));
        using var painter = new WidgetPainter(() => batch);
        using var picture = new SKBitmap(Screen.Width, Screen.Height);
        using (var canvas = new SKCanvas(picture)) painter.Draw(canvas);
        // From the middle, blue reaches 20 pixels, red 100 and the base 110. So 60 hits red, 0
        // blue and 105 the base. With the circle, (95, 95) lies about 134 away, beyond the radius
        // of 100, and shows the black base. The text is compared only to name the case in a
        // failure.
        Assert.Equal((what, Hex(thing), Hex(above), Hex(corner)), (what, At(60, 0), At(0, 0), radius > 0 ? At(95, 95) : At(105, 105)));

        string At(int x, int y)
        {
            var color = picture.GetPixel((int)Middle.X + x, (int)Middle.Y + y);
            return Hex(Round(color.Red) << 16 | Round(color.Green) << 8 | Round(color.Blue));
        }
    }

    /// <summary>What grows out of nothing rests there until its turn comes, and has a box without a size.</summary>
    [Fact]
    public void WhatHasNoSizeIsNotDrawn()
    {
        using var player = new Player();
        var nothing = Paint(SKColors.Red, 900);
        Kit.Pin(UIManager.GetUIParent(UILayer.MostTop), .5f, .5f, nothing);
        // Scale zero in both directions. At full size the 900 pixels would cover the middle, so an
        // untouched pixel there proves that nothing was drawn.
        nothing.SceneObject.Scale = default;
        using var batch = new SpriteBatch(SKImage.Create(new(64, 64)));
        using var painter = new WidgetPainter(() => batch);
        using var picture = new SKBitmap(Screen.Width, Screen.Height);
        using var canvas = new SKCanvas(picture);
        for (int frame = 0; frame < 3; frame++)
        {
            player.Step(1);
            painter.Draw(canvas);
        }
        Assert.Equal(default, picture.GetPixel((int)Middle.X, (int)Middle.Y));
    }

    [Fact]
    public void WhatIsSlowToPaintComesWhenItIsDone()
    {
        using var player = new Player();
        Kit.Pin(UIManager.GetUIParent(UILayer.MostTop), .5f, .5f, new Drawing(200, 200, static (canvas, place) =>
        {
            canvas.Box(place, 0, SKColors.Red);
            canvas.Box(place with { Left = place.MidX }, 0, SKColors.Blue);
        }) { IsSlow = true, Softness = .5f });
        using var batch = new SpriteBatch(SKImage.Create(new(64, 64)));
        using var painter = new WidgetPainter(() => batch);
        using var picture = new SKBitmap(Screen.Width, Screen.Height);
        using var canvas = new SKCanvas(picture);
        // A static switch that other tests see as well, hence the finally.
        PaintingTime.IsShort = true;
        try
        {
            // Waits for a pixel of the left half to appear; the limit ends the test if the picture
            // never comes.
            for (int frame = 0; frame < 30_000 && picture.GetPixel((int)Middle.X - 50, (int)Middle.Y) == default; frame++)
            {
                player.Step(1);
                painter.Draw(canvas);
            }
        }
        finally
        {
            PaintingTime.IsShort = false;
        }
        // Opposite corners are read in the same frame in which the left half appeared, so the
        // picture must come whole and not piece by piece.
        Assert.Equal((SKColors.Red, SKColors.Blue), (picture.GetPixel((int)Middle.X - 90, (int)Middle.Y - 90), picture.GetPixel((int)Middle.X + 90, (int)Middle.Y + 90)));
    }

    /// <summary>Half faded is 127 or 128.</summary>
    static int Round(byte value) => value is 127 ? 128 : value;

    /// <summary>
    /// Six digits with leading zeros, so 128 reads 000080 and a failure shows colours instead of
    /// plain numbers.
    /// </summary>
    static string Hex(int color) => $"{color:X6}";

    static Drawing Paint(SKColor color, float size) => new(size, size, (canvas, place) => canvas.Box(place, 0, color));

    /// <summary>Shows a red square of 200 pixels, drawn as things of the board are.</summary>
    sealed class Square : Showcase
    {
        public Square() : base(200, 200)
        {
            new SceneObject("Thing", SceneObject).Add<PaintRenderer>(it => it.Paint = static (canvas, camera) =>
            {
                using var red = new SKPaint { Color = SKColors.Red };
                // Height grows upwards on the board and downwards on the screen, so the upper left
                // corner is (-100, 100).
                var corner = camera.ToScreen(new(-100, 100));
                canvas.DrawRect(corner.X, corner.Y, 200, 200, red);
            });
            CollectRenderers();
        }
    }
}
