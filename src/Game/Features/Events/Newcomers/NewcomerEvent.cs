namespace Corvalis.Brambleton;

/// <summary>One of the two events that come to a newcomer by themselves, soon after each other. Those who are ranked there with him are made up on this machine.</summary>
/// <remarks>All of it is kept in preferences.</remarks>
public sealed class NewcomerEvent
{
    /// <summary>What the places bring: the first three, up to the tenth, the twentieth, and the hundredth.</summary>
    public static readonly IReadOnlyList<string> Rewards =
    [
        "Event_Elf2_Nest,2;LifeTree_1,1", "Event_Elf2_Nest,1;Vuzozuzazed_7,1", "Event_Elf2_0,3;Vuzozuzazed_6,1",
        "Event_Elf2_0,1;Vuzozuzazed_5,1", "Vuzozuzazed_4,1", "Vuzozuzazed_3,1",
    ];

    const int Rivals = 29, Names = 279, Pictures = 10;

    /// <summary>It counts from ten minutes before the player hears of it.</summary>
    const int Earlier = 600;

    /// <summary>With the pause after it.</summary>
    const int LongestDays = 5;

    static readonly TimeSpan Duration = TimeSpan.FromHours(73), Pause = TimeSpan.FromHours(12);

    /// <summary>How many points the rivals have: each so much more than the next one, and some by chance. Whoever wakes the whole island comes among the first ten;
    /// who has just come has others near him.</summary>
    static readonly (int Last, int Base, int Top, int Step, int Chance)[] Scores =
        [(2, 24000, 3, 4000, 999), (9, 4000, 10, 2500, 999), (19, 600, 20, 500, 99), (28, 10, 28, 100, 49)];

    readonly string _key;

    NewcomerEvent(EventLevelID level) => (Level, _key) = (level, $"NewComer_{level}_");

    public static NewcomerEvent Undead { get; } = new(EventLevelID.Undead);

    public static NewcomerEvent Pharaoh { get; } = new(EventLevelID.Pharaoh);

    public static IEnumerable<NewcomerEvent> All => [Undead, Pharaoh];

    /// <summary>The one that runs now.</summary>
    public static NewcomerEvent? Running => All.LastOrDefault(static it => it.End > 0 && Now < it.End);

    public EventLevelID Level { get; }

    /// <summary>How its ranks are called.</summary>
    public string BoardId => $"{_key}RankId";

    // In the server's seconds; 0 before it has begun.

    public long Start
    {
        get => LocalDB.ReadBeginning($"{_key}StartTime");
        set => LocalDB.WriteSeconds($"{_key}StartTime", value);
    }

    public long End
    {
        get => LocalDB.ReadEnd($"{_key}EndTime", LongestDays);
        set => LocalDB.WriteSeconds($"{_key}EndTime", value);
    }

    /// <summary>It doesn't come before this.</summary>
    public long Earliest
    {
        get => LocalDB.ReadEnd($"{_key}EarliestTime", LongestDays);
        set => LocalDB.WriteSeconds($"{_key}EarliestTime", value);
    }

    /// <summary>Whether another event has taken its place: then its ranks aren't shown any more.</summary>
    public bool IsOver
    {
        get => LocalDB.GetFlag($"{_key}RankOver");
        set => LocalDB.SetFlag($"{_key}RankOver", value);
    }

    /// <summary>The player's own place; the winner's is 1.</summary>
    public int Place
    {
        get => Prefs.GetInt($"{_key}RankIdx");
        set => Prefs.SetInt($"{_key}RankIdx", value);
    }

    /// <summary>What it brings.</summary>
    public string Reward => Place switch
    {
        <= 3 => Rewards[Place - 1],
        <= 10 => Rewards[3],
        <= 20 => Rewards[4],
        _ => Rewards[5],
    };

    public EventLevelInfo Info => new(Level, Start, End) { NoticeSecTime = Start - 10, RankEndSecTime = End, IsNewComer = true };

    static long Now => LocalDB.GetServerSecTimeNow();

    public static NewcomerEvent? Find(string boardId) => All.FirstOrDefault(it => it.BoardId == boardId);

    public static SaveData_RankUserExtraInfo? ProfileOf(string id) =>
        All.Where(it => id.StartsWith(it.Prefix, StringComparison.Ordinal)).Select(it => LocalDB.ReadProfiles(it._key).GetValueOrDefault(id)).FirstOrDefault();

    /// <returns>Whose tag it is; null if nobody on these ranks has it.</returns>
    public static string? FindTag(string tag) =>
        All.SelectMany(static it => LocalDB.ReadProfiles(it._key)).FirstOrDefault(it => tag.Equals(it.Value.friendTag, StringComparison.OrdinalIgnoreCase)).Key;

    /// <summary>Lets the next one begin when its time has come.</summary>
    /// <param name="isNew">The player has got so far just now, and knows no event.</param>
    public static void BeginNext(bool isNew)
    {
        if (isNew && !LocalDB.GetFlag(LocalDB.NewComer_Has_Run) && Undead.Start == 0)
        {
            LocalDB.SetFlag(LocalDB.NewComer_Has_Run, true);
            LocalDB.SetFlag(LocalDB.NewComer_Should_Run2, true);
            Undead.Begin();
            Pharaoh.Earliest = Undead.End + (long)Pause.TotalSeconds;
        }
        else if (!LocalDB.GetFlag(LocalDB.NewComer_Has_Run2) && LocalDB.GetFlag(LocalDB.NewComer_Should_Run2) && Pharaoh.Start == 0)
        {
            if (Now < Pharaoh.Earliest)
            {
                if (Feast.Event.Info is { IsNewComer: false }) Feast.Event.Info = null; // no other one comes between the two
                return;
            }
            LocalDB.SetFlag(LocalDB.NewComer_Has_Run2, true);
            Pharaoh.Begin();
        }
    }

    /// <summary>Ranks the player among his rivals.</summary>
    /// <param name="points">Those that he has there now. After the end, they change nothing.</param>
    public (List<RankData> Ranks, int Place) Rank(int points)
    {
        List<RankData> ranks = [.. LocalDB.ReadRanks(_key)];
        if (ranks.Count == 0) ranks = MakeRivals();
        int own = ranks.FindIndex(it => !IsRival(it));
        if (own < 0 || (Now < End && ranks[own].score < points))
        {
            if (own >= 0) ranks.RemoveAt(own);
            own = ranks.FindIndex(it => it.score <= points);
            if (own < 0) own = ranks.Count;
            ranks.Insert(own, new(own, Feast.OwnId, points, "", ""));
            ranks = [.. ranks.Select(static (it, place) => it with { rankIdx = place })];
            LocalDB.WriteRanks(_key, ranks);
        }
        ranks[own] = ranks[own] with { uid = Feast.OwnId }; // he may have logged in since, or come to another machine
        Place = own + 1;
        return (ranks, Place);
    }

    /// <summary>Another event is told of.</summary>
    public void GiveWay(EventLevelID level, long end)
    {
        if ((level, end) != (Level, End)) IsOver = true;
    }

    string Prefix => $"NewComer{Level}_";

    bool IsRival(RankData it) => it.uid.StartsWith(Prefix, StringComparison.Ordinal);

    /// <summary>It ends at one in the night, three days after tomorrow.</summary>
    void Begin()
    {
        var tomorrow = XUtils.Tools.ConvertTimeStampToLocalDateTime(Now + 86400).Date;
        Start = Now - Earlier;
        End = new DateTimeOffset(tomorrow.Ticks, TimeSpan.Zero).Add(Duration).ToUnixTimeSeconds();
        Feast.Event.CheckNewcomer();
    }

    List<RankData> MakeRivals()
    {
        List<RankData> rivals = [];
        Dictionary<string, SaveData_RankUserExtraInfo> profiles = [];
        for (int place = 0; place < Rivals; place++)
        {
            var (_, least, top, step, chance) = Array.Find(Scores, it => place <= it.Last);
            string name = Terms.Find($"DragonName/Name_{Globals.RandomInt(0, Names)}"), picture = $"Profile_picture_{Globals.RandomInt(1, Pictures)}";
            rivals.Add(new(place, Prefix + RandomText(33), least + (top - place) * step + Globals.RandomInt(0, chance - 1), name, picture));
            profiles[rivals[^1].uid] = RivalProfile.Make(name, picture, place, RandomText(8));
        }
        LocalDB.WriteProfiles(_key, profiles);
        return rivals;
    }

    static string RandomText(int length)
    {
        const string Letters = "0123456789qazwsxedcrfvtgbyhnujmikolpQAZWSXEDCRFVTGBYHNUJIKOLP";
        return string.Concat(Enumerable.Range(0, length).Select(static _ => Letters[Globals.RandomInt(0, Letters.Length - 1)]));
    }
}
