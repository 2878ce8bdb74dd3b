namespace Corvalis.Brambleton;

/// <summary>A board object that moves and acts by itself. It never rests, so it never sleeps as things do.</summary>
public abstract partial class Being : DrawnObject
{
    /// <summary>So near to a thing that it has arrived.</summary>
    const float k_routeTargetDistanceTolerance = .4f;

    /// <summary>The pause before it decides anything.</summary>
    protected Timer m_idleTimer = new(1.5f, 3);

    /// <summary>What it uses, works on or attacks.</summary>
    protected DrawnObject? m_actionTarget;

    /// <summary>The cell that it acts on.</summary>
    protected Cell? m_targetCell;

    protected Timer m_usageTimer = new(1);

    public BeingSubState_UseObjectStateID BeingSubState_UseObjectState { get; protected set; }

    public BeingSubState_InteractWithCellID BeingSubState_InteractingWithCellState { get; protected set; }

    /// <summary>Whose idea it is what it does.</summary>
    public AutonomyLevelID AutonomyLevel { get; protected set; }

    /// <summary>Turns it to where it goes.</summary>
    public Component_RotatesWithMovement? FlipController { get; private set; }

    public DrawnObject? ActionTarget => m_actionTarget;

    public BeingDefinition? BeingDef => Definition as BeingDefinition;

    protected float WalkSpeed => BeingDef?.WalkSpeed ?? 0;

    protected float CarrySpeed => BeingDef?.CarrySpeed ?? 0;

    /// <summary>Only its icon rests.</summary>
    public sealed override void Sleep()
    {
        if (IsIcon) base.Sleep();
    }

    /// <summary>Leaves off what it was about.</summary>
    public virtual void SetToIdle()
    {
        (m_actionTarget, m_metaCellToTravelTo, m_targetCell) = (null, null, null);
        (BeingSubState_UseObjectState, BeingSubState_DropItemState) = (default, default);
        (BeingSubState_InteractingWithCellState, BeingSubstate_InBattleState) = (default, default);
        m_idleTimer.Reset();
        DetachProgressBar();
    }

    /// <summary>Whether what it was after is gone, or about to be.</summary>
    public bool BadActionTarget() =>
        !m_actionTarget
        || (m_actionTarget.MatchState is MatchStateID.ReservedForMatch or MatchStateID.Matching && m_actionTarget.Definition.HarvestIsExhaustible);

    public bool IsOverDeadTile() => Board.Instance.GetCell(Position2D) is { Dead: true };

    /// <summary>Makes it look at something, wherever it goes.</summary>
    public void SetFlipTarget(DrawnObject? target)
    {
        if (FlipController && target) FlipController.FlipTarget = target;
    }

    public void ClearFlipTarget()
    {
        if (FlipController) FlipController.FlipTarget = null;
    }

    public void EnableFlipController()
    {
        if (FlipController) FlipController.Enabled = true;
    }

    public void DisableFlipController()
    {
        if (FlipController) FlipController.Enabled = false;
    }

    /// <summary>A step on its way to what it is after.</summary>
    /// <param name="range">So near to it that it has arrived.</param>
    public void Update_EnRoute(float moveSpeed, float range = k_routeTargetDistanceTolerance)
    {
        var goal = m_actionTarget!.Position2D;
        if (Vector2.Distance(Position2D, goal) < Clock.FrameTime * moveSpeed + range)
            BeingSubState_UseObjectState = BeingSubState_UseObjectStateID.JustArrivedAtObject;
        else MoveRootTowardAtSpeed(goal, moveSpeed);
    }

    /// <summary>A step on its way to a cell.</summary>
    public void Update_InteractWithCell_EnRoute(float interactionRange, float speed)
    {
        float distance = Vector2.Distance(Position2D, m_targetCell!.Center);
        MoveRootTowardAtSpeed(m_targetCell.Center, speed);
        if (distance < CarrySpeed * Clock.FrameTime + interactionRange)
            BeingSubState_InteractingWithCellState = BeingSubState_InteractWithCellID.JustArrived;
    }

    public override void DestroyDrawnObject(DeathReasonID deathReason)
    {
        if (m_carryObject && !m_destroyedProperly) TryForceDropCarriedItem(destroyObjectIfNoRoom: true);
        base.DestroyDrawnObject(deathReason);
    }

    protected override void OnCreated()
    {
        FlipController = SceneObject.Get<Component_RotatesWithMovement>();
        base.OnCreated();
    }
}

/// <summary>How far it has got in using a thing.</summary>
public enum BeingSubState_UseObjectStateID
{
    NONE,
    EnRoute,
    JustArrivedAtObject,
    StartUsingObject,
    UsingObject,
}

/// <summary>How far it has got in acting on a cell.</summary>
public enum BeingSubState_InteractWithCellID
{
    NONE,
    EnRoute,
    JustArrived,
    Interacting,
}
