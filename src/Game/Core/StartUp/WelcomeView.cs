namespace Corvalis.Brambleton;

/// <summary>The small island as the player left it: a picture of it lies behind every later cover.</summary>
sealed class WelcomeView() : Showcase(Screen.Width, Screen.Height)
{
    SKImage? _picture;

    protected override bool IsEmpty => _picture is null;

    static SKSize Window => new(Screen.Width + 2 * Interface.Margin.X, Screen.Height + 2 * Interface.Margin.Y);

    /// <summary>Has to be called while the island can still be seen. The processor alone would take too long for it.</summary>
    public void Take()
    {
        if (Graphics.Gpu is null || !CameraManager.Exists) return;
        var size = new SKImageInfo((int)Window.Width, (int)Window.Height);
        using var surface = SKSurface.Create(Graphics.Gpu, true, size);
        surface.Canvas.Translate(Interface.Margin.X, Interface.Margin.Y);
        Stage.Draw(surface.Canvas, BoardArt.Batch, CameraManager.Instance.Camera);
        _picture = Graphics.Upload(surface.Snapshot());
    }

    protected override void DrawThings(SKCanvas canvas, SpriteBatch batch)
    {
        float scale = MathF.Max(Window.Width / _picture!.Width, Window.Height / _picture.Height); // the window may have changed since
        var place = Boxes.Around(Screen.Middle.X, Screen.Middle.Y, _picture.Width * scale, _picture.Height * scale);
        canvas.DrawImage(_picture, place, Graphics.Smooth);
    }
}
