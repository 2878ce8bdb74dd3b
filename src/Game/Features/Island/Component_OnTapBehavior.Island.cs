namespace Corvalis.Brambleton;

/// <remarks>What is tapped on the island.</remarks>
public sealed partial class Component_OnTapBehavior
{
    [NotBuilt]
    public void CustomCall_IslandEnergyTapped() { }

    [NotBuilt]
    public void CustomCall_IslandInfiniteEnergyTapped() { }

    /// <summary>The island's power.</summary>
    [NotBuilt]
    public void CustomCall_ManaTapped() { }

    [NotBuilt]
    public void CustomCall_chestTapped() { }

    /// <summary>A building or a castle is fed with it.</summary>
    [NotBuilt]
    public void CustomCall_CastleFakeCollect() { }

    /// <summary>It flies to the broken ship.</summary>
    public void CustomCall_RudderTapped()
    {
        m_owner.Deselect();
        var wreck = BrokenShipKeeper.Here;
        if (wreck) m_owner.TryFlyToUIAtWorldLocation(wreck.SceneObject, wreck.HitCallBack);
        else m_owner.DestroyDrawnObject(DeathReasonID.ReachedTarget);
    }

    /// <summary>The lesson on craftsmen waits for this.</summary>
    public void CustomCall_TapWorker()
    {
        if (UI_TutorManager.currentTutorStep == TutorStep.Tip_DemonIsland_Craftsman) UI_TutorManager.GoNextTutor();
    }
}
