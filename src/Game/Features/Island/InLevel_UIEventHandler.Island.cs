namespace Corvalis.Brambleton;

public sealed partial class InLevel_UIEventHandler
{
    /// <summary>The island, as long as it waits beside the home camp.</summary>
    public SceneHome_DemonIslandTip? HomeDemonIslandArea { get; set; }

    public void LoadIslandSprite()
    {
        var island = Templates.Find(Consts.SceneHome_DemonIslandTip)?.Copy(HomeAreaDecoration);
        if (!island) return;
        island.LocalPosition = new(44.993f, 11.601f, 0);
        HomeDemonIslandArea = island.Get<SceneHome_DemonIslandTip>();
    }
}
