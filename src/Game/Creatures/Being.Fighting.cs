/*
 * Picks a spot beside the target, brings the being there and holds it there while it fights. The
 * spot is kept as an offset, so it travels with the target. Choosing it comes first, then walking
 * up to it, then arrival and attack; the substate records which of these is under way.
 * m_actionTarget must be set before any of the movement methods runs.
 */
using static Corvalis.Brambleton.BeingSubstate_InBattleID;

namespace Corvalis.Brambleton;

/// <summary>It keeps its distance from whom it fights with.</summary>
public partial class Being
{
    const float k_attackPositionYRangeOfX = .33f;
    const float k_attackPositionTolerance = .5f;

    Vector2 m_attackPositionOffsetFromTarget = new(-2, 0);

    public BeingSubstate_InBattleID BeingSubstate_InBattleState { get; protected set; }

    /// <summary>To the left or right of the target, and not much above or below it.</summary>
    public void ChooseDesiredAttackPosition()
    {
        // Without a range the offset stays as it was, at first two units to the left.
        if (Definition.AttackDistanceRange is not { } range)
        {
            EngineLog.Error($"Being does not have an attack range specified in data: {GetPrefabName()}");
            return;
        }
        // Height is bounded by distance: an x of 3 allows a y of at most .99, so the being stands
        // beside its target at a shallow angle.
        float x = range.Random(), y = Globals.Random(0, k_attackPositionYRangeOfX * x);
        var offset = new Vector2(Globals.RandomSignFlip(x), Globals.RandomSignFlip(y));
        m_attackPositionOffsetFromTarget = Board.Instance.InBounds_WorldSpace(offset) ? offset : offset with { X = -offset.X };
    }

    public void BeingUpdate_Attack_GetIntoPosition(float speed)
    {
        var goal = m_actionTarget!.Position2D + m_attackPositionOffsetFromTarget;
        if (Vector2.Distance(Position2D, goal) < k_attackPositionTolerance) BeingSubstate_InBattleState = JustArrivedAtTarget;
        else MoveRootTowardAtSpeed(goal, speed);
    }

    public void BeingUpdate_Attack_JustArrivedAtTarget() => BeingSubstate_InBattleState = Attacking;

    public void BeingUpdate_Attack_Attacking(float maxSpeed) => MaintainAttackPosition(maxSpeed);

    public void MaintainAttackPosition(float maxSpeed) =>
        MoveRootToward_WithRubberBand(m_actionTarget!.Position2D + m_attackPositionOffsetFromTarget, ratioPerFrame: .5f, maxSpeed);
}

/// <summary>How far it has got in a fight.</summary>
public enum BeingSubstate_InBattleID
{
    NONE,
    GetIntoPosition,
    JustArrivedAtTarget,
    Attacking,
}
