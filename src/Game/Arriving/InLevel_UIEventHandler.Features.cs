/*
 * Goes through the features of the HUD and has each get ready or hides it, depending on the place.
 */
namespace Corvalis.Brambleton;

/// <remarks>What features show when a place is ready.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    internal static void AskFeatures(LevelData level)
    {
        foreach (var feature in Hud.Features) Ask(feature, level.Place.Hud);
    }

    static void Ask(HudFeature feature, HudPlace place)
    {
        // Places is a set of flags, so one shared bit is enough.
        if ((feature.Places & place) != 0) Guard.Call(feature, static it => it.OnPlaceReady());
        else feature.SceneObject.Active = false;
    }
}
