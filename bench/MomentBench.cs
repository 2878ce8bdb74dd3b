/*
 * Measures in a fresh process how long single frames take while a new player arrives, drags,
 * merges and opens a panel. Run starts this program again with Argument, and Begin plays the
 * scenes there in a hidden window. Begin prints a line per moment, which Run reads back and hands
 * to FrameBench.Compare. That compares with the bare time found by FrameBench.Run, which must
 * therefore have run before.
 */
using System.Diagnostics;
using System.Globalization;
using System.Numerics;

namespace Corvalis.Brambleton.Bench;

/// <summary>The longest frame of each thing that a new player does first: what is new to the machine, too, must not be felt.</summary>
static class MomentBench
{
    public const string Argument = "moments";

    public static void Run()
    {
        using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, Argument) { RedirectStandardOutput = true })!;
        // Reads until the other process closes its output. A line that doesn't split into exactly
        // two parts at ": ", or whose second part is no number, is passed over, so a moment's name
        // must not hold ": ".
        while (process.StandardOutput.ReadLine() is { } line)
            if (line.Split(": ") is [var moment, var time] && double.TryParse(time, CultureInfo.InvariantCulture, out double longest))
                FrameBench.Compare($"Longest frame of {moment}", longest);
        process.WaitForExit();
    }

    /// <summary>The other process: a new player comes home, drags, merges and opens the settings.</summary>
    public static void Begin()
    {
        using var window = new GameWindow("Brambleton", Screen.Width, Screen.Height, isShown: false);
        window.TakeGame();
        Game.StartUp();
        Play(window, static () => Interface.Find("enterBtn"));
        // Frames go on during the warming up, and their times are dropped, so that it doesn't
        // count towards the arrival.
        var warmingUp = GameLoop.WarmUp();
        Play(window, () => warmingUp.IsCompleted);
        Play(window, frames: 120);

        Interface.Find("enterBtn")!.Tapped!();
        Tell("an arrival", Play(window, static () => Game.IsPlayable));
        Play(window, frames: 300);

        var thing = Board.Instance.GetCell(19, 12)!.Occupant!;
        // The way is the distance on the screen between the middles of two neighbouring cells.
        // Added to the grip, it keeps the place at which the thing is held.
        var (grip, way) = (Globals.GetGripOf(thing), ScreenOf(20, 12) - ScreenOf(19, 12));
        Input.Move(grip);
        Play(window, frames: 2);
        Input.Press(grip);
        double drag = Play(window, frames: 4);
        // Twenty moves of a twentieth of the way, a frame after each; at i = 20 the pointer is at
        // grip + way, where it is released.
        for (int i = 1; i <= 20; i++)
        {
            Input.Move(grip + way * i / 20);
            drag = Math.Max(drag, Play(window, frames: 1));
        }
        Tell("a drag", Math.Max(drag, Play(window, frames: 20)));
        Input.Release(grip + way);
        Tell("a merge", Play(window, frames: 240));

        UIManager.Show(Modal_Settings.Path);
        Tell("a first panel", Play(window, frames: 60));
    }

    static Vector2 ScreenOf(int x, int y) => CameraManager.Instance.Camera.ToScreen(Board.MapGridToWorld(x + .5f, y + .5f));

    /// <summary>
    /// Written in the invariant culture because Run parses it so; a decimal comma would lose the
    /// line.
    /// </summary>
    static void Tell(string moment, double longest) => Console.WriteLine($"{moment}: {longest.ToString(CultureInfo.InvariantCulture)}");

    static double Play(GameWindow window, Func<bool> isThere)
    {
        // Asks before each frame, so it gives 0 when the thing is there already. There is no limit
        // to the waiting.
        double longest = 0;
        while (!isThere()) longest = Math.Max(longest, Play(window, frames: 1));
        return longest;
    }

    /// <returns>The milliseconds of the longest frame, without what the graphics card has to do.</returns>
    static double Play(GameWindow window, int frames)
    {
        double longest = 0;
        for (int i = 0; i < frames; i++)
        {
            double time = ThreadTime.Of(FrameLoop.Step);
            // Adds the drawing to the time of the step, so a frame counts as the sum of both.
            window.Draw(canvas => time += ThreadTime.Of(() => Game.Draw(canvas)));
            longest = Math.Max(longest, time);
        }
        return longest;
    }
}
