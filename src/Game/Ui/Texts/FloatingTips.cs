namespace Corvalis.Brambleton;

/// <summary>Tells over a thing what creatures can get out of it.</summary>
public sealed partial class FloatingTips : Component
{
    /// <param name="harvestLeft">0 is for ever, below 0 isn't told.</param>
    /// <param name="fullHarvest">There is no room for one more.</param>
    [NotBuilt]
    public static FloatingTips? CreateInfoTips(string prefabName, Vector3 position, bool harvestEnable, int harvestLeft, bool fullHarvest) => null;
}
