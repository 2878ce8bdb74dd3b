namespace Corvalis.Brambleton;

/// <summary>What others may know of a player.</summary>
public sealed record SaveData_PlayerMetaData
{
    public int totalStar;
}
