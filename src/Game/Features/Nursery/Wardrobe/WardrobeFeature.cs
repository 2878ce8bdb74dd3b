/*
 * Ties the clothes to the saved game: it tells how a new record is made, calls Forget once a save
 * is loaded, and yields the record only when GetClothesSaveData has one.
 */
using static Corvalis.Brambleton.ClothesChangeManager;

namespace Corvalis.Brambleton;

/// <summary>What the little one wears.</summary>
sealed class WardrobeFeature() : Feature(order: 900)
{
    protected override IEnumerable<(string Name, Func<SaveRecord> New)> Files => [(SavedFile, static () => new SaveData_ClothesData())];

    protected internal override void OnLoaded(SaveData_PlayerData? saved) => Forget();

    protected override IEnumerable<(string File, SaveRecord Record)> GetRecords() => GetClothesSaveData() is { } clothes ? [(SavedFile, clothes)] : [];
}
