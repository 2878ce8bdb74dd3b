namespace Corvalis.Brambleton;

/// <summary>The templates of what lies around the land.</summary>
static class SceneryTemplates
{
    public static void Define()
    {
        Templates.Define(Consts.BabyHomePath, BabyHomeScene.Make);
        Templates.Define(Consts.BabyRootPath, BabyHomeScene.MakeBaby);
        Templates.Define(Consts.SceneHome_DemonIslandTip, IslandTipScene.Make);
        Tutor_BabyHome.Define();
        Flotilla.Define();
        Templates.Define(IslandSea.Path, IslandSea.Make);
    }
}
