/*
 * Runs an enemy as a small state machine and keeps the shared list of those in the level.
 * MainInitialization adds an enemy to Enemies and DestroyDrawnObject takes it out, so counts and
 * searches over the list depend on both. OnUpdate looks at EnemyState: when the idle or spawn
 * timer has run out it asks ChooseAnAction for the next thing to do, and in the working states it
 * hands each frame to that state's own update method. Whoever places a new enemy calls SpawnInit,
 * which creates the timer that Spawning relies on.
 */
using static Corvalis.Brambleton.EnemyStateID;

namespace Corvalis.Brambleton;

/// <summary>Somebody who means no harm, but is catching: it strolls about, and now and then puts a patch of land to sleep. Creatures chase it away.</summary>
public partial class Enemy : Being
{
    const float k_wanderChanceIfOverDeadTiles = .8f;
    const float ChanceOfShout = .2f, ChanceOfLaugh = .33f;

    /// <summary>All of this place, in the order in which they came.</summary>
    public static List<Enemy> Enemies = [];

    Timer? m_spawnTimer;

    static RangeF k_spawnIdleTimeRange => new(4, 10); // seconds
    static RangeF k_scaleVariation => new(.8f, 1.2f);

    public EnemyStateID EnemyState { get; private set; }

    /// <summary>
    /// Null when Definition is of another kind, so readers bring a fallback, such as an idle time
    /// of 2 to 4 or an evil chance of 0.
    /// </summary>
    public EnemyDefinition? EnemyDef => Definition as EnemyDefinition;

    /// <summary>
    /// A killed enemy still counts until DestroyDrawnObject takes it off the list; EnemyDirector
    /// compares this number with the most that may be there at once.
    /// </summary>
    public static int GetNumLivingEnemies() => Enemies.Count;

    public static int CountNumInState(EnemyStateID state) => Enemies.Count(enemy => enemy.EnemyState == state);

    /// <summary>
    /// Null when nobody qualifies. Among equals the one that came first wins, since MinBy keeps the
    /// first smallest it meets.
    /// </summary>
    public static Enemy? GetEnemyWithLeastLife() =>
        Enemies.Where(static enemy => !enemy.Killed && enemy.IsInAKillableState()).MinBy(static enemy => enemy.HP);

    public static void TryForceAllEnemiesToIdle()
    {
        // Nothing called in this loop may add to or remove from Enemies, because a List that
        // changes during a foreach throws.
        foreach (var enemy in Enemies) enemy.SetToIdleIfInterruptible(allowForceDropOfItem: true, allowDestroyOfDroppedItem: false);
    }

    /// <summary>Those of the last place are gone.</summary>
    public static void Enemy_SceneChangeCleanup()
    {
        KillTile_ParticleCleanUp();
        Enemies.Clear();
    }

    public static void KillTile_ParticleCleanUp() =>
        ParticleManager.RemoveLoopedParticlesFrom("ParticleRoot_TileDeadeningInProgress", showErrorsIfParticlesNotThere: false);

    public override void MainInitialization()
    {
        if (m_initialized) return;
        base.MainInitialization();
        // Icons, drawn-only copies and those made for save data stop here, so they never get onto
        // the list through this method and don't count as living enemies.
        if (MatchState is MatchStateID.Icon or MatchStateID.DrawOnly or MatchStateID.ForSaveData || Game.CurrentLevel is null) return;
        m_idleTimer = new(EnemyDef?.IdleTimeRange ?? new(2, 4));
        Enemies.Add(this);
    }

    /// <summary>It has only just come, and looks about.</summary>
    public void SpawnInit() => (EnemyState, m_spawnTimer) = (Spawning, new(k_spawnIdleTimeRange));

    /// <summary>
    /// Only Idle and Wander can be broken off freely. DropItem needs the caller's leave and a drop
    /// that succeeds; in any other state nothing changes and the answer is false.
    /// </summary>
    public bool SetToIdleIfInterruptible(bool allowForceDropOfItem, bool allowDestroyOfDroppedItem)
    {
        bool isFree = EnemyState is EnemyStateID.Idle or Wander
            || (EnemyState == DropItem && allowForceDropOfItem && TryForceDropCarriedItem(allowDestroyOfDroppedItem));
        if (isFree) SetToIdle();
        return isFree;
    }

    public override void SetToIdle()
    {
        base.SetToIdle();
        EnemyState = EnemyStateID.Idle;
    }

    public override void SetToWander()
    {
        base.SetToWander();
        EnemyState = Wander;
    }

    public override void CarryAndDrop(DrawnObject carryObject)
    {
        // Set before the base call, so whatever that runs already finds the enemy in DropItem;
        // SetToIdle and SetToWander set theirs afterwards.
        EnemyState = DropItem;
        base.CarryAndDrop(carryObject);
    }

    /// <summary>The player sends somebody to chase it.</summary>
    public override void Tapped()
    {
        base.Tapped();
        if (BeingIsAttackable()) Monster.TrySendAttackerToTarget(this);
    }

    public override void DoubleTapped()
    {
        base.DoubleTapped();
        if (BeingIsAttackable()) Monster.TrySendAllAttackersToTarget(this);
    }

    /// <summary>Nobody sends it to work.</summary>
    public override void DroppedOnPotentialActionObject(DrawnObject? potentialTarget, bool showFeedbackTextIfAvailable = true) { }

    public override void DieFromNoHP()
    {
        // Only a death from lost HP is reported to the goals here; an enemy that is removed by
        // DestroyDrawnObject alone isn't.
        GoalManager.DevodavKilled();
        base.DieFromNoHP();
    }

    public override void DestroyDrawnObject(DeathReasonID deathReason)
    {
        LeaveOff();
        // Off the list before the base call, so that nothing run by it still finds this enemy
        // among the living.
        Enemies.Remove(this);
        base.DestroyDrawnObject(deathReason);
    }

    /// <summary>No two are of one size.</summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        // One draw goes into all three: a scale of 1 and a draw of .9 leave .9 as the scale, the
        // resting scale and the original one. Were only the scene object changed, a return to the
        // resting scale would undo the variation.
        m_restingScale = m_originalScale = SceneObject.Scale *= k_scaleVariation.Random();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // The timers below advance only past this line, so a pause holds up both idling and
        // spawning.
        if (MatchState != MatchStateID.Idle || IsIcon || Game.CurrentLevel is null || Game.IsSimulationPaused()) return;
        switch (EnemyState)
        {
            // The condition is evaluated only when the state matches, so the idle timer stands
            // still while the enemy does something else.
            case EnemyStateID.Idle when m_idleTimer.IsUpdateDone(Clock.FrameTime):
                ChooseAnAction();
                break;
            case Spawning when m_spawnTimer!.IsUpdateDone(Clock.FrameTime):
                if (Globals.Chance(ChanceOfShout)) Shouts.Shout(ShoutCategoryID.EnemyAppear, ShoutPrefabID.FloatingTextPro_ShoutRed, this);
                ChooseAnAction();
                break;
            case DropItem:
                BeingUpdate_DropItem();
                break;
            case Wander:
                BeingUpdate_Wander();
                break;
            case KillTile:
                Update_KillTile();
                break;
            case BreakSomething:
                Update_Break();
                break;
        }
    }

    /// <summary>At home it never does any harm.</summary>
    void ChooseAnAction()
    {
        // The order matters: TryEvilAction may already start something, so it comes last, after
        // the home check and the roll. With a chance of .3, about 3 in 10 choices get that far,
        // and a failed attempt still ends in a benign action.
        if (Game.InAHomeArea || !Globals.Chance(EnemyDef?.Chance_EvilAction ?? 0) || !TryEvilAction()) ChooseBenignAction();
    }

    void ChooseBenignAction()
    {
        // Over dead land it rests in about 1 of 5 cases and wanders in the other 4; anywhere else
        // it always wanders.
        if (IsOverDeadTile() && !Globals.Chance(k_wanderChanceIfOverDeadTiles)) SetToIdle();
        else SetToWander();
    }
}

/// <summary>What an enemy is about.</summary>
public enum EnemyStateID
{
    Idle,
    Spawning,
    DropItem,
    Wander,
    KillTile,
    StealSomething,
    BreakSomething,
}
