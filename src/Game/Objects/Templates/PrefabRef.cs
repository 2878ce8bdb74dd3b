namespace Corvalis.Brambleton;

/// <summary>Names a template, and looks it up when it is first wanted.</summary>
public sealed class PrefabRef(string name)
{
    Template? _prefab;

    public string Name => name;

    public Template? Prefab => name == "" ? null : _prefab ??= PrefabDB.GetPrefab(name);
}
