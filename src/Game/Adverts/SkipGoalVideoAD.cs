namespace Corvalis.Brambleton;

/// <summary>Adverts that make a goal cheaper to skip.</summary>
public static partial class SkipGoalVideoAD
{
    /// <summary>Looks at the first call how many there are today.</summary>
    [NotBuilt]
    public static bool CanShow() => false;
}
