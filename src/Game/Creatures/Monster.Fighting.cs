using static Corvalis.Brambleton.BeingSubstate_InBattleID;

namespace Corvalis.Brambleton;

/// <summary>It drives off whoever comes near, and breaks what is in the way.</summary>
public partial class Monster
{
    /// <summary>Whom it has told that it attacks him, so that he can be told the end of it.</summary>
    DrawnObject? _attacked;

    public Enemy? EnemyTarget => m_actionTarget as Enemy;

    public void InitiateAttackOn(DrawnObject target)
    {
        SetFlipTarget(target);
        (MonsterState, BeingSubstate_InBattleState, m_actionTarget) = (MonsterStateID.Attack, GetIntoPosition, target);
        if (m_projectileLauncher) m_projectileLauncher.StartShootingAt(target);
        ChooseDesiredAttackPosition();
    }

    public void StopAttacking()
    {
        if (_attacked) _attacked.Attackers_DragonFinishedAttacking();
        _attacked = null;
        ClearFlipTarget();
        if (m_projectileLauncher && m_actionTarget) m_projectileLauncher.StopShootingAt(m_actionTarget);
    }

    void MonsterUpdate_Attack()
    {
        if (BadActionTarget())
        {
            StopAttacking();
            SetToIdle();
            return;
        }
        TurnToWhoeverComes();
        float speed = MonsterDef?.FastSpeed ?? 0;
        switch (BeingSubstate_InBattleState)
        {
            case GetIntoPosition:
                BeingUpdate_Attack_GetIntoPosition(speed);
                break;
            case JustArrivedAtTarget:
                _attacked = m_actionTarget;
                _attacked!.Attackers_DragonStartedAttacking();
                BeingUpdate_Attack_JustArrivedAtTarget();
                break;
            case Attacking:
                BeingUpdate_Attack_Attacking(speed);
                break;
        }
    }

    /// <summary>What it breaks of its own accord can wait. What the player has sent it to can't.</summary>
    void TurnToWhoeverComes()
    {
        if (AutonomyLevel != AutonomyLevelID.Autonomous || m_actionTarget!.IsAnEnemy) return;
        var enemy = GetClosestTarget(Enemy.Enemies);
        if (!enemy) return;
        StopAttacking();
        InitiateAttackOn(enemy);
    }

    /// <summary>Things to break are only worth it when there is nobody to fight.</summary>
    bool TryAttackSomebody()
    {
        if (Definition.AttackInitiationRange <= 0) return false;
        var target = GetClosestTarget(Enemy.Enemies);
        if (!target) target = GetClosestTarget(LivingDragonBreakables);
        if (!target) return false;
        InitiateAttackOn(target);
        return true;
    }

    DrawnObject? GetClosestTarget<T>(List<T> candidates) where T : DrawnObject
    {
        DrawnObject? closest = null;
        float least = float.MaxValue;
        foreach (var candidate in candidates)
        {
            float distance = Vector2.DistanceSquared(candidate.Position2D, Position2D);
            if (distance < least && CanAutonomouslyAttack(candidate)) (closest, least) = (candidate, distance);
        }
        return closest;
    }

    bool CanAutonomouslyAttack(DrawnObject target) =>
        (target.IsAnEnemy ? target.BeingIsAttackable() : target.AvailableForGeneralUse()) && InRangeToAttack(target);
}
