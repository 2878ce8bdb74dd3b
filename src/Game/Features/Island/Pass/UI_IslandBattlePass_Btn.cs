/*
 * Leads from the island's HUD to the pass, and loads the pass's data on arrival.
 */
namespace Corvalis.Brambleton;

/// <summary>The way into the island's pass.</summary>
public sealed class UI_IslandBattlePass_Btn() : OfferButton(order: 320, "1f45c~190", "HUD/BeachBag", HudPlace.Island)
{
    static IslandBattlePassSystem Pass => IslandBattlePassSystem.Instance;

    protected override TimeSpan? TimeLeft => Pass.TimeLeft();

    public override void OnPlaceReady()
    {
        if (!Game.InDemonIsland) return;
        Pass.LoadIslandBattlePassData();
        CheckStatus();
        // CheckStatus has just set Active, so a pass that is not open greets nobody.
        if (SceneObject.Active) Pass.Greet();
    }

    public override void CheckStatus()
    {
        SceneObject.Active = Game.InDemonIsland && Pass.UIIsOpen;
        // Joining hangs on the button being shown, and is asked for at each check, not only on
        // arrival.
        if (SceneObject.Active) Pass.Join();
        Face.Progress = Pass.ShownProgress;
        Face.IsComplete = Pass.IsGoldenRowLeft;
        Face.News = Pass.TaskFinishedButNotReceived ? 1 : 0;
    }

    /// <summary>
    /// While the pass is only forecast, the tap opens the notice instead.
    /// </summary>
    public override void Event_BtnClicked() =>
        UIManager.Instance.OpenUIPanel(Pass.VerifyForecast() ? UIPanel_IslandBattlePass_Notice.Path : UIPanel_IslandBattlePass.Path, UILayer.Normal);
}

public sealed partial class UIPanel_MainPanel
{
    public UI_IslandBattlePass_Btn IslandBattlePassBtn { get; } = new();
}
