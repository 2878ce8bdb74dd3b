using System.Text;

namespace Corvalis.Brambleton.Offline;

/// <summary>Knows how the player stands with each neighbour just now. Whatever has happened while the game was closed is made up for when somebody asks.</summary>
/// <param name="folder">Where older games had a diary for each account.</param>
sealed class Neighbourhood(string folder)
{
    const int DaysBetweenKnocks = 2;
    const int LikesAWeek = 1;

    readonly Remembered<Diary> _diary = new("Neighbours", folder, "neighbours-*.json") { ReadOld = Diary.Join };

    public Diary Diary => _diary.Value;

    /// <summary>Those who live here, and whoever was greeted on the ranks.</summary>
    public IEnumerable<Neighbour> Everybody => Neighbour.All.Concat(Diary.Greeted.Keys.Select(Find).OfType<Neighbour>());

    public IEnumerable<Neighbour> Friends => Everybody.Where(it => Know(it).Friends is not null);

    /// <summary>Since when each of them is one. Before the player has met them, there is nobody.</summary>
    public IEnumerable<(Neighbour Friend, DateTime Since)> KnownFriends => Friends.Select(it => (it, Know(it).Friends!.Value));

    /// <summary>Who stands at the gate.</summary>
    public IEnumerable<Neighbour> Knocking => Neighbour.All.Where((it, place) =>
        Know(it) is { Friends: null, Invited: null, IsRefused: false } && IsAwake(it) && Calendar.Today >= DayOfKnock(place));

    public IEnumerable<Neighbour> Strangers => Neighbour.All.Except(Knocking).Where(it => Know(it) is { Friends: null, Invited: null } && IsAwake(it));

    /// <summary>The pluck of the player's own garden, even while he is elsewhere.</summary>
    static int OwnPluck => Game.InAHomeArea && Game.GameState == GameStateID.InLevel ? DrawnObject.TotalDragonPower : LocalDB.GetHomeDataBeforeEnterLevel()[0];

    public static int PluckOf(Neighbour it) => it.Card?.elfPower ?? Math.Max(1, (int)(OwnPluck * it.Pluck));

    public static int StarsOf(Neighbour it) => it.Card?.homeStar ?? (int)(LevelDataManager.TotalStarsEarned * it.Pluck);

    public int LikesOf(Neighbour it) => (it.Card?.likeCount ?? (int)(it.Pluck * 12) + (Calendar.Today - Diary.Began) / 3) + (Know(it).IsLiked ? 1 : 0);

    public Acquaintance Know(Neighbour it) => Diary.People.TryGetValue(it.Key, out var known) ? known : Diary.People[it.Key] = new();

    public Neighbour? Find(string id) => Neighbour.Find(id) ?? (Diary.Greeted.TryGetValue(id, out var card)
        ? Neighbour.Stranger(id, SaveData_RankUserExtraInfo.From(QVSyncObject.ReadFromIntKeyJson(Encoding.UTF8.GetBytes(card.ToJsonString())))) : null);

    /// <summary>He takes a while to answer.</summary>
    public void Greet(Neighbour it)
    {
        if (Know(it) is not { Friends: null } known) return;
        known.Invited ??= Clock.UtcDate;
        if (it.Card is not null) Diary.Greeted[it.Key] = GardenMaker.Introduce(it, it.Card.likeCount);
    }

    /// <summary>The day of the gift that waits from him: one a day, the oldest first. Null if there is none.</summary>
    public int? GiftFrom(Neighbour it)
    {
        var known = Know(it);
        if (known.Friends is not { } since || known.GiftTaken == Calendar.Today || !IsAwake(it)) return null;
        for (int day = Math.Max(known.GiftOf + 1, Calendar.DayOf(since)); day <= Calendar.Today; day++)
            if (Brings(it, day)) return day;
        return null;
    }

    /// <summary>Lets happen what was due since somebody has asked last.</summary>
    public void CatchUp()
    {
        Diary.PutClockRight();
        if (Diary.Began == 0) Begin();
        foreach (var it in Everybody)
            if (Know(it) is { Invited: { } asked } known && AnswerOf(it, asked) is var answered && answered <= Clock.UtcDate) Answer(it, known, answered);
        for (; Diary.LikesUntil < Calendar.Today; Diary.LikesUntil++) CountLikes(Diary.LikesUntil + 1);
    }

    public void Save() => _diary.Keep();

    public IEnumerable<string> Files => _diary.OldFiles;

    static bool IsAwake(Neighbour it, DateTime? when = null) => !it.SleepsInWinter || (when ?? Clock.UtcDate).Month is > 3 and < 12;

    bool Brings(Neighbour it, int day) =>
        IsAwake(it, Calendar.StartOf(day)) && (day == Diary.Began && it == Neighbour.All[0] || Calendar.IsOneOf(it.GiftsAWeek, it.Key, day));

    int DayOfKnock(int place) => Diary.Began + Math.Max(0, place - Neighbour.FirstFriends - Neighbour.FirstToKnock + 1) * DaysBetweenKnocks;

    /// <summary>Whoever sleeps through the winter answers on its first day after.</summary>
    static DateTime AnswerOf(Neighbour it, DateTime asked)
    {
        var answer = asked.AddMinutes(it.MinutesToYes);
        return IsAwake(it, answer) ? answer : new(answer.Month == 12 ? answer.Year + 1 : answer.Year, 4, 1);
    }

    static void Answer(Neighbour it, Acquaintance known, DateTime when)
    {
        known.Invited = null;
        if (it.SaysNoOnce && !known.HasSaidNo) known.HasSaidNo = true;
        else known.Friends = when;
    }

    void Begin()
    {
        Diary.Began = Diary.LikesUntil = Calendar.Today;
        foreach (var it in Neighbour.All[..Neighbour.FirstFriends]) Know(it).Friends = Clock.UtcDate;
    }

    void CountLikes(int day)
    {
        foreach (var it in Friends)
        {
            if (Calendar.DayOf(Know(it).Friends!.Value) >= day || !IsAwake(it, Calendar.StartOf(day))) continue;
            if (!it.LikesEverything && !Calendar.IsOneOf(LikesAWeek, $"{it.Key} likes", day)) continue;
            Diary.Likes++;
            Diary.Admirers.Add(it.Key);
        }
    }
}
