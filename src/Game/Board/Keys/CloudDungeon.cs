namespace Corvalis.Brambleton;

/// <summary>Fog that is opened with a key: a certain thing, put where its silhouette lies.</summary>
public static class CloudDungeon
{
    public static bool IsCloudDungeonFogId(FogGroupID fogId) =>
        fogId is >= FogGroupID.Key_A and <= FogGroupID.Key_O or >= FogGroupID.Key_P and <= FogGroupID.Key_Z;

    public static bool FitsKeyhole(DrawnObject possibleKey, Cell keyholeCell) =>
        possibleKey.Definition.PrefabName == keyholeCell.KeyObjectDefinition?.PrefabName;

    public static Cell? FindKeyholeCellForFogId(FogGroupID fogId) =>
        Board.Instance.AllCells.Find(cell => cell.IsKeyhole && cell.KeyedFogGroupId == fogId);

    public static void MakeCellKeyhole(MetaCell metaCell, FogGroupID fogId, MatchObjectDefinition keyDefinition)
    {
        var cell = metaCell.Anchor;
        (cell.IsKeyhole, cell.KeyedFogGroupId, cell.KeyObjectDefinition) = (true, fogId, keyDefinition);
        cell.ShowKeyhole(metaCell.Center);
    }

    /// <summary>A key has landed on its keyhole.</summary>
    public static void UnlockCloudDungeon(FogGroupID fogId)
    {
        var area = Board.Instance.GetFogArea(fogId);
        if (!IsCloudDungeonFogId(fogId) || !area) return;
        area.Unfog();
        EffectRenderer.Play("ParticleRoot_ChestUnlock", new(area.SceneObject.Position.X, area.SceneObject.Position.Y));

        if (FindKeyholeCellForFogId(fogId) is not { } keyhole) return;
        EffectRenderer.Play("ParticleRoot_KeyholeUnlock_CloudDungeon", keyhole.Center);
        keyhole.Unlock();
    }
}
