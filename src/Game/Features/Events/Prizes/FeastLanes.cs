using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>All prizes of an event side by side, to look at. They are filled in a few at a time.</summary>
public sealed class FeastLanes : UIAssembly
{
    const int MostInAFrame = 3;

    readonly Row _lanes = Row(0);
    readonly UIScroll _scroll;
    readonly float _length;
    UI_BattlePassItem[] _items = [];
    FeastSteps? _steps;
    int _filled, _first;

    /// <param name="length">How much of them is seen at once.</param>
    public FeastLanes(float length)
    {
        _length = length;
        Whole = _scroll = Scroll(_lanes, length, across: true);
    }

    /// <param name="first">The step that comes into view.</param>
    public void Show(FeastSteps steps, int first)
    {
        (_steps, _first, _filled) = (steps, first, 0);
        if (_items.Length == steps.Prizes.Count) return;
        _lanes.Clear();
        _items = [.. steps.Prizes.Select(static (_, i) => new UI_BattlePassItem(i + 1, static (_, _) => { }))];
        foreach (var item in _items) _lanes.Add(item);
    }

    protected override void OnUpdate()
    {
        if (_steps is null || _filled == _items.Length) return;
        for (int i = 0; i < MostInAFrame && _filled < _items.Length; i++) _items[_filled].Show(_steps.Show(++_filled));
        if (_filled == _items.Length && _first > 1) _scroll.GlideTo(UIGlobal.CalculateScrollX_ForSortByGrid(_length, _first - 1, _items.Length, UI_BattlePassItem.Width, 0));
    }
}
