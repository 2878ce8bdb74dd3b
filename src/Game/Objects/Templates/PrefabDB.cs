namespace Corvalis.Brambleton;

/// <summary>Finds the template that belongs to a name, old or new, and a placeholder for what has none.</summary>
public static partial class PrefabDB
{
    const string Placeholder = "Temporary_Object_1x1";

    public static readonly string[] kPrefabNames_DeathToLife =
    [
        "Loot_DeathToLife_Flowers1_1x1", "Loot_DeathToLife_Trees1_1x1", "Loot_DeathToLife_Stones1_1x1", "Loot_DeathToLife_Misc1_1x1",
    ];

    /// <summary>The smallest star comes last.</summary>
    public static readonly string[] kPrefabNames_FallenStars =
        ["Fallen_Star_1", "Fallen_Star_2", "Fallen_Star_3", "Fallen_Star_4", "Fallen_Star_5", "Fallen_Star_0"];

    public static readonly string[] kPrefabNames_LootOrbs =
        ["Loot_Orb_1_Root", "Loot_Orb_2_Root", "Loot_Orb_3_Root", "Loot_Orb_4_Root", "Loot_Orb_5_Root", "Loot_Orb_6_Root"];

    public static readonly string[] kPrefabNames_LifeParticles =
        ["Life_Particle_1_Root", "Life_Particle_2_Root", "Life_Particle_3_Root", "Life_Particle_4_Root", "Life_Particle_5_Root"];

    public const string kPrefabName_DynamicLifeParticle = "Life_Particle_Dynamic_Root";

    public static readonly string[] kPrefabNames_Gems = ["Premium_1_Root", "Premium_2_Root", "Premium_3_Root"];

    /// <summary>Templates that have another name than they were asked for by, under the name that was asked.</summary>
    static Dictionary<string, Template> NameToPrefabMap = [];

    /// <returns>The placeholder when there is no such template; null when there is none of these either.</returns>
    public static Template? GetPrefab(string name)
    {
        if (TryFind(name) is { } found) return found;
        EngineLog.Error($"Could not find a prefab to load with the name [{name}]");
        return Templates.Find(Placeholder);
    }

    public static bool PrefabExists(string name) => TryFind(name) is not null;

    /// <summary>Templates are there at once, so the answer comes before this returns.</summary>
    /// <param name="callback">Gets null when there is no such template: nobody waits for a placeholder.</param>
    public static void GetPrefabAsync(string name, Action<Template?> callback) => callback(TryFind(name));

    /// <param name="callback">Gets those that there are, by the names that were asked for.</param>
    public static void GetPrefabsAsync(IEnumerable<string> names, Action<Dictionary<string, Template>> callback)
    {
        Dictionary<string, Template> found = [];
        foreach (string name in names)
            if (TryFind(name) is { } template) found[name] = template;
            else EngineLog.Error($"Could not find a prefab to load with the name [{name}] in a 'Resources' folder.");
        callback(found);
    }

    /// <summary>The sprite that stands for a kind of object.</summary>
    public static Sprite? GetSpriteFromPrefab(string name)
    {
        var icon = DrawnObject.CreateIcon_ForInWorld(name);
        if (!icon) return null;
        icon.m_root.Active = false;
        var sprite = icon.Renderer.Sprite;
        icon.DestroyDrawnObject_Immediate();
        return sprite;
    }

    public static string? GetCurrencyHitUIParticles(CurrencyID currency) => currency switch
    {
        CurrencyID.Emblems => "ParticleRoot_EmblemHitUI",
        CurrencyID.Stone => "ParticleRoot_StoneHitUI",
        CurrencyID.Premium => "ParticleRoot_PremiumHitUI",
        CurrencyID.Energy => "ParticleRoot_EnergyHitUI",
        _ => null,
    };

    /// <summary>A template that is known only by its present name, or only by the last part of its path, is renamed for whoever asks.</summary>
    static Template? TryFind(string name)
    {
        if (Templates.Find(name) is { } template) return template;
        if (NameToPrefabMap.TryGetValue(name, out var renamed)) return renamed;

        string newName = UGameFileNames.Instance.GetNewName(name);
        var found = Templates.Find(newName) ?? Templates.Find(newName[(newName.LastIndexOf('/') + 1)..]);
        return found is null ? null : NameToPrefabMap[name] = found.Named(name);
    }
}
