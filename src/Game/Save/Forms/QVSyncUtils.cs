namespace Corvalis.Brambleton;

/// <summary>Lists as trees: each element stands under its place. For what is stored without a record of its own.</summary>
public static class QVSyncUtils
{
    public static QVSyncObject SerializeList<T>(IReadOnlyList<T>? list)
    {
        var tree = new QVSyncObject();
        for (int i = 0; i < list?.Count; i++) tree.SetValue(i, list[i]);
        return tree;
    }

    public static QVSyncObject SerializeArray<T>(T[]? array) => SerializeList(array);

    public static QVSyncObject SerializeSyncObjectList<T>(IReadOnlyList<T>? list) where T : SaveRecord =>
        SerializeList(list?.Select(QVSyncObject.Of).ToList());

    /// <returns>Never null. An element of another kind is left out.</returns>
    public static List<T> TryDeserializeList<T>(QVSyncObject? tree, int key) => [.. tree?.GetSyncObject(key).Values.OfType<T>() ?? []];

    public static T[] TryDeserializeArray<T>(QVSyncObject? tree, int key) => [.. TryDeserializeList<T>(tree, key)];

    public static List<T> TryDeserializeSyncObjectList<T>(QVSyncObject? tree, int key) where T : SaveRecord<T>, new() =>
        tree?.GetSyncObject(key).GetUnorderedList<T>() ?? [];
}
