/*
 * Ties a bank of fog to the cell that opens it. MakeCellKeyhole writes the fog's id and the wanted
 * kind into a block's anchor cell; FindKeyholeCellForFogId later finds the cell by that id, and
 * UnlockCloudDungeon lifts the fog before it unlocks the cell. The class keeps no state of its
 * own: it lives in the cells and in Board.Instance.
 */
namespace Corvalis.Brambleton;

/// <summary>Fog that is opened with a key: a certain thing, put where its silhouette lies.</summary>
public static class CloudDungeon
{
    public static bool IsCloudDungeonFogId(FogGroupID fogId) =>
        fogId is >= FogGroupID.Key_A and <= FogGroupID.Key_O or >= FogGroupID.Key_P and <= FogGroupID.Key_Z;

    public static bool FitsKeyhole(DrawnObject possibleKey, Cell keyholeCell) =>
        possibleKey.Definition.PrefabName == keyholeCell.KeyObjectDefinition?.PrefabName;

    /// <summary>
    /// A cell stays a keyhole after Unlock, so opened ones are found too; null if no cell carries
    /// the id.
    /// </summary>
    public static Cell? FindKeyholeCellForFogId(FogGroupID fogId) =>
        Board.Instance.AllCells.Find(cell => cell.IsKeyhole && cell.KeyedFogGroupId == fogId);

    public static void MakeCellKeyhole(MetaCell metaCell, FogGroupID fogId, MatchObjectDefinition keyDefinition)
    {
        // These must be set before ShowKeyhole, which builds the silhouette from them.
        var cell = metaCell.Anchor;
        (cell.IsKeyhole, cell.KeyedFogGroupId, cell.KeyObjectDefinition) = (true, fogId, keyDefinition);
        cell.ShowKeyhole(metaCell.Center);
    }

    /// <summary>Whether somebody still sleeps under any fog.</summary>
    public static bool IsThereAnyCellWithFogAndDead()
    {
        var board = Board.Instance;
        for (int x = 0; x < board.m_widthInCells; x++)
            for (int y = 0; y < board.m_heightInCells; y++)
                if (!board.m_fogMap.IsClearAt(x, y) && board.m_mapData[MapTileLayerID.Death, x, y] is { DeadLevelValue: > 0 }) return true;
        return false;
    }

    /// <summary>A key has landed on its keyhole.</summary>
    public static void UnlockCloudDungeon(FogGroupID fogId)
    {
        var area = Board.Instance.GetFogArea(fogId);
        if (!IsCloudDungeonFogId(fogId) || !area) return;
        area.Unfog();
        Game.Place.OnUnlocked();
        EffectRenderer.Play("ParticleRoot_ChestUnlock", new(area.SceneObject.Position.X, area.SceneObject.Position.Y));

        // The fog is already open here; without a keyhole, just the second effect and the
        // unlocking are left out.
        if (FindKeyholeCellForFogId(fogId) is not { } keyhole) return;
        EffectRenderer.Play("ParticleRoot_KeyholeUnlock_CloudDungeon", keyhole.Center);
        keyhole.Unlock();
    }
}
