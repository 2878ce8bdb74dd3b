namespace Corvalis.Brambleton;

/// <summary>Aunt Chisel: she has a store of hours, and does with them in two seconds what takes a craftsman as long. Then she is a small hammer again.</summary>
public sealed class WorkerObject : DrawnObject, ISavedPart
{
    const float SecondsOfWay = .25f, SecondsPerUnit = .05f;
    const string Size = "toworking";

    /// <summary>Seconds of work that are left in her.</summary>
    public int workingTimeLeft { get; private set; } = -1;

    public WorkerStateID WorkerState { get; private set; }

    /// <summary>Nobody has needed her yet.</summary>
    public bool IsFresh => workingTimeLeft == Store;

    int Store => (int)Definition.Delay;

    public override bool IsCanDrag() => WorkerState == WorkerStateID.Idle;

    public bool IsCanWorker() => !Dead && !InFog && !Isolated && workingTimeLeft > 0 && WorkerState == WorkerStateID.Idle;

    public override void MainInitialization()
    {
        if (m_initialized) return;
        base.MainInitialization();
        if (IsIcon || Game.CurrentLevel is null) return;
        if (workingTimeLeft < 0) workingTimeLeft = Store;
        if (MatchState == MatchStateID.ForSaveData) return;
        boostWorkers.Add(this);
        Worker.RefreshSigns();
        if (workingTimeLeft == 0) WorkingTimeEmptyToDestroy();
    }

    public override void DestroyDrawnObject(DeathReasonID deathReason)
    {
        boostWorkers.Remove(this);
        base.DestroyDrawnObject(deathReason);
        Worker.RefreshSigns();
    }

    public override void Select()
    {
        if (IsCanDrag()) base.Select();
    }

    public override void Tapped()
    {
        if (IsCanDrag()) base.Tapped();
    }

    public override void TappedObjectAction()
    {
        if (!UI_TutorManager.IsTutoring && workingTimeLeft > 0) WorldBubble.ShowOver(this, WorldBubble.Store((float)workingTimeLeft / Store, UIGlobal.GetFormatTime(workingTimeLeft)));
    }

    /// <summary>Spends as much of her time as a job still takes.</summary>
    /// <param name="need">In seconds.</param>
    /// <returns>What is left of the job; below 0 if there is nothing to help with.</returns>
    public int SetToWork(Workplace place, int need)
    {
        if (UI_TutorManager.currentTutorStep == TutorStep.Tip_DemonIsland_MagicCraftsman) UI_TutorManager.GoNextTutor();
        if (need <= 0 || !IsCanWorker()) return -1;
        int done = Math.Min(need, workingTimeLeft);
        workingTimeLeft -= done;
        WorkerState = WorkerStateID.Working;
        SetMatchState(MatchStateID.Idle);
        Tween.Scale(SceneObject, Size, SecondsOfWay, new(.01f));
        return need - done;
    }

    /// <summary>She comes back from where she has helped.</summary>
    public void SetToIdle(bool finish)
    {
        WorkerState = WorkerStateID.Idle;
        m_targetMetaCell = m_metaCell; // she was dropped where somebody else stands
        if (workingTimeLeft == 0)
        {
            WorkingTimeEmptyToDestroy();
            return;
        }
        Tween.Scale(SceneObject, Size, SecondsOfWay, Vector2.One, Ease.OutBack);
        TrySwitchToSwooping();
        Worker.RefreshSigns();
        if (finish) ObjectAnim.PlayNewObjectAppear(this);
    }

    /// <summary>She walks there by herself.</summary>
    public void SendWorkerToBuild(Workplace place)
    {
        if (place.m_metaCell is not { } goal) return;
        var (start, end) = (Position2D, goal.Center);
        WorkerState = WorkerStateID.Jump;
        Tween.Value(m_root, "Walk", MathF.Max(.1f, Vector2.Distance(start, end) * SecondsPerUnit), share => SetRootPosition(Vector2.Lerp(start, end, share)), Ease.Soft).Done = () =>
        {
            WorkerState = WorkerStateID.Idle;
            if (place) place.VeryFastBuildByWorkerObject(this);
            if (WorkerState == WorkerStateID.Idle) SetToIdle(finish: false);
        };
    }

    public void SaveTo(SaveData_DrawnObject record) =>
        (record.m_object_type, record.m_workerData) = (DrawnObjectTypeID.Worker, new() { m_workingTimeLeft = workingTimeLeft });

    public void RestoreFrom(SaveData_DrawnObject record)
    {
        if (record.m_workerData is { } saved) workingTimeLeft = Math.Max(0, saved.m_workingTimeLeft);
    }

    protected override bool IsBlendedOver => false;

    /// <summary>Where she could help, nobody makes way for her.</summary>
    protected override bool Pushes(DrawnObject occupant) => base.Pushes(occupant) && !IsInBoostPartners(occupant);

    /// <summary>How much of her is left, once some is gone.</summary>
    protected override void RefreshSigns()
    {
        base.RefreshSigns();
        bool isShown = IsRightMetaCell() && !Dead && !InFog && !Isolated && IsCanWorker() && workingTimeLeft < Store;
        if (isShown && !m_meter) AttachProgressBar("WorldUI_TimedownMeter");
        if (!isShown) DetachProgressBar();
        else (m_meter!.Value, m_meter.SecondsLeft) = ((float)workingTimeLeft / Store, workingTimeLeft);
    }

    void WorkingTimeEmptyToDestroy()
    {
        var rest = DestroyAndReplaceWith(Definition.DelayFinishTo);
        if (rest) Globals.SwoopDropToFreeMetaCell(rest);
    }
}

public enum WorkerStateID
{
    Idle,

    /// <summary>On her way.</summary>
    Jump,
    Working,
}
