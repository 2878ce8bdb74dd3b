namespace Corvalis.Brambleton.Engine;

/// <summary>Components of one kind, in the order in which they came. Whoever leaves makes a gap that is closed at the next look: so a full board goes as fast as it came.</summary>
sealed class Roster<T> where T : Component
{
    readonly List<T?> _places = [];
    bool _hasGaps;

    public List<T> All
    {
        get
        {
            if (_hasGaps) CloseGaps();
            return _places!;
        }
    }

    public void Add(T component)
    {
        component.PlaceInRoster = _places.Count;
        _places.Add(component);
    }

    public void Remove(T component)
    {
        _places[component.PlaceInRoster] = null;
        _hasGaps = true;
    }

    void CloseGaps()
    {
        _hasGaps = false;
        _places.RemoveAll(static it => it is null);
        for (int i = 0; i < _places.Count; i++) _places[i]!.PlaceInRoster = i;
    }
}
