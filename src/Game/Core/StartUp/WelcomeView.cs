namespace Corvalis.Brambleton;

/// <summary>The small island as the player left it: a picture of it lies behind every later cover.</summary>
sealed class WelcomeView() : Showcase(Screen.Width, Screen.Height)
{
    SKImage? _picture;

    protected override bool IsEmpty => _picture is null;

    /// <summary>Has to be called while the island can still be seen. The processor alone would take too long for it.</summary>
    public void Take()
    {
        if (Graphics.Gpu is null || !CameraManager.Exists) return;
        var size = new SKImageInfo(Screen.Width, Screen.Height);
        using var surface = SKSurface.Create(Graphics.Gpu, true, size);
        Stage.Draw(surface.Canvas, BoardArt.Batch, CameraManager.Instance.Camera);
        _picture = Graphics.Upload(surface.Snapshot());
    }

    protected override void DrawThings(SKCanvas canvas, SpriteBatch batch)
    {
        float scale = MathF.Max((float)Screen.Width / _picture!.Width, (float)Screen.Height / _picture.Height); // the window may have changed since
        var place = Boxes.Around(Screen.Middle.X, Screen.Middle.Y, _picture.Width * scale, _picture.Height * scale);
        canvas.DrawImage(_picture, place, Graphics.Smooth);
    }
}
