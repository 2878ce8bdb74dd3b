using System.Globalization;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Shows over everything else how many pictures there are in a second: green is fluent, yellow is not, and red can't be played.</summary>
public sealed class FPSCounterMB : Component
{
    const float frequency = .5f;
    const float Slow = 30, Hopeless = 10;

    static FPSCounterMB? _instance;

    readonly UILabel _label = Label("", Lead, edge: Tokens.Ink);

    double accum, _next;
    int frames;

    public FPSCounterMB()
    {
        SceneObject.Add<Interface>();
        Pin(SceneObject, .02f, .98f, _label);
    }

    /// <summary>As it was measured last.</summary>
    public string FramePerSecond { get; private set; } = "";

    public static bool IsShown => _instance;

    /// <summary>Shows it, or hides it again.</summary>
    public static void Toggle()
    {
        if (_instance) _instance.SceneObject.Destroy();
        else _instance = new SceneObject("_tolven_fps_counter") { Keep = true, Depth = int.MaxValue }.Add<FPSCounterMB>();
    }

    public static SKColor ColorOf(double rate) => rate < Hopeless ? Red.Light : rate < Slow ? Yellow.Light : Green.Light;

    protected override void OnUpdate()
    {
        accum += Clock.Scale / Game.PictureTime;
        frames++;
        if (Clock.RealTime < _next) return;
        double rate = accum / frames;
        (_next, accum, frames) = (Clock.RealTime + frequency, 0, 0);
        FramePerSecond = rate.ToString("F1", CultureInfo.InvariantCulture);
        (_label.Text, _label.Style) = ($"{FramePerSecond} FPS", _label.Style with { Color = ColorOf(rate) });
    }
}
