/*
 * Walks a sleeping object through the states of NeighborHealStateID, at most one step in each
 * OnUpdate. In NotStarted it counts the sleepers next to it; when there are fewer, it heals
 * itself, waits, plays a pulse, heals its neighbours and dies. CustomCalls can push it along from
 * outside: NeighborWasHealed starts the wait, and Tapped skips it. Both waits share m_delayTimer,
 * first at its initial 10, then at SecondsOfPulse.
 */
using static Corvalis.Brambleton.NeighborHealStateID;

namespace Corvalis.Brambleton;

enum NeighborHealStateID { NotStarted, CountDownBeforeVFX, PlayVFX, CountDownToHeal, Done }

/// <summary>Sleeps until a neighbour wakes; then it wakes all of them, and has done what it was there for.</summary>
public sealed class Component_NeighborHealer : Component
{
    const float SecondsOfPulse = .75f;

    readonly Timer m_delayTimer = new(10);
    readonly Timer NeighborCheckTime = new(2);
    DrawnObject m_drawnObject = null!;
    NeighborHealStateID m_state;
    int NeighborDeadObjNum;

    public bool IsSelfHealed => !m_drawnObject.Dead;

    public void Tapped()
    {
        // Once the pulse is due or has played, further taps change nothing, so they can't start it
        // again.
        if (m_state is NotStarted or CountDownBeforeVFX) m_state = PlayVFX;
    }

    public void NeighborWasHealed()
    {
        // An object that is awake keeps the state it has, so news that comes late doesn't send it
        // back to the countdown.
        if (m_drawnObject.IsDying || IsSelfHealed) return;
        HealSelf();
        m_state = CountDownBeforeVFX;
    }

    protected override void OnCreated() => m_drawnObject = SceneObject.Get<DrawnObject>()!;

    protected override void OnStarted()
    {
        // One that is awake from the start has no waking to wait for and begins with the
        // countdown.
        if (m_drawnObject.IsIcon) IsOn = false;
        else if (IsSelfHealed) m_state = CountDownBeforeVFX;
    }

    protected override void OnUpdate()
    {
        if (Game.IsSimulationPaused() || m_drawnObject.IsDying) return;
        if (m_state == NotStarted && NeighborCheckTime.IsUpdateDone(Clock.FrameTime)) CheckNeighborDeadObjNum();
        else if (m_state == CountDownBeforeVFX && m_delayTimer.IsUpdateDone(Clock.FrameTime)) m_state = PlayVFX;
        else if (m_state == PlayVFX) Pulse();
        else if (m_state == CountDownToHeal && m_delayTimer.IsUpdateDone(Clock.FrameTime)) HealNeighbors();
    }

    /// <summary>Fewer sleepers beside it than before: one of them has woken.</summary>
    void CheckNeighborDeadObjNum()
    {
        NeighborCheckTime.Reset();
        int sleepers = m_drawnObject.m_metaCell is { Area: 1, Anchor: var cell } ? cell.Neighbors.Count(static it => it.Dead && it.Occupied) : 0;
        // The first count is compared with 0 and so only sets the mark. If it finds 3 and the next
        // one 2, then 2 < 3 starts the countdown; a rise to 4 only moves the mark.
        if (sleepers < NeighborDeadObjNum)
        {
            if (!IsSelfHealed) HealSelf();
            m_state = CountDownBeforeVFX;
        }
        NeighborDeadObjNum = sleepers;
    }

    void HealSelf()
    {
        if (m_drawnObject.m_metaCell is not { } block) EngineLog.Error($"Neighbor Healer had a null meta cell. {m_drawnObject}");
        else if (block.Area != 1)
            EngineLog.Error($"Neighbor Healer had a meta cell with area not 1. This case is not handled yet. {m_drawnObject}, {block}");
        else block.Anchor.TryInstantHeal();
    }

    void Pulse()
    {
        EffectRenderer.Play("ParticleRoot_NeighborHealPulse", m_drawnObject.Position2D);
        m_drawnObject.PlaySound(static audio => audio.SFX_ActivateNeighborHealerWoosh);
        m_delayTimer.Set(SecondsOfPulse);
        m_state = CountDownToHeal;
    }

    void HealNeighbors()
    {
        m_state = Done;
        // The cell is asked before the object starts to die. Without a cell the answer counts as
        // false: the object still dies, but without the sound.
        bool hasWoken = m_drawnObject.m_metaCell?.Anchor.TryInfiniteHealNeighbors() == true;
        m_drawnObject.TrySetToSetToDying(DeathReasonID.PurposeFulfilled);
        if (hasWoken) m_drawnObject.PlaySound(static audio => audio.SFX_ActivateNeighborHealer);
    }
}
