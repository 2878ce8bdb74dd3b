using System.Diagnostics;
using System.Text.Json;

namespace Corvalis.Brambleton.Bench;

/// <summary>The longest frame of each way between places, for somebody who has lived in his garden for a month: a play script travels, in a process of its own.</summary>
static class ArrivalBench
{
    static readonly (string Where, string[] Lines)[] Ways =
    [
        ("the month's garden", ["enter", "wait 2"]),
        ("the island", [$"level {Consts.LEVEL_ISLAND}", "wait 1"]),
        ("home again", [$"level {Consts.LEVEL_HOME}", "wait 1"]),
        ("the hill", ["press btn_Home_ChooseLevel", "wait 1.5"]),
    ];

    /// <param name="garden">A folder of saves, named after the day on which they were left.</param>
    public static void Run(string garden)
    {
        var copy = Directory.CreateTempSubdirectory();
        foreach (string file in Directory.EnumerateFiles(garden)) File.Copy(file, Path.Combine(copy.FullName, Path.GetFileName(file)));
        string[] arguments = ["--play", CommandLine.StandardInput, "--data", copy.FullName, "--date", Path.GetFileName(garden)];
        using (var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, arguments) { RedirectStandardInput = true, RedirectStandardOutput = true })!)
        {
            process.StandardInput.WriteLine("wait 1\nconsole SkipLessons\nframes");
            foreach (string line in Ways.SelectMany(static way => way.Lines.Append("frames"))) process.StandardInput.WriteLine(line);
            process.StandardInput.Close();
            var reports = process.StandardOutput.ReadToEnd().Split('\n').Where(static line => line.StartsWith("{\"frames\"", StringComparison.Ordinal));
            foreach (var ((where, _), report) in Ways.Zip(reports)) Tell(where, JsonDocument.Parse(report).RootElement.GetProperty("longest")[0]);
            process.WaitForExit();
        }
        copy.Delete(recursive: true);
    }

    static void Tell(string where, JsonElement frame) =>
        FrameBench.Compare($"Longest frame on the way to {where}", frame.GetProperty("step").GetDouble() + frame.GetProperty("draw").GetDouble());
}
