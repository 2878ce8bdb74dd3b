/*
 * Hangs a row of small pictures under an object, one for each spawn charge of a full cycle.
 * OnStarted builds the row or switches the component off where a row makes no sense; after that
 * OnUpdate compares the charges left with the last count seen and hides or shows pictures to
 * match.
 */
namespace Corvalis.Brambleton;

/// <summary>Shows how often an object will still let something grow: a dot for each time. When the last is gone, so is it.</summary>
public sealed class SpawnVisualizer : Component
{
    const float Size = .14f, Gap = .18f; // units

    readonly List<Picture> m_visualizers = [];
    DrawnObject m_drawnObject = null!;
    int m_visualsEnabled;

    protected override void OnStarted()
    {
        m_drawnObject = SceneObject.Get<DrawnObject>()!;
        if (!Game.InLevelOrHome || m_drawnObject.IsIcon)
        {
            KillSelf();
            return;
        }
        if (!m_drawnObject.m_spawnComponent || m_drawnObject.Definition.SpawnDefinition is not { } spawning)
            KillSelf($"SpawnVisualizer was on an object that had no spawn component / definition: {m_drawnObject.Definition.Name}");
        else if (spawning.HasInfiniteSpawns)
            KillSelf($"SpawnVisualizer was on an object that has infinite spawns: {m_drawnObject.Definition.Name}");
        else if (PrefabDB.GetSpriteFromPrefab(spawning.SpawnNearby_LootTable?.GetDefaultLootPrefab() ?? "") is { } sprite)
            MakeRow(sprite, m_visualsEnabled = spawning.SpawnCycleCharges);
    }

    protected override void OnUpdate()
    {
        int left = m_drawnObject.m_spawnChargesLeft;
        if (left == m_visualsEnabled) return;
        m_visualsEnabled = left;
        // With 2 of 4 charges left, pictures 0 and 1 stay; charges beyond the row's length show
        // nothing more.
        for (int i = 0; i < m_visualizers.Count; i++) m_visualizers[i].SceneObject.Active = i < left;
        if (left <= 0) KillSelf();
    }

    void MakeRow(Sprite sprite, int count)
    {
        // The larger side becomes .14 units, whatever the sprite's shape.
        float scale = Size / Math.Max(sprite.Box.Width, sprite.Box.Height);
        for (int i = 0; i < count; i++)
        {
            // Centred on the object: three dots stand at -.18, 0 and .18.
            var place = new Vector3((i - (count - 1) / 2f) * Gap, -Gap, -.01f);
            m_visualizers.Add(new SceneObject("SpawnLeft", SceneObject) { LocalPosition = place, Scale = new(scale) }.Add<ThingPicture>(it => it.Sprite = sprite));
        }
    }

    /// <summary>
    /// Without a message it is a normal end; with one, an error is logged first.
    /// </summary>
    void KillSelf(string message = "")
    {
        if (message != "") EngineLog.Error(message);
        foreach (var picture in m_visualizers) picture.SceneObject.Destroy();
        m_visualizers.Clear();
        IsOn = false;
    }
}
