namespace Corvalis.Brambleton;

/// <summary>The little one's wardrobe.</summary>
public static class ClothesChangeManager
{
    /// <summary>Looks again at what there is, what the player has and what is worn.</summary>
    [NotBuilt]
    public static void ReloadClothesData() { }
}
