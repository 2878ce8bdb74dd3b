using static Corvalis.Brambleton.BeingSubState_UseObjectStateID;

namespace Corvalis.Brambleton;

/// <summary>Who is tired goes to bed in the house where it is its turn first; and when there is a crowd, some go in for a rest.</summary>
public partial class Monster
{
    /// <summary>Who was in which house when the place was saved: from creature to house.</summary>
    public static UberDictionary<ulong, ulong> LoadingSleeperToHomeGuidMap = new("LoadingSleeperToHomeGuidMap");

    public static UberDictionary<ulong, ulong> LoadingRelaxerToHomeGuidMap = new("LoadingRelaxerToHomeGuidMap");

    static double _nextBedtime;

    /// <summary>While it slips through the door.</summary>
    readonly Timer m_monsterStateDelay = new(1);

    /// <summary>Sends it to bed, whatever it does.</summary>
    public void ForceSleep()
    {
        if (HomeCurrentlyInside)
        {
            HomeCurrentlyInside.FallAsleep(this);
            return;
        }
        if (InAHome) SetToIdle();
        SetToIdleIfInterruptible(allowForceDropOfItem: true);
        if (!m_carryObject) TrySendToSleep();
    }

    /// <param name="tutor">A lesson shows it, so they run.</param>
    public static void AllMonsterToSleep(bool tutor)
    {
        if (tutor) BuffImproveManager.AddBuff(new(
            BuffImproveID.Dragon_Move_Speed, 200, BuffTimeTypeID.TimeEnd, secondsFromNow: 6, number: 1, increase: false, "battlePass"));
        foreach (var creature in ActiveMonsters)
        {
            creature.m_workCapacityLeft = 0;
            creature.ForceSleep();
        }
    }

    /// <summary>Calls it out of its house, or back from the way there.</summary>
    public void TryEjectFromHome()
    {
        if (BeingSubState_UseObjectState == EnRoute)
        {
            RemoveSleepZZParticle();
            LeaveWork();
            SetToIdle();
        }
        if (HomeCurrentlyInside) HomeCurrentlyInside.ForceDragonOutOfHome(this, spreadOut: false, setToWander: false);
    }

    /// <summary>The fullest house, and among those alike the better one, gets the controls.</summary>
    public static void SetHomeFocus()
    {
        float best = float.MinValue;
        foreach (var house in CategoryObjects.GetValueOrDefault(CategoryID.MonsterHouse) ?? [])
        {
            if (!house.m_homeComponent) continue;
            float score = house.m_homeComponent.Sleepers.Count + .01f * house.Definition.ItemLevel;
            if (score > best) (best, Component_MonsterHome.FocusedHome) = (score, house.m_homeComponent);
        }
    }

    /// <summary>It stands before the door, and will keep near the house.</summary>
    public void ExitedHome(bool setToWander, DrawnObject homeObject)
    {
        m_beingHomeObject = homeObject;
        if (setToWander) SetToWander();
        else SetToIdle();
    }

    /// <summary>A bed is free there.</summary>
    public void GoToBedIn(DrawnObject house) => TryGoIn(house, MonsterStateID.Sleep);

    public static bool IsAnybodyOnTheWayToBedIn(DrawnObject house)
    {
        foreach (var creature in ActiveMonsters)
            if (creature.MonsterState == MonsterStateID.Sleep && creature.m_actionTarget == house) return true;
        return false;
    }

    /// <summary>They set off one after the other, so that the player sees where they are; in a crowd, sooner.</summary>
    bool TryGoToBedInTurn()
    {
        const float SecondsBetween = 5, MostSecondsForAll = 20;
        if (Clock.Time < _nextBedtime || !TrySendToSleep()) return false;
        _nextBedtime = Clock.Time + MathF.Min(SecondsBetween, MostSecondsForAll / Monsters.Count);
        return true;
    }

    bool TrySendToSleep()
    {
        DrawnObject? best = null;
        float least = float.MaxValue;
        foreach (var house in CategoryObjects.GetValueOrDefault(CategoryID.MonsterHouse) ?? [])
        {
            if (!IsOpen(house)) continue;
            float wait = house.m_homeComponent!.GetSleepSecondsLeftForAllOccupants();
            if (!best || wait < least || (wait == least && Globals.CoinFlip())) (best, least) = (house, wait);
        }
        return TryGoIn(best, MonsterStateID.Sleep);
    }

    bool TrySendToRelax() => TryGoIn(Globals.RandomElement(CategoryObjects.GetValueOrDefault(CategoryID.MonsterHouse)), MonsterStateID.Relax);

    bool TryGoIn(DrawnObject? house, MonsterStateID reason)
    {
        if (!house || !IsOpen(house)) return false;
        (MonsterState, AutonomyLevel, m_actionTarget, BeingSubState_UseObjectState) = (reason, AutonomyLevelID.Autonomous, house, EnRoute);
        return true;
    }

    /// <summary>Nobody finds the way to a house that sleeps itself, or lies in fog.</summary>
    public static bool IsOpen(DrawnObject house) => house.m_homeComponent && !house.Dead && !house.InFog;

    void MonsterUpdate_SleepOrRelax()
    {
        if (LocalDB.isELF_LimitlessWork && !HomeCurrentlyInside)
        {
            RefreshWorkCapacity(0);
            SetToIdle();
            return;
        }
        if (HomeCurrentlyInside) return;
        HideFloatingTips();
        if (BadActionTarget() || m_selected || Highlighted)
        {
            SetToIdle();
            return;
        }
        switch (BeingSubState_UseObjectState)
        {
            case EnRoute:
                Update_EnRoute((1 + BuffImproveManager.GetCurrentValue(BuffImproveID.Dragon_Move_Speed)) * WalkSpeed);
                break;
            case JustArrivedAtObject:
                GoInside();
                break;
            case StartUsingObject when m_monsterStateDelay.IsUpdateDone(Clock.FrameTime):
                BeingSubState_UseObjectState = UsingObject;
                m_actionTarget!.m_homeComponent!.EnterHome(this, ReasonToEnter, loadedFromSave: false);
                break;
        }
    }

    HomeEnterReasonID ReasonToEnter => MonsterState == MonsterStateID.Sleep ? HomeEnterReasonID.Sleep : HomeEnterReasonID.Relax;

    /// <summary>The crowd may have thinned out meanwhile.</summary>
    void GoInside()
    {
        if (MonsterState == MonsterStateID.Relax && !IsBoardTooFullOfActiveMonsters() && !DEBUG.ForceAllMonstersToRelax)
        {
            SetToIdle();
            return;
        }
        m_monsterStateDelay.Set(MonsterAnim.k_PlayGoInside_AnimTime);
        BeingSubState_UseObjectState = StartUsingObject;
        MonsterAnim.PlayGoInside(this, m_actionTarget!.m_homeComponent);
    }

    /// <summary>Puts it back into the house that it was in.</summary>
    void InitMonsterFromSaveData_TryRestoreSleepingOrRelaxingState()
    {
        if (!Game.InAHomeArea) return;
        var reason = HomeEnterReasonID.Sleep;
        if (!LoadingSleeperToHomeGuidMap.TryGetValue(GUID, out ulong home))
        {
            reason = HomeEnterReasonID.Relax;
            if (!LoadingRelaxerToHomeGuidMap.TryGetValue(GUID, out home)) return;
        }
        LoadingSleeperToHomeGuidMap.Remove(GUID);
        LoadingRelaxerToHomeGuidMap.Remove(GUID);
        if (!GuidMap.TryGetValue(home, out var house) || !house.m_homeComponent) return;
        MonsterState = reason == HomeEnterReasonID.Sleep ? MonsterStateID.Sleep : MonsterStateID.Relax;
        BeingSubState_UseObjectState = UsingObject;
        house.m_homeComponent.EnterHome(this, reason, loadedFromSave: reason == HomeEnterReasonID.Sleep);
    }
}
