namespace Corvalis.Brambleton;

/// <summary>Something that shows itself when the player has come home. Each waits until the one before it has closed.</summary>
/// <param name="Rank">Lower ones come first.</param>
/// <param name="IsDue">Asked again when its turn comes, which may be much later; not so what is earned.</param>
public sealed record Greeting(int Rank, Func<bool> IsDue, Action Show)
{
    /// <summary>It costs money, dew, or the time of a film. Such windows are rare, and never among the first.</summary>
    public bool HasPrice { get; init; }

    /// <summary>What the player has earned doesn't wait for another visit.</summary>
    public bool IsEarned { get; init; }
}
