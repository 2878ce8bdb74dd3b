namespace Corvalis.Brambleton;

/// <summary>Particles of life come by the dozen, so they are used again.</summary>
public partial class DrawnObject : IPoolCacheObject
{
    /// <summary>It belongs to a pool.</summary>
    public bool IsUseCahce;

    [NotBuilt]
    public virtual void OnCacheInit() { }

    [NotBuilt]
    public virtual void OnCacheReuse() { }

    [NotBuilt]
    public virtual void OnCacheRecycle() { }
}
