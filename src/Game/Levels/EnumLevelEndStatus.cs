namespace Corvalis.Brambleton;

/// <summary>How a visit to a level has ended.</summary>
public enum EnumLevelEndStatus
{
    SUCCESS = 1,
    LOSE,
    LEAVE,
    CAMP,
    RESTART,
}
