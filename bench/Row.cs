namespace Corvalis.Brambleton.Bench;

/// <summary>A line of the table.</summary>
static class Row
{
    /// <param name="aim">How many times as long as the bare library the game may take. That says the same on every machine.</param>
    public static void Print(string what, double game, double bare, double? aim = null) =>
        Print(what, Milliseconds(game), Milliseconds(bare), $"{game / bare:0.0}", aim is { } most ? $"{most}{Judge(game <= most * bare)}" : "");

    public static void PrintGarbage(string what, double bytes, int aim) =>
        Print(what, $"{bytes / 1024:0.0} KB", "", "", $"{aim} KB{Judge(bytes <= aim * 1024)}");

    public static double Median(this IEnumerable<double> values)
    {
        double[] sorted = [.. values.Order()];
        return sorted[sorted.Length / 2];
    }

    static void Print(string what, string game, string bare, string times, string aim) => Console.WriteLine($"{what,-48}{game,12}{bare,12}{times,8}  {aim}");

    static string Milliseconds(double time) => $"{time:0.00} ms";

    static string Judge(bool isMet) => isMet ? "" : ": missed";
}
