namespace Corvalis.Brambleton;

/// <summary>Offers what came on top of a merge once more, in a glass case.</summary>
public sealed partial class QVProgressionDupeController : Singleton<QVProgressionDupeController>
{
    /// <param name="islandBuild">It was built on the island, not merged.</param>
    [NotBuilt]
    public static void CreateCase(DrawnObject mainNewObject, bool islandBuild) { }
}
