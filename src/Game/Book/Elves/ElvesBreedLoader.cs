namespace Corvalis.Brambleton;

/// <summary>Reads the breeds of creatures.</summary>
public static class ElvesBreedLoader
{
    /// <summary>What is misspelt is reported, and costs no breed.</summary>
    public static IReadOnlyList<ElvesBreed> Load(params string[] filenames) =>
        [.. new ExcelTextDatabase(filenames).Rows.Select(ElvesBreed.Columns.Read).DistinctBy(static breed => breed.id)];
}
