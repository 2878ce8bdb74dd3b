namespace Corvalis.Brambleton;

/// <summary>An event or a festival: for a few days there is an island where points are gathered. They open prizes, all who play are ranked by them,
/// and what was earned waits until the player is home. Both kinds go the same way; <see cref="EventFeast"/> and <see cref="FestivalFeast"/> say what differs.</summary>
/// <remarks>A festival is known by the event of the same name, which is its theme.</remarks>
public abstract partial class Feast
{
    static EventFeast? s_event;
    static FestivalFeast? s_festival;

    /// <summary>None lasts longer.</summary>
    const int LongestDays = 60;

    readonly FeastKeys _keys;

    protected Feast(FeastKeys keys) => _keys = keys;

    public static EventFeast Event => s_event ??= new();

    public static FestivalFeast Festival => s_festival ??= new();

    public static Feast[] Both => [Event, Festival];

    /// <summary>The one whose island the player is on; null elsewhere.</summary>
    public static Feast? Here => Game.InAFestivalArea ? Festival : Game.InACommonEventArea ? Event : null;

    public abstract bool IsHere { get; }

    /// <summary>The one that the player takes part in; there is none below 1.</summary>
    public EventLevelID Current
    {
        get => LocalDB.ReadTheme(_keys.Current);
        set => Prefs.SetString(_keys.Current, $"{value}");
    }

    /// <summary>The one that he was at.</summary>
    public EventLevelID Last
    {
        get => LocalDB.ReadTheme(_keys.Last);
        set => Prefs.SetString(_keys.Last, $"{value}");
    }

    /// <summary>The ranks that he is on, as the server calls them; empty before he has a place.</summary>
    public string Board
    {
        get => Prefs.GetString(_keys.Board);
        set => Prefs.SetString(_keys.Board, value);
    }

    public string LastBoard
    {
        get => Prefs.GetString(_keys.LastBoard);
        set => Prefs.SetString(_keys.LastBoard, value);
    }

    // In the server's seconds.

    public long Start
    {
        get => LocalDB.ReadBeginning(_keys.Start);
        set => LocalDB.WriteSeconds(_keys.Start, value);
    }

    public long LastEnd
    {
        get => LocalDB.ReadEnd(_keys.LastEnd, LongestDays);
        set => LocalDB.WriteSeconds(_keys.LastEnd, value);
    }

    /// <summary>How long it lasts, in seconds. Its schedule says so in each run.</summary>
    public int Length { get; set; } = -1;

    /// <summary>When it is over. Whoever begins on its island may not have the schedule yet, or that of the next one.</summary>
    public long End => Own?.EndSecTime ?? LastEnd;

    /// <summary>Then its ranks close.</summary>
    public long RankEnd => Own?.RankEndSecTime ?? LastEnd;

    /// <summary>When it is, unless only another one is known.</summary>
    EventLevelInfo? Own => Info is { } info && (Current < (EventLevelID)1 || info.EventId == Current) ? info : null;

    public long SecondsLeft => Math.Max(0, End - Now);

    /// <summary>Nothing of it comes back tomorrow.</summary>
    public bool IsLastDay => SecondsLeft <= LocalDB.SecondsOfServerDay;

    public bool HasRead
    {
        get => LocalDB.GetFlag(_keys.HasRead);
        set => LocalDB.SetFlag(_keys.HasRead, value);
    }

    public bool IsInvited
    {
        get => LocalDB.GetFlag(_keys.IsInvited);
        set => LocalDB.SetFlag(_keys.IsInvited, value);
    }

    /// <summary>Whether he has got what all of its goals bring.</summary>
    public bool HasGoals
    {
        get => LocalDB.GetFlag(_keys.HasGoals);
        set => LocalDB.SetFlag(_keys.HasGoals, value);
    }

    /// <summary>How it looks.</summary>
    public EventTheme? Theme => EventTheme.All.GetValueOrDefault(Level);

    /// <summary>The one that it is about: where the player is, takes part, or was last.</summary>
    public EventLevelID Level => IsHere && EventTheme.OfLevel(Game.CurrentLevelID) is { } here ? here.Event : Current > 0 ? Current : Last;

    public string Name => Theme is { } theme ? TitleOf(theme.Event) : "";

    /// <summary>What is gathered there: candles, say.</summary>
    public string PointsName => Theme is { } theme ? Terms.Find($"Theme/{theme.Event}/points") : "";

    protected static long Now => LocalDB.GetServerSecTimeNow();

    /// <summary>Under which its names stand.</summary>
    protected abstract string Names { get; }

    public string TitleOf(EventLevelID level) => Terms.Find($"{Names}/{level}");

    /// <summary>Marks the reports of events that only newcomers get.</summary>
    public virtual string Tag => "";

    /// <summary>Loads its island.</summary>
    public void Enter()
    {
        if (!LocalDB.GetFlag(_keys.HasEntered))
        {
            LocalDB.SetFlag(_keys.HasEntered, true);
            Track("open_player", "1");
        }
        MatchObjectDefinition.GetDefinition("Element_EventVideoShop_Chest")?.TapBehavior?.RewriteCreateOnTap($"Tap_Event_VideoShop_Chest_{Current}");
        Component_Plume_VideoReward_Event.UpdateVideoData();
        if (Game.InAHomeArea) LocalDB.RememberHome();
        LeaveOldIsland();
        LoadLevel();
    }

    /// <summary>The island of an earlier one is as he has left it, until he sets foot on the next: it may have ended on another machine, or only by a wrong date.</summary>
    void LeaveOldIsland()
    {
        if (HasOldIsland) ForgetIsland();
        Prefs.SetString(IslandKey, Occasion);
    }

    public void ForgetIsland() => LocalDB.ForgetIsland(Prefs.GetString(IslandKey, Occasion).TrimEnd([.. "0123456789"]));

    /// <summary>Whose island is saved.</summary>
    string IslandKey => $"Island{_keys.Prefix}";

    string Occasion => Own is { } info ? OccasionOf(info) : $"{Current}{Start}";

    /// <summary>Which one it is: the same feast comes again each year.</summary>
    static string OccasionOf(EventLevelInfo info) => $"{info.EventId}{info.StartSecTime}";

    bool HasOldIsland => Prefs.GetString(IslandKey, Occasion) != Occasion;

    /// <summary>What is named as Event_Point_1, say, is another thing at each.</summary>
    public string NameOf(string type) => EventObjectConfig.GetEventObjPrefabName(Level, type);

    public void Track(string what, string value) => VantorSdk.TrackEvent(
        "Remains", $"levelname,Level_Event_{Level}{Tag},{what},{value},{QVAnalyticsHelper.premiumUser}");

    /// <summary>Forgets what the player has done at it: the next one begins with nothing.</summary>
    protected abstract void ForgetCurrent();

    protected abstract void ForgetLast();

    /// <summary>The name under which something of this kind is remembered.</summary>
    public string KeyOf(string name) => _keys.Prefix + name;

    /// <summary>Whether what was done under this name was done on another day of the server's, or never. As long as he is silent, no day begins.</summary>
    public bool IsFromAnotherDay(string name) =>
        LocalDB.serverTimeRequestedBefore && DateForm.Second.Past(KeyOf(name), LocalDB.GetServerSecTimeByZone())?.Date != LocalDB.GetServerSecTimeByZone().Date;

    /// <summary>It was done now.</summary>
    public void StoreTime(string name) => DateForm.Second.Store(KeyOf(name), LocalDB.GetServerSecTimeByZone());

    protected abstract void LoadLevel();
}
