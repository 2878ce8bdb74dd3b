/*
 * Tells by its id whether fog is of the keyed kind, and is where a locked cell asks if an object
 * fits.
 */
namespace Corvalis.Brambleton;

/// <summary>Banks of fog that are opened with a key.</summary>
public static class CloudDungeon
{
    /// <summary>
    /// Two ranges, so a value between Key_O and Key_P doesn't count.
    /// </summary>
    public static bool IsCloudDungeonFogId(FogGroupID fogId) =>
        fogId is >= FogGroupID.Key_A and <= FogGroupID.Key_O or >= FogGroupID.Key_P and <= FogGroupID.Key_Z;

    [NotBuilt]
    public static bool FitsKeyhole(DrawnObject possibleKey, Cell keyholeCell) => false;

    [NotBuilt]
    public static Cell? FindKeyholeCellForFogId(FogGroupID fogId) => null;

    [NotBuilt]
    public static void UnlockCloudDungeon(FogGroupID fogId) { }

    [NotBuilt]
    public static void MakeCellKeyhole(MetaCell metaCell, FogGroupID fogId, MatchObjectDefinition keyDefinition) { }
}
