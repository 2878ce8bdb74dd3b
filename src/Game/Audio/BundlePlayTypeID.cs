namespace Corvalis.Brambleton;

/// <summary>How a clip is picked from a bundle.</summary>
public enum BundlePlayTypeID
{
    Sequential,
    Random,
    BasedOnItemLevel,
}
