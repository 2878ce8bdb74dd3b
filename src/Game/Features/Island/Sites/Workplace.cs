namespace Corvalis.Brambleton;

/// <summary>A thing of the island on which craftsmen work. All that hangs over it is worked out when it wakes, and it wakes when something changes.</summary>
public abstract class Workplace : DrawnObject, ISavedPart
{
    const string TeaShop = "Prefabs/Plume/DemonIslandUI/UIPanel_EnergyShop";

    SceneObject? _lasting;
    string? _lastingEffect;

    /// <summary>What is done there now.</summary>
    public IslandJob? Job { get; internal set; }

    /// <summary>When it will be done; 0 while nobody works there.</summary>
    protected ulong EndOfJob => Job ? Job.End : 0;

    protected bool IsCraftsmansJob => Job && Job.HasCraftsman;

    protected bool IsHelped => Job && Job.HasHelper;

    /// <summary>Nobody can help where nothing is to be built.</summary>
    public virtual bool IsCanBuild => false;

    /// <summary>Seconds that are left, or that it would take.</summary>
    public virtual int GetDelay() => 0;

    /// <summary>Whether a sign may hang over it: it stands on its own land, nobody holds it, and nobody asks what to do with it.</summary>
    protected bool IsAtRest => IsRightMetaCell() && !Dead && !InFog && !Isolated && !IsAsked;

    bool IsAsked => Component_WorldPopup.CurrentScenePopWorldUI is var question && question && question.BindObject == this;

    public override bool IsCanDrag() => !IsHelped;

    public override void TappedObjectAction()
    {
        if (!Job) OpenBubble();
        else if (Job.Kind.IsLong)
        {
            if (m_selected) Deselect();
            Job.Tapped();
        }
    }

    /// <summary>Whoever was at it is free again.</summary>
    public override void DestroyDrawnObject(DeathReasonID deathReason)
    {
        if (Job) Job.Leave();
        base.DestroyDrawnObject(deathReason);
    }

    public abstract void SaveTo(SaveData_DrawnObject record);

    public abstract void RestoreFrom(SaveData_DrawnObject record);

    /// <summary>A helper does what she can, and needs no craftsman.</summary>
    /// <param name="begin">What is done there, if nobody is at it yet.</param>
    public void VeryFastBuildByWorkerObject(WorkerObject helper)
    {
        if (!IsCanBuild) return;
        int length = GetDelay(), left = helper.SetToWork(this, length);
        if (left < 0) return;
        Sounds.Play("worker_build");
        if (!Job) BeginBuilding(new(length), length, craftsman: null);
        Job!.Hurry(left, helper);
    }

    internal virtual void OnJobStopped(JobKind kind) => WakeUp();

    /// <summary>Asks over it what to do.</summary>
    protected abstract void OpenBubble();

    /// <summary>An effect hangs on it for as long as something goes on there.</summary>
    /// <param name="effect">Null for none.</param>
    protected void ShowLasting(string? effect)
    {
        if (effect == _lastingEffect) return;
        if (_lasting) _lasting.Destroy();
        _lastingEffect = effect;
        _lasting = effect is null ? null : Templates.Find(effect)?.Copy(m_root);
    }

    protected virtual void BeginBuilding(TimeStamp end, int length, Worker? craftsman) { }

    /// <summary>A lesson shows which button to press.</summary>
    protected void PointAt(WorldBubble bubble)
    {
        const float Up = 1, Speed = .045f;

        if (m_selected) Deselect();
        UI_TutorManager.IslandTouchEnableTag = false;
        bubble.AddFinger();
        CameraManager.Instance.SwoopTo(CameraManager.Instance.Position2D + new Vector2(0, Up), swoopSpeed: Speed);
    }

    /// <summary>Begins a job, if it can be paid and somebody is free. Else the player is told what is missing.</summary>
    /// <param name="price">None for what costs only time.</param>
    protected bool TryBegin(JobKind kind, int seconds, Action done, PrefabItem? price = null, IslandEnergySpendTo spentFor = default)
    {
        if (Job) return false;
        if (m_selected) Deselect();
        if (price is { IsCharge: false })
        {
            OfferTea(kind);
            return false;
        }
        var end = new TimeStamp(seconds);
        if (Worker.PopWorkerToDo(this, end) is not { } craftsman) return false;
        price?.Charge();
        if (price is not null) LocalDB.UpdateIslandEnergySpendInOneDay(spentFor, price.num);
        Job = IslandJob.Begin(this, kind, end, seconds, craftsman, done);
        Sounds.Play(kind.Sound);
        WakeUp();
        Game.SaveLevelOrCamp();
        return true;
    }

    /// <summary>Goes on with what was saved, also if it has ended meanwhile. Whoever was at it is known by it.</summary>
    protected void Resume(JobKind kind, ulong end, int seconds, Action done)
    {
        if (end != 0) Job = IslandJob.Begin(this, kind, new(end), seconds, Worker.GetWorkerByTagret(this), done);
    }

    /// <summary>Before the ship has come, nobody knows the tea shop yet, and piles can wait.</summary>
    static void OfferTea(JobKind kind)
    {
        bool isShipHere = !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip1);
        if (isShipHere && UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_EnergyShop))
        {
            UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_DemonIsland_EnergyShop);
            UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland_EnergyShop);
        }
        else if (isShipHere || !kind.IsClearing) UIManager.Instance.OpenUIPanel(TeaShop);
    }
}
