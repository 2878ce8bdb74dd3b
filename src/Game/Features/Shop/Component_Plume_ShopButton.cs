namespace Corvalis.Brambleton;

/// <summary>The way into a shop.</summary>
public sealed class Component_Plume_ShopButton : HudFeature
{
    readonly UIHudButton _button;

    public Component_Plume_ShopButton() : base(HudGroup.Shelves, order: 350, HudPlace.Island) =>
        Whole = _button = new UIHudButton("1f6cd-fe0f", "HUD/Shop", UberShopSystem.OpenUberShop);

    /// <summary>Leads to the shop when there is something to spend or to fetch.</summary>
    /// <param name="isMaxCoinOnly">Whether only the pennies are looked at.</param>
    public static void ShowMainPanelShopArrow(bool isMaxCoinOnly, bool isFullCoin)
    {
        string term = isMaxCoinOnly ? "" : GiftTerm;
        bool hasTooMuch = term == "" && isFullCoin;
        if (hasTooMuch) term = "Dialogs/SpendCoins";
        var hud = CommonUISystem.Instance.mainPanel;
        hud.BannerPage = hasTooMuch ? Doors.Purses : Doors.Presents;
        if (term == "" || !hud.UberShopButton.SceneObject.Active)
        {
            HiddenMainPanelShopArrow();
            return;
        }
        hud.Label_SpendBanner.Text = Terms.Find(term);
        hud.Obj_EggButtonSpendBannerTransitioner.Show();
    }

    public static void HiddenMainPanelShopArrow() => CommonUISystem.Instance.mainPanel.Obj_EggButtonSpendBannerTransitioner.Hide();

    static string GiftTerm => Array.Find(MonthlyPack.All, static it => it.Call != "")?.Call ?? "";

    public override void OnPlaceReady()
    {
        UberShopSystem.UpdateIslandItemsShop();
        CheckStats();
    }

    /// <summary>The island has a shop once its ship has been shown.</summary>
    public void CheckStats() => SceneObject.Active = Game.InDemonIsland && !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip1);

    /// <summary>How much is new in there.</summary>
    public void SetPipStatus(int count) => _button.News = count;
}

public sealed partial class UIPanel_MainPanel
{
    public Component_Plume_ShopButton IslandShopBtn { get; } = new();
}
