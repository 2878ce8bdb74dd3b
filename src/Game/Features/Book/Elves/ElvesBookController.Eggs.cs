using System.Diagnostics.CodeAnalysis;

namespace Corvalis.Brambleton.ElvesBook;

/// <remarks>The breed's egg: the shop may sell it, and now and then there are packs of it for money.</remarks>
public sealed partial class ElvesBookController
{
    const string Event = "secretelf_eggs";

    public void CreateFirstCardItem(ElvesBookEggView card, string dragonBreedID)
    {
        if (MatchObjectDefinition.GetDefinition(ElvesBookBuilder.GetEggPrefab(dragonBreedID)) is not { } egg)
        {
            EngineLog.Error($"can not find the prefabName by breedID:{dragonBreedID}");
            return;
        }
        card.Show(egg, egg.ChainName, egg.PrefabName);
        if (IsOnSale(egg.PrefabName, out int left))
            ShowSale(card, egg, left);
        else if (!IsShowBuyEggCard(egg, out var offer))
            card.SetGetWayInfo(egg.Text2 is { Length: > 0 } way ? way : Terms.Find("SceneUI/DragonBookUI/GetWayByEvent"));
        else if (offer.Locked)
            card.SetGetWayInfo(Terms.Find("SceneUI/DragonBookUI/GetWayByLevel"));
        else
            card.SetBuyInfo(offer.CurrencyType, offer.GetCurrentCost(), () => OnBuyEgg(card, offer));
    }

    /// <summary>Whether the shop has heard of it, and the player, too.</summary>
    public static bool IsShowBuyEggCard(MatchObjectDefinition egg, [NotNullWhen(true)] out ShopOffer? offer)
    {
        offer = Feature.FindOffer(egg);
        return offer is not null;
    }

    static bool IsOnSale(string? egg, out int left)
    {
        left = 0;
        return egg is not null && CommonUISystem.Instance.mainPanel.ElvesBookBtn.BtnIsOpen && ElvesBookBillingManager.CheckEggCanBuy(egg, out left);
    }

    /// <summary>The price is the one that the card shows. If the board is full, the player is let see it.</summary>
    void OnBuyEgg(ElvesBookEggView card, ShopOffer offer) => new ShopPurchase(offer)
    {
        Picture = card,
        CountedAs = GemSpendTo.ElfBookEgg,
        ComesAtOnce = true, // the page says how many there are, and whether they can merge
        Opened = () => OnBuyEgg(card, offer), // the card has named a price, so one tap buys
        Bought = () =>
        {
            RefreshCurrentTabItem();
            if (offer.ObjectDef is { RequiresCellPlacement: true } egg && Board.Instance.BoardTooFullFor(egg)) View.OnClose();
        },
    }.Event_Pressed();

    void ShowSale(ElvesBookEggView card, MatchObjectDefinition egg, int left)
    {
        var pack = ElvesBookBillingManager.LoadBillingDataByUserLevel(egg.PrefabName);
        if (pack.goodsList is [var goods, ..]) card.Show(egg, egg.ChainName, goods.goodsName ?? egg.PrefabName, goods.goodsCount);
        card.SetItemCardBilling(ElvesBookBillingManager.Price, left, () => Event_BillingBuy(card, pack, egg.PrefabName));

        string shown = Consts.ElvesBookBilling_EggFirstTrack_ + egg.PrefabName;
        if (Prefs.GetInt(shown) > 0) return;
        QVAnalyticsHelper.TrackItems(Event, "id", pack.billingId, "item", egg.PrefabName);
        Prefs.SetInt(shown, 1);
    }

    void Event_BillingBuy(ElvesBookEggView card, BillingData pack, string egg)
    {
        if (Game.GoodsShipOn)
        {
            PopupUIBase.FlyToShipDataList.Clear();
            PopupUIBase.FlyToShipDataList.Add(new(card.SceneObject.Position, egg));
        }
        ElvesBookBillingManager.billingCallBack = () =>
        {
            QVAnalyticsHelper.TrackItems(Event, "id", pack.billingId, "purchase_item", egg);
            RefreshCurrentTabItem();
        };
        Billing.PayWithPayload(pack);
    }
}
