namespace Corvalis.Brambleton;

/// <summary>A feature as the core sees it: it is told of the moments of the game that it wants to know about, and nobody calls it by name.
/// Each has one such class in its own folder; the game finds it by itself.</summary>
/// <param name="order">Lower ones are told first.</param>
public abstract class Feature(int order)
{
    static Feature[]? s_all;

    static Feature[] All => s_all ??= [.. typeof(Feature).Assembly.GetTypes()
        .Where(static type => !type.IsAbstract && type.IsSubclassOf(typeof(Feature)))
        .Select(static type => (Feature)Activator.CreateInstance(type, nonPublic: true)!)
        .OrderBy(static feature => feature.Order).ThenBy(static feature => feature.GetType().Name, StringComparer.Ordinal)];

    int Order => order;

    /// <summary>Tells all of them. One that fails doesn't keep it from the others.</summary>
    public static void Tell(Action<Feature> moment)
    {
        foreach (var feature in All)
            try
            {
                moment(feature);
            }
            catch (Exception mistake)
            {
                EngineLog.Error($"{feature.GetType().Name}: {mistake}");
            }
    }

    /// <summary>What they add to a save. If one fails, nothing is saved: half a record would take the place of a whole one.</summary>
    public static void Collect(SaveData_PlayerData record)
    {
        foreach (var feature in All) feature.OnSaving(record);
    }

    /// <summary>Files of their own, which reach the disk together with the player.</summary>
    public static IEnumerable<(string File, SaveRecord Record)> Records => All.SelectMany(static feature => feature.GetRecords());

    // ---- The player's game ----

    /// <summary>The player's record is there: at the start, and whenever another save takes its place.</summary>
    /// <param name="saved">Null for a new player.</param>
    protected internal virtual void OnLoaded(SaveData_PlayerData? saved) { }

    protected virtual void OnSaving(SaveData_PlayerData record) { }

    protected virtual IEnumerable<(string File, SaveRecord Record)> GetRecords() => [];

    // ---- Places ----

    /// <summary>The player's own place is built, and what has waited for him comes to the board.</summary>
    protected internal virtual void OnMovedIn(Level place) { }

    /// <summary>The HUD is as this place needs it.</summary>
    protected internal virtual void OnHudReady() { }

    /// <summary>The player is at home, or looks at a friend's.</summary>
    /// <param name="isNewcomer">He hasn't won a level yet.</param>
    protected internal virtual void OnHome(bool isNewcomer) { }

    /// <summary>He has looked around at home, and may be shown what is new today.</summary>
    protected internal virtual void OnGreeting() { }

    protected internal virtual void OnWon(LevelData level) { }

    /// <summary>He is about to be taught something.</summary>
    protected internal virtual void OnLesson(TutorStep lesson) { }
}
