namespace Corvalis.Brambleton;

/// <summary>Something that is used again and again instead of being made anew.</summary>
public interface IPoolCacheObject
{
    /// <summary>It was made, and waits.</summary>
    void OnCacheInit();

    /// <summary>Somebody gets it.</summary>
    void OnCacheReuse();

    /// <summary>It comes back, and waits again.</summary>
    void OnCacheRecycle();
}
