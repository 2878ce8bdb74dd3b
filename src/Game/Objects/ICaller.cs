namespace Corvalis.Brambleton;

/// <summary>A component of a board object that calls the player with words. Whatever comes later leaves it in sight.</summary>
public interface ICaller
{
    /// <summary>What it needs with its words, in units, from the middle of its lower edge; null while it says nothing.</summary>
    Vector2? Room { get; }
}
