namespace Corvalis.Brambleton.Bench;

/// <summary>A line of the table.</summary>
static class Row
{
    public static void Print(string what, string game, string bare, string aim, bool isMet) =>
        Console.WriteLine($"{what,-44}{game,12}{bare,12}  {aim}{(isMet ? "" : ": missed")}");

    public static string Milliseconds(double time) => $"{time:0.00} ms";

    public static double Median(this IEnumerable<double> values)
    {
        double[] sorted = [.. values.Order()];
        return sorted[sorted.Length / 2];
    }
}
