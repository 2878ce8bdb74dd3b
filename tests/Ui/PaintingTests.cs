/*
 * Checks two ways of sparing a frame the work on large pictures. The first test counts how often a
 * Drawing's paint callback runs while WidgetPainter draws three frames with MoveToCard called
 * before the first and after each. The second feeds a tall picture through StripedUpload part by
 * part and joins it to a SpriteBatch beneath its atlas. Both judge by pixels read back from a
 * bitmap.
 */
using SkiaSharp;

namespace Corvalis.Brambleton.Tests;

/// <summary>What is large is moved in parts or kept, so that no frame waits for it.</summary>
public class PaintingTests
{
    [Fact]
    public void WhatIsOnTheScreenIsntPaintedAnewWhenTheSheetIsFull()
    {
        using var player = new Player();
        int paintings = 0;
        Kit.Pin(UIManager.GetUIParent(UILayer.MostTop), .5f, .5f, new Drawing(200, 200, (canvas, place) =>
        {
            paintings++;
            canvas.Box(place, 0, SKColors.Red);
        }));
        player.Step(1);
        // The painter asks this callback for the batch of board pictures; throwing shows that a
        // plain widget gets by without it.
        using var painter = new WidgetPainter(static () => throw new InvalidOperationException("No pictures of the board."));
        painter.MoveToCard();
        var seen = new List<(SKColor, int)>();
        for (int i = 0; i < 3; i++)
        {
            using var picture = new SKBitmap(Screen.Width, Screen.Height);
            using (var canvas = new SKCanvas(picture)) painter.Draw(canvas);
            seen.Add((picture.GetPixel((int)Screen.Middle.X + 90, (int)Screen.Middle.Y + 90), paintings));
            painter.MoveToCard();
        }
        Assert.Equal(Enumerable.Repeat((SKColors.Red, 1), 3), seen);
    }

    [Fact]
    public void PicturesGoOnBelowTheAtlas()
    {
        using var atlas = Fill(64, SKColors.Red);
        using var moving = new StripedUpload(Fill(300, SKColors.Blue));
        using var batch = new SpriteBatch(atlas);
        Assert.Equal((SKColors.Red, SKColors.Empty), Draw()); // not another's picture
        SKImage? below;
        do below = moving.GoOn();
        while (below is null);
        batch.GoOnBelow(below);
        Assert.Equal((SKColors.Red, SKColors.Blue), Draw());

        (SKColor, SKColor) Draw()
        {
            using var picture = new SKBitmap(20, 10);
            using (var canvas = new SKCanvas(picture))
            {
                batch.Begin(canvas);
                batch.Draw(SKRect.Create(20, 20, 8, 8), Matrix3x2.CreateScale(5) * Matrix3x2.CreateTranslation(5, 5), SKColors.White, Look.Plain);
                // Source rows count on from the atlas: 344 is row 280 of the second picture, which
                // has 300, as the atlas takes up the first 64. Until GoOnBelow the place yields
                // nothing.
                batch.Draw(SKRect.Create(20, 64 + 280, 8, 8), Matrix3x2.CreateScale(5) * Matrix3x2.CreateTranslation(15, 5), SKColors.White, Look.Plain);
                batch.Flush();
            }
            return (picture.GetPixel(5, 5), picture.GetPixel(15, 5));
        }
    }

    static SKImage Fill(int height, SKColor color)
    {
        using var surface = SKSurface.Create(new SKImageInfo(64, height));
        surface.Canvas.Clear(color);
        return surface.Snapshot();
    }
}
