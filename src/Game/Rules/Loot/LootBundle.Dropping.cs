namespace Corvalis.Brambleton;

public sealed partial class LootBundle
{
    /// <summary>Takes out the first thing, if the board has room for it. Whoever calls puts it on its place.</summary>
    public DrawnObject? TryDrop_CheckFreeCells(Vector3 startPos)
    {
        if (!HasLoot || MatchObjectDefinition.GetDefinition(GetPrefabAtIndex(0)) is not { } kind || Board.Instance.BoardTooFullFor(kind)) return null;
        if (HasPrefabLoot) return DropPrefabLoot();

        var dropped = DrawnObject.LoadFromSave_Entity(InstanceLoot[0], droppedFromInstanceLoot: true, startPos: startPos);
        if (dropped) InstanceLoot.RemoveAt(0);
        return dropped;
    }

    /// <summary>Takes out the first thing that is still to be made, whether there is room or not.</summary>
    public DrawnObject? DropPrefabLoot()
    {
        var dropped = HasPrefabLoot ? DrawnObject.Create(PrefabLoot[0]) : null;
        if (dropped) PrefabLoot.RemoveAt(0);
        return dropped;
    }
}
