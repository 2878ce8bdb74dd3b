namespace Corvalis.Brambleton;

/// <summary>Who stands where at an edge of the screen. Once the player has arrived, everybody keeps his place, so that a tap doesn't meet another: whoever comes later stands behind the others. The next time, each returns to where the player has met it.</summary>
/// <param name="all">Who may ever stand there.</param>
/// <param name="looksOf">A number for what there is to see of one of them, which changes with it.</param>
/// <param name="first">Has the first place as soon as it is there when the player arrives.</param>
sealed class Places(Widget[] all, Func<Widget, int> looksOf, Widget? first = null)
{
    /// <summary>Until then, features find out what they have to show.</summary>
    const double SecondsOfArriving = 3;

    const int Nowhere = -1;

    readonly List<Widget> _taken = [];
    double _arrived = Clock.RealTime;
    int? _seen;

    public IReadOnlyList<Widget> Taken => _taken;

    bool IsArriving => Clock.RealTime - _arrived < SecondsOfArriving;

    /// <summary>The next place is ready, and all may stand anew.</summary>
    public void Arrive() => (_arrived, _seen) = (Clock.RealTime, null);

    /// <summary>Whether there is something else to see than when it was asked last: widgets come and go by themselves.</summary>
    public bool HaveChanged()
    {
        int looks = IsArriving ? 1 : 2;
        foreach (var widget in all) looks = looks * 31 + looksOf(widget);
        if (looks == _seen) return false;
        _seen = looks;
        return true;
    }

    /// <summary>From now on, these stand there.</summary>
    public void Keep(IEnumerable<Widget> shown)
    {
        Widget[] all = [.. shown];
        _taken.Clear();
        _taken.AddRange(all);
        Remember();
    }

    /// <param name="wanted">Who would stand there, the most important first.</param>
    /// <param name="fits">Whether there is room for one more behind the others.</param>
    public void Fill(IEnumerable<Widget> wanted, Func<Widget, bool> fits)
    {
        if (IsArriving) _taken.Clear();
        foreach (var widget in wanted)
            if (!_taken.Contains(widget) && fits(widget)) _taken.Add(widget);
        if (IsArriving) GoHome();
        else Remember();
    }

    /// <summary>Who is new, or finds somebody more important in his place, takes a free one.</summary>
    void GoHome()
    {
        var places = new SortedList<int, Widget>();
        Widget[] others = [.. _taken.Where(widget => HomeOf(widget) is var home && (home == Nowhere || !places.TryAdd(home, widget)))];
        for (int i = 0, place = 0; i < others.Length; place++)
            if (places.TryAdd(place, others[i])) i++;
        _taken.Clear();
        _taken.AddRange(places.Values);
    }

    void Remember()
    {
        int begin = first && !_taken.Contains(first!) ? 1 : 0;
        for (int i = 0; i < _taken.Count; i++)
            if (HomeOf(_taken[i]) == Nowhere) Prefs.SetInt(NameOfHome(_taken[i]), begin + i);
    }

    int HomeOf(Widget widget) => widget == first ? 0 : Prefs.GetInt(NameOfHome(widget), Nowhere);

    /// <summary>Preference: the place where the player has met it, from 0. Levels and feasts have their own.</summary>
    static string NameOfHome(Widget widget) => $"HUD_{Game.Place.Hud}_{widget.Name}";
}
