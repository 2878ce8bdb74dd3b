/*
 * Runs each creature as a state machine. Every frame OnUpdate counts down limitless energy and, if
 * CanAct allows, MonsterUpdate calls the step that belongs to MonsterState. An idle creature waits
 * for its timer and then lets ChooseAnAutonomousAction try things in a fixed order: what is
 * awaited, attack, bed, rest, work, and at last wandering or staying put. Whoever takes a creature
 * off its work calls LeaveWork before SetToIdle, because LeaveWork goes by the state that
 * SetToIdle overwrites.
 */
using static Corvalis.Brambleton.MonsterStateID;

namespace Corvalis.Brambleton;

/// <summary>What it is about, and what it thinks of next.</summary>
public partial class Monster
{
    const float k_wanderChanceIfOverDeadTiles = .2f;
    const float k_relaxChanceWhenBoardTooFullOfMonsters = .33f;
    const float k_buildChanceForNonBuilder = .3f;

    /// <summary>A lesson wants them to sit still, and nobody moves at all.</summary>
    public static bool PausedByGuide;

    /// <summary>A lesson wants them to begin nothing.</summary>
    public static bool PauseMonsterUpdateByGuide;

    /// <summary>Whether creatures do anything of their own accord.</summary>
    public static bool Cheat_AllAutonomyOn { get; set; } = true;

    public static bool IsMonsterUpdatePaused => PauseMonsterUpdateByGuide;

    public MonsterStateID MonsterState { get; internal set; }

    /// <summary>On its way into a house, or in it.</summary>
    public bool InAHome => MonsterState is MonsterStateID.Sleep or Relax;

    /// <summary>
    /// PauseMonsterUpdateByGuide isn't asked here but in Update_Idle, so under it work already
    /// begun goes on, while PausedByGuide stops every state.
    /// </summary>
    bool CanAct =>
        MatchState == MatchStateID.Idle && !PausedByGuide && !Game.IsFlyDragonToUnFog && Game.CurrentLevel is not null
        && !UIManager.IsPacking && !Game.IsSimulationPaused();

    public static void SetPausedFromGuide(bool pause) => PausedByGuide = pause;

    public static void PauseMonsterUpdateFromGuide(bool pause) => PauseMonsterUpdateByGuide = pause;

    public override void SetToIdle()
    {
        base.SetToIdle();
        (MonsterState, AutonomyLevel) = (MonsterStateID.Idle, AutonomyLevelID.Autonomous);
    }

    public override void SetToWander()
    {
        base.SetToWander();
        MonsterState = Wander;
        Say("Murmur");
    }

    /// <summary>Takes it off whatever it does; who is on the way to bed isn't disturbed.</summary>
    /// <param name="allowForceDropOfItem">Whether it may put down at once what it carries.</param>
    public bool SetToIdleIfInterruptible(bool allowForceDropOfItem)
    {
        // The forced drop really puts the thing down, so it stands last and is tried just when the
        // state is DropItem and the caller allows it. If it isn't allowed or fails, the creature
        // goes on carrying and the answer is false.
        if (InAHome || (MonsterState == DropItem && !(allowForceDropOfItem && TryForceDropCarriedItem(destroyObjectIfNoRoom: false)))) return false;
        LeaveWork();
        SetToIdle();
        return true;
    }

    public static void Save_TryForceAllMonstersToIdle()
    {
        // The answers don't matter here: whoever is in a house or carries something keeps its
        // state.
        foreach (var creature in Monsters) creature.SetToIdleIfInterruptible(allowForceDropOfItem: false);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        UpdateLimitlessEnergy();
        if (CanAct) MonsterUpdate();
    }

    void MonsterUpdate()
    {
        // In a friend's camp a creature in any other state stands still, as its step isn't run.
        if (Game.GameState == GameStateID.InFriendCamp && MonsterState is not (MonsterStateID.Idle or Wander)) return;
        switch (MonsterState)
        {
            case MonsterStateID.Idle:
                Update_Idle();
                break;
            case Attack:
                MonsterUpdate_Attack();
                break;
            case MonsterStateID.Harvest:
                MonsterUpdate_Harvest();
                break;
            case Build:
                MonsterUpdate_Build();
                break;
            case WorkOn:
                MonsterUpdate_WorkOn();
                break;
            case DropItem:
                BeingUpdate_DropItem(_dropOnFullBoard);
                break;
            case Wander:
                HideFloatingTips();
                BeingUpdate_Wander();
                break;
            case MonsterStateID.Sleep or Relax:
                MonsterUpdate_SleepOrRelax();
                break;
        }
    }

    void Update_Idle()
    {
        if (PauseMonsterUpdateByGuide || !Cheat_AllAutonomyOn) return;
        m_idleTimer.Update(Clock.FrameTime);
        // The timer is fed even while the creature is selected, highlighted or held; that merely
        // puts off the choice.
        if (m_idleTimer.Done && !m_selected && !Highlighted && !IsHeldByOthers) ChooseAnAutonomousAction();
    }

    void ChooseAnAutonomousAction()
    {
        if (Game.GameState == GameStateID.InFriendCamp)
        {
            PickFillerAction();
            return;
        }
        // Stands before the question of tiredness, so a creature without actions left still gets
        // to these.
        if (TryBeginAwaited() || TryAttackSomebody()) return;
        if (Game.InAHomeArea)
        {
            bool isTired = m_workCapacityLeft < 1 || DEBUG.ForceAllMonstersToSleep;
            // Without a house there is nowhere to sleep, so a tired creature goes on to look for
            // work. With one it gets no work: it goes to bed, or fills the time until its turn
            // comes.
            if (isTired && ExistHome())
            {
                if (!TryGoToBedInTurn()) PickFillerAction();
                return;
            }
            // On a board that is too full, about one choice in three is for rest. If no rest can
            // be had, it looks for work after all.
            bool wantsRest = DEBUG.ForceAllMonstersToRelax || (IsBoardTooFullOfActiveMonsters() && Globals.Chance(k_relaxChanceWhenBoardTooFullOfMonsters));
            if (wantsRest && TrySendToRelax()) return;
        }
        if (TryFindWork()) Say("Work");
        else PickFillerAction();
    }

    bool TryFindWork()
    {
        // The autonomy setting of the camp counts in the home area alone; elsewhere creatures look
        // for work regardless of it. The pending lesson step forbids it everywhere.
        if (!(Game.CampAutonomyOn || !Game.InAHomeArea) || UI_TutorManager.IsPending(TutorStep.SD_MergeStep3)) return false;
        // A builder tries the sites each time, another creature three times in ten. Whoever finds
        // no site, or didn't want one, may still harvest.
        bool wantsToBuild = MonsterDef?.MonsterType == MonsterTypeID.Builder || Globals.Chance(k_buildChanceForNonBuilder);
        if (wantsToBuild && Buildings.TryReserveABuildTarget(this, AutonomyLevelID.Autonomous)) return true;
        return MayHarvestNow() && TryFindHarvestTarget();
    }

    /// <summary>On sleeping land it mostly stays where it is.</summary>
    void PickFillerAction()
    {
        // Over a dead tile it stays four times in five; anywhere else it wanders.
        if (IsOverDeadTile() && !Globals.Chance(k_wanderChanceIfOverDeadTiles)) SetToIdle();
        else SetToWander();
    }

    /// <summary>Gives back what it has reserved, and stops moving as if it worked.</summary>
    void LeaveWork()
    {
        // States without a line here, such as Wander or DropItem, have nothing to give back in
        // this method.
        if (MonsterState == Attack) StopAttacking();
        if (MonsterState == MonsterStateID.Harvest) StopHarvesting();
        if (MonsterState == Build) StopBuilding();
        if (MonsterState == WorkOn) StopWorkingOn();
    }
}
