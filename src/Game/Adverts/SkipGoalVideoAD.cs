namespace Corvalis.Brambleton;

/// <summary>Adverts that make a goal cheaper to skip.</summary>
public static partial class SkipGoalVideoAD
{
    /// <summary>Looks at the first call how many there are today.</summary>
    [NotBuilt]
    public static bool CanShow() => false;

    /// <summary>Whether the first one, which is enough for a whole goal, is still to come.</summary>
    [NotBuilt]
    public static bool HasFirstSkip => false;

    /// <returns>By how much dew one of them makes it cheaper.</returns>
    [NotBuilt]
    public static int GetReduceGemsCount() => 3;

    [NotBuilt]
    public static void ShowAD(Goal goal) { }
}
