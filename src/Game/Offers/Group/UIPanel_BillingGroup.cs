using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>All offers that are open, one to a tab.</summary>
[Panel("Prefabs/Plume/PremiumShop/UIPanel_BillingGroup"), NotBuilt]
public sealed class UIPanel_BillingGroup : PopupUIBase
{
    readonly UITab[] _tabs = [new("1f381", "UI/Offer/Booster"), new("1f4c5", "UI/Offer/ThreeDays"), new("1f48e", "UI/Offer/Dew")];

    readonly UIPanel_BoosterPack _boosterPack = new();

    public UIPanel_BillingGroup() => Pages(Tabs(Event_ClickTab, _tabs), 1440, _boosterPack, Event_Close);

    void Event_ClickTab(int tab) { }

    void Event_Close() => UIManager.Instance.CloseUIPanel(this);

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        _tabs[1].Badge.Text = "!";
        _boosterPack.Refresh();
    }
}
