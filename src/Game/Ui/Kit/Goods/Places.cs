namespace Corvalis.Brambleton;

/// <summary>Who stands where at an edge of the screen. Once the player has arrived, everybody keeps his place, so that a tap doesn't meet another: whoever comes later stands behind the others.</summary>
sealed class Places
{
    /// <summary>Until then, features find out what they have to show.</summary>
    const double SecondsOfArriving = 3;

    readonly List<Widget> _taken = [];
    double _arrived = Clock.RealTime;

    public IReadOnlyList<Widget> Taken => _taken;

    /// <summary>The next place is ready, and all may stand anew.</summary>
    public void Arrive() => _arrived = Clock.RealTime;

    /// <param name="wanted">Who would stand there, the most important first.</param>
    /// <param name="fits">Whether there is room for one more behind the others.</param>
    public void Fill(IEnumerable<Widget> wanted, Func<Widget, bool> fits)
    {
        if (Clock.RealTime - _arrived < SecondsOfArriving) _taken.Clear();
        foreach (var widget in wanted)
            if (!_taken.Contains(widget) && fits(widget)) _taken.Add(widget);
    }
}
