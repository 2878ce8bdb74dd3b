namespace Corvalis.Brambleton;

/// <remarks>A season lasts a month.</remarks>
public static partial class CompetitionSeason
{
    [NotBuilt]
    public static void SetSeasonTimeInMonthly() { }
}
