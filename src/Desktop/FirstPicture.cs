using System.Globalization;
using System.Text.Json;

namespace Corvalis.Brambleton.Desktop;

/// <summary>Begins the game before it has a window: the processor paints what will be seen first.</summary>
static class FirstPicture
{
    public static readonly SKColor Sky = new(0x6C, 0xC4, 0xE4);

    /// <param name="saves">They know the player's language. What needs no words is painted before they are open.</param>
    /// <returns>How the player's language writes numbers. Whoever has begun elsewhere doesn't know.</returns>
    /// <exception cref="IOException">Files of the game are missing or damaged.</exception>
    public static CultureInfo Paint(int width, int height, Task saves)
    {
        ResourceList.Check(Resources.Folder);
        using var nowhere = new SKNoDrawCanvas(width, height);
        var fit = new ScreenFit(width, height);
        nowhere.Scale(fit.Scale);
        Screen.Fit(fit);
        Game.StartUp();
        PaintNext();
        saves.GetAwaiter().GetResult();
        PaintNext();
        Task.Run(Learn);
        return CultureInfo.CurrentCulture;

        void PaintNext()
        {
            FrameLoop.Step();
            Game.Draw(nowhere);
        }
    }

    /// <summary>What takes long the first time only, and is wanted as soon as the picture stands: the game looks through its own classes, and reads JSON.</summary>
    static void Learn()
    {
        typeof(Game).Assembly.GetTypes();
        JsonSerializer.Deserialize<TimerData[]>(JsonSerializer.Serialize<TimerData[]>([new("", default, 0)]));
    }
}
