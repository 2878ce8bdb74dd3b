namespace Corvalis.Brambleton;

/// <summary>Lists as trees: each element stands under its place. Records need none of this, since their tables know lists.</summary>
public static class QVSyncUtils
{
    public static QVSyncObject SerializeList<T>(IReadOnlyList<T>? list)
    {
        var tree = new QVSyncObject();
        for (int i = 0; i < list?.Count; i++) tree.SetValue(i, list[i]);
        return tree;
    }

    /// <returns>Never null. An element of another kind is left out.</returns>
    public static List<T> TryDeserializeList<T>(QVSyncObject? tree, int key) => [.. tree?.GetSyncObject(key).Values.OfType<T>() ?? []];
}
