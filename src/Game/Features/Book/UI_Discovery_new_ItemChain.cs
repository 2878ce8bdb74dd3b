using static Corvalis.Brambleton.DiscoveryItemStateID;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A chain in a book: its name, how much of it the player knows, and all its steps.</summary>
public sealed class UI_Discovery_new_ItemChain : UIAssembly
{
    const int MostInALine = 6;

    readonly DiscoveryBook _book;
    readonly MatchObjectDefinition[] _members;
    readonly UI_Discovery_new_Item?[] _items;
    readonly UILabel _count = Label("", Body, Soft);
    readonly Action<UI_Discovery_new_Item> _tapped;
    readonly int _columns;

    /// <param name="tapped">Told of each step that the player taps.</param>
    internal UI_Discovery_new_ItemChain(DiscoveryBook book, MatchObjectDefinition first, Action<UI_Discovery_new_Item> tapped)
    {
        (_book, First, _tapped) = (book, first, tapped);
        _members = [.. first.ChainObj!.Chain.OfType<MatchObjectDefinition>()];
        _items = new UI_Discovery_new_Item?[_members.Length];
        int lines = (_members.Length + MostInALine - 1) / MostInALine;
        _columns = (_members.Length + lines - 1) / lines; // eight stand in two lines of four
        Whole = Column(Near, Wide(Row(Gap, Fill(Label(first.m_locKey_Chain, Lead, left: true)), _count)), Wide(new UIList(UI_Discovery_new_Item.Height, Near, MakeItem)
        {
            Columns = _columns,
            Count = _members.Length,
        }));
        Count();
    }

    /// <summary>The chain is known by its first step.</summary>
    public MatchObjectDefinition First { get; }

    /// <summary>How many steps the player has looked up.</summary>
    public void Count() => _count.Text = $"{_members.Count(it => _book.StateOf(it) == Discovered)}/{_members.Length}";

    /// <summary>Looks up all that is new in the chain, one after the other. What the player hasn't scrolled to is paid for without a show.</summary>
    /// <param name="delay">In seconds: grows with each of them.</param>
    /// <param name="done">Called after each, as long as the book is open.</param>
    internal void LookUpRest(ref float delay, Action done)
    {
        const float SecondsBetween = .12f, SecondsBetweenHidden = .03f;

        for (int i = 0; i < _members.Length; i++)
        {
            int index = i;
            if (_book.StateOf(_members[i]) == JustDiscoveredAndUnlockable)
                DelayInvoke.DelayDo(() => LookUp(index, done), delay += _items[i] ? SecondsBetween : SecondsBetweenHidden, ignoreTimeScale: true);
        }
    }

    /// <summary>Whoever has closed the book meanwhile gets it, too.</summary>
    void LookUp(int index, Action done)
    {
        var item = _items[index];
        if (item) item.Event_Clicked();
        else if (_book.LookUp(_members[index])) UI_Discovery_new_Btn.Refresh();
        if (!this) return;
        Count();
        done();
    }

    UI_Discovery_new_Item MakeItem(int index)
    {
        bool hasArrow = index < _members.Length - 1 && (index + 1) % _columns != 0;
        return _items[index] = new(_book, _members[index], hasArrow, item =>
        {
            Count();
            _tapped(item);
        });
    }
}
