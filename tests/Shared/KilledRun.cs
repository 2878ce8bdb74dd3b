using System.Diagnostics;

namespace Corvalis.Brambleton.Tests;

/// <summary>Runs a test in a process of its own, and kills it in the middle of its work.</summary>
static class KilledRun
{
    const string PathVariable = "BRAMBLETON_KILLED_RUN";

    /// <summary>What the run may work on.</summary>
    public static string Path => Environment.GetEnvironmentVariable(PathVariable)!;

    /// <param name="test">Prints a growing number after each piece of its work, and never ends by itself.</param>
    /// <returns>The last number that it printed.</returns>
    public static int Start(Action test, string path, int linesToLive)
    {
        var method = $"{test.Method.DeclaringType!.FullName}.{test.Method.Name}";
        using var run = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["-noLogo", "-noColor", "-explicit", "only", "-method", method])
        {
            RedirectStandardOutput = true,
            Environment = { [PathVariable] = path },
        })!;

        int last = 0;
        while (run.StandardOutput.ReadLine() is { } line)
        {
            if (!int.TryParse(line, out int number)) continue;
            last = number;
            if (--linesToLive == 0) run.Kill();
        }
        run.WaitForExit();
        return last;
    }
}
