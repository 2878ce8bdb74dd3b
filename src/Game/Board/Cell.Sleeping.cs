namespace Corvalis.Brambleton;

public sealed partial class Cell
{
    /// <summary>How much of its points a cell pays that woke up because its object left.</summary>
    public static float k_pointMultiplierForHealingDeadTileByPullingObjectFromIt = 1;

    /// <summary>What makes it sleep, if anything does.</summary>
    public Component_FilledWithDeath? DeathComponent { get; internal set; }

    /// <summary>Whether it sleeps.</summary>
    public bool Dead => DeathComponent && !DeathComponent.Destroyed;

    /// <summary>How deep it sleeps now; 0 is awake.</summary>
    public int DeadLevel => Dead ? DeathComponent!.DeadLevel.Level : 0;

    public bool ShowDead => Dead || IsCutOff;

    /// <summary>Puts it to sleep, with all that is on it.</summary>
    public void MakeDead(int deadLevel)
    {
        if (deadLevel > Brambleton.DeadLevel.s_MaxDeadLevel)
        {
            EngineLog.Error(
                $"Trying to make cell dead in MakeDead() with dead level ( {deadLevel} that is higher than the maximum dead level of {Brambleton.DeadLevel.s_MaxDeadLevel}");
            deadLevel = Brambleton.DeadLevel.s_MaxDeadLevel;
        }
        board.AddDeathComponentToCell(this).InitDeadLevel(deadLevel, giveRevivalScore: true);
        if (Occupied) Occupant!.TryAddDeathComponents();
        foreach (var above in GetOffGridObjectsAboveMe()) above.TryAddDeathComponents();
        board.OnCellChanged(this);
        GoalManager.SetHomeGoalStarObjAndCount();

        Sounds.Play(static it => it.SFX_TileKilled, Center);
        OrrinTween.ShakeCamera_LandKilled();
        EffectRenderer.Play("ParticleRoot_TileDeadened", Center);
        TryDestroyDeadeningMeter();
        board.TryAddLevelDyingVFX();
        if (KeyObjectSilhoutte) KeyObjectSilhoutte.MakeDead();
        if (board.LivingCells.Count == 0) Game.Defeated();
    }

    public void TryInstantHeal()
    {
        if (Dead) DeathComponent!.InstantHeal(1);
    }

    /// <returns>Whether it slept.</returns>
    public bool TryInfiniteHeal()
    {
        if (!Dead) return false;
        DeathComponent!.HitByInfiniteHeal();
        return true;
    }

    /// <returns>Whether any of its neighbours slept.</returns>
    public bool TryInfiniteHealNeighbors()
    {
        bool slept = false;
        foreach (var neighbor in Neighbors) slept |= neighbor.TryInfiniteHeal();
        return slept;
    }

    public bool HasAnyLivingNeighbors() => Neighbors.Any(static neighbor => !neighbor.Dead);

    /// <summary>Wakes it at once.</summary>
    public void ForceReturnedToLife()
    {
        if (Dead) DeathComponent!.RemoveAllDeathComponents();
    }

    /// <summary>Runs when its sleep is over.</summary>
    internal void CellReturnedToLife()
    {
        DeathComponent = null;
        board.TryRemoveLevelDyingVFX();
        board.DeadCells.Remove(this);
        board.OutterRingDeadCells.Remove(this);
        board.LivingCells.Add(this);
        GoalManager.HealLandCell(); // before what lies there wakes, for that may win the level
        CheckAndTrackHealLand();
        board.CheckAllLandHealed();
        if (board.DeadCells.Count == 0 && CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.PointToLevels(); // pluck for the next fog comes from there
        if (Occupied) Occupant!.TryRemoveDeathComponents();
        else ListAsEmptyAndLiving();
        if (KeyObjectSilhoutte) KeyObjectSilhoutte.MakeAlive();
        foreach (var above in GetOffGridObjectsAboveMe()) above.TryRemoveDeathComponents();
        board.OnCellChanged(this);

        if (!Game.InDemonIsland) Sounds.Play(static it => it.SFX_ReviveDeadLand, Center);
        foreach (var neighbor in Neighbors)
            if (neighbor.Occupied && neighbor.Occupant != Occupant) neighbor.Occupant!.NeighborCellJustRevived();
    }

    /// <summary>Tells the publisher, once for each mark, of the highest that the woken land of the home camp has reached.</summary>
    void CheckAndTrackHealLand()
    {
        if (!Game.InAHomeArea) return;
        int awake = board.LivingCells.Count;
        (int Land, string Event, string Key)[] marks =
        [
            (300, "user_land_300", Consts.TrackEvent_HealLand300),
            (200, "user_land_200", Consts.TrackEvent_HealLand200),
            (150, "user_land_150", Consts.TrackEvent_HealLand150),
            (100, "user_land_100", Consts.TrackEvent_HealLand100),
            (50, "user_land_50", Consts.TrackEvent_HealLand50),
        ];
        var reached = Array.Find(marks, mark => awake >= mark.Land);
        if (reached.Key is null || Prefs.GetInt(reached.Key) != 0) return;
        Prefs.SetInt(reached.Key, 1);
        QVAnalyticsHelper.FirebaseTrackEvent(reached.Event);
    }
}
