using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Six cards on their faces: four times a day, one of them may be turned.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/DemonIslandUI/UIPanel_EnergyShop_LuckyDraw")]
public sealed class UIPanel_EnergyShop_LuckyDraw : PopupUIBase
{
    readonly UI_EnergyShop_LuckyDraw_Item[] EnergyShopLuckyDrawItems = [.. Enumerable.Range(0, 6).Select(static _ => new UI_EnergyShop_LuckyDraw_Item(Nothing))];
    readonly UILabel _news = Text();

    public UIPanel_EnergyShop_LuckyDraw() => Window("UI/Pot/Luck", 840, close: Event_OnBtnCloseClicked, content: Column(Far,
        _news, Grid(3, Gap, EnergyShopLuckyDrawItems), new UICountdown(static () => 3 * 3600, "UI/Pot/Next")));

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        _news.Text = Terms.Find("UI/Pot/Turn");
        EnergyShopLuckyDrawItems[1].Show(20);
        EnergyShopLuckyDrawItems[5].Show(50);
    }

    /// <summary>One was drawn: the others have to wait.</summary>
    public void DisableAllItemsWhenDraw()
    {
        _news.Text = Terms.Find("UI/Pot/Drawn");
        foreach (var item in EnergyShopLuckyDrawItems)
            if (item.Reward == 0) item.Cover(true);
    }

    void Event_OnBtnCloseClicked() => UIManager.Instance.CloseUIPanel(this);

    static void Nothing() { }
}
