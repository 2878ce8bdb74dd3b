namespace Corvalis.Brambleton;

/// <summary>Reads the breeds of creatures.</summary>
public static class ElvesBreedLoader
{
    /// <summary>What is misspelt is reported, and costs no breed.</summary>
    public static IReadOnlyList<ElvesBreed> Load(params string[] filenames) =>
        [.. ElvesBreed.Columns.ReadAll(filenames).DistinctBy(static breed => breed.id)];
}
