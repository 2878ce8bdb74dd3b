namespace Corvalis.Brambleton;

/// <summary>On the island, something that is put on a castle, a site or a mine is given to it.</summary>
public partial class DrawnObject
{
    /// <returns>Who stands on its target block and takes it.</returns>
    public DrawnObject? TryFeedingTargetCell()
    {
        if (m_targetMetaCell is not { } target || Definition is null) return null;
        var occupants = target.GetOccupants();
        foreach (var castle in HungryCastles())
            if (occupants.Contains(castle)) return castle;
        var site = BuildObject.TryCollectSource(GetPrefabName());
        if (site && occupants.Contains(site)) return site;
        return this is WorkerObject { workingTimeLeft: > 0 } && occupants is [Workplace { IsCanBuild: true } place] ? place : null;
    }

    public void TryFeedingTargetMateCell_PlayAnimation(DrawnObject target)
    {
        if (target is CastleObject castle) castle.BeFeedingResource(this);
        else if (this is WorkerObject helper) ((Workplace)target).VeryFastBuildByWorkerObject(helper);
        else if (target is BuildObject site) site.CollectSource(this);
    }

    /// <summary>The player let it go over the ship's hold, and the ship has taken it.</summary>
    public void PlayerDroppedFromDrag_ByDemonShip()
    {
        if (m_dragMomentum) m_dragMomentum.DragReleased();
        HideDropTargetHighlightAndInfo();
        CommonUISystem.Instance.mainPanel.ObjectInfoBar.ClearInfo();
        DestroyDrawnObject(DeathReasonID.DemonShip);
        Game.Place.OnHeld(this, isHeld: false); // it lies nowhere any more, so nobody says how to stack it
    }

    /// <returns>Whether somebody on its target block has taken it.</returns>
    internal bool TryFeed()
    {
        var hungry = TryFeedingTargetCell();
        if (hungry)
        {
            CommonUISystem.Instance.mainPanel.ObjectInfoBar.ClearInfo(); // it isn't there any more
            TryFeedingTargetMateCell_PlayAnimation(hungry);
        }
        else if (m_targetMetaCell?.GetOccupants() is [CastleObject]) CastleObject.TryRefuse(this);
        return hungry;
    }

    /// <summary>The castles that it can be given to. What is a piece of a castle suits them all.</summary>
    public List<CastleObject> HungryCastles()
    {
        if (HasCategory(CategoryID.allcastle)) return CastleUp.FindAll(static it => it && it.IsUpLevel);
        var hungry = CastleObject.CanFeedingCastleUp(this);
        return hungry ? [hungry] : [];
    }
}
