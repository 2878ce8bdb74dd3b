namespace Corvalis.Brambleton;

/// <summary>Whether a loader wants another turn.</summary>
public enum DataLoadStateID
{
    MoreDataToLoad, AllDataLoaded,
}
