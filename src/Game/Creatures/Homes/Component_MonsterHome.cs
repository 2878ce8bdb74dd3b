namespace Corvalis.Brambleton;

/// <summary>
/// A house that creatures sleep in, one after the other: only the first in the queue sleeps, the others wait for their turn.
/// The time goes on while the game doesn't.
/// </summary>
public sealed partial class Component_MonsterHome : Component, ISavedPart
{
    const float ChanceOfRelaxerToLeave = .05f;
    const int FramesBetweenInvitations = 60;

    /// <summary>The house whose sleepers can be sent to bed and called out.</summary>
    public static Component_MonsterHome? FocusedHome;

    /// <summary>The house whose sleepers the player was last asked about.</summary>
    public static Component_MonsterHome? currentWaveSleeperHome;

    /// <summary>A lesson points at a bar, so nothing may change there.</summary>
    public static bool pauseProgressUpdate;

    /// <summary>Percent of their sleep that alarm clocks save all creatures.</summary>
    public static int SleepReduction { get; set; }

    /// <summary>In the order in which they came; the first is the next to wake.</summary>
    public readonly List<Monster> Sleepers = [];

    public readonly List<Monster> Relaxers = [];

    /// <summary>When the first sleeper wakes.</summary>
    TimeStamp? sleepAppointmentFinishTime;

    Monster? currentSleeper;
    DrawnObject m_drawnObject = null!;
    bool m_playedEnterExitSoundThisFrame;
    bool _hasCaughtUp;

    /// <summary>Where the door is, from the foot of the house; set by its kind.</summary>
    public Vector2 Door { get; set; } = new(0, -.1f);

    /// <summary>On the left below the top, where most pictures of houses have one. Smoke begins a little above it.</summary>
    Vector2 Chimney => new(-.22f, m_drawnObject.TopOverRoot - .5f);

    public int SoftCapacity => (int)m_drawnObject.Strength;

    public bool HasSleeper => Sleepers.Count > 0;

    public bool HasSleepSpace => Sleepers.Count < SoftCapacity;

    /// <summary>How long anybody sleeps here. Alarm clocks, magic and celebrations shorten it.</summary>
    public float SleepSeconds
    {
        get
        {
            const float Percent = .01f;
            float saved = SleepReduction * Percent + BuffImproveManager.GetCurrentValue(BuffImproveID.Dragon_Reduce_Sleep_Time);
            float seconds = LongestSleep * (1 - saved);
            return Component_Plume_UI_BuffMonitor.IsCelebrating(CelebrationBuff.ElfSleep) ? seconds / 2 : seconds;
        }
    }

    /// <summary>In seconds, with nothing to shorten it.</summary>
    float LongestSleep => m_drawnObject.Definition.FloatRegister2 * 60;

    /// <summary>After a night away, that may be everybody.</summary>
    bool IsAboutToWakeSomebody => sleepAppointmentFinishTime is { Done: true };

    bool IsInSight => m_drawnObject && CameraManager.Instance.IsInSight(m_drawnObject.Position2D);

    Vector2 DoorInWorld => m_drawnObject.Position2D + Door;

    /// <summary>All of this place; null when there never was one.</summary>
    public static List<Component_MonsterHome>? GetAllMonsterHomes() =>
        DrawnObject.CategoryObjects.TryGetValue(CategoryID.MonsterHouse, out var houses)
            ? [.. houses.Select(static house => house.m_homeComponent).OfType<Component_MonsterHome>()]
            : null;

    /// <summary>The game was paused: whoever sleeps in a house has slept on.</summary>
    public static void Application_UnSuspended()
    {
        if (Game.GameState == GameStateID.InFriendCamp) return;
        foreach (var home in GetAllMonsterHomes() ?? []) home.UnSuspended();
    }

    public void UnSuspended() => CheckForAppointmentProgress();

    public void EnterHome(Monster creature, HomeEnterReasonID reason, bool loadedFromSave)
    {
        if (reason == HomeEnterReasonID.Relax) Relaxers.Add(creature);
        else if (loadedFromSave) TakeBack(creature);
        else Sleepers.Add(creature);

        creature.HomeCurrentlyInside = this;
        OrrinTween.StopTweensOn(creature);
        creature.SetActiveState(false);
        if (loadedFromSave || Game.GameState is GameStateID.LoadingLevel) return;
        Game.SaveLevelOrCamp();
        PlaySoundOnce(static audio => audio.SFX_MonsterEnterHome);
        if (reason == HomeEnterReasonID.Relax) TomeTip.ShowGameTip(GameTipTypeID.Tip_DragonsChill, () => Relaxers.Count > 0 && IsInSight);
        ShowSleepGameTips();
    }

    /// <summary>It comes out of the door.</summary>
    /// <param name="spreadOut">Makes room for the next one.</param>
    public void ExitHome(Monster creature, bool spreadOut, bool setToWander)
    {
        ObjectAnim.PlaySpawnedSomething(m_drawnObject);
        PlaySoundOnce(static audio => audio.SFX_MonsterExitHome);
        creature.HomeCurrentlyInside = null;
        creature.SetActiveState(true);
        creature.RestoreLocalPositionScaleRotation();
        creature.SetRootPosition(DoorInWorld);
        creature.ExitedHome(setToWander, m_drawnObject);
        MonsterAnim.PlayComeOut(creature);
        Game.SaveLevelOrCamp();
        if (spreadOut) Globals.SwoopDropToFreeMetaCell(creature);
        if (AudioManager.Exists) MusicManager.Instance.TryStartOrContinueTrack();
        if (CommonUISystem.Exists && !CommonUISystem.Instance.mainPanel.KeepsArrowToLevels) CommonUISystem.Instance.mainPanel.Headline_DragonsAsleep_WorldMapArrowReminder.HideImmediate();
    }

    /// <summary>Somebody who only wanted a rest stays for the night.</summary>
    public void FallAsleep(Monster creature)
    {
        if (!Relaxers.Remove(creature)) return;
        Sleepers.Add(creature);
        creature.MonsterState = MonsterStateID.Sleep;
    }

    /// <summary>Seconds until everybody has slept.</summary>
    public float GetSleepSecondsLeftForAllOccupants() =>
        (currentSleeper ? Math.Max(0, sleepAppointmentFinishTime?.SecondsLeft ?? 0) : 0) + SleepSeconds * Math.Max(0, Sleepers.Count - 1);

    /// <summary>Lets out whoever would have woken while nobody looked.</summary>
    public void CheckForAppointmentProgress()
    {
        if (!HasSleeper || sleepAppointmentFinishTime is not { } appointment) return;
        int rested = appointment.Appointment_GetElapsedCycles((int)SleepSeconds, makeTimerCurrent: true);
        if (rested > 0) Wake_N_Sleepers(rested, 0);
    }

    public SaveData_MonsterHome GetSaveDataObject() => new()
    {
        m_sleeperGuids = GuidsOf(Sleepers),
        m_relaxerGuids = GuidsOf(Relaxers),
        m_existsSleepAppt = HasSleeper && sleepAppointmentFinishTime is not null,
        m_sleepTimeAppointment = HasSleeper ? sleepAppointmentFinishTime?.GetSaveDataObject() : null,
    };

    /// <summary>The creatures come later, and ask where they were.</summary>
    public void InitFromSaveData(SaveData_MonsterHome data)
    {
        ulong home = SceneObject.Get<DrawnObject>()!.GUID;
        _savedQueue = data.m_sleeperGuids ?? [];
        foreach (ulong sleeper in _savedQueue) Monster.LoadingSleeperToHomeGuidMap[sleeper] = home;
        foreach (ulong relaxer in data.m_relaxerGuids ?? []) Monster.LoadingRelaxerToHomeGuidMap[relaxer] = home;
        if (data is { m_existsSleepAppt: true, m_sleepTimeAppointment: { } appointment }) sleepAppointmentFinishTime = new(appointment);
    }

    public void SaveTo(SaveData_DrawnObject record) => record.m_monsterHomeComponent = GetSaveDataObject();

    public void RestoreFrom(SaveData_DrawnObject record)
    {
        if (record.m_monsterHomeComponent is { } home) InitFromSaveData(home);
    }

    protected override void OnCreated() => m_drawnObject = SceneObject.Get<DrawnObject>()!;

    protected override void OnUpdate()
    {
        if (Game.GameState == GameStateID.InFriendCamp || pauseProgressUpdate) return;
        m_playedEnterExitSoundThisFrame = false;
        if (!_hasCaughtUp)
        {
            _hasCaughtUp = true;
            CheckForAppointmentProgress();
        }
        if (HasSleeper) UpdateSleepers();
        else if (Clock.Frame % FramesBetweenInvitations == 0) InviteWhoeverWaits();
        if (Relaxers.Count > 0 && !Monster.WouldBoardBeTooFullOfActiveMonstersWithNMore(1) && Globals.Chance(ChanceOfRelaxerToLeave)) EjectARelaxer();
        UpdateLook();
    }

    void UpdateSleepers()
    {
        const int SecondsOfStandstill = 5; // the machine has slept, too
        bool wasClockSetBack = sleepAppointmentFinishTime?.SecondsLeft > LongestSleep + 1;
        if (!currentSleeper || sleepAppointmentFinishTime is null || wasClockSetBack) SetUpNextSleeper();
        else if (sleepAppointmentFinishTime.SecondsLeft < -SecondsOfStandstill) CheckForAppointmentProgress();
        else if (sleepAppointmentFinishTime.Done) WakeRestedSleeper();
        UpdateProgressMeterPresence();
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.Hint_Sleepers.BindObject(m_drawnObject.Position2D);
    }

    /// <summary>A bed is free here, and somebody who waits for his in another house comes over: from where most of them do, whoever has waited longest.</summary>
    void InviteWhoeverWaits()
    {
        if (UIManager.HasUI) return; // perhaps he is just asked whether he pays for those who sleep there
        if (!Monster.IsOpen(m_drawnObject) || Monster.IsAnybodyOnTheWayToBedIn(m_drawnObject)) return;
        Component_MonsterHome? fullest = null;
        foreach (var house in DrawnObject.CategoryObjects.GetValueOrDefault(CategoryID.MonsterHouse) ?? [])
        {
            var home = house.m_homeComponent;
            if (!home || home.IsAboutToWakeSomebody) continue;
            if (home.Sleepers.Count > (fullest ? fullest.Sleepers.Count : 1)) fullest = home;
        }
        if (!fullest) return;
        var guest = fullest.Sleepers[1];
        fullest.ForceDragonOutOfHome(guest, spreadOut: false, setToWander: false);
        guest.GoToBedIn(m_drawnObject);
    }

    void SetUpNextSleeper()
    {
        currentSleeper = Sleepers.FirstOrDefault();
        if (!currentSleeper) return;
        sleepAppointmentFinishTime ??= new(NoUTC: false);
        sleepAppointmentFinishTime.ResetTo((int)SleepSeconds, NoUTC: false);
    }

    void WakeRestedSleeper()
    {
        var rested = currentSleeper!;
        Sleepers.Remove(rested);
        currentSleeper = null;
        rested.RefreshWorkCapacity(GetNewPlayerBonusEnergyForSingleDragon());
        ExitHome(rested, spreadOut: false, setToWander: Monster.IsBoardTooFullOfActiveMonsters());
    }

    /// <summary>The queue is as it was saved, whoever comes back first.</summary>
    void TakeBack(Monster creature)
    {
        Sleepers.Add(creature);
        Sleepers.Sort((one, other) => _savedQueue.IndexOf(one.GUID).CompareTo(_savedQueue.IndexOf(other.GUID)));
        if (sleepAppointmentFinishTime is not null) currentSleeper = Sleepers[0];
    }

    /// <summary>However many go in or out in one frame.</summary>
    void PlaySoundOnce(Func<AudioManager, SoundClip?> sound)
    {
        if (!m_playedEnterExitSoundThisFrame) m_drawnObject.PlaySound(sound);
        m_playedEnterExitSoundThisFrame = true;
    }

    static List<ulong>? GuidsOf(List<Monster> creatures) => creatures.Count > 0 ? creatures.ConvertAll(static it => it.GUID) : null;

    List<ulong> _savedQueue = [];
}

/// <summary>Why somebody goes in.</summary>
public enum HomeEnterReasonID
{
    Sleep,
    Relax,
}
