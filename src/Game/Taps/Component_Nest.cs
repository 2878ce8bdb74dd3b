namespace Corvalis.Brambleton;

/// <summary>A nest in which one sees how many eggs are left.</summary>
public sealed class Component_Nest : Component
{
    /// <summary>What it looks like without them.</summary>
    const string Empty = "Nest_Empty";

    const float EggSize = .4f;

    /// <summary>Where eggs lie, the foremost last, in shares of the nest's picture from its foot.</summary>
    static readonly Vector2[] Places = [new(-.02f, .62f), new(.16f, .6f), new(-.2f, .58f), new(.06f, .5f), new(-.12f, .48f)];

    readonly List<SceneObject> m_eggGameObjectRenderers = [];

    public void UpdateEggVisibility(int eggsLeftInNest)
    {
        for (int i = 0; i < m_eggGameObjectRenderers.Count; i++) m_eggGameObjectRenderers[i].Active = i < eggsLeftInNest;
    }

    public void Tapped(int eggsLeftInNest) => UpdateEggVisibility(eggsLeftInNest);

    /// <summary>In panels, it stays the picture that everybody knows.</summary>
    protected override void OnStarted()
    {
        var nest = SceneObject.Get<DrawnObject>()!;
        if (nest.IsIcon || PrefabDB.GetSpriteFromPrefab(Empty) is not { } empty) return;
        nest.Renderer.Sprite = empty;
        foreach (var place in Places)
            if (nest.Definition.TapBehavior?.CreateOnTap?.DropPrefab() is { } egg && PrefabDB.GetSpriteFromPrefab(egg) is { } sprite)
                m_eggGameObjectRenderers.Add(Lay(sprite, place, nest));
        if (nest.HasTapsAvailable) UpdateEggVisibility(nest.m_tapsLeft);
    }

    SceneObject Lay(Sprite egg, Vector2 place, DrawnObject nest)
    {
        var box = nest.Renderer.Sprite.Box;
        float scale = EggSize * box.Width / Math.Max(egg.Box.Width, egg.Box.Height);
        var made = new SceneObject("Egg", SceneObject)
        {
            LocalPosition = new(box.MidX + place.X * box.Width, -box.Top * place.Y, -.01f - m_eggGameObjectRenderers.Count * .001f),
            Scale = new(scale),
            Rotation = -place.X * 60,
        };
        made.Add<ThingPicture>(it => (it.Sprite, it.Look) = (egg, nest.Renderer.Look));
        return made;
    }
}
