namespace Corvalis.Brambleton;

/// <summary>How far a saved game is, for players who have to choose between two.</summary>
public sealed record QVSaveMetaData
{
    public DateTime date { get; set; }
    public int stars { get; set; }
    public int dragonPower { get; set; }
    public string? appVersion { get; set; }
    public string? friendTag { get; set; }
}
