namespace Corvalis.Brambleton;

/// <summary>Keeps copies of templates for what comes and goes by the dozen. They outlive a change of scene.</summary>
/// <param name="buildNum">So many are made at once.</param>
/// <param name="maxNum">So many of a template are kept; more than that are made, but nobody wants them back.</param>
public sealed class CacheObjList<T>(int buildNum, int maxNum, SceneObject parent) where T : Component, IPoolCacheObject
{
    readonly int buildInterNum = Math.Max(1, buildNum);
    readonly int buildMaxNum = Math.Max(Math.Max(1, buildNum), maxNum);
    readonly Dictionary<string, List<CacheObject<T>>> nameDict = [];

    public int GetPrefabCount(string name) => nameDict.GetValueOrDefault(name)?.Count ?? 0;

    /// <summary>How many of them wait.</summary>
    public int GetCacheCount(string name) => nameDict.GetValueOrDefault(name)?.Count(IsIdle) ?? 0;

    /// <returns>Null when the template has no such component.</returns>
    public T? PopGo(string name)
    {
        if (!nameDict.TryGetValue(name, out var all)) nameDict[name] = all = [];
        all.RemoveAll(static it => !it.component); // somebody has destroyed it
        if (!all.Exists(IsIdle) && all.Count < buildMaxNum)
            for (int i = 0; i < buildInterNum; i++) all.Add(Build(name));
        if (all.Find(IsIdle) is not { } idle) return new CacheObject<T>(name).component;
        idle.IsUsed = true;
        idle.component!.OnCacheReuse();
        return idle.component;
    }

    /// <returns>Whether it is one of these.</returns>
    public bool Recycle(string name, T component)
    {
        if (nameDict.GetValueOrDefault(name)?.Find(it => it.component == component) is not { } known) return false;
        TakeBack(known);
        return true;
    }

    public void RecycleAll()
    {
        foreach (var all in nameDict.Values) all.ForEach(TakeBack);
    }

    static bool IsIdle(CacheObject<T> it) => !it.IsUsed && it.component;

    static void TakeBack(CacheObject<T> it)
    {
        if (!it.IsUsed || !it.component) return;
        it.component.OnCacheRecycle();
        it.IsUsed = false;
    }

    CacheObject<T> Build(string name)
    {
        var built = new CacheObject<T>(name);
        if (!built.component) return built;
        built.component.SceneObject.Top.Parent = parent;
        built.component.OnCacheInit();
        return built;
    }
}
