namespace Corvalis.Brambleton;

/// <remarks>What lies around the land: at home the little one's islet, elsewhere what an event or the island brings along.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    const float SecondsUntilDecoration = .1f;

    public InLevel_UIEventHandler()
    {
        HomeAreaDecoration = new(nameof(HomeAreaDecoration), SceneObject);
        LevelBgTF = new(nameof(LevelBgTF), SceneObject);
    }

    public SceneObject HomeAreaDecoration { get; }

    /// <summary>Lies behind numbered levels.</summary>
    public SceneObject LevelBgTF { get; }

    /// <summary>The island, as long as it waits beside the home camp.</summary>
    public SceneHome_DemonIslandTip? HomeDemonIslandArea { get; set; }

    protected override void OnStarted() => StartRoutine(Decorate());

    /// <param name="levelBgName">The template's path.</param>
    public void LoadLandBgSprites(string levelBgName) => PrefabDB.GetPrefabAsync(levelBgName, template =>
    {
        if (template is null) EngineLog.Error($"LoadLandBgSprites Error! path:{levelBgName}");
        else template.Copy(HomeAreaDecoration);
    });

    public void LoadIslandSprite()
    {
        var island = Templates.Find(Consts.SceneHome_DemonIslandTip)?.Copy(HomeAreaDecoration);
        if (!island) return;
        island.LocalPosition = new(44.993f, 11.601f, 0);
        HomeDemonIslandArea = island.Get<SceneHome_DemonIslandTip>();
    }

    IEnumerator<Wait?> Decorate()
    {
        yield return Wait.Seconds(SecondsUntilDecoration);
        CameraManager.Instance.DisplayEventParticles();
        if (Game.InAHomeArea) DecorateHome();
        else if (Game.Place.Surroundings is { } template) LoadLandBgSprites(template);
    }

    void DecorateHome()
    {
        MapElementsManager.LoadHomeLandPrefab(HomeAreaDecoration);
        LoadBabyHome();
        if (UI_TutorManager.GetTutorState(TutorStep.Tip_DemonIsland2)) LoadIslandSprite();
    }

    void ShowDecoration(HudPlace place)
    {
        HomeAreaDecoration.Active = place != HudPlace.Level;
        LevelBgTF.Active = place is HudPlace.Home or HudPlace.Level;
        if (place == HudPlace.Level) Flotilla.SendSailor(LevelBgTF);
    }
}
