namespace Corvalis.Brambleton;

/// <summary>All breeds of creatures.</summary>
public static class GameData
{
    public static IReadOnlyList<ElvesBreed> breeds { get; set; } = [];

    /// <param name="chainKey">Of the chain that a breed's eggs and creatures make.</param>
    public static bool HasBreed(string chainKey) => breeds.Any(breed => breed.id == chainKey);
}
