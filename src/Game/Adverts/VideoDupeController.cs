namespace Corvalis.Brambleton;

/// <summary>Lets the player watch something to get a thing twice.</summary>
[Listens(nameof(Listen))]
public static partial class VideoDupeController
{
    /// <summary>He has sold the glass case instead.</summary>
    /// <param name="count">What it has brought.</param>
    [NotBuilt]
    public static void DisappearBySale(int count) { }

    /// <summary>Whether this is a good moment to offer it.</summary>
    [NotBuilt]
    public static bool ShouldDupe(MatchObjectDefinition kind) => false;

    /// <summary>Nobody wanted it.</summary>
    [NotBuilt]
    public static void DisappearByOvertime() { }

    [NotBuilt]
    public static void Initialize() { }

    /// <summary>Who has gained enough points is offered something again.</summary>
    [NotBuilt]
    public static void CheckScoreCountToUnlock(int delta) { }

    static void Listen() => GameActionHandler.OnCount += static (deed, count) => { if (deed == GameActionTypeID.Score) CheckScoreCountToUnlock(count); };
}
