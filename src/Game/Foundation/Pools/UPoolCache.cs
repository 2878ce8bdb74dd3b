namespace Corvalis.Brambleton;

/// <summary>Keeps sunbeams from place to place, since they come by the dozen.</summary>
public sealed class UPoolCache
{
    const int MostLifeParticles = 10;

    static UPoolCache? _instance;

    readonly CacheObjList<DrawnObject> lifeParticles;

    UPoolCache()
    {
        var rootContainer = new SceneObject("PoolCache") { Keep = true };
        lifeParticles = new(1, MostLifeParticles, new("Life_Particles_root", rootContainer));
    }

    public static UPoolCache Instance => _instance ??= new();

    public DrawnObject? PopLifeParticle(string templateName) => lifeParticles.PopGo(templateName);

    public void PushLifeParticle(DrawnObject it)
    {
        if (!lifeParticles.Recycle(it.Definition.PrefabName, it)) it.m_root.Destroy();
    }

    /// <summary>Those that were still flying come back, too.</summary>
    public void SceneChangeCleanup() => lifeParticles.RecycleAll();
}
