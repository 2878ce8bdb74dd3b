namespace Corvalis.Brambleton;

/// <summary>A keyhole takes nothing but its key, which opens a bank of fog.</summary>
public sealed partial class Cell
{
    public bool IsKeyhole;
    public bool IsUnlocked;
    public FogGroupID KeyedFogGroupId;
    public MatchObjectDefinition? KeyObjectDefinition;

    /// <summary>Shows what kind of key is wanted.</summary>
    Component_KeyObject? KeyObjectSilhoutte;

    public bool IsLockedKeyhole => IsKeyhole && !IsUnlocked;

    /// <param name="middle">Of the cells that the key will stand on.</param>
    public void ShowKeyhole(Vector2 middle)
    {
        board.EmptyCells.Remove(this);
        board.EmptyLivingCells.Remove(this);
        KeyObjectSilhoutte = Component_KeyObject.Create(KeyObjectDefinition!.PrefabName, middle, SceneObject, KeyedFogGroupId);
        if (Dead && KeyObjectSilhoutte) KeyObjectSilhoutte.MakeDead();
        board.OnCellChanged(this);
    }

    /// <summary>From now on it is a cell like any other.</summary>
    public void Unlock()
    {
        IsUnlocked = true;
        if (KeyObjectSilhoutte) KeyObjectSilhoutte.SceneObject.Destroy();
        KeyObjectSilhoutte = null;
        board.OnCellChanged(this);
    }

    void SetOccupant_TryKeyholeEffects()
    {
        if (IsLockedKeyhole && KeyObjectSilhoutte && CloudDungeon.FitsKeyhole(Occupant!, this)) KeyObjectSilhoutte.ValidUnlockPending();
    }

    void TryRemovePendingKeyholeParticles()
    {
        if (KeyObjectSilhoutte) KeyObjectSilhoutte.ValidUnlockPending_Ended();
    }

    bool IsOpenTo(DrawnObject obj) => !IsLockedKeyhole || CloudDungeon.FitsKeyhole(obj, this);
}
