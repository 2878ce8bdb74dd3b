namespace Corvalis.Brambleton;

/// <summary>A board object that moves and acts by itself.</summary>
public partial class Being : DrawnObject
{
    /// <summary>Whose idea it is what it does.</summary>
    public AutonomyLevelID AutonomyLevel;

    public DrawnObject? m_carryObject;

    /// <summary>What it uses, works on or attacks.</summary>
    protected DrawnObject? m_actionTarget;

    public DrawnObject? ActionTarget => m_actionTarget;

    public BeingDefinition? BeingDef => Definition as BeingDefinition;

    /// <summary>Leaves off what it was about.</summary>
    public virtual void SetToIdle()
    {
        AutonomyLevel = AutonomyLevelID.Autonomous;
        m_actionTarget = null;
    }

    [NotBuilt]
    public virtual void SetToWander() => SetToIdle();

    /// <summary>Takes something up and looks for a place for it.</summary>
    [NotBuilt]
    public virtual void CarryAndDrop(DrawnObject carryObject) => m_carryObject = carryObject;

    /// <param name="wasForcedByPlayerInteraction">The player has taken hold of it.</param>
    public virtual void JustDroppedCarryItem(DrawnObject carryItem, bool wasForcedByPlayerInteraction) { }
}
