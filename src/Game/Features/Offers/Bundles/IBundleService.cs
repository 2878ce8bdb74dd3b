namespace Corvalis.Brambleton;

/// <summary>Knows the chests that are there for a while, and counts their time.</summary>
public interface IBundleService
{
    /// <returns>Null if there is none.</returns>
    BundleData? GetBundle(string id);

    /// <summary>One that runs already isn't begun anew.</summary>
    /// <param name="listen">Whether its end is marked even if nobody looks.</param>
    void StartBundleTimer(string id, bool listen);

    void StopBundleTimer(string id);

    /// <summary>It is paid: its time stands still, and its locks spring open.</summary>
    void MarkPurchased(string id);

    void CreateLootContentsFromBundle(BundleData bundle, DrawnObject chest);
}
