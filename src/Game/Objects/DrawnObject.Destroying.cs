namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    public DeathReasonID m_deathReason;

    /// <summary>Went the right way. What the engine destroys without it is reported.</summary>
    public bool m_destroyedProperly;

    public bool m_onDestroyCalled;

    /// <summary>It goes without an event, and nobody complains about what it leaves behind.</summary>
    public bool m_destroyedImmediately;

    public bool didDestroyComponent;

    /// <summary>It is just turning into something else: nobody can select, drag or claim it.</summary>
    public bool m_spawnReplaceEffect;

    public void DestroyDrawnObject() => DestroyDrawnObject(m_deathReason);

    [NotBuilt]
    public virtual void DestroyDrawnObject(DeathReasonID deathReason)
    {
        m_deathReason = deathReason;
        VacateMetaCell();
        _matchState = MatchStateID.Death;
        m_root.Destroy();
        if (!m_destroyedImmediately) OnObjectDestroy?.Invoke(this);
    }

    public void DestroyDrawnObject_Immediate() => DestroyDrawnObject_Immediate(m_deathReason);

    [NotBuilt]
    public void DestroyDrawnObject_Immediate(DeathReasonID deathReason) => DestroyDrawnObject(deathReason);

    /// <summary>Leaves the picture standing, but it is no board object any more.</summary>
    [NotBuilt]
    public void DestroyComponent() { }

    [NotBuilt]
    public void CleanUpProjectiles() { }

    /// <param name="wasConstructed">A building site becomes the building.</param>
    /// <param name="forceReplace">Even by something larger.</param>
    /// <returns>Null when it can't be replaced; then it stays.</returns>
    [NotBuilt]
    public DrawnObject? DestroyAndReplaceWith(MatchObjectDefinition definitionOfObjectToCreate, bool wasConstructed, bool forceReplace = false) => null;

    [NotBuilt]
    public DrawnObject? DestroyAndReplaceWith(string text) => null;

    [NotBuilt]
    public bool IsCanReplaceWith(string text) => false;

    public bool HasSameMetaCellSizeAs(DrawnObject obj2) =>
        (Definition.WidthInTiles, Definition.HeightInTiles) == (obj2.Definition.WidthInTiles, obj2.Definition.HeightInTiles);
}
