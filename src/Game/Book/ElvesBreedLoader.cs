namespace Corvalis.Brambleton;

/// <summary>Reads the breeds of creatures.</summary>
public static partial class ElvesBreedLoader
{
    [NotBuilt]
    public static IReadOnlyList<ElvesBreed> Load(params string[] sheets) => [];
}
