using static Corvalis.Brambleton.MatchStateID;

namespace Corvalis.Brambleton;

/// <summary>Its work in each frame. Hundreds of objects rest on a board, and none of them costs anything.</summary>
public partial class DrawnObject
{
    bool m_didFirstIdleUpdate;

    public virtual void WakeUp() => IsOn = true;

    public virtual void Sleep() => IsOn = false;

    public virtual bool HasActiveTimers() =>
        m_deathTimer is { Going: true } || m_tapRechargeTimer is { Going: true }
        || m_autoTapTimer is { Going: true } || m_harvestTimeoutTimer is { Going: true };

    protected override void OnUpdate()
    {
        if (Game.IsFlyDragonToUnFog || Game.CurrentLevel is null || (UIManager.IsPacking && Game.IsSimulationPaused())) return;
        UpdateState();
        if (_matchState is MatchStateID.Icon or DrawOnly) return;
        UpdateLifetimeAndTimers();
        RefreshSigns();
    }

    /// <summary>Runs when everybody has moved.</summary>
    protected override void OnLateUpdate()
    {
        if (_matchState is MatchStateID.Icon or DrawOnly) return;
        UpdateZ();
        LastPosition = m_root.Position;
    }

    /// <summary>Works out anew what hangs over it. That happens while it is awake; whoever changes something has to wake it.</summary>
    protected virtual void RefreshSigns() => Game.Place.RefreshSigns(this);

    void UpdateState()
    {
        switch (_matchState)
        {
            case MatchStateID.Idle:
                Update_FirstIdle();
                break;
            case PostSwoopStillSelected or MatchStateID.Icon:
                SleepIfNothingIsLeftToDo();
                break;
            case SwoopingToCell:
                Update_SwoopToCell();
                break;
            case SwoopingToOffGridLocation:
                Update_SwoopToOffGridLocation();
                break;
            case Matching:
                Update_Matching();
                break;
            case FlyingToUI:
                Update_FlyingToUI();
                break;
            case FlyingToWorld:
                Update_FlyingToWorld();
                break;
            case Sorting:
                UpdateSorting();
                break;
            case Dying:
                UpdateDying();
                break;
        }
    }

    /// <summary>In its first moment at rest it may complete a merge.</summary>
    void Update_FirstIdle()
    {
        if (m_didFirstIdleUpdate)
        {
            SleepIfNothingIsLeftToDo();
            return;
        }
        m_didFirstIdleUpdate = true;
        UpdateZ(forceUpdate: true);
        TryChainReactionMatch();
    }

    /// <summary>What the player holds stays awake, else its depth would lag behind.</summary>
    void SleepIfNothingIsLeftToDo()
    {
        if (!m_selected && !HasActiveTimers()) Sleep();
    }

    void UpdateLifetimeAndTimers()
    {
        if (IsTemporary) return;
        m_harvestTimeoutTimer?.Update(Clock.FrameTime);
        if (m_autoTapTimer is not null && m_autoTapTimer.IsUpdateDone(Clock.FrameTime) && Idle) TapByItself(m_autoTapTimer);
        if (m_tapRechargeTimer is not null && m_tapRechargeTimer.IsUpdateDone(Clock.FrameTime))
        {
            TryReplenishTap();
            m_tapRechargeTimer.Reset();
        }
        if (m_deathTimer is not null && Definition.DiesAfterTimeout && CanLoseLifetimeRightNow() && m_deathTimer.IsUpdateDone(Clock.FrameTime))
            TrySetToSetToDying(DeathReasonID.LifeTimedOut);
    }

    void TapByItself(Timer timer)
    {
        TriggerTapBehavior();
        if (m_tapsLeft < 1) m_autoTapTimer = null;
        else timer.Reset();
    }
}
