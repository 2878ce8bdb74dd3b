using System.Text.Json;

namespace Corvalis.Brambleton.Desktop;

/// <summary>Says what frames cost the game's own thread, in milliseconds and bytes of garbage. What the graphics card has to do doesn't count.</summary>
sealed class PlayFrames(GameWindow window)
{
    const int LongestToName = 4;

    readonly List<(double Step, double Draw, long Garbage)> _frames = [];

    /// <summary>From the first question on.</summary>
    public bool IsMeasuring { get; private set; }

    public void Step()
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        double draw = 0, step = ThreadTime.Of(FrameLoop.Step);
        window.Draw(canvas => draw = ThreadTime.Of(() => Game.Draw(canvas)));
        _frames.Add((step, draw, GC.GetAllocatedBytesForCurrentThread() - before));
    }

    /// <summary>Tells of all frames since the last question. The first one waits until all is compiled, as it is for a player who has looked at the welcome island.</summary>
    public string Tell()
    {
        if (!IsMeasuring) GameLoop.WarmUp().GetAwaiter().GetResult();
        IsMeasuring = true;
        if (_frames.Count == 0) return "{}";
        var times = _frames.Select(static it => it.Step + it.Draw).Order().ToArray();
        string report = JsonSerializer.Serialize(new
        {
            frames = times.Length,
            usual = Round(times[times.Length / 2]),
            over8 = times.Count(static it => it > 8),
            over16 = times.Count(static it => it > 16.7),
            longest = _frames.Index().OrderByDescending(static it => it.Item.Step + it.Item.Draw).Take(LongestToName)
                .Select(static it => new { frame = it.Index, step = Round(it.Item.Step), draw = Round(it.Item.Draw) }),
            garbage = _frames.Select(static it => it.Garbage).Order().ElementAt(times.Length / 2),
            garbageInAll = _frames.Sum(static it => it.Garbage),
        });
        _frames.Clear();
        return report;
    }

    static double Round(double time) => Math.Round(time, 1);
}
