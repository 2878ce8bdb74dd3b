namespace Corvalis.Brambleton;

/// <summary>The quest of the day, which a balloon brings.</summary>
public static partial class DailyQuestManager
{
    /// <summary>Whether a reward waits on the balloon.</summary>
    [NotBuilt]
    public static bool CheckAnyRewardCanReceive() => false;
}
