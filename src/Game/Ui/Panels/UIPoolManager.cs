namespace Corvalis.Brambleton;

/// <summary>Makes interface objects from templates, and keeps those that are given back for the next time.</summary>
public sealed class UIPoolManager : Singleton<UIPoolManager>
{
    /// <summary>The objects that are parked, by their template's path or whatever else the caller calls them.</summary>
    readonly Dictionary<string, Queue<SceneObject>> gOPoollDict = [];

    /// <returns>Null when there is no such template.</returns>
    public SceneObject? Spawn(string path, SceneObject parent, bool notActiveNow = false)
    {
        var parked = TakeParked(path);
        return parked ? Place(parked, parent, notActiveNow) : CreateOne(path, parent, notActiveNow);
    }

    /// <param name="key">What it is parked under when it is given back.</param>
    public SceneObject Spawn(string key, Template template, SceneObject parent)
    {
        var parked = TakeParked(key);
        return Place(parked ? parked : template.Copy(), parent, notActiveNow: false);
    }

    public SceneObject? CreateOne(string path, SceneObject parent, bool notActiveNow = false)
    {
        var made = Templates.Find(path)?.Copy();
        return made ? Place(made, parent, notActiveNow) : null;
    }

    /// <summary>Parks an object, or destroys it where enough are parked.</summary>
    public void UnSpawn(string key, SceneObject? obj, int maxCycleCount)
    {
        if (!obj) return;
        obj.Active = false;
        obj.Parent = SceneObject;
        obj.LocalPosition = default;
        obj.Rotation = 0;
        if (!gOPoollDict.TryGetValue(key, out var parked)) gOPoollDict[key] = parked = [];
        if (key == "" || parked.Count > maxCycleCount) obj.Destroy();
        else if (!parked.Contains(obj)) parked.Enqueue(obj);
    }

    public void CleanAll()
    {
        foreach (var obj in gOPoollDict.Values.SelectMany(static parked => parked)) obj.Destroy();
        gOPoollDict.Clear();
    }

    SceneObject? TakeParked(string key)
    {
        if (!gOPoollDict.TryGetValue(key, out var parked)) return null;
        while (parked.TryDequeue(out var obj))
            if (obj) return obj;
        return null;
    }

    static SceneObject Place(SceneObject obj, SceneObject parent, bool notActiveNow)
    {
        obj.Active = !notActiveNow;
        obj.Parent = parent;
        obj.LocalPosition = default;
        obj.Rotation = 0;
        obj.Scale = Vector2.One;
        return obj;
    }
}
