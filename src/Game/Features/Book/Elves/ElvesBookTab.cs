namespace Corvalis.Brambleton.ElvesBook;

/// <summary>One breed of the book.</summary>
public sealed class ElvesBookTab(ElvesBreed breed, string? prefab)
{
    /// <summary>The template of its egg; none where its chain has none.</summary>
    public string? prefab { get; } = prefab;

    /// <summary>The player has had an egg or a creature of it.</summary>
    public bool isDiscovered { get; set; }

    /// <summary>He has opened its page.</summary>
    public bool isSeen { get; set; }

    public ElvesBreed breed { get; } = breed;

    public string breedId => breed.id;

    public RarityID rarity => breed.rarity;

    public int order => breed.sortOrder;

    public string breedName => ScriptLocalization.Get(breed.shortNameKey);
}
