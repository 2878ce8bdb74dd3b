namespace Corvalis.Brambleton;

/// <summary>Who stands where at an edge of the screen. Whoever has a place keeps it, on other days, too: the player reaches for it without looking. What is new takes a free one.</summary>
/// <param name="all">Who may ever stand there.</param>
/// <param name="looksOf">A number for what there is to see of one of them, which changes with it.</param>
/// <param name="first">Stands before the others as soon as it is there when the player arrives.</param>
sealed class Places(Widget[] all, Func<Widget, int> looksOf, Widget? first = null)
{
    /// <summary>Until then, features find out what they have to show.</summary>
    const double SecondsOfArriving = 3;

    const int Nowhere = -1;

    readonly List<Widget> _taken = [];

    /// <summary>Those of them who were gone when the player arrived. Whoever goes later leaves a gap, so that a tap doesn't meet another.</summary>
    Widget[] _gone = [];

    double _arrived = Clock.RealTime;
    int? _seen;

    /// <summary>Levels and feasts have places of their own. Null until the player has arrived for the first time.</summary>
    HudPlace? _hud;

    public IReadOnlyList<Widget> Taken => _taken;

    bool IsArriving => Clock.RealTime - _arrived < SecondsOfArriving;

    /// <summary>The next place is ready.</summary>
    public void Arrive() => (_arrived, _seen, _hud) = (Clock.RealTime, null, Game.Place.Hud);

    /// <summary>Whether there is something else to see than when it was asked last: widgets come and go by themselves.</summary>
    public bool HaveChanged()
    {
        int looks = IsArriving ? 1 : 2;
        foreach (var widget in all) looks = looks * 31 + looksOf(widget);
        if (looks == _seen) return false;
        _seen = looks;
        return true;
    }

    /// <param name="wanted">Who would stand there, the most important first.</param>
    /// <param name="fits">Whether there is room for one more behind the others. Null where there always is: then nobody loses a place while he is gone.</param>
    public void Fill(IEnumerable<Widget> wanted, Func<Widget, bool>? fits = null)
    {
        if (IsArriving) Return(fits);
        foreach (var widget in wanted)
        {
            if (_taken.Contains(widget)) continue;
            int free = fits is null ? Nowhere : _taken.FindIndex(it => !it.SceneObject.Active && _gone.Contains(it));
            if (free != Nowhere) _taken[free] = widget;
            else if (fits is null || fits(widget)) _taken.Add(widget);
        }
        if (!IsArriving) Remember();
    }

    void Return(Func<Widget, bool>? fits)
    {
        _taken.Clear();
        if (first && first!.SceneObject.Active) _taken.Add(first);
        foreach (var widget in all.Where(it => it != first && HomeOf(it) != Nowhere).OrderBy(HomeOf))
            if (fits is null || fits(widget)) _taken.Add(widget);
        _gone = [.. _taken.Where(static it => !it.SceneObject.Active)];
    }

    void Remember()
    {
        if (_hud is null) return;
        foreach (var widget in all)
        {
            if (_taken.IndexOf(widget) is var place && place != Nowhere) Prefs.SetInt(NameOfHome(widget), place);
            else Prefs.DeleteKey(NameOfHome(widget));
        }
    }

    int HomeOf(Widget widget) => Prefs.GetInt(NameOfHome(widget), Nowhere);

    /// <summary>Preference: the place where the player finds it, from 0.</summary>
    string NameOfHome(Widget widget) => $"HUD_{_hud}_{widget.Name}";
}
