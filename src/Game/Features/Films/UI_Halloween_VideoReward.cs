namespace Corvalis.Brambleton;

/// <summary>The way to the films of an event, and to those of the island.</summary>
public sealed class UI_Halloween_VideoReward() : OfferButton(order: 340, "1f3ac", "HUD/Videos", HudPlace.Event | HudPlace.Island)
{
    const string OfIsland = "Prefabs/Plume/DemonIslandUI/UIPanel_VideoReward_Island";

    static string Panel => Game.InDemonIsland ? OfIsland : Component_Plume_VideoReward_Event.Path;

    /// <summary>On the island, the ship comes first.</summary>
    public override void CheckStatus() =>
        SceneObject.Active = !(Game.InDemonIsland && UI_TutorManager.GetTutorState(TutorStep.Tip_DemonIsland_DemonShip1));

    public override void Event_BtnClicked()
    {
        if (Game.GameState == GameStateID.InLevel) UIManager.Instance.OpenUIPanel(Panel);
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Halloween_VideoReward IslandVideoFreeRewardBtn { get; } = new();
}
