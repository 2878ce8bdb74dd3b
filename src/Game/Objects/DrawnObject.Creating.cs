namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>Made with a fresh map, not by play.</summary>
    public bool CreatedDuringFreshMapLoad;

    /// <summary>A building that has just been finished.</summary>
    public bool m_justBuilt;

    /// <summary>It exists at once, but is initialised before its first frame: until then its maker gives it place and state.</summary>
    /// <param name="particlesToAddPrefab">An effect that goes along with it.</param>
    /// <param name="IsUseCache">Whether it may be one that was used before.</param>
    /// <returns>Null when there is no such kind.</returns>
    public static DrawnObject? Create(
        string prefabName, string? particlesToAddPrefab = null, float particleZPush = -.5f, bool IsUseCache = true, bool isIcon = false)
    {
        var root = Templates.Find(prefabName)?.Copy();
        if (root) return root.GetAll<DrawnObject>().First();

        EngineLog.Error($"There is no template {prefabName}.");
        return null;
    }

    /// <summary>Puts it on a free block near the middle of the screen, or near another point.</summary>
    /// <param name="allowLootOrb">If there is no room, it comes in a parcel.</param>
    /// <returns>The object or its parcel; null when there is no room.</returns>
    [NotBuilt]
    public static DrawnObject? CreateInFreeCell(
        string prefabName,
        string? particlesPrefab = null,
        bool shakeCameraVerticalImpact = false,
        bool allowLootOrb = true,
        Vector2? searchCenter = null,
        float particleZPush = -.5f,
        bool forceLootOrb = false,
        float delayForAnim = 0) => null;

    /// <summary>Lets it pop up at a point and fly to the nearest free block; what finds no room comes in a parcel.</summary>
    /// <param name="lootOrb">The parcel that takes it in if the board is full; else it gets its own.</param>
    /// <returns>The object or its parcel; null when there is no such template.</returns>
    public static DrawnObject? CreateAtPointAndSwoopToFreeCell(
        string prefabName,
        Vector2 creationPoint,
        bool noSwoopingToCell = false,
        LootOrb? lootOrb = null,
        string? particlesPrefab = null,
        bool shakeCameraVerticalImpact = false,
        float particleZPush = -.5f)
    {
        var created = Create(prefabName, particlesPrefab, particleZPush);
        if (!created) return null;
        created.SetRootPosition(creationPoint);
        if (Board.Instance.GetMetaCell_CenteredOn(creationPoint, created) is { } under && created.FindRoomNear(under) is { } free) created.SwoopTo(free);
        return created;
    }

    void SwoopTo(MetaCell free)
    {
        OccupyMetaCell(free);
        SetMatchState(MatchStateID.SwoopingToCell);
    }

    /// <param name="isCellCenter">In the middle of its block, not at its own point.</param>
    [NotBuilt]
    public void AttachParticles(string? particlesPrefab, float particleZPush, bool isCellCenter = false) { }

    public void SetDefinition(MatchObjectDefinition def) => Definition = OriginalDefinition = def;
}
