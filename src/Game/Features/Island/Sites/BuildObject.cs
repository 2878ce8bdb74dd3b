namespace Corvalis.Brambleton;

/// <summary>A site of the island: a craftsman makes a building of it. That of a castle first collects what the castle is built from.</summary>
public sealed partial class BuildObject : Workplace
{
    /// <summary>A fourth of a castle's land for each.</summary>
    public const int SourcesOfCastle = 4;

    bool _isDoneByCraftsman;
    ulong _savedEnd;
    CastleSlots? _slots;

    /// <summary>How many of its sources it has.</summary>
    public int CurentSourceCount { get; private set; }

    /// <summary>Whether it becomes a castle.</summary>
    public bool IsSourceFake => Finished?.Template == CastleObject.Family;

    /// <summary>What it collects: the last step before the castle.</summary>
    public MatchObjectDefinition? SourceDefinition => IsSourceFake ? DiscoveryChain.GetPreNotNullBegin(Finished!) : null;

    public bool IsCollectComplete => !IsSourceFake || CurentSourceCount >= SourcesOfCastle;

    /// <summary>Whether there is room for another thing that it is built from.</summary>
    public bool IsCanSourceCollect => !Dead && !InFog && !Isolated && CurentSourceCount < SourcesOfCastle;

    public override bool IsCanBuild => !Dead && !InFog && !Isolated && IsCollectComplete && !IsHelped;

    MatchObjectDefinition? Finished => MatchObjectDefinition.GetDefinition(Definition.DelayFinishTo);

    int Length => (int)Definition.Delay;

    /// <returns>The site that collects a kind of thing, if there is one.</returns>
    public static BuildObject? TryCollectSource(string? prefabName) =>
        Builds.Find(site => site && site.IsSourceFake && site.IsCanSourceCollect && site.SourceDefinition?.PrefabName == prefabName);

    public override int GetDelay() => Job ? Job.SecondsLeft : Length;

    public override void MainInitialization()
    {
        if (m_initialized) return;
        base.MainInitialization();
        ((ThingPicture)Renderer).IsStill = true;
        if (IsIcon || MatchState == MatchStateID.ForSaveData || Game.CurrentLevel is null) return;
        Builds.Add(this);
        if (_savedEnd != 0) BeginBuilding(new(_savedEnd), Length, _isDoneByCraftsman ? Worker.GetWorkerByTagret(this) : null);
    }

    public override void DestroyDrawnObject(DeathReasonID deathReason)
    {
        Builds.Remove(this);
        base.DestroyDrawnObject(deathReason);
    }

    /// <summary>Takes one of its sources. It belongs to the site from this moment, wherever it still flies.</summary>
    public void CollectSource(DrawnObject source)
    {
        if (!IsCanSourceCollect) return;
        CurentSourceCount++;
        if (!_slots) _slots = CastleSlots.Create(this);
        _slots.Fly(source, () =>
        {
            WakeUp();
            if (IsCollectComplete) OpenBubble();
        });
        source.DestroyDrawnObject(DeathReasonID.SourceCollected);
        WakeUp();
        Game.SaveLevelOrCamp();
    }

    public override void SaveTo(SaveData_DrawnObject record) =>
        (record.m_object_type, record.m_buildData) = (DrawnObjectTypeID.Build, new()
        {
            m_buildAppointmentFinishTime = EndOfJob,
            m_curentSourceCount = CurentSourceCount,
            m_isUseWorker = IsCraftsmansJob,
        });

    public override void RestoreFrom(SaveData_DrawnObject record)
    {
        if (record.m_buildData is not { } saved) return;
        (_savedEnd, CurentSourceCount, _isDoneByCraftsman) = (saved.m_buildAppointmentFinishTime, saved.m_curentSourceCount, saved.m_isUseWorker);
    }

    protected override void OpenBubble()
    {
        if (!IsCollectComplete)
        {
            if (m_selected) Deselect();
            UIPanel_Tip_CreatCastle.Open(this);
            return;
        }
        var bubble = WorldBubble.ShowBuilding(this, Build);
        if (UI_TutorManager.currentTutorStep != TutorStep.Tip_DemonIsland_Build) return;
        UI_TutorManager.GoNextTutor();
        PointAt(bubble);
    }

    void Build()
    {
        if (!TryBegin(JobKind.Build, Length, OnBuildFinish) || UI_TutorManager.currentTutorStep != TutorStep.Tip_DemonIsland_Build) return;
        QVAnalyticsHelper.FirebaseTrackEvent("demonisland_step6_build_stormport3");
        UI_TutorManager.EndCurrentTutor();
    }

    protected override void BeginBuilding(TimeStamp end, int length, Worker? craftsman) =>
        Job = IslandJob.Begin(this, JobKind.Build, end, length, craftsman, OnBuildFinish);

    protected override void RefreshSigns()
    {
        base.RefreshSigns();
        if (IsSourceFake)
        {
            if (!_slots) _slots = CastleSlots.Create(this);
            _slots.Show();
        }
        Component_BuildDelayIcon.Show(this, IsAtRest && IsCollectComplete && !Job);
    }

    /// <summary>The first castle of a region pays, in the same moment in which it stands.</summary>
    void OnBuildFinish()
    {
        var built = DestroyAndReplaceWith(Definition.DelayFinishTo);
        if (!built) return;
        built.CreateDestroyAndRepalceParticle();
        GameActionHandler.RegisterGain(GameActionTypeID.IslandBuild, built);
        if (built is CastleObject castle) castle.Celebrate();
    }
}
