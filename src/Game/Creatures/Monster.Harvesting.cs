using static Corvalis.Brambleton.BeingSubState_UseObjectStateID;

namespace Corvalis.Brambleton;

/// <summary>It harvests what it likes, and carries the find to a free place.</summary>
public partial class Monster
{
    const float k_userDirectedMoveSpeedMultiplier = 5;

    /// <summary>So many creatures harvest at once, before the player has earned more places.</summary>
    public static int s_baseNumConcurrentHarvesters;

    /// <summary>So many more has the player earned.</summary>
    public static int s_earnedAdditionalConcurrentHarvesters;

    /// <summary>The pause before it looks for a place for what it has just harvested.</summary>
    static readonly RangeF k_idleTimeRangeJustHarvested = new(.5f, 1.5f);

    readonly Action _dropOnFullBoard;

    float m_harvestSecondsLeft;
    Component_ProgressMeter? _meter;

    public static int NumConcurrentHarvestersAllowed => s_baseNumConcurrentHarvesters + s_earnedAdditionalConcurrentHarvesters;

    public static bool HarvesterCapHit => NumHarvesting >= NumConcurrentHarvestersAllowed;

    public static bool HarvesterCapForHomeStartHit => NumHarvesting > 0;

    static int NumHarvesting => CountNumInState(MonsterStateID.Harvest) + CountNumInState(MonsterStateID.DropItem);

    float HarvestRate =>
        (1 + BuffImproveManager.GetCurrentValue(BuffImproveID.Dragon_Collection_Speed)) * (MonsterDef?.HarvestSpeedMultiplier ?? 1)
        * (Game.InAHomeArea && Component_Plume_UI_BuffMonitor.IsCelebrating(CelebrationBuff.FastHarvest) ? 1.5f : 1);

    float SpeedToWork => WalkSpeed * (AutonomyLevel == AutonomyLevelID.UserDirected ? k_userDirectedMoveSpeedMultiplier : 1);

    /// <param name="target">Has been reserved.</param>
    public void InitiateHarvestOnReservedObject(DrawnObject target, AutonomyLevelID autonomyLevel)
    {
        GoToWork(MonsterStateID.Harvest, target, autonomyLevel);
        if (autonomyLevel == AutonomyLevelID.UserDirected) ShowHarvestTip(target);
        if (PauseMonsterUpdateByGuide && TouchGate.WaitsForHarvest(UI_TutorManager.currentTutorStep)) UI_TutorManager.GoNextTutor();
    }

    /// <summary>What the player has sent it to goes first, then others of that kind, then anything.</summary>
    public bool TryFindHarvestTarget()
    {
        if (m_userCampIntent.ItemsAvailableForIntent(MonsterStateID.Harvest))
        {
            var wanted = m_userCampIntent.Target;
            if (wanted && TryHarvest(wanted)) return true;
            if (TryFindHarvestTarget_FromList(DrawnObjectLists[m_userCampIntent.TargetDef!]!)) return true;
        }
        return TryFindHarvestTarget_FromList(Harvestables);
    }

    /// <summary>Takes any of those that are ripe, each as likely as the others; but what it likes goes first.</summary>
    public bool TryFindHarvestTarget_FromList(List<DrawnObject> harvestablesToTry)
    {
        DrawnObject? chosen = null;
        var likes = MonsterDef?.Likes ?? CategoryID.NONE;
        bool isLiked = false;
        int alike = 0;
        foreach (var candidate in harvestablesToTry)
        {
            if (!candidate.Harvest_IsAvailable(AutonomyLevelID.Autonomous)) continue;
            bool isBetter = !isLiked && candidate.HasCategory(likes);
            if (isBetter) (isLiked, alike) = (true, 0);
            if ((isBetter || !isLiked || candidate.HasCategory(likes)) && Globals.RandomInt(0, alike++) == 0) chosen = candidate;
        }
        return chosen && TryHarvest(chosen);
    }

    public void FinishHarvest()
    {
        DetachProgressBar();
        var target = m_actionTarget!;
        var found = target.Harvest();
        bool isHoneydew = target.HasCategory(CategoryID.Honeydew);
        if (isHoneydew) Lick(target);
        StopHarvesting();
        if (!isHoneydew) TryUseAWorkCapacity();
        if (found) CarryAndDrop(found);
        else SetToIdle();
    }

    public void StopHarvesting()
    {
        MonsterAnim.StopHarvest(this);
        ClearFlipTarget();
        if (m_actionTarget) m_actionTarget.ReleaseFromHarvestReservation(this);
        m_actionTarget = null;
    }

    public void UpdateHarvestProgressMeter()
    {
        if (!_meter || !m_actionTarget) return;
        float total = m_actionTarget.Definition.HarvestSeconds / HarvestRate;
        _meter.Value = total > 0 ? (total - m_harvestSecondsLeft) / total : 1;
    }

    public override void CarryAndDrop(DrawnObject carryObject)
    {
        if (Game.GameState == GameStateID.InFriendCamp) return;
        MonsterState = MonsterStateID.DropItem;
        base.CarryAndDrop(carryObject);
        m_idleTimer.TimeTravelTo(k_idleTimeRangeJustHarvested.Random());
    }

    /// <summary>If it is something to be built, it begins at once.</summary>
    public override void JustDroppedCarryItem(DrawnObject carryItem, bool wasForcedByPlayerInteraction)
    {
        if (!wasForcedByPlayerInteraction && carryItem.TryReserveForBuild(this)) InitiateBuildOnReservedObject(carryItem, AutonomyLevelID.Autonomous);
    }

    /// <summary>A lesson wants the first find on its own cell.</summary>
    public void ForceDropCarriedItem(bool destroyObjectIfNoRoom) => TryForceDropCarriedItem(destroyObjectIfNoRoom, 24, 14);

    void MonsterUpdate_Harvest()
    {
        if (BadActionTarget())
        {
            StopHarvesting();
            SetToIdle();
            return;
        }
        switch (BeingSubState_UseObjectState)
        {
            case EnRoute:
                Update_EnRoute(SpeedToWork);
                break;
            case JustArrivedAtObject:
                HideFloatingTips();
                m_harvestSecondsLeft = m_actionTarget!.Definition.HarvestSeconds / HarvestRate;
                BeingSubState_UseObjectState = UsingObject;
                _meter = AttachProgressBar("Prefabs/Plume/InWorld/WorldUI_Slider_Harvest");
                SetFlipTarget(m_actionTarget);
                MonsterAnim.PlayHarvest(this);
                break;
            case UsingObject:
                StayBesideTarget();
                m_harvestSecondsLeft -= Clock.FrameTime;
                UpdateHarvestProgressMeter();
                if (m_harvestSecondsLeft <= 0) FinishHarvest();
                break;
        }
    }

    /// <summary>Only so many harvest at once, the first two at home one after the other; and there has to be room for what they find.</summary>
    bool MayHarvestNow()
    {
        const int PowerOfFirstTwo = 2;
        if (MonsterDef is not { Harvests: true } || HarvesterCapHit) return false;
        if (Game.InAHomeArea && TotalDragonPower == PowerOfFirstTwo && HarvesterCapForHomeStartHit) return false;
        if (!Board.Instance.BoardTooFullForBeingToHarvest) return true;
        FloatingText.TellOfFullBoard("Script/Info_NeedMoreSpace", this);
        return false;
    }

    /// <summary>Else it would walk about with it for ever.</summary>
    void DropOnFullBoard()
    {
        if (Board.Instance.BoardTooFullFor()) TryForceDropCarriedItem(destroyObjectIfNoRoom: false);
    }

    bool TryHarvest(DrawnObject target)
    {
        if (!target.TryReserveForHarvest(this, AutonomyLevelID.Autonomous)) return false;
        InitiateHarvestOnReservedObject(target, AutonomyLevelID.Autonomous);
        return true;
    }

    void GoToWork(MonsterStateID work, DrawnObject target, AutonomyLevelID autonomyLevel)
    {
        HideFloatingTips();
        (MonsterState, m_actionTarget, AutonomyLevel, BeingSubState_UseObjectState) = (work, target, autonomyLevel, EnRoute);
        if (autonomyLevel == AutonomyLevelID.UserDirected) m_userCampIntent.Set(target, work);
    }
}
