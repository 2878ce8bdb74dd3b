namespace Corvalis.Brambleton;

/// <summary>What found no room on the board peeps out of its container, until there is some.</summary>
static class Leftovers
{
    const string Name = "Leftovers";
    const int MostSeen = 3;

    /// <summary>The larger side of a thing, as a share of the container's width.</summary>
    const float Size = .5f;

    /// <summary>Shows what is in it now; nothing, if it is empty. Parcels can be looked into anyway.</summary>
    public static void ShowIn(DrawnObject container)
    {
        var old = container.SceneObject.Find(Name);
        if (old) old.Destroy();
        if (!container.HasCustomLoot || container.IsLoot || container.HasCategory(CategoryID.Dupe) || container.Definition.TapBehavior?.CreateOnTap is null) return;

        var things = container.CustomLootBundle.GetAllListPrefabNames().Select(PrefabDB.GetSpriteFromPrefab).OfType<Sprite>().Take(MostSeen).ToList();
        var box = container.Renderer.Sprite.Box;
        var parent = new SceneObject(Name, container.SceneObject) { LocalPosition = new(box.MidX, -box.Top * .8f, .01f) };
        for (int i = 0; i < things.Count; i++)
        {
            var thing = things[i];
            float place = i - (things.Count - 1) / 2f, scale = Size * box.Width / Math.Max(thing.Box.Width, thing.Box.Height);
            var made = new SceneObject(Name, parent) { LocalPosition = new(place * box.Width * .3f, -MathF.Abs(place) * .08f, i * .001f), Scale = new(scale), Rotation = -place * 14 };
            made.Add<ThingPicture>(it => (it.Sprite, it.Look) = (thing, container.Renderer.Look));
        }
    }
}
