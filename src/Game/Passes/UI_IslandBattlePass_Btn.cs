/*
 * Loads the island pass when the place is ready, then brings the button up to date, and hands over
 * an action that opens the pass's panel if rewards wait.
 */
namespace Corvalis.Brambleton;

/// <summary>The way into the island's pass.</summary>
public sealed class UI_IslandBattlePass_Btn() : HudFeature(HudGroup.Offers, order: 320, HudPlace.Island)
{
    public override void OnPlaceReady()
    {
        IslandBattlePassSystem.LoadIslandBattlePassData();
        CheckStats(refreshBar: true);
        if (IslandBattlePassSystem.CheckReclaim()) UIManager.Instance.TryShowTipActionWithoutUI(canChangeScene: false, static () =>
        {
            // Asked when the action runs, not when it is handed over, as a tutorial may have begun
            // in between.
            if (!UI_TutorManager.IsTutoring) UIManager.Instance.OpenUIPanel("Prefabs/Plume/DemonIslandUI/UIPanel_IslandBattlePass", UILayer.Normal);
        });
    }

    [NotBuilt]
    public void CheckStats(bool refreshBar) { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_IslandBattlePass_Btn IslandBattlePassBtn { get; } = new();
}
