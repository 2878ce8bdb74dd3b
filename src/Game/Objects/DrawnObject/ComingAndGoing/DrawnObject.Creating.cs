namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>Made with a fresh map, not by play.</summary>
    public bool CreatedDuringFreshMapLoad;

    /// <summary>A building that has just been finished.</summary>
    public bool m_justBuilt;

    /// <summary>It exists at once, but is initialised before its first frame: until then its maker gives it place and state.</summary>
    /// <param name="particles">An effect that goes along with it.</param>
    /// <param name="isIcon">Only to be shown.</param>
    /// <returns>Null when there is no such kind.</returns>
    public static DrawnObject? Create(string prefabName, string? particles = null, bool isIcon = false)
    {
        if (string.IsNullOrEmpty(prefabName))
        {
            EngineLog.Error("Tried to create drawnObject with null prefab!");
            return null;
        }
        if (KindFor(prefabName, isIcon) is not { } kind)
        {
            EngineLog.Error($"DrawnObject.Create MatchObjectDefinition Is Null:::{prefabName}");
            return null;
        }
        var created = CreateFrom(kind, isIcon);
        if (!created) created = CreateTemporaryObject(prefabName, kind.WidthInTiles, kind.HeightInTiles, kind);
        if (created) created.AttachParticles(particles);
        return created;
    }

    /// <summary>Puts it on a free block near the middle of the screen, or near another point.</summary>
    /// <param name="allowLootOrb">If there is no room, it comes in a parcel.</param>
    /// <param name="delayForAnim">Seconds until it is seen to appear.</param>
    /// <returns>The object or its parcel; null when there is no room.</returns>
    public static DrawnObject? CreateInFreeCell(
        string prefabName,
        string? particles = null,
        bool shakeCameraVerticalImpact = false,
        bool allowLootOrb = true,
        Vector2? searchCenter = null,
        bool forceLootOrb = false,
        float delayForAnim = 0)
    {
        if (MatchObjectDefinition.GetDefinition(prefabName) is not { } kind) return Create(prefabName);

        var center = searchCenter ?? CameraManager.Instance.Camera.ToWorld(Screen.Middle);
        var room = kind.RequiresCellPlacement && !Board.Instance.BoardTooFullFor(kind) ? Board.Instance.GetRoomAtHand(kind, center) : null;
        if (forceLootOrb || (kind.RequiresCellPlacement && room is null)) return allowLootOrb ? SendParcel(prefabName, center) : null;

        var created = Create(prefabName);
        if (!created) return null;
        if (room is not null) created.PutOn(room);
        else created.SetRootPosition(Board.Instance.GetRandomLivingCell(preferEmpty: false)?.Center ?? center);
        DelayInvoke.DelayDo(() => created.Appear(particles, shakeCameraVerticalImpact), delayForAnim, ignoreTimeScale: true);
        return created;
    }

    /// <summary>Lets it pop up at a point and fly to the nearest free block; what finds no room comes in a parcel.</summary>
    /// <param name="lootOrb">The parcel that takes it in if the board is full; else it gets its own.</param>
    /// <returns>The object or its parcel; null when it can't be made.</returns>
    public static DrawnObject? CreateAtPointAndSwoopToFreeCell(
        string prefabName,
        Vector2 creationPoint,
        bool noSwoopingToCell = false,
        LootOrb? lootOrb = null,
        string? particles = null,
        bool shakeCameraVerticalImpact = false)
    {
        var created = CreateAtPoint(prefabName, creationPoint, noSwoopingToCell, lootOrb);
        if (!created || created.SceneObject == (lootOrb ? lootOrb.SceneObject : null)) return created;
        CreateMatchParticlesFor(created);
        created.Appear(particles, shakeCameraVerticalImpact);
        return created;
    }

    /// <summary>The same, with something in it.</summary>
    /// <param name="loot">A kind of thing.</param>
    public static DrawnObject? CreateAndSwoopAndSetCustomLootBundle(
        string prefabName, Vector2 creationPoint, string loot, string? particles = null, bool shakeCameraVerticalImpact = false)
    {
        var created = Create(prefabName);
        if (!created) return null;
        created.CustomLootBundle.AddLoot(loot);
        created.SetRootPosition(creationPoint);
        Globals.SwoopDropToFreeMetaCell(created);
        CreateMatchParticlesFor(created);
        created.Appear(particles, shakeCameraVerticalImpact);
        return created;
    }

    /// <summary>An effect goes where it goes, and ends with it.</summary>
    /// <param name="isCellCenter">In the middle of its block, not at its own point.</param>
    public void AttachParticles(string? particles, bool isCellCenter = false)
    {
        var effect = particles is null ? null : Globals.CreateFromPrefab(particles);
        if (!effect) return;
        float y = isCellCenter && m_metaCell is { } block ? block.Center.Y : SceneObject.Position.Y;
        effect.Parent = m_root;
        effect.Position = new(SceneObject.Position.X, y, GetProperZDepth());
    }

    public void SetDefinition(MatchObjectDefinition def) => Definition = OriginalDefinition = def;

    static DrawnObject? CreateAtPoint(string prefabName, Vector2 creationPoint, bool noSwoopingToCell = false, LootOrb? lootOrb = null)
    {
        if (string.IsNullOrEmpty(prefabName))
        {
            EngineLog.Error("Trying to create a null prefab, most likely from requesting a prefab for an malformed ID.");
            return null;
        }
        bool hasRoom = MatchObjectDefinition.GetDefinition(prefabName) is { } kind && !Board.Instance.BoardTooFullFor(kind);
        if (!hasRoom && lootOrb)
        {
            lootOrb.AddTreasure(prefabName);
            return lootOrb.SceneObject.Get<DrawnObject>();
        }
        var created = hasRoom ? null : LootOrb.Create(prefabName);
        if (!created) created = Create(prefabName);
        if (!created) return null;

        created.SetRootPosition(creationPoint);
        if (!noSwoopingToCell) Globals.SwoopDropToFreeMetaCell(created);
        return created;
    }

    static DrawnObject? CreateFrom(MatchObjectDefinition kind, bool isIcon)
    {
        if (kind.PrefabName == "" || !PrefabDB.PrefabExists(kind.PrefabName)) return null;
        var created = !isIcon && kind.HasCategory(CategoryID.LifeParticles)
            ? UPoolCache.Instance.PopLifeParticle(kind.PrefabName)
            : PrefabDB.GetPrefab(kind.PrefabName)!.Copy().GetAll<DrawnObject>().FirstOrDefault();
        if (created) created.SetDefinition(kind);
        return created;
    }

    static DrawnObject? SendParcel(string content, Vector2 from)
    {
        var parcel = LootOrb.Create(content);
        if (!parcel) return null;
        parcel._isLoot = true;
        parcel.SetRootPosition(from);
        ObjectAnim.PlayNewObjectAppear(parcel);
        Globals.SwoopDropToFreeMetaCell(parcel);
        return parcel;
    }

    void Appear(string? particles, bool shakeCameraVerticalImpact)
    {
        if (!this) return;
        ObjectAnim.PlayNewObjectAppear(this);
        AttachParticles(particles);
        if (shakeCameraVerticalImpact) OrrinTween.ShakeCamera_VerticalImpact();
    }
}
