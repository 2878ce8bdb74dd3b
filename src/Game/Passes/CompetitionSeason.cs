namespace Corvalis.Brambleton;

/// <summary>The month for which a pass holds.</summary>
public static partial class CompetitionSeason
{
    /// <summary>Begins a new one when the last is over.</summary>
    [NotBuilt]
    public static void UpdateSeason() { }
}
