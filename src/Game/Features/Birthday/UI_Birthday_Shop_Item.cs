/*
 * Draws one item of the birthday shop as a card and sells it through UI_Birthday_Shop_Btn.Buy,
 * which takes the candles and counts down the stock. RefreshShopItem redraws stock and price from
 * the item. It isn't called here after a purchase; the owner hears of that through the callback.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A present that candles buy.</summary>
public sealed class UI_Birthday_Shop_Item : UIAssembly
{
    readonly AnniversaryShopItem _item;
    readonly Action _bought;
    readonly UICommonIconItem IconItem = new(210);
    readonly UIPrice BuyBtn;
    readonly UICard _card;

    /// <param name="bought">Called when the player has got one.</param>
    public UI_Birthday_Shop_Item(AnniversaryShopItem item, Action bought)
    {
        (_item, _bought) = (item, bought);
        IconItem.InitIcon(item.prefabName, count: 0);
        Whole = _card = new(IconItem, BuyBtn = new(Event_OnBuyItem), width: 320, height: 580, stageHeight: 290);
        var kind = MatchObjectDefinition.GetDefinition(item.prefabName);
        (_card.Title.Text, _card.Note) = (kind?.Name ?? "", kind?.DescriptionShort_Base ?? "");
        RefreshShopItem();
    }

    public void RefreshShopItem()
    {
        int left = _item.BuyTimesLeft;
        _card.Left = left switch
        {
            AnniversaryShopItem.Unlimited => Terms.Find("UI/Birthday/ShopElf_UnlimitedNum"),
            > 0 => Terms.Say("UI/Shop/Left", left),
            _ => "",
        };
        // With 3 left and too few candles the price still stands there, with Affordable false;
        // with 0 left the button refuses.
        if (left > 0) BuyBtn.Ask(UIPanel_Birthday_Shop.Candle, _item.itemCost, _item.Affordable, Yellow);
        else BuyBtn.Refuse("UI/Shop/SoldOut");
    }

    void Event_OnBuyItem()
    {
        // Buy checks candles and stock itself, so a price drawn before another purchase decides
        // nothing.
        if (UI_Birthday_Shop_Btn.Buy(_item, IconItem)) _bought();
        else UIManager.ShowUIFloatingText(Terms.Find("UI/Birthday/ShopElf_CoinsTip"));
    }
}
