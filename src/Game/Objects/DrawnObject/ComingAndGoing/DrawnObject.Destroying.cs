using static Corvalis.Brambleton.DeathReasonID;

namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    public DeathReasonID m_deathReason;

    /// <summary>Went the right way. What the engine destroys without it is reported.</summary>
    public bool m_destroyedProperly;

    public bool m_onDestroyCalled;

    /// <summary>It goes without an event, and nobody complains about what it leaves behind.</summary>
    public bool m_destroyedImmediately;

    public bool didDestroyComponent;

    public void DestroyDrawnObject() => DestroyDrawnObject(m_deathReason);

    public virtual void DestroyDrawnObject(DeathReasonID deathReason)
    {
        if (m_destroyedProperly) return;
        m_destroyedImmediately |= !m_initialized;
        m_deathReason = deathReason;
        if (DEBUG.PrintObjectDestruction) DEBUG.Log($"Destroying: {Definition?.PrefabName} [GUID: {m_guid}] (Reason: {deathReason})");
        if (!m_destroyedImmediately) OnObjectDestroy?.Invoke(this);
        if (m_initialized) ReduceDragonPower();
        if (_matchState == MatchStateID.ReservedForMatch && m_matchTarget) m_matchTarget.ClearMatchPartners(); // it looks around again when it lands
        if (_matchState == MatchStateID.Matching && deathReason is not (SlaveMatched or MasterMatched) && m_matchTarget) m_matchTarget.CallOffMerge(this);
        SetMatchState(MatchStateID.Death);
        if (!IsIcon) ListedDefinition?.Event_DestroyedFunction?.Invoke(this, deathReason);
        LeaveBoard();
        if (m_initialized) RemoveFromCategoryLists();
        if (m_initialized && !IsIcon) GoalManager.ObjectGone(this);
        OrrinTween.StopTweensOn(this);
        m_destroyedProperly = true;
        if (!m_onDestroyCalled) RemoveFromScene();
    }

    public void DestroyDrawnObject_Immediate() => DestroyDrawnObject_Immediate(m_deathReason);

    public void DestroyDrawnObject_Immediate(DeathReasonID deathReason)
    {
        m_destroyedImmediately = true;
        DestroyDrawnObject(deathReason);
    }

    /// <summary>Leaves the picture standing, but it is no board object any more.</summary>
    public void DestroyComponent()
    {
        didDestroyComponent = true;
        IsOn = false;
    }

    public void CleanUpProjectiles()
    {
        if (m_projectileLauncher) m_projectileLauncher.StopShooting();
    }

    /// <summary>Whatever takes an object away has to call <see cref="DestroyDrawnObject()"/>; only a change of place takes all at once, the board first.</summary>
    protected override void OnDestroyed()
    {
        if (Definition is null || didDestroyComponent) return;
        m_onDestroyCalled = true;
        if (Board.Exists && m_destroyedProperly && !IsIcon) Feature.Tell(it => it.OnGone(this));
        if (!Board.Exists || m_destroyedProperly || !m_initialized || IsIcon) return;
        EngineLog.Error(
            $"DrawnObject has been destroyed, but somehow DestroyDrawnObject() was never called on it: {Definition.PrefabName} {m_guid}");
        RemoveFromCategoryLists();
    }

    /// <summary>Gives back all that it holds, and takes along all that hangs on it.</summary>
    void LeaveBoard()
    {
        if (s_dropTargetMostRecentTarget == this) HideDropTargetHighlightAndInfo();
        RemoveGreenArrow();
        CleanUpProjectiles();
        if (Equals(m_targetMetaCell, m_metaCell)) m_targetMetaCell = null;
        VacateMetaCell();
        ClearMatchPartners();
        bool hasMarkedOthers = m_highlight && m_selected && Definition.Matchable && m_deathReason is not (None or Error or SoldOrTrashed);
        RemoveHighlight(removeOther: hasMarkedOthers);
        DetachProgressBar();
    }

    void RemoveFromScene()
    {
        if (IsUseCahce) UPoolCache.Instance.PushLifeParticle(this);
        else if (m_spawnReplaceEffect) ShrinkAway();
        else m_root.Destroy();
    }
}
