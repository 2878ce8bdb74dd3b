namespace Corvalis.Brambleton;

/// <summary>In his first week, the player meets the buttons at an edge one by one: a new one each time that he comes home, or when a lesson points at it.</summary>
sealed class Acquaintance
{
    const int FirstDays = 7;

    /// <summary>Preference: the names of those that he has met.</summary>
    const string Met = "HUD_Met";

    readonly HashSet<string> _met = [.. Prefs.GetString(Met).Split(';')];
    bool _mayMeetAnother = true;

    /// <summary>Only what features bring is new one day.</summary>
    public bool Has(Widget button) => button is not HudFeature || _met.Contains(NameOf(button)) || LocalDB.GetLoginDayCount() > FirstDays;

    public void Greet() => _mayMeetAnother = true;

    /// <summary>The first that has come and isn't known takes its turn.</summary>
    public void Look(Widget[] buttons)
    {
        foreach (var button in buttons)
        {
            if (!button.SceneObject.Active || Has(button) || !_mayMeetAnother && button is not HudFeature { IsPointedAt: true }) continue;
            _mayMeetAnother = false;
            Make(button);
        }
    }

    public void Make(Widget button)
    {
        if (button is HudFeature && _met.Add(NameOf(button))) Prefs.SetString(Met, string.Join(';', _met));
    }

    static string NameOf(Widget button) => button.GetType().Name;
}
