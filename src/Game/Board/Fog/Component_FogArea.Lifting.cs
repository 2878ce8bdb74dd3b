namespace Corvalis.Brambleton;

/// <summary>The fog bursts square by square, from the sign outwards, and what it hid is there.</summary>
public sealed partial class Component_FogArea
{
    /// <summary>From the right on, against the clock.</summary>
    static readonly string[] Arrows = ["27a1-fe0f", "2197-fe0f", "2b06-fe0f", "2196-fe0f", "2b05-fe0f", "2199-fe0f", "2b07-fe0f", "2198-fe0f"];

    bool m_inCompletionPhase;
    Timer? m_healDelayTimer;

    /// <summary>What it costs the player when it has gone. Whoever quits before that keeps both.</summary>
    int _leavesOwed;

    public bool IsLifting => m_inCompletionPhase;

    /// <summary>Whether the player goes on elsewhere while it lifts. He is told where land is free when it is.</summary>
    public bool LiftsUnseen { get; set; }

    /// <summary>Begins to lift, once and for all.</summary>
    public void Unfog()
    {
        if (m_inCompletionPhase) return;
        Feature.Tell(it => it.OnFogLifting(m_fogGroup));
        BeginToLift(isIslandFog || Game.InAHomeArea ? .01f : .15f);
        Sounds.Play(static it => it.SFX_FogAreaCompleted);
        if (isIslandFog) Sounds.Play(static it => it.SFX_ReviveDeadLand, DragonPowerIcon);
        if (isKeyedFog) return;

        if (isLeafActivityFog) _leavesOwed = m_fogGoal!.TimesToComplete;
        if (m_fogGroup == FogGroupID.D) QVAnalyticsHelper.FirebaseTrackEvent("teach12_unlock_areaD");
        QVAnalyticsHelper.TrackOrrinEventUnlockFogArea();
    }

    /// <summary>If the game ended while power lifted it, the rest goes now, and not after the next lesson.</summary>
    public void GoOnLifting()
    {
        if (Kind != GameActionTypeID.DragonPower || !IsReady || !_board.m_fogMap.HasBegunToLift(m_fogGroup)) return;
        Unfog();
        if (Game.InAHomeArea) Feature.Tell(it => it.OnFogLifted(m_fogGroup));
    }

    /// <summary>For developers: it says nothing and counts for nothing.</summary>
    public void DEBUG_UnfogInstantly() => BeginToLift(.2f);

    /// <summary>After a flight the screen is shut until the fog is gone, so no panel may hold that up: nobody could close it.</summary>
    protected override void OnUpdate()
    {
        if (_sign) _sign.Alpha = UIPanel_MainPanel.Clearance(_sign.Bounds);
        if (!m_inCompletionPhase || Game.IsSimulationPaused(ignoreUI: Game.IsFlyDragonToUnFog) || !m_healDelayTimer!.IsUpdateDone(Clock.FrameTime)) return;
        m_healDelayTimer.Reset();
        UnfogATile();
        if (Fog.Count == 0) DestroyFogArea();
    }

    void BeginToLift(float secondsBetweenSquares)
    {
        m_inCompletionPhase = true;
        SceneObject.Active = true;
        if (_sign) _sign.IsOn = false;
        m_healDelayTimer = new(secondsBetweenSquares);
    }

    /// <summary>Where a large thing stands, all of its squares clear at once, whosever fog lies on them.</summary>
    void UnfogATile()
    {
        var (x, y) = Fog[0];
        Fog.RemoveAt(0);
        foreach (var (besideX, besideY) in _board.Fog_PreLoadCellEntity_GetDependentCellCoords(x, y))
        {
            if (_board.m_fogMap.GetFogAreaAt(besideX, besideY) is var area && area) area.Fog.Remove((besideX, besideY));
            if (_board.m_fogMap.FoggedAt(besideX, besideY)) UnfogATile_ClearAt(besideX, besideY);
        }
        UnfogATile_ClearAt(x, y);
        Sounds.Play(static it => it.SFX_FogUnitCleared, MiddleOf((x, y)));
    }

    void UnfogATile_ClearAt(int x, int y)
    {
        _board.m_fogMap.Set(x, y, FogGroupID.NONE);
        _board.LoadCellDuringGameplay_Unfogged(x, y, m_fogGroup);
        if (_board.GetCell(x, y) is not { } cell) return;
        if (IsAnyPremiumType) cell.ForceReturnedToLife();
        else if (isIslandFog && (!cell.Dead || cell.HasAnyLivingNeighborsIsland())) cell.TryHealIslandNeighbors_Defogging();
    }

    void DestroyFogArea()
    {
        if (LiftsUnseen) TellWhere();
        _board.m_fogMap.FogAreas.Remove(m_fogGroup);
        SceneObject.Destroy();
        if (isLeafActivityFog) _board.m_ownerLevel.UpdateLeafPoints(-_leavesOwed);
        Feature.Tell(it => it.OnFogGone(this));
        if (isIslandFog) Game.Place.ShowNextFog(SceneObject, _board.m_fogMap.SetVisibilityOfFogUI, hasTrail: false);
        else if (IsAnyPremiumType || isLeafActivityFog || IsIslandStartLand || !AutoUnfogInHomeArea()) _board.m_fogMap.SetVisibilityOfFogUI();
        GoalManager.UpdateAllLeafFogGoalState(); // leaf fog has a rule of its own
        if (Game.TutorialOn && !isIslandFog && !IsAnyPremiumType) ExplainClearLand();
        WakeLandThatWasAwakeBefore();
        Game.SaveLevelOrCamp(.3f);
    }

    /// <summary>A player who had this land before the home camp grew doesn't wake it twice.</summary>
    void WakeLandThatWasAwakeBefore()
    {
        const float SecondsUntilWaking = .5f;

        if (LocalDB.IsUserBeforeUpgradeMap && m_fogGoal?.TimesToComplete <= LocalDB.GetFreeHealDragonPower())
            DelayInvoke.DelayDo(() => { if (_board) _board.FreeHealDeadCells(); }, SecondsUntilWaking);
    }

    /// <summary>An arrow shows the way.</summary>
    void TellWhere()
    {
        var way = DragonPowerIcon - CameraManager.Instance.Position2D;
        int eighth = (int)MathF.Round(MathF.Atan2(way.Y, way.X) / (MathF.Tau / Arrows.Length));
        UIManager.ShowUIFloatingText(Terms.Find("UI/Fog/Gone"), picture: Arrows[(eighth + Arrows.Length) % Arrows.Length]);
    }

    /// <summary>There is more land now than fits on the screen, and pluck has cleared it. He looks at that first; the lock of the view is news for later.</summary>
    static void ExplainClearLand()
    {
        const int Rank = 120;

        if (!TomeTip.EverShown(GameTipTypeID.Tip_ScreenDragLock))
        {
            Turns.Ask(new(Moment.News, static () => CommonUISystem.Instance.mainPanel.PointToLock())
            {
                Rank = Rank,
                IsDue = static () => !TomeTip.EverShown(GameTipTypeID.Tip_ScreenDragLock) && CommonUISystem.Instance.mainPanel.ShownLock.SceneObject.Active,
            });
            return;
        }
        BouncingArrow.Disable(HelpArrowTypeID.ExitLevel);
        TomeTip.ShowGameTip(GameTipTypeID.Tip_FirstUnfog);
    }

    /// <summary>Power that wasn't needed here flies on to the next area. The view goes along only if that lifts, too.</summary>
    bool AutoUnfogInHomeArea()
    {
        int spent = m_fogGoal?.TimesToComplete ?? int.MaxValue, power = DrawnObject.TotalDragonPower;
        var next = _board.FindMinFirstFogAreaInAHomeArea();
        if (!next || next.m_fogGoal!.TimesToComplete > power)
        {
            if (Game.InAHomeArea) GoalManager.DragonPowerChanged();
            Game.EndFlightToFog();
            CommonUISystem.TeachWhatFogHid();
        }
        if (!next || spent >= power) return false;
        next.ForceSetTextAndProgressMeter(spent);
        Game.FlyDragonIconToFogArea(
            DragonPowerIcon, next, Math.Min(next.m_fogGoal!.TimesToComplete, power) - spent, cameraFollow: Game.IsFlyDragonToUnFog, showPower: false);
        return true;
    }
}
