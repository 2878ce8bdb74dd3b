namespace Corvalis.Brambleton;

/// <remarks>What features show when a place is ready.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    internal static void AskFeatures(LevelData level)
    {
        var place = level.Place.Hud;
        foreach (var feature in Hud.Features)
            if ((feature.Places & place) != 0) Guard.Call(feature, static it => it.OnPlaceReady());
            else feature.SceneObject.Active = false;
    }

    /// <summary>The offer that ends soon is for newcomers who have bought something before.</summary>
    static void CountDownPack(LevelData level)
    {
        bool isOffered = level.IsAHomeArea && LevelDataManager.WasWon(Consts.LEVEL_START_1)
            && TimeLimitedPackData.GetRemainSeconds() > 0 && InnerMetrics.NumPurchasesMade > 0;
        if (isOffered) Hud.StartCountDownTimeLimitedPackTime();
        else Hud.StopCountDownTimeLimitedPackTime();
    }
}
