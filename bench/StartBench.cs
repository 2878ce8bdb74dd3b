using System.Diagnostics;

namespace Corvalis.Brambleton.Bench;

/// <summary>From the start of the process to the first picture, beside an empty window; and on until the button that lets the player in.</summary>
static class StartBench
{
    const string Bare = "bare";
    const string Whole = "game";
    const int Runs = 5;

    public static void Run()
    {
        var bare = Enumerable.Range(0, Runs).Select(_ => Measure(Bare)[0]).Median();
        var game = Enumerable.Range(0, Runs).Select(_ => Measure(Whole)).ToList();
        double first = game.Select(times => times[0]).Median(), ready = game.Select(times => times[1]).Median();
        Row.Print("Start, until the first picture", Row.Milliseconds(first), Row.Milliseconds(bare), "500 ms", first <= 500);
        Row.Print("Start, until the player is let in", Row.Milliseconds(ready), "", "2000 ms", ready <= 2000);
    }

    /// <summary>The other process: says when it has come so far.</summary>
    public static void Begin(string what)
    {
        var painting = what == Bare ? Task.CompletedTask : Task.Run(static () => FirstPicture.Paint(Screen.Width, Screen.Height, Task.CompletedTask));
        using var window = new GameWindow("Brambleton", Screen.Width, Screen.Height, isShown: false);
        if (what == Bare)
        {
            Show(static _ => { });
            return;
        }
        window.Fill(FirstPicture.Sky);
        painting.GetAwaiter().GetResult();
        window.TakeGame();
        Show(Game.Draw);
        var pace = new Pace();
        for (long last = Stopwatch.GetTimestamp(); !Interface.Find("enterBtn");)
        {
            int frames = pace.FramesFor(Stopwatch.GetElapsedTime(last).TotalSeconds, refreshRate: 0);
            if (frames == 0) continue;
            last = Stopwatch.GetTimestamp();
            for (int i = 0; i < frames; i++) FrameLoop.Step();
            window.Draw(Game.Draw);
        }
        Show(Game.Draw);

        void Show(Action<SKCanvas> draw)
        {
            window.Draw(draw);
            window.Gpu.Flush(submit: true, synchronous: true);
            Console.WriteLine("Seen");
        }
    }

    static List<double> Measure(string what)
    {
        long start = Stopwatch.GetTimestamp();
        using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, what) { RedirectStandardOutput = true })!;
        var times = new List<double>();
        while (process.StandardOutput.ReadLine() is not null) times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        process.WaitForExit();
        return times;
    }
}
