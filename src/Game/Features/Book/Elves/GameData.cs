namespace Corvalis.Brambleton;

/// <summary>The breeds of creatures, as the collection book tells them.</summary>
public static class GameData
{
    public static IReadOnlyList<ElvesBreed> breeds { get; set; } = [];

    /// <param name="chainKey">Of the chain that a breed's eggs and creatures make.</param>
    public static bool HasBreed(string chainKey) => breeds.Any(breed => breed.id == chainKey);
}
