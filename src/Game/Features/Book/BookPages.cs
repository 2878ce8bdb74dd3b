using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>All chains of one tab, one below the other.</summary>
sealed class BookPages : UIAssembly
{
    readonly UIScroll _scroll;
    readonly UI_Discovery_new_ItemChain[] _rows;

    public BookPages(DiscoveryBook book, MatchObjectDefinition[] chains, Action<UI_Discovery_new_Item> tapped)
    {
        IsWide = true;
        _rows = [.. chains.Select(first => Wide(new UI_Discovery_new_ItemChain(book, first, tapped)))];
        Whole = _scroll = Scroll(Column(Far, _rows), BookPortrait.Height);
    }

    /// <summary>Brings a chain to the upper edge.</summary>
    public void ScrollTo(MatchObjectDefinition first)
    {
        float top = 0;
        foreach (var row in _rows)
        {
            if (row.First == first) break;
            top += row.Size.Y + Far;
        }
        if (_scroll.End > 0) _scroll.GlideTo(top / _scroll.End);
    }
}
