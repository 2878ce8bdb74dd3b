/*
 * Turns an object into another kind on the same spot. The successor is created first, then the
 * place is read, then the old object goes through DestroyDrawnObject, and only after that does the
 * successor settle and appear. Shrinking and growing run as separate sequences that are matched
 * only by their durations. m_spawnReplaceEffect ties them to the destroying code, where
 * RemoveFromScene reads it. Requests by name pass through FindReplacement first.
 */
namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    const string Replace = "Replace";

    /// <summary>It is just turning into something else: nobody can select, drag or claim it.</summary>
    public bool m_spawnReplaceEffect;

    /// <param name="wasConstructed">A building site becomes the building.</param>
    /// <param name="forceReplace">Even by something larger.</param>
    /// <returns>Null when it can't be replaced; then it stays.</returns>
    public DrawnObject? DestroyAndReplaceWith(MatchObjectDefinition? definitionOfObjectToCreate, bool wasConstructed, bool forceReplace = false)
    {
        if (definitionOfObjectToCreate is not { } kind)
        {
            EngineLog.Error($"DestroyAndReplaceWith definitionOfObjectToCreate == null ({Definition.EnglishName})  ");
            return null;
        }
        // One dimension is enough to refuse: a 1x2 kind can't replace a 2x1 object, though both
        // cover two tiles.
        if (!forceReplace && (kind.WidthInTiles > Definition.WidthInTiles || kind.HeightInTiles > Definition.HeightInTiles))
        {
            EngineLog.Error(
                $"A drawn object ({Definition.EnglishName}) is trying to replace is trying to replace itself with one " +
                $"that has a larger grid footprint in at least one dimension ({kind.EnglishName})");
            return null;
        }
        // Made before anything is destroyed, so a failed creation leaves the old object as it was.
        var successor = Create(kind.PrefabName);
        if (!successor) return null;

        // Both must be read before DestroyDrawnObject, because LeaveBoard vacates the block and
        // may clear m_targetMetaCell.
        var (place, block) = (Position2D, BlockFor(successor));
        bool isBlendedOver = !forceReplace && IsBlendedOver;
        // Must be set before DestroyDrawnObject, since RemoveFromScene uses it to choose
        // ShrinkAway over destroying the root at once. A forced replacement is not blended, so its
        // successor pops up instead.
        m_spawnReplaceEffect = isBlendedOver;
        successor.m_justBuilt = wasConstructed;
        DestroyDrawnObject(DeathReasonID.Replaced);
        if (block is null) successor.SetRootPosition(place);
        else successor.TakeOver(block);
        if (isBlendedOver) successor.GrowIn();
        else successor.PopUp(isSilent: Definition.IsChest && Game.InDemonIsland);
        return successor;
    }

    /// <summary>Only by something of the same size, and only what is awake.</summary>
    public DrawnObject? DestroyAndReplaceWith(string text)
    {
        if (FindReplacement(text) is not { } kind) return null;
        if (IsIcon) return ReplaceIcon(text);
        return Definition.IsSameSize(kind) ? DestroyAndReplaceWith(kind, wasConstructed: false) : null;
    }

    public bool IsCanReplaceWith(string text) => FindReplacement(text) is { } kind && (IsIcon || Definition.IsRepaceSize(kind));

    public bool HasSameMetaCellSizeAs(DrawnObject obj2) => Definition.IsSameSize(obj2.Definition);

    /// <summary>
    /// Each refusal logs its own error, also when IsCanReplaceWith merely asks.
    /// </summary>
    MatchObjectDefinition? FindReplacement(string text)
    {
        string source = $"{text} source name :{Definition.PrefabName}";
        if (string.IsNullOrEmpty(text)) EngineLog.Error($"SwapWithDrop ObjectDefinitionMissing: We have no idea what this object is, source name :{Definition.PrefabName}");
        else if (Dead || InFog) EngineLog.Error($"InvalidSwap: We are trying to swap a dead object: {source}");
        else if (IsIcon && !_iconOptions.container) EngineLog.Error($"InvalidSwap: We don't support swapping TapVisualiser objects: {source}");
        else if (MatchObjectDefinition.GetDefinition(text) is { } kind) return kind;
        else EngineLog.Error($"ObjectDefinitionMissing: We are trying to swap temp without having the original definition: {source}");
        return null;
    }

    /// <summary>Whether it shrinks away while its successor grows.</summary>
    protected virtual bool IsBlendedOver => !Definition.IsChest;

    DrawnObject? ReplaceIcon(string prefabName)
    {
        var options = _iconOptions;
        DestroyDrawnObject_UI_Icon(this);
        return CreateIcon_ForPlume(prefabName, options);
    }

    /// <summary>The block that its successor gets.</summary>
    MetaCell? BlockFor(DrawnObject successor)
    {
        if (!successor.RequiresCellPlacement) return null;
        // Where it was heading counts before where it stands. If the sizes differ, the old centre
        // only serves to find a block for the successor.
        var block = m_targetMetaCell ?? m_metaCell;
        return block is not null && HasSameMetaCellSizeAs(successor)
            ? block
            : Board.Instance.GetMetaCell_CenteredOn(block?.Center ?? Position2D, successor);
    }

    /// <summary>A larger successor may find others on its block: they make room.</summary>
    void TakeOver(MetaCell block)
    {
        SetRootPosition(block.Center);
        // This list remembers the others while they have no block: they leave, the successor moves
        // in, and only then are they pushed elsewhere.
        var others = block.GetOccupants();
        foreach (var other in others) other.VacateMetaCell();
        OccupyMetaCell(block);
        foreach (var other in others) other.ForcePushHomelessObjectToNewLocationOrOrb(block);
    }

    void PopUp(bool isSilent)
    {
        ObjectAnim.PlayNewObjectAppear(this);
        CreateMatchParticlesFor(this);
        if (!isSilent) PlayMatchCreatedSound();
    }

    /// <summary>
    /// Takes .25 + .25 = .5 seconds. The root is destroyed last, so the picture outlives the board
    /// object.
    /// </summary>
    void ShrinkAway() => new Sequence(m_root)
        .ThenWait(.25f)
        .Then(() => Tween.Scale(m_root, Replace, .25f, Vector2.Zero))
        .ThenCall(m_root.Destroy)
        .Start();

    /// <summary>Comes when its predecessor has all but gone.</summary>
    void GrowIn()
    {
        // Stays set for .47 + .5 = .97 seconds; growth starts .03 seconds before ShrinkAway ends.
        // If the object is destroyed meanwhile, RemoveFromScene shrinks it too, unless it is
        // pooled.
        m_spawnReplaceEffect = true;
        m_root.Scale = Vector2.Zero;
        new Sequence(m_root)
            .ThenWait(.47f)
            .ThenCall(() => CreateMatchParticlesFor(this))
            .ThenCall(PlayMatchCreatedSound)
            .Then(() => Tween.Scale(m_root, Replace, .5f, Vector2.One))
            .ThenCall(() => m_spawnReplaceEffect = false)
            .Start();
    }
}
