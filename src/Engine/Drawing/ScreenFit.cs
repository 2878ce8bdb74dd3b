namespace Corvalis.Brambleton.Engine;

/// <summary>How the logical screen fills a window.</summary>
/// <param name="Width">The window's width in pixels.</param>
/// <param name="Height">The window's height in pixels.</param>
public readonly record struct ScreenFit(int Width, int Height)
{
    /// <summary>
    /// Pixels of the window for one of the logical screen. What is wider than usual shows more at its sides; in what is taller,
    /// things are as large as in a usual window of the same area.
    /// </summary>
    public float Scale => MathF.Min(
        (float)Height / Engine.Screen.UsualHeight, MathF.Sqrt((float)Width / Engine.Screen.UsualWidth * Height / Engine.Screen.UsualHeight));

    /// <summary>The size of the logical screen in this window.</summary>
    public (int Width, int Height) Screen => ((int)MathF.Round(Width / Scale), (int)MathF.Round(Height / Scale));

    public Vector2 ToScreen(Vector2 windowPixel) => windowPixel / Scale;
}
