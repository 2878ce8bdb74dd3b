namespace Corvalis.Brambleton;

/// <summary>The book of all that was found, and of all breeds.</summary>
sealed class BookFeature() : Feature(order: 100)
{
    internal override IEnumerable<StartUpStep> GetSteps() =>
        [new("Breeds", LoadScriptID.LoadBreeds, static () => GameData.breeds = ElvesBreedLoader.Load("Breeds", "Breeds_Event", "Breeds_DemonIsland"))];

    protected override IEnumerable<(string Name, Func<SaveRecord> New)> Files => [(QVSaveLoad.DRAGON_BOOK, static () => new SaveData_ElvesBook())];

    protected internal override void OnEventOver(bool isFestival)
    {
        if (isFestival) Menu_ItemsDiscovered.ResetFestivalDiscoveryList();
        else Menu_ItemsDiscovered.ResetEventDiscoveryList();
    }
}
