/*
 * Registers the save file "ChangeClothes" and how to make a new record for it.
 */
namespace Corvalis.Brambleton;

/// <summary>What the little one wears.</summary>
sealed class WardrobeFeature() : Feature(order: 900)
{
    protected override IEnumerable<(string Name, Func<SaveRecord> New)> Files => [("ChangeClothes", static () => new SaveData_ClothesData())];
}
