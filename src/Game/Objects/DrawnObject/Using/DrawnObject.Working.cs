/*
 * Decides who may work on a board object and keeps the record of who does. The availability
 * questions rest on AvailableForGeneralUse; the TryReserve methods ask them again and, on success,
 * enter the caller in m_users, a harvester in m_harvesters as well. What was reserved is given
 * back with ReleaseFromUse, or for a harvest with ReleaseFromHarvestReservation, which clears both
 * lists. An enemy claims the object through its match state instead, and attacking dragons are
 * only counted.
 */
using static Corvalis.Brambleton.AutonomyLevelID;

namespace Corvalis.Brambleton;

/// <summary>What creatures do with it: harvest, build, break. Whoever wants to has to reserve it.</summary>
public partial class DrawnObject
{
    /// <summary>Who has reserved it, for whatever.</summary>
    public List<DrawnObject>? m_users;

    public List<Monster> m_harvesters = [];
    public Component_Constructible? Constructible;
    public WorkableOn? WorkableComponent;
    public int m_numDragonAttackers;

    public bool HasHarvester => m_harvesters.Count > 0;

    public bool HasUsers => m_users is { Count: > 0 };

    public bool HasDragonAttackers => m_numDragonAttackers > 0;

    /// <summary>
    /// Each harvester already there stands for one charge: with 3 left, 2 harvesters leave one
    /// over, 3 leave none.
    /// </summary>
    bool IsAHarvestLeft => !Definition.HarvestIsExhaustible || m_harvesters.Count < m_harvestChargesLeft;

    /// <summary>Whether it stands there awake, and nobody has other plans with it.</summary>
    public bool AvailableForGeneralUse() => Idle && !Dead && !InFog;

    public bool EnemeyCanTargetForUse() => AvailableForGeneralUse();

    /// <param name="autonomy">Whose idea it would be: the player may push others out of the way.</param>
    public bool HasActionsAvailable(AutonomyLevelID autonomy) =>
        Definition is { } kind
        && ((kind.DragonBreakable && AvailableForGeneralUse()) || Harvest_IsAvailable(autonomy) || Build_IsAvailable() || LeafBuildNeedActivate());

    public bool Harvest_IsAvailable(AutonomyLevelID autonomy) =>
        IsRipeFor(autonomy) && HarvestSlotsAvailable(autonomy) && IsAHarvestLeft;

    /// <summary>
    /// When it is full, the player still gets a yes if some harvester came by himself. Whether that
    /// one can be interrupted only shows in TrySendAHarvesterAway, so the reservation may fail
    /// after all.
    /// </summary>
    public bool HarvestSlotsAvailable(AutonomyLevelID autonomy) =>
        m_harvesters.Count < Definition.MaxConcurrentHarvesters
        || (autonomy == UserDirected && m_harvesters.Exists(static it => it.AutonomyLevel == Autonomous));

    /// <summary>Whether there would be something to harvest, if there were room for one more.</summary>
    public bool HarvestAvailableButFull(AutonomyLevelID autonomy) =>
        IsRipeFor(autonomy) && m_harvesters.Count >= Definition.MaxConcurrentHarvesters
        && (autonomy == UserDirected ? !Definition.HarvestIsExhaustible || HasHarvester || m_harvestChargesLeft > 0 : IsAHarvestLeft);

    public bool Build_IsAvailable() => Constructible && AvailableForGeneralUse();

    public bool LeafBuildNeedActivate() => Site && Site.needActivate && AvailableForGeneralUse();

    public bool WorkOnIsAvailable() => WorkableComponent && AvailableForGeneralUse();

    /// <summary>So near, in width and in height, that it would begin a fight.</summary>
    public bool InRangeToAttack(DrawnObject target)
    {
        // The range is the attacker's own and spans a square: with 2, a target 1.9 away both ways
        // is near enough, one exactly 2 away in either is not.
        float range = Definition.AttackInitiationRange;
        return MathF.Abs(target.X - X) < range && MathF.Abs(target.Y - Y) < range;
    }

    /// <summary>
    /// Sets no limit and accepts the same reserver twice; a release takes out one entry, so each
    /// success needs its own.
    /// </summary>
    public bool TryReserveForGeneralUse(DrawnObject reserver)
    {
        if (!AvailableForGeneralUse()) return false;
        (m_users ??= []).Add(reserver);
        return true;
    }

    public bool TryReserveForBuild(DrawnObject reserver) => Build_IsAvailable() && TryReserveForGeneralUse(reserver);

    /// <summary>
    /// Counts all users, whatever they came for. While m_users is null the comparison is false, so
    /// the first one gets in.
    /// </summary>
    public bool TryReserveForLeafBuild(DrawnObject reserver) =>
        LeafBuildNeedActivate() && !(m_users?.Count >= Definition.MaxConcurrentHarvesters) && TryReserveForGeneralUse(reserver);

    public bool TryReserveForHarvest(Monster monster, AutonomyLevelID autonomy)
    {
        if (!Harvest_IsAvailable(autonomy)) return false;
        AddReserverToHarvestList(monster, autonomy);
        // The list has to be checked, because nobody may have made way. If the general reservation
        // fails, the harvester is taken out again, so that no slot stays occupied.
        if (m_harvesters.Contains(monster) && TryReserveForGeneralUse(monster)) return true;
        m_harvesters.Remove(monster);
        return false;
    }

    /// <summary>Whom the player sends takes the place of somebody who came by himself.</summary>
    public void AddReserverToHarvestList(Monster monster, AutonomyLevelID autonomy)
    {
        bool isFull = m_harvesters.Count >= Definition.MaxConcurrentHarvesters;
        // The order matters: TrySendAHarvesterAway really interrupts somebody, so it runs only
        // when there is no room and the player is asking.
        if (!isFull || (autonomy == UserDirected && TrySendAHarvesterAway())) m_harvesters.Add(monster);
        else EngineLog.Error($"Trying to add {monster} to reservation list m_harvesters of {this}, but nobody there makes way.");
    }

    public void ReleaseFromUse(DrawnObject user)
    {
        // Also true when m_users was never made.
        if (m_users?.Remove(user) != true)
            EngineLog.Error($"Trying to remove a user from an object that isn't using it. Object: {Name}. User: {user.Name}");
    }

    public void ReleaseFromHarvestReservation(Monster monster)
    {
        m_harvesters.Remove(monster);
        ReleaseFromUse(monster);
    }

    /// <summary>
    /// Those in m_users neither prevent the claim nor are removed by it.
    /// </summary>
    public bool TryClaimForEnemyAction()
    {
        if (!AvailableForGeneralUse()) return false;
        SetMatchState(MatchStateID.ReservedByEnemy);
        return true;
    }

    /// <summary>
    /// Sets the state without looking at the present one, so it belongs only after a claim that
    /// succeeded.
    /// </summary>
    public void UnclaimByEnemy() => SetMatchState(MatchStateID.Idle);

    /// <summary>
    /// Needs exactly one Attackers_DragonFinishedAttacking later, or HasDragonAttackers answers
    /// wrongly from then on.
    /// </summary>
    public void Attackers_DragonStartedAttacking() => m_numDragonAttackers++;

    public void Attackers_DragonFinishedAttacking() => m_numDragonAttackers--;

    /// <summary>Whether it can be harvested at all just now, whoever else is about to.</summary>
    bool IsRipeFor(AutonomyLevelID autonomy) =>
        Definition.HarvestLoot is not null && m_harvestTimeoutTimer is not { Going: true } && AvailableForGeneralUse()
        && (autonomy == UserDirected || MayBeHarvestedUnasked());

    /// <summary>
    /// Binds only creatures acting by themselves; IsRipeFor skips it for the player.
    /// </summary>
    bool MayBeHarvestedUnasked() =>
        !(Definition.HarvestRequiresDeadLand && !Board.Instance.HasDeadCells)
        && !(Definition.PreventHomeAutonomyHarvest && (Game.InAHomeArea || Game.InAnEventArea));

    bool TrySendAHarvesterAway()
    {
        // Returns right after the first success: the list may have changed by then, and going on
        // through it would throw.
        foreach (var harvester in m_harvesters)
            if (harvester.AutonomyLevel == Autonomous && harvester.SetToIdleIfInterruptible(allowForceDropOfItem: false)) return true;
        return false;
    }
}
