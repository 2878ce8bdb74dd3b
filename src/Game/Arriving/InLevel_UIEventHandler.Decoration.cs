/*
 * Makes two root objects and, a moment after the start, fills the first with the surroundings: at
 * home the home land and what features add, elsewhere the template that the place names, if any.
 * Which root can be seen is decided separately, by ShowDecoration, when the place gets ready.
 */
namespace Corvalis.Brambleton;

/// <remarks>What lies around the land: at home what features have there, elsewhere what the place brings along.</remarks>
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

    protected override void OnStarted() => StartRoutine(Decorate());

    /// <param name="levelBgName">The template's path.</param>
    public void LoadLandBgSprites(string levelBgName) => PrefabDB.GetPrefabAsync(levelBgName, template =>
    {
        // The template comes through a callback; without one the error is logged and the root
        // stays as it is.
        if (template is null) EngineLog.Error($"LoadLandBgSprites Error! path:{levelBgName}");
        else template.Copy(HomeAreaDecoration);
    });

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
        Feature.Tell(it => it.OnSurroundings(HomeAreaDecoration));
    }

    void ShowDecoration(HudPlace place)
    {
        // Home shows both roots, a level only LevelBgTF, and other places only HomeAreaDecoration,
        // which carries their template too.
        HomeAreaDecoration.Active = place != HudPlace.Level;
        LevelBgTF.Active = place is HudPlace.Home or HudPlace.Level;
        if (place == HudPlace.Level) Flotilla.SendSailor(LevelBgTF);
    }
}
