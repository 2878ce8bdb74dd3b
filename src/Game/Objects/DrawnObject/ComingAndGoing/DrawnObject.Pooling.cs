namespace Corvalis.Brambleton;

/// <summary>Sunbeams are used again. While one waits, it is inactive, and on no list.</summary>
public partial class DrawnObject : IPoolCacheObject
{
    public bool IsUseCahce;

    void IPoolCacheObject.OnCacheInit()
    {
        IsUseCahce = true;
        m_root.Active = false;
    }

    /// <summary>The first time, it is initialised as all others are.</summary>
    void IPoolCacheObject.OnCacheReuse()
    {
        bool isNew = m_guid == k_NO_GUID;
        m_initialized = m_didFirstIdleUpdate = LoadedFromSave = m_destroyedProperly = m_destroyedImmediately = false;
        m_deathReason = DeathReasonID.None;
        _matchState = MatchStateID.Idle;
        SceneObject.Scale = m_restingScale = m_originalScale; // the last time, it may have been a large one
        m_root.Active = IsOn = true;
        if (!isNew) MainInitialization();
    }

    /// <summary>Until somebody needs it again, it counts as dead.</summary>
    void IPoolCacheObject.OnCacheRecycle()
    {
        OrrinTween.StopTweensOn(this);
        _matchState = MatchStateID.Death;
        m_destroyedProperly = true;
        m_root.Active = false;
    }
}
