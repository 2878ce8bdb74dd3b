namespace Corvalis.Brambleton.Offline;

/// <summary>The neighbours found a band. They tell of it in letters, one after the other, and each brings a note of their song.</summary>
static class BandPractice
{
    public const string Note = "Band_1";

    /// <summary>By then, most of them have told what else they had to say.</summary>
    const int DayOfFirst = 20;

    /// <summary>So many come on one quiet day after the other, and there is a day between the others.</summary>
    const int Frequent = 15;

    /// <summary>Who writes which letter.</summary>
    static readonly string[] s_writers =
    [
        "Hob", "Pip", "Olive", "Marmaduke", "Spade", "Shelley", "FloAndBo", "Gudrun", "Goose",
        "Drizelda", "Hob", "Somebody", "Tilda", "Otto", "Early", "Marmaduke", "Pip", "Olive",
        "Goose", "Spade", "Gudrun", "Shelley", "FloAndBo", "Drizelda", "Goose", "Tilda", "Hob",
    ];

    /// <param name="days">On which the letters so far have come.</param>
    /// <param name="began">The player's first day.</param>
    /// <returns>Whether the next one comes today, if nobody else writes.</returns>
    public static bool IsDue(List<int> days, int began, int today) =>
        days.Count < s_writers.Length && today >= began + DayOfFirst && (days.Count == 0 || today - days[^1] >= (days.Count < Frequent ? 1 : 2));

    /// <param name="letter">The first is 0.</param>
    public static Neighbour WriterOf(int letter) => Neighbour.Find(s_writers[letter])!;
}
