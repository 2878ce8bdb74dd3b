/*
 * Starts the program with dotnet in a second process and talks to it through redirected streams: a
 * line goes in through Say, and Ask also waits for one line back. Errors are collected in the
 * background from the start and are read out when an answer is missing or the game ends. A caller
 * closes the script with End, or waits with EndsByItself, and disposes of the object last.
 */
using System.Diagnostics;

namespace Corvalis.Brambleton.Tests;

/// <summary>The real program in a process of its own, played line by line.</summary>
sealed class RunningGame : IDisposable
{
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(2);

    readonly Process _process;
    readonly Task<string> _complaints;

    public RunningGame(params IEnumerable<string> arguments)
    {
        string program = Path.Combine(AppContext.BaseDirectory, "Brambleton.dll");
        _process = Process.Start(new ProcessStartInfo("dotnet", [program, .. arguments])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        // Reading starts at once, because a process that fills an unread error pipe would stop and
        // wait.
        _complaints = _process.StandardError.ReadToEndAsync();
    }

    public int Id => _process.Id;

    public void Say(string line) => _process.StandardInput.WriteLine(line);

    /// <summary>For lines that have an answer.</summary>
    public string Ask(string line)
    {
        Say(line);
        // Null means that the output was closed; only then are the complaints waited for.
        return _process.StandardOutput.ReadLine() ?? throw new InvalidOperationException($"No answer to '{line}': {_complaints.Result}");
    }

    /// <summary>Ends the script, and with it the game.</summary>
    public (int ExitCode, string Complaints) End()
    {
        _process.StandardInput.Close();
        Assert.True(_process.WaitForExit(Patience), "The game doesn't end.");
        return (_process.ExitCode, _complaints.Result.Trim());
    }

    public bool EndsByItself() => _process.WaitForExit(Patience);

    public void Dispose()
    {
        if (!_process.HasExited) _process.Kill();
        _process.Dispose();
    }
}
