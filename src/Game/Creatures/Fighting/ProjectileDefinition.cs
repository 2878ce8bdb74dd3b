/*
 * Holds the figures, prefab names and sounds of each kind of projectile, read from a data sheet.
 * Columns ties each sheet column to a field, LoadProjectileDefinitions reads the rows through it
 * and files them in Definitions by ID, and TryGetDef looks them up there.
 * Component_ProjectileLauncher takes its timers and the length of its bursts from the result.
 */
using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>What creatures and enemies throw at each other.</summary>
[Sheet(k_DataResourceFileName)]
public sealed class ProjectileDefinition
{
    const string k_DataResourceFileName = "Projectiles";

    public static readonly SheetColumns<ProjectileDefinition> Columns = new()
    {
        { "Projectile ID", d => ref d.ID, Required },
        { "Prefab", d => ref d.PrefabName, Required },
        { "Move Speed", d => ref d.MoveSpeed, Required },
        { "Reload Seconds", d => ref d.SecondsToReload, Required },
        { "Damage per Hit", d => ref d.DamagePerHit, Required },
        { "Hit Effect Prefab", d => ref d.HitParticleEffectPrefabName },
        { "Seconds to Fire", d => ref d.m_secondsToFire },
        { "Seconds to Fire Deviation", d => ref d.m_secondsToFireDeviation },
        { "Bullets per Shot", d => ref d.BulletsPerShot, Filled },
        { "Multishot Delay", d => ref d.MultishotDelay, Filled },
        { "SFX - Chamber", (d, cell) => d.Chamber = new(cell.String), Filled },
        { "SFX - Loop", (d, cell) => d.InChamberLoop = new(cell.String), Filled },
        { "SFX - Shoot", (d, cell) => d.Shoot = new(cell.String), Filled },
        { "SFX - Hit", (d, cell) => d.HitTarget = new(cell.String), Filled },
    };

    public static UberDictionary<string, ProjectileDefinition> Definitions = new("Projectiles", nameof(ProjectileDefinition));

    public string ID = "";
    public string PrefabName = "";

    /// <summary>Units a second, at most.</summary>
    public float MoveSpeed;
    public float SecondsToReload;
    public float DamagePerHit;
    public string HitParticleEffectPrefabName = "";

    /// <summary>How many follow each other before it has to be loaded anew.</summary>
    public int BulletsPerShot = 1;
    /// <summary>
    /// Seconds between two shots of one burst; it matters only if BulletsPerShot is above 1.
    /// </summary>
    public float MultishotDelay;

    public AudioClipBundleRef? Chamber;
    public AudioClipBundleRef? InChamberLoop;
    public AudioClipBundleRef? Shoot;
    public AudioClipBundleRef? HitTarget;

    /// <summary>
    /// The middle of SecondsToFireRange: 2 here with a deviation of .5 gives 1.5 to 2.5 seconds. A
    /// deviation larger than this value would put the lower end below zero.
    /// </summary>
    float m_secondsToFire;
    float m_secondsToFireDeviation;

    /// <summary>How long one is held before it flies.</summary>
    public RangeF SecondsToFireRange => new(m_secondsToFire - m_secondsToFireDeviation, m_secondsToFire + m_secondsToFireDeviation);

    public bool HasMultishot => BulletsPerShot > 1;

    public static void LoadProjectileDefinitions()
    {
        // Rows without an ID are skipped, as an empty ID means "shoots nothing" to TryGetDef.
        foreach (var definition in Columns.ReadAll(k_DataResourceFileName).Where(static it => it.ID != ""))
        {
            Definitions[definition.ID] = definition;
            // This is only reported. The definition has already been filed and can be looked up
            // like the others.
            if (definition is { HasMultishot: true, MultishotDelay: 0 })
                EngineLog.Error($"Projectile Definition has multiple bullets per shot, but no multishot delay is defined: {definition.ID}");
        }
    }

    /// <returns>Null for those who shoot nothing.</returns>
    public static ProjectileDefinition? TryGetDef(string id)
    {
        // An empty ID is a normal answer and stays silent, while an unknown one is logged below.
        // Both give null, so callers have to check for it.
        if (id == "") return null;
        if (Definitions.TryGetValue(id, out var definition)) return definition;
        EngineLog.Error($"Could not find projectile definition with ID: {id}");
        return null;
    }
}
