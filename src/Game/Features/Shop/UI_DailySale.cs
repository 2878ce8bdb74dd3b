using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Today's first three offers on the HUD: a tap on the price buys, one on the thing tells about it.</summary>
public sealed class UI_DailySale : HudFeature
{
    const int MostShown = 3;
    const string Arriving = "Arrive";

    readonly Component_Plume_DailySale_Item[] buyItems = [new(), new(), new()];
    readonly Widget _strip;

    /// <summary>His dew and what was left when the prices were marked.</summary>
    (int Dew, int Left)? _marked;

    public UI_DailySale() : base(HudGroup.Offers, order: 400, HudPlace.Home) =>
        Whole = _strip = new Surface(static (canvas, place) => canvas.Glass(place, 28), new(10, 14, 10, 14), Column(Near, buyItems));

    static (int Dew, int Left) Now => (Currencies.Premium, Component_Plume_TimedShopMenu.smartTimedShopIds.Sum(static it => it.Left ?? 0));

    /// <summary>It would take the places of three buttons.</summary>
    public override bool IsOfUse => false;

    /// <summary>Marks what the player can pay for now, if he has more dew or less, or has bought something of it.</summary>
    public static void UpdateBuyButtons()
    {
        if (CommonUISystem.Exists && CommonUISystem.Instance.mainPanel.DailySale._marked != Now) RefreshItemsStats();
    }

    /// <summary>Shows what is sold today, or hides where everything is sold out.</summary>
    public static void RefreshItemsStats()
    {
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.DailySale.Refresh();
    }

    public override void OnPlaceReady()
    {
        Refresh();
        if (SceneObject.Active) Turns.Ask(Moment.Free, EntryAnim);
    }

    /// <summary>Comes in from the side.</summary>
    public void EntryAnim()
    {
        const float Way = 200;

        Tween.Stop(_strip.SceneObject, Arriving);
        Tween.Value(_strip.SceneObject, Arriving, .3f, share => _strip.SceneObject.LocalPosition = new((1 - share) * Way, 0, 0), Ease.OutQuad);
    }

    /// <summary>On his first day, the player finds them in the shop: that is enough.</summary>
    void Refresh()
    {
        _marked = Now;
        bool knowsShop = Game.InAHomeArea && LocalDB.GetLoginDayCount() > 1 && ShelfSupplier.Current is not null && !UI_TutorManager.IsPending(TutorStep.Tip_ItemStore);
        var offers = knowsShop ? Component_Plume_TimedShopMenu.smartTimedShopIds : [];
        for (int i = 0; i < MostShown; i++) buyItems[i].Show(offers.ElementAtOrDefault(i));
        SceneObject.Active = Array.Exists(buyItems, static item => item.SceneObject.Active);
    }

    /// <summary>One of them.</summary>
    sealed class Component_Plume_DailySale_Item : UIAssembly
    {
        readonly UICommonIconItem _thing = new(92);
        readonly UIPrice _price;
        ShopPurchase? _purchase;

        public Component_Plume_DailySale_Item()
        {
            _price = new(() => _purchase?.Event_Pressed(), 116, 58);
            Whole = Column(2, _thing, _price);
        }

        /// <summary>What is sold out makes room.</summary>
        public void Show(ShopOffer? offer)
        {
            SceneObject.Active = offer is { IsSoldOut: false };
            if (!SceneObject.Active) return;
            _purchase = new(offer!) { Picture = _thing };
            _thing.InitIcon(offer!.PrefabName, count: 0);
            _price.Ask(offer.CurrencyType, offer.GetCurrentCost());
        }
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_DailySale DailySale { get; } = new();
}
