using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>For what is stored without a record of its own. A value of another kind counts as missing.</remarks>
public sealed partial class QVSyncObject
{
    public int GetInt(int key) => GetInt(TextOf(key));

    public int GetInt(string key) => FieldForms.Int.TryImport(this[key], out int value) ? value : 0;

    public float GetFloat(int key) => GetFloat(TextOf(key));

    public float GetFloat(string key) => FieldForms.Float.TryImport(this[key], out float value) ? value : 0;

    public bool GetBool(int key) => GetBool(TextOf(key));

    public bool GetBool(string key) => this[key] is true;

    public string? GetString(int key) => GetString(TextOf(key));

    public string? GetString(string key) => this[key] is { } value ? Convert.ToString(value, CultureInfo.InvariantCulture) : null;

    public long GetLong(int key) => long.TryParse(GetString(key), CultureInfo.InvariantCulture, out long value) ? value : 0;

    public ulong GetULong(int key) => ulong.TryParse(GetString(key), CultureInfo.InvariantCulture, out ulong value) ? value : 0;

    /// <returns>A copy of the tree under the key; an empty one if there is none.</returns>
    public QVSyncObject GetSyncObject(int key) => GetSyncObject(TextOf(key));

    public QVSyncObject GetSyncObject(string key) => GetSyncObjectReference(key).DeepCopy();

    /// <returns>Whether there is anything under the key.</returns>
    public bool TryGetSyncObject(int key, out QVSyncObject tree) => TryGetSyncObject(TextOf(key), out tree);

    public bool TryGetSyncObject(string key, out QVSyncObject tree)
    {
        tree = GetSyncObject(key);
        return ContainsKey(key);
    }

    /// <returns>The tree under the key itself; an empty one that belongs to nobody if there is none.</returns>
    public QVSyncObject GetSyncObjectReference(string key)
    {
        if (this[key] is QVSyncObject tree) return tree;
        if (this[key] is { } value)
            EngineLog.Error($"QVSyncObject tried to get an invalid nested object! key={key} type={value.GetType().Name} value={value}");
        return new();
    }

    /// <summary>The text of every value, in their order.</summary>
    public List<string?> GetStrings() => [.. _data.Keys.Select(GetString)];

    /// <summary>Every tree as a record, in their order. Anything else is reported and left out.</summary>
    public List<T> GetUnorderedList<T>() where T : SaveRecord<T>, new()
    {
        if (Values.Any(value => value is not QVSyncObject)) EngineLog.Error("QVSyncObject tried to get an invalid nested object!");
        return [.. Values.OfType<QVSyncObject>().Select(SaveRecord<T>.From)];
    }

    public void SetValue(int key, object? value) => SetValue(TextOf(key), value);

    /// <exception cref="ArgumentException">Values of this kind can't be stored. A number of 64 bits has to be a text.</exception>
    public void SetValue(string key, object? value)
    {
        if (value is not (null or bool or int or float or string or QVSyncObject))
            throw new ArgumentException($"Json unsupported value type: {value.GetType().Name}");
        _data[key] = value is QVSyncObject tree ? tree.DeepCopy() : value;
    }

    /// <summary>Stores a value at the end of a path of keys. Trees that are missing on the way are made.</summary>
    public void InsertValue(object? value, params ReadOnlySpan<int> path)
    {
        if (path.IsEmpty) return;
        if (path.Length == 1)
        {
            SetValue(path[0], value);
            return;
        }
        var key = TextOf(path[0]);
        var tree = GetSyncObjectReference(key);
        tree.InsertValue(value, path[1..]);
        _data[key] = tree;
    }

    /// <summary>Brings one number of a snapshot of the preferences up to date.</summary>
    public void UpdateLocalIntToData(int key) => UpdateLocal(key, SaveData_PlayerPrefs.IntValueStrKeyDic, name => Prefs.GetInt(name, -1));

    /// <summary>Brings one text of a snapshot of the preferences up to date.</summary>
    public void UpdateLocalStringToData(int key) => UpdateLocal(key, SaveData_PlayerPrefs.StringValueStrKeyDic, name => Prefs.GetString(name));

    public bool DeleteKeyIfExist(int key) => DeleteKeyIfExist(TextOf(key));

    public bool DeleteKeyIfExist(string key) => _data.Remove(key);

    public void Clear() => _data.Clear();

    public QVSyncObject DeepCopy()
    {
        var copy = new QVSyncObject();
        foreach (var (key, value) in _data) copy.SetValue(key, value);
        return copy;
    }

    /// <summary>Takes over what a patch names, tree by tree, and keeps the rest. An empty patch empties the tree.</summary>
    public void ApplyPatch(QVSyncObject patch)
    {
        if (patch.IsEmpty) Clear();
        foreach (var (key, value) in patch._data)
            if (value is QVSyncObject change && this[key] is QVSyncObject tree) tree.ApplyPatch(change);
            else SetValue(key, value);
    }

    void UpdateLocal(int key, IReadOnlyDictionary<int, string> names, Func<string, object> read)
    {
        if (!names.TryGetValue(key, out var name)) return;
        if (Prefs.HasKey(name)) SetValue(key, read(name));
        else DeleteKeyIfExist(key);
    }

    static string TextOf(int key) => key.ToString(CultureInfo.InvariantCulture);
}
