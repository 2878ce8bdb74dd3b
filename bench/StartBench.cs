/*
 * Times the start of a process by the lines it prints. Measure starts this program again with Bare
 * or Whole as its argument, and Begin prints "Seen" there when a picture is finished: once for the
 * empty window, twice for the game. Measure notes when each line arrives, so the first time is
 * that of the first picture and the second that of the button.
 */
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
        var runs = Enumerable.Range(0, Runs).Select(static _ => (Bare: Measure(Bare)[0], Game: Measure(Whole))).ToList(); // in turn, so that a busy moment holds up both
        double bare = runs.Select(static it => it.Bare).Median();
        Row.Print("Start, until the first picture", runs.Select(static it => it.Game[0]).Median(), bare, aim: 2.7);
        Row.Print("Start, until the player is let in", runs.Select(static it => it.Game[1]).Median(), bare, aim: 9);
    }

    /// <summary>The other process: says when it has come so far.</summary>
    public static void Begin(string what)
    {
        // The painting runs beside the making of the window, as neither needs the other. There are
        // no saves to wait for, hence the completed task.
        var painting = what == Bare ? Task.CompletedTask : Task.Run(static () => FirstPicture.Paint(Screen.Width, Screen.Height, Task.CompletedTask));
        using var window = new GameWindow("Brambleton", Screen.Width, Screen.Height, isShown: false);
        if (what == Bare)
        {
            Show(static _ => { });
            return;
        }
        window.Fill(FirstPicture.Sky);
        // Waits for the painting and throws what went wrong in it; the game may not be taken over
        // by the window before it has been started up.
        painting.GetAwaiter().GetResult();
        window.TakeGame();
        Show(Game.Draw);
        var pace = new Pace();
        for (long last = Stopwatch.GetTimestamp(); !Interface.Find("enterBtn");)
        {
            int frames = pace.FramesFor(Stopwatch.GetElapsedTime(last).TotalSeconds, refreshRate: 0);
            // The time of the last step stays as it was, so the waiting adds up until a frame is
            // due.
            if (frames == 0) continue;
            last = Stopwatch.GetTimestamp();
            for (int i = 0; i < frames; i++) FrameLoop.Step();
            window.Draw(Game.Draw);
        }
        Show(Game.Draw);

        void Show(Action<SKCanvas> draw)
        {
            window.Draw(draw);
            // Waits for the graphics card, so that "Seen" means a finished picture and not merely
            // commands handed over.
            window.Gpu.Flush(submit: true, synchronous: true);
            Console.WriteLine("Seen");
        }
    }

    /// <summary>
    /// The clock starts before the process does, so loading the runtime counts. Whatever line comes
    /// is taken for a picture, so Begin must print nothing else to the standard output.
    /// </summary>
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
