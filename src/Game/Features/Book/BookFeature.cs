namespace Corvalis.Brambleton;

/// <summary>The book of all that was found, and of all breeds.</summary>
sealed class BookFeature() : Feature(order: 100)
{
    internal override IEnumerable<StartUpStep> GetSteps() =>
        [new("Breeds", LoadScriptID.LoadBreeds, static () => GameData.breeds = ElvesBreedLoader.Load("Breeds", "Breeds_Event", "Breeds_DemonIsland"))];

    protected override IEnumerable<string> Files => [QVSaveLoad.DRAGON_BOOK];

    protected internal override void OnEventOver(bool isFestival)
    {
        if (isFestival) Menu_ItemsDiscovered.ResetFestivalDiscoveryList();
        else Menu_ItemsDiscovered.ResetEventDiscoveryList();
    }
}
