using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton.ElvesBook;

/// <summary>The left page of a breed: its egg, who hatches from it, and what it costs or where it is found.</summary>
public sealed class ElvesBookEggView : UIAssembly
{
    const float StageHeight = 300;

    readonly BookPortrait _portrait;
    readonly UIPrice _price;
    readonly UILabel _way = Text(size: Small, color: Soft);
    readonly UICountdown _timeLeft = new(static () => (long)ElvesBookBillingManager.GetRemainTime().TotalSeconds);
    Action? _buy;

    public ElvesBookEggView()
    {
        _price = new(() => _buy?.Invoke());
        Whole = Over(_portrait = new(Column(Near, _way, Wide(_price)), StageHeight), .5f, 0, _timeLeft, dy: 52);
        SetGetWayInfo("");
    }

    /// <param name="count">Of these are in a pack; one needs no number.</param>
    public void Show(MatchObjectDefinition egg, string breed, string prefabName, int count = 1) =>
        _portrait.Show(prefabName, breed, egg.DescriptionShort_Base, count > 1 ? $"x{count}" : "");

    /// <summary>It is for sale.</summary>
    public void SetBuyInfo(CurrencyID currency, int cost, Action buy)
    {
        _price.Ask(currency, cost);
        Offer(way: "", buy, isSale: false);
    }

    /// <summary>It isn't; this is how one comes by it.</summary>
    public void SetGetWayInfo(string way) => Offer(way, buy: null, isSale: false);

    /// <summary>For a few days there are packs for money.</summary>
    /// <param name="price">As the store writes it.</param>
    /// <param name="left">How many packs he may have.</param>
    public void SetItemCardBilling(string price, int left, Action buy)
    {
        _price.AskMoney(price == "" ? "???" : price);
        Offer(Terms.Say("Script/Smart_Timed_Shop_Quantity_Left", left), buy, isSale: true);
    }

    void Offer(string way, Action? buy, bool isSale)
    {
        (_buy, _way.Text) = (buy, way);
        _way.SceneObject.Active = way != "";
        _price.SceneObject.Active = buy is not null;
        _timeLeft.SceneObject.Active = isSale;
    }
}
