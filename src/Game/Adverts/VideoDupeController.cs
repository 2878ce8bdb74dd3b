namespace Corvalis.Brambleton;

/// <summary>Lets the player watch something to get a thing twice.</summary>
[Listens(nameof(Listen))]
public static partial class VideoDupeController
{
    /// <summary>He has sold the glass case instead.</summary>
    /// <param name="count">What it has brought.</param>
    [NotBuilt]
    public static void DisappearBySale(int count) { }

    [NotBuilt]
    public static void Initialize() { }

    /// <summary>Who has gained enough points is offered something again.</summary>
    [NotBuilt]
    public static void CheckScoreCountToUnlock(int delta) { }

    static void Listen() => GameActionHandler.OnCount += static (deed, count) => { if (deed == GameActionTypeID.Score) CheckScoreCountToUnlock(count); };
}
