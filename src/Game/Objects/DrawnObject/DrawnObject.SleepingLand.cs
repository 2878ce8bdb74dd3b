namespace Corvalis.Brambleton;

/// <summary>How it takes part in the sleep of the land under it.</summary>
public partial class DrawnObject
{
    const int FillLevelOfCutOffLand = 4;

    /// <summary>Set as long as it sleeps.</summary>
    public Component_FilledWithDeath? DeathComponent;

    /// <summary>Set as long as sleeping land shuts it in, though it is awake itself.</summary>
    public Component_FilledDeathColor? FillDeathColor;

    /// <summary>It stood on sleeping land when it was saved.</summary>
    public bool WasDeadWhenSaved;

    /// <summary>Never sleeps, wherever it is made; so are parcels.</summary>
    public bool MakeImmuneToDeathOnCreation;

    /// <summary>Whether it sleeps, as the land under it does.</summary>
    public bool Dead => DeathComponent || OnAnyDeadCell();

    public bool ShowDead => Dead || FillDeathColor;

    public bool Isolated => FillDeathColor;

    public bool InFog => m_metaCell is { HasCell: true, Anchor.Fogged: true };

    /// <summary>What has come down on a sleeper, to merge with it, doesn't sleep.</summary>
    public bool OnAnyDeadCell() => m_metaCell is { Dead: true } block && !block.IsOverlapObject(this);

    public bool OnAnyCell() => m_metaCell is { HasCell: true };

    /// <summary>Lets it fall asleep, if the land under it sleeps.</summary>
    public void TryAddDeathComponents()
    {
        if (Definition.ImmuneToDeathComponent || DeathComponent) return;
        int? level = RequiresCellPlacement ? m_metaCell?.GetAverageDeathLevel() : Board.Instance.GetCell(Position2D)?.DeadLevel;
        if (level is not > 0) return;
        DeathComponent = SceneObject.Add<Component_FilledWithDeath>();
        DeathComponent.InitDeadLevel(level.Value);
        LivingDragonBreakables.Remove(this);
    }

    /// <summary>Wakes it, if no cell under it sleeps any more.</summary>
    public void TryRemoveDeathComponents()
    {
        if (!DeathComponent || OnAnyDeadCell()) return;
        DeathComponent.RemoveAllDeathComponents();
        DeathComponent = null;
        if (Definition.DragonBreakable) LivingDragonBreakables.Add(this);
        GameActionHandler.RegisterAction(GameActionTypeID.Find, this);
        RemoveFlashFromPotentialMatchObject();
        TryAddTapArrow();
        OnBecomeAlive?.Invoke(this);
        GoalManager.HaveObjects(this);
        if (IsWinObject) GoalManager.CheckForLevelCompletion(Definition);
        Feature.Tell(it => it.OnWoken(this));
        if (IsLoot) SceneObject.Get<LootOrb>()!.RefreshLootSprite(force: true);
        WakeUp();
    }

    public void TryAddFillDeathColor()
    {
        if (Dead || Isolated) return;
        FillDeathColor = SceneObject.Add<Component_FilledDeathColor>();
        FillDeathColor.SetFillLevel(FillLevelOfCutOffLand);
    }

    public void TryRemoveFillDeathColor()
    {
        if (Dead || !FillDeathColor) return;
        FillDeathColor.RemoveFillDeathColor();
        FillDeathColor = null;
        RemoveFlashFromPotentialMatchObject();
        WakeUp();
    }

    /// <summary>Some kinds do something when a cell beside them wakes up.</summary>
    public void NeighborCellJustRevived() => Definition.Event_AdjacentTileRestored?.Invoke(this);
}
