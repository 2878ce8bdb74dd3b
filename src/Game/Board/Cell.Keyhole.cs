namespace Corvalis.Brambleton;

/// <summary>A keyhole takes nothing but its key, which opens a bank of fog.</summary>
public sealed partial class Cell
{
    public bool IsKeyhole;
    public bool IsUnlocked;
    public FogGroupID KeyedFogGroupId;
    public MatchObjectDefinition? KeyObjectDefinition;

    /// <summary>Shows what kind of key is wanted.</summary>
    public Component_KeyObject? KeyObjectSilhoutte;

    public bool IsLockedKeyhole => IsKeyhole && !IsUnlocked;

    /// <summary>Glows while a fitting key stands on the locked keyhole.</summary>
    [NotBuilt]
    public void SetOccupant_TryKeyholeEffects() { }

    [NotBuilt]
    public void TryRemovePendingKeyholeParticles() { }

    bool IsOpenTo(DrawnObject obj) => !IsLockedKeyhole || CloudDungeon.FitsKeyhole(obj, this);
}
