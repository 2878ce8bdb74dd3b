namespace Corvalis.Brambleton;

/// <summary>How it takes part in the sleep of the land under it.</summary>
public partial class DrawnObject
{
    /// <summary>Set as long as it sleeps.</summary>
    public Component_FilledWithDeath? DeathComponent;

    /// <summary>Set as long as sleeping land shuts it in, though it is awake itself.</summary>
    public Component_FilledDeathColor? FillDeathColor;

    /// <summary>It stood on sleeping land when it was saved.</summary>
    public bool WasDeadWhenSaved;

    /// <summary>Never sleeps, wherever it is made; so are parcels.</summary>
    public bool MakeImmuneToDeathOnCreation;

    /// <summary>Whether the land under it sleeps, and so does it.</summary>
    public bool Dead => m_metaCell?.Dead ?? false;

    public bool ShowDead => Dead || FillDeathColor;

    public bool Isolated => FillDeathColor;

    [NotBuilt]
    public bool InFog => false;

    public bool OnAnyDeadCell() => m_metaCell?.Dead ?? false;

    public bool OnAnyCell() => m_metaCell is not null;

    [NotBuilt]
    public void TryAddDeathComponents() { }

    /// <summary>Wakes it, if no cell under it sleeps any more.</summary>
    [NotBuilt]
    public void TryRemoveDeathComponents()
    {
        if (!OnAnyDeadCell()) OnBecomeAlive?.Invoke(this);
    }

    [NotBuilt]
    public void TryAddFillDeathColor() { }

    [NotBuilt]
    public void TryRemoveFillDeathColor() { }

    [NotBuilt]
    public void NeighborCellJustRevived(Cell cell) { }
}
