namespace Corvalis.Brambleton;

/// <summary>Something that is used again and again, and told when.</summary>
public interface IPoolCacheObject
{
    void OnCacheInit();

    void OnCacheReuse();

    void OnCacheRecycle();
}
