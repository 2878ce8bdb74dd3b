using static Corvalis.Brambleton.BeingSubState_UseObjectStateID;

namespace Corvalis.Brambleton;

/// <summary>It builds what is to be built, and lends a hand with great works.</summary>
public partial class Monster
{
    /// <summary>Those that build fastest come first.</summary>
    public static List<Monster> BestBuilders = [];

    /// <summary>Each tick of a great work costs one action.</summary>
    readonly Timer m_workOnTimer = new(.5f);

    float BuildSpeedMultiplier => MonsterDef?.BuildSpeedMultiplier ?? 1;

    /// <param name="target">Has been reserved.</param>
    public void InitiateBuildOnReservedObject(DrawnObject target, AutonomyLevelID autonomyLevel) =>
        GoToWork(MonsterStateID.Build, target, autonomyLevel);

    /// <param name="target">Has been reserved.</param>
    public void InitiateLeafBuildOnReservedObject(DrawnObject target, AutonomyLevelID autonomyLevel)
    {
        InitiateBuildOnReservedObject(target, autonomyLevel);
        Game.SaveLevelOrCamp(); // the order holds from now on
    }

    public void InitiateWorkOnObject(DrawnObject target, AutonomyLevelID autonomyLevel) => GoToWork(MonsterStateID.WorkOn, target, autonomyLevel);

    public void StopBuilding()
    {
        if (m_actionTarget) m_actionTarget.ReleaseFromUse(this);
        StopWorkingOn();
    }

    /// <summary>What it works on was never reserved.</summary>
    public void StopWorkingOn()
    {
        MonsterAnim.StopBuild(this);
        ClearFlipTarget();
        m_actionTarget = null;
    }

    /// <summary>The latest of those that are equally good comes first.</summary>
    public void InsertInBestBuildersList()
    {
        int place = BestBuilders.FindIndex(other => other.BuildSpeedMultiplier <= BuildSpeedMultiplier);
        BestBuilders.Insert(place < 0 ? BestBuilders.Count : place, this);
    }

    /// <summary>The best one that has nothing to do; else the best that can be called from its work.</summary>
    public static Monster? GetMostEligibleBuilder()
    {
        var free = BestBuilders.Find(static it => it.IsFreeToBuild() && it.SetToIdleIfInterruptible(allowForceDropOfItem: false));
        return free ? free : BestBuilders.Find(static it => it.CanInterruptToBuild() && it.SetToIdleIfInterruptible(allowForceDropOfItem: false));
    }

    public bool IsFreeToBuild() => MatchState == MatchStateID.Idle && MonsterState is MonsterStateID.Idle or MonsterStateID.Wander;

    public bool CanInterruptToBuild() => MatchState == MatchStateID.Idle && !InAHome;

    void MonsterUpdate_Build()
    {
        if (BadActionTarget()) EndBuilding();
        else if (!IsBuilding()) return;
        else if (m_actionTarget!.Definition.IsLeafActivityBuild) Update_ActivateLeafBuilding();
        else Update_BuildSite();
    }

    void MonsterUpdate_WorkOn()
    {
        if (BadActionTarget()) EndWorkingOn();
        else if (IsBuilding()) Update_GreatWork();
    }

    /// <summary>Until then it goes there, and begins.</summary>
    bool IsBuilding()
    {
        if (BeingSubState_UseObjectState == EnRoute) Update_EnRoute(SpeedToWork);
        else if (BeingSubState_UseObjectState == JustArrivedAtObject) BeginToBuild();
        else return BeingSubState_UseObjectState == UsingObject;
        return false;
    }

    void BeginToBuild()
    {
        BeingSubState_UseObjectState = UsingObject;
        SetFlipTarget(m_actionTarget);
        MonsterAnim.PlayBuild(this);
        m_workOnTimer.Reset();
        TryUseAWorkCapacity();
    }

    /// <summary>As long as nobody has it in his hand.</summary>
    void Update_BuildSite()
    {
        const int SecondsInASecond = 50; // of building, by one creature
        var site = m_actionTarget!;
        StayBesideTarget();
        float rate = (BuffImproveManager.GetCurrentValue(BuffImproveID.Dragon_Build_Speed) + 1 + SecondsInASecond) * BuildSpeedMultiplier;
        if (!site.m_selected && site.Constructible) site.Constructible.AddProgress(Clock.FrameTime * rate);
        if (site.m_selected || !site.Constructible || site.Constructible.Done) EndBuilding();
    }

    void Update_ActivateLeafBuilding()
    {
        const float DelayOfSave = .3f;
        var building = m_actionTarget!.Site;
        if (building && !building.AddActivateProgress(Clock.FrameTime)) return;
        if (building)
        {
            building.InitBuildingState();
            Game.SaveLevelOrCamp(DelayOfSave);
        }
        EndBuilding();
    }

    void Update_GreatWork()
    {
        StayBesideTarget();
        m_workOnTimer.Update(Clock.FrameTime);
        if (m_actionTarget!.m_selected || !m_actionTarget.WorkableComponent)
        {
            EndWorkingOn();
            return;
        }
        m_actionTarget.WorkableComponent.AddWorkProgress(Clock.FrameTime / m_workOnTimer.OriginalTime * Definition.VisibleLevel);
        if (!m_workOnTimer.Done) return;
        if (m_workCapacityLeft < 1) EndWorkingOn();
        else
        {
            m_workOnTimer.Reset();
            TryUseAWorkCapacity();
        }
    }

    void EndBuilding()
    {
        StopBuilding();
        SetToIdle();
    }

    void EndWorkingOn()
    {
        StopWorkingOn();
        SetToIdle();
    }
}

/// <summary>What there is to be built.</summary>
public static class Buildings
{
    public static bool BuildingAvailableForWork()
    {
        foreach (var site in DrawnObject.Buildables)
            if (site.Build_IsAvailable()) return true;
        return false;
    }

    /// <summary>Sends it to any of the sites.</summary>
    public static bool TryReserveABuildTarget(Monster creature, AutonomyLevelID autonomyLevel)
    {
        DrawnObject? chosen = null;
        int open = 0;
        foreach (var site in DrawnObject.Buildables)
            if (site.Build_IsAvailable() && Globals.RandomInt(0, open++) == 0) chosen = site;
        if (!chosen || !chosen.TryReserveForBuild(creature)) return false;
        creature.InitiateBuildOnReservedObject(chosen, autonomyLevel);
        return true;
    }
}
