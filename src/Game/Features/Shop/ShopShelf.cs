using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The cards of one tab side by side. They are made when it is first opened, and anew when other things are sold.</summary>
public sealed class ShopShelf : UIAssembly
{
    readonly Row _row = Row(Gap);
    readonly UIScroll _scroll;
    Component_Plume_TimedShopMenu_Mystery_Item? _mystery;

    public ShopShelf() => Whole = _scroll = Scroll(_row, float.PositiveInfinity, across: true);

    public List<CommonShopCardItem> Cards { get; private set; } = [];

    /// <summary>Cards that are there stay in their places, even if they belong elsewhere now: a tap was meant for what stood there.</summary>
    /// <param name="mystery">What stands behind them, still under its cloth.</param>
    public void Show(IReadOnlyList<ShopOffer> offers, TimedShopMenu_ItemDefinition? mystery = null)
    {
        bool isSame = offers.Count == Cards.Count && offers.ToHashSet().SetEquals(Cards.Select(static card => card.Offer));
        if (isSame && mystery == (_mystery ? _mystery.Offer : null)) UpdateInfo();
        else Make(offers, mystery);
    }

    /// <summary>Puts them in order anew, for whoever comes again.</summary>
    public void ReoderItems()
    {
        var shown = Cards.ConvertAll(static card => card.Offer);
        var sorted = ShopOffer.Sort(shown);
        if (!sorted.SequenceEqual(shown)) Make(sorted, _mystery ? _mystery.Offer : null);
    }

    void UpdateInfo()
    {
        foreach (var card in Cards) card.UpdateInfo();
        if (_mystery) _mystery.RefreshTicks();
    }

    void Make(IReadOnlyList<ShopOffer> offers, TimedShopMenu_ItemDefinition? mystery)
    {
        _row.Clear();
        Cards = [.. offers.Select(static it => new CommonShopCardItem(it))];
        _mystery = mystery is null ? null : new(mystery);
        foreach (var widget in (Widget?[])[Space(Gap), .. Cards, _mystery, Space(Gap)])
            if (widget) _row.Add(widget);
        _scroll.Offset = 0;
    }

    /// <summary>Brings a card into the middle, as far as that goes.</summary>
    public void GlideTo(CommonShopCardItem card, Action? done = null) =>
        _scroll.GlideTo(Component_Plume_UberShop.CalculateCurrentLevelPosX(_scroll, Cards.IndexOf(card), Cards.Count), done: done);
}
