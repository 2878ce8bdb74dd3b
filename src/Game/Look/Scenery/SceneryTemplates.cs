namespace Corvalis.Brambleton;

/// <summary>The templates of what lies around the land.</summary>
static class SceneryTemplates
{
    public static void Define()
    {
        Templates.Define(IslandSea.Path, IslandSea.Make);
        Snowfall.Define();
        Feature.Tell(static it => it.OnTemplates());
    }
}
