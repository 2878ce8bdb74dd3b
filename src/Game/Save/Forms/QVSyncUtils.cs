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

    /// <returns>As many elements as there are entries. Where a place is missing or holds something else, the default keeps it: the others may not move.</returns>
    public static List<T?> TryDeserializeList<T>(QVSyncObject? tree, int key) =>
        ReadPlaces(tree, key, static (list, place) => list[$"{place}"] is T element ? element : default);

    public static T?[] TryDeserializeArray<T>(QVSyncObject? tree, int key) => [.. TryDeserializeList<T>(tree, key)];

    public static List<T> TryDeserializeSyncObjectList<T>(QVSyncObject? tree, int key) where T : SaveRecord<T>, new() =>
        ReadPlaces(tree, key, static (list, place) => SaveRecord<T>.From(list.GetSyncObjectReference($"{place}")));

    static List<T> ReadPlaces<T>(QVSyncObject? tree, int key, Func<QVSyncObject, int, T> read)
    {
        var list = tree?.GetSyncObject(key) ?? new();
        return [.. Enumerable.Range(0, list.IntKeyDataCount).Select(place => read(list, place))];
    }
}
