/*
 * Keeps track of who is at work on an object and how much can still be taken from it. Users and
 * harvesters are held in lists, attackers only as a number, and the Has properties are computed
 * from these at each call, so there is no flag to keep up to date. GetSaveDataObject copies the
 * harvest charges and the Constructible into the save, but neither the two lists nor the number of
 * attackers.
 */
namespace Corvalis.Brambleton;

/// <summary>What creatures do with it: harvest, build, break. Whoever wants to has to reserve it.</summary>
public partial class DrawnObject
{
    /// <summary>Who has reserved it, for whatever.</summary>
    public List<DrawnObject>? m_users;

    /// <summary>
    /// Starts as an empty list, unlike m_users, because HasHarvester reads its Count without a null
    /// check.
    /// </summary>
    public List<Monster> m_harvesters = [];
    public int m_harvestChargesLeft;

    /// <summary>-1: it can be harvested for ever, or not at all.</summary>
    public int m_startingHarvestCharges = -1;

    public Timer? m_harvestTimeoutTimer;
    public Component_Constructible? Constructible;
    public WorkableOn? WorkableComponent;
    /// <summary>
    /// Changed by the two Attackers methods below; it doesn't tell who is attacking.
    /// </summary>
    public int m_numDragonAttackers;

    public bool HasHarvester => m_harvesters.Count > 0;

    /// <summary>
    /// The pattern also fails on null, so a list that was never made counts as no users.
    /// </summary>
    public bool HasUsers => m_users is { Count: > 0 };

    public bool HasDragonAttackers => m_numDragonAttackers > 0;

    [NotBuilt]
    public bool AvailableForGeneralUse() => false;

    [NotBuilt]
    public bool HasActionsAvailable(AutonomyLevelID autonomy) => false;

    [NotBuilt]
    public bool Harvest_IsAvailable(AutonomyLevelID autonomy) => false;

    [NotBuilt]
    public bool HarvestSlotsAvailable(AutonomyLevelID autonomy) => false;

    [NotBuilt]
    public bool HarvestAvailableButFull(AutonomyLevelID autonomy) => false;

    [NotBuilt]
    public bool Build_IsAvailable() => false;

    [NotBuilt]
    public bool LeafBuildNeedActivate() => false;

    [NotBuilt]
    public bool WorkOnIsAvailable() => false;

    [NotBuilt]
    public bool EnemeyCanTargetForUse() => false;

    [NotBuilt]
    public bool InRangeToAttack(DrawnObject target) => false;

    [NotBuilt]
    public bool TryReserveForGeneralUse(DrawnObject reserver) => false;

    [NotBuilt]
    public bool TryReserveForBuild(DrawnObject reserver) => false;

    [NotBuilt]
    public bool TryReserveForLeafBuild(DrawnObject reserver) => false;

    [NotBuilt]
    public bool TryReserveForHarvest(Monster monster, AutonomyLevelID autonomy) => false;

    [NotBuilt]
    public void AddReserverToHarvestList(Monster monster, AutonomyLevelID autonomy) { }

    [NotBuilt]
    public void ReleaseFromUse(DrawnObject user) { }

    [NotBuilt]
    public void ReleaseFromHarvestReservation(Monster monster) { }

    [NotBuilt]
    public bool TryClaimForEnemyAction() => false;

    [NotBuilt]
    public void UnclaimByEnemy() { }

    /// <returns>What was harvested.</returns>
    [NotBuilt]
    public DrawnObject? Harvest() => null;

    [NotBuilt]
    public bool HarvestExhausted() => false;

    /// <summary>
    /// Each call needs exactly one Attackers_DragonFinishedAttacking later. With two attackers the
    /// count goes 0, 1, 2, and after one has finished it is 1, so HasDragonAttackers stays true
    /// until the second is done.
    /// </summary>
    public void Attackers_DragonStartedAttacking() => m_numDragonAttackers++;

    /// <summary>
    /// Nothing stops the count at zero: a call without a start makes it -1, and the next attacker
    /// would only bring it back to 0, with HasDragonAttackers still false.
    /// </summary>
    public void Attackers_DragonFinishedAttacking() => m_numDragonAttackers--;
}
