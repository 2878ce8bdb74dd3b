namespace Corvalis.Brambleton;

/// <remarks>Makes objects of the kind.</remarks>
public partial class MatchObjectDefinition
{
    /// <summary>It isn't on the board yet.</summary>
    public DrawnObject? CreateInstance() => DrawnObject.Create(PrefabName);

    /// <summary>Puts a new object on a block.</summary>
    /// <returns>Null when the block is taken, or is none.</returns>
    public DrawnObject? CreateInMetaCell(MetaCell target, bool isLevelLoad = false, bool isFromFreshMapData = false)
    {
        if (!target.HasCell)
        {
            EngineLog.Error("CreateInMetaCell! target.HasCell false");
            return null;
        }
        if (target.Occupied)
        {
            string occupant = target.Anchor.Occupant ? target.Anchor.Occupant.Name : "something";
            EngineLog.Error(
                $"Trying to create a prefab ({Name} ) in a cell at ({target.m_xCellIndexLowerLeft}, {target.m_yCellIndexLowerLeft}) that is occupied by {occupant}!");
            return null;
        }
        var created = CreateInstance();
        if (!created) return null;
        created.CreatedDuringFreshMapLoad = isFromFreshMapData;
        created.PutOn(target);
        if (!isLevelLoad || Board.Instance.PlayObjectAppearAnimsOnLoad) ObjectAnim.PlayNewObjectAppear(created);
        return created;
    }

    /// <summary>The same, but it comes flying from a point.</summary>
    public DrawnObject? CreateInMetaCell_SwoopFrom(MetaCell target, Vector2 originatorPosition, bool isLevelLoad = false)
    {
        var created = CreateInMetaCell(target, isLevelLoad);
        if (created) Globals.SwoopDropToMetaCell(created, target, originatorPosition);
        return created;
    }
}
