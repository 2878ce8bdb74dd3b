/*
 * Creates looping effects from templates and records each under a string key, by which it can be
 * ended later. The public overloads only work out key, parent and position; Add and Remove do the
 * work and keep the record in step. Effects added to a target get a key made of its ID and the
 * template's name, so the same pair has to be given to remove them. The record is static and has
 * to be cleared when the scene changes.
 */
namespace Corvalis.Brambleton;

/// <summary>Keeps effects that repeat until somebody ends them, under keys, so that nobody has to hold them.</summary>
public static class ParticleManager
{
    static UberDictionary<string, SceneObject> AttachedParticles = new("AttachedParticles", "ParticleManager");

    public static SceneObject? AddLoopedParticlesTo(string particlePrefab, DrawnObject target) =>
        AddLoopedParticlesTo(particlePrefab, target.m_localPositionAnimTarget, target.DrawnObjectPosition, $"{target.m_guid}");

    public static SceneObject? AddLoopedParticlesTo(string particlePrefab, SceneObject target, string uniqueObjectID) =>
        AddLoopedParticlesTo(particlePrefab, target, target.Position, uniqueObjectID);

    /// <summary>It hangs beside the target, and so doesn't take part in the target's own motions.</summary>
    public static SceneObject? AddLoopedParticlesTo(string particlePrefab, SceneObject target, Vector3 position, string uniqueObjectID) =>
        Add(particlePrefab, position, GetKey(particlePrefab, uniqueObjectID), target.Parent, $"to {target}");

    /// <summary>
    /// The key is used as it is, without the template's name, and the effect has no parent. To end
    /// it, pass the same key to the overload that takes one.
    /// </summary>
    public static SceneObject? AddLoopedParticlesAt(string particlePrefab, Vector3 position, string key) =>
        Add(particlePrefab, position, key, null, $"with key {key}");

    public static void RemoveLoopedParticlesFrom(string particlePrefab, DrawnObject fromTarget, bool showErrorsIfParticlesNotThere) =>
        RemoveLoopedParticlesFrom(particlePrefab, fromTarget.m_localPositionAnimTarget, $"{fromTarget.m_guid}", showErrorsIfParticlesNotThere);

    public static void RemoveLoopedParticlesFrom(string particlePrefab, SceneObject fromTarget, string uniqueObjectID, bool showErrorsIfParticlesNotThere)
    {
        if (!Remove(GetKey(particlePrefab, uniqueObjectID)) && showErrorsIfParticlesNotThere) ReportMissing(particlePrefab, $" from {fromTarget}");
    }

    public static void RemoveLoopedParticlesFrom(string particlePrefab, string key, bool showErrorsIfParticlesNotThere)
    {
        if (!Remove(key) && showErrorsIfParticlesNotThere) ReportMissing(particlePrefab, $" with key: {key}");
    }

    /// <summary>Ends all effects of a template, whatever they hang on; or only the one whose key is the template's name.</summary>
    public static void RemoveLoopedParticlesFrom(string particlePrefab, bool showErrorsIfParticlesNotThere)
    {
        // An exact key wins, and then the others stay, even if they contain the name.
        if (Remove(particlePrefab)) return;
        // The name may stand anywhere in the key: "Glow" finds "42Glow", but also "42GlowBig". An
        // effect added under a key of its own without the name isn't found. The list is a copy,
        // because Remove changes the dictionary while the loop runs.
        var keys = AttachedParticles.Keys.Where(key => key.Contains(particlePrefab, StringComparison.Ordinal)).ToList();
        foreach (string key in keys) Remove(key);
        if (keys.Count == 0 && showErrorsIfParticlesNotThere) ReportMissing(particlePrefab, "");
    }

    /// <summary>
    /// ID "42" and template "Glow" give "42Glow".
    /// </summary>
    public static string GetKey(string particlePrefabName, string uniqueObjectID) => uniqueObjectID + particlePrefabName;

    /// <summary>The effects themselves go with their scene.</summary>
    public static void SceneChangeCleanup() => AttachedParticles.Clear();

    static SceneObject? Add(string particlePrefab, Vector3 position, string key, SceneObject? parent, string place)
    {
        // A second request gets the effect that is there, unmoved, and an error in the log. If the
        // recorded one is gone, a new one takes over its key below.
        if (AttachedParticles.TryGetValue(key, out var known) && known)
        {
            EngineLog.Error($"Trying to add duplicate particle system {particlePrefab} {place}");
            return known;
        }
        var created = Globals.CreateFromPrefab(particlePrefab);
        if (!created) return null;
        created.Parent = parent;
        created.Position = position;
        return AttachedParticles[key] = created;
    }

    static bool Remove(string key)
    {
        // The result says whether the key was on record, not whether the effect was still playing.
        if (!AttachedParticles.TryGetValue(key, out var effect)) return false;
        AttachedParticles.Remove(key);
        effect.Destroy();
        return true;
    }

    static void ReportMissing(string particlePrefab, string place) =>
        EngineLog.Error($"Trying to remove particle system {particlePrefab}{place}, but none was found.");
}
