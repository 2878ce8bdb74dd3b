using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>All chains of one tab, one below the other.</summary>
sealed class BookPages : UIAssembly
{
    readonly UIScroll _scroll;
    readonly UI_Discovery_new_ItemChain[] _rows;

    /// <summary>Stands above the first chain.</summary>
    readonly UILabel? _preface;

    /// <param name="lookedUp">Called after each thing that is looked up along with the tapped one.</param>
    public BookPages(DiscoveryBook book, MatchObjectDefinition[] chains, Action<UI_Discovery_new_Item> tapped, Action lookedUp)
    {
        IsWide = true;
        _rows = [.. chains.Select(first => Wide(new UI_Discovery_new_ItemChain(book, first, item =>
        {
            LookUpRest(lookedUp);
            tapped(item);
        })))];
        if (book.Preface != "") _preface = Text(book.Preface, Small, Soft, left: true);
        Whole = _scroll = Scroll(Column(Far, _preface ? [_preface, .. _rows] : _rows), BookPortrait.Height);
    }

    /// <summary>One tap is enough for all that is new on the tab, however far down.</summary>
    void LookUpRest(Action done)
    {
        float delay = 0;
        foreach (var row in _rows) row.LookUpRest(ref delay, done);
    }

    /// <summary>Brings a chain to the upper edge.</summary>
    public void ScrollTo(MatchObjectDefinition first)
    {
        float top = 0;
        if (first != _rows[0].First)
        {
            if (_preface) top = _preface.Size.Y + Far;
            foreach (var row in _rows.TakeWhile(row => row.First != first)) top += row.Size.Y + Far;
        }
        if (_scroll.End > 0) _scroll.GlideTo(top / _scroll.End);
    }
}
