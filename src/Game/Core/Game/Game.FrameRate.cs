namespace Corvalis.Brambleton;

/// <remarks>Slow devices draw fewer frames. It is found out once in each run, at home, while a panel is open.</remarks>
public sealed partial class Game
{
    const int AndroidHighFPS = 45;
    const int AndroidMediumFPS = 30;
    const float LowestForHighFPS = 40;
    const float CheckFPSPersistTime = 30;

    static bool fpsChecked;
    static float fpsAccum;
    static int fpsFrames;
    static float checkedTime;

    /// <summary>Pictures that are wanted in a second. The display sets the beat; only a slow device draws less.</summary>
    public static int TargetFrameRate { get => Math.Min(field, MostFrameRate); set; } = Clock.Rate;

    /// <summary>The player may want fewer, for his battery's sake.</summary>
    public static int MostFrameRate { get; set; } = Clock.Rate;

    /// <summary>Seconds from the picture before to the latest one.</summary>
    public static double PictureTime { get; set; } = 1.0 / Clock.Rate;

    static void CheckFps()
    {
        if (fpsChecked) return;
        if (GameState != GameStateID.InLevel || !InHomeCampArea || !UIManager.HasUI)
        {
            checkedTime = 0;
            return;
        }
        if (Clock.Scale <= 0) return;

        checkedTime += Clock.FrameTime;
        fpsAccum += (float)(1 / PictureTime);
        fpsFrames++;
        if (checkedTime <= CheckFPSPersistTime) return;
        fpsChecked = true;
        TargetFrameRate = fpsAccum / fpsFrames < LowestForHighFPS ? AndroidMediumFPS : AndroidHighFPS;
    }
}
