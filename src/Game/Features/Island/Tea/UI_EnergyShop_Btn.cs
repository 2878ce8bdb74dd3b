/*
 * Puts the tea button on the island's HUD and opens the shop from there. When the place is ready
 * it first lets IslandTea begin a new day if one is due, then decides whether the button shows.
 * The energy bar gets the same handler as the button.
 */
namespace Corvalis.Brambleton;

/// <summary>The way to island tea.</summary>
public sealed class UI_EnergyShop_Btn : HudFeature
{
    public UI_EnergyShop_Btn() : base(HudGroup.Shelves, order: 330, HudPlace.Island) => Whole = new UIHudButton("1fad6", "HUD/Tea", Event_Click);

    /// <summary>Before mines want any, there is nothing to sell.</summary>
    static bool IsThere => !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_Mine) || !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_EnergyShop);

    public override void OnPlaceReady()
    {
        IslandTea.BeginDay();
        SceneObject.Active = IsThere;
        CommonUISystem.Instance.mainPanel.Bar_IslandEnergy.Tapped = Event_Click;
    }

    public static void Event_Click()
    {
        // During its own lesson the shop opens even if IsThere is still false.
        bool isTaught = UI_TutorManager.IsTutoring && UI_TutorManager.currentTutorStep == TutorStep.Tip_DemonIsland_EnergyShop;
        if (IsThere || isTaught) IslandTea.Open();
        else UIManager.ShowUIFloatingText(Terms.Find("UI/DemonIsland/TeaTeachTips"));
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_EnergyShop_Btn EnergyShopBtn { get; } = new();
}
