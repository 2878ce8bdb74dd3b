using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Sells the same little thing under ten numbers of the store, to try out how it is paid for. Only the console leads here.</summary>
[Panel(Path)]
public sealed class UIPanel_TestShop : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_TestShop";

    const int FirstBillingID = 470, Count = 10;

    readonly UI_TestShop_Item[] TestShopItems = [.. Enumerable.Range(FirstBillingID, Count).Select(static id => new UI_TestShop_Item(id))];

    public UIPanel_TestShop() => Window("", 1240, close: Event_OkayClicked, content: Grid(5, Gap, [.. TestShopItems.Select(static item => item.Whole)])).Text = "Test shop";

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Immediate);

    public override void OnRefresh()
    {
        foreach (var item in TestShopItems) item.Show();
    }

    void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}

/// <summary>One of its wares.</summary>
sealed class UI_TestShop_Item
{
    const string Unknown = "???";

    readonly int billingID;
    readonly UILabel title = Label(size: Small);
    readonly UIButton cost;

    public UI_TestShop_Item(int billingID)
    {
        this.billingID = billingID;
        cost = Button(Green, "", Event_ClickBuyBtn, 190, height: 64);
        Whole = Plate(Column(Near, Icon("1f4a7", 90), title, cost));
    }

    public Widget Whole { get; }

    public void Show()
    {
        var known = UIGlobal.GetPaymentDataByBillingId(billingID);
        (title.Text, cost.Text) = (known?["title"]?.ToString() ?? Unknown, known?["price"]?.ToString() ?? Unknown);
    }

    void Event_ClickBuyBtn() => Billing.PayWithPayload(new(billingID,
        [new(GoodsType.Premium, "none", 10), new(GoodsType.Item, "Vuzozuzazed_1", 1)]));
}
