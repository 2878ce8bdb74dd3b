using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Offline;

/// <summary>All that has to be remembered of the neighbours. The rest follows from names and dates.</summary>
sealed class Diary
{
    /// <summary>The day on which the player has met them.</summary>
    public int Began { get; set; }

    /// <summary>By which others find the player. Short enough to be told over a hedge.</summary>
    public string? Tag { get; set; }

    public Dictionary<string, Acquaintance> People { get; set; } = [];

    /// <summary>Who was greeted on the ranks, and what he lets others see of himself.</summary>
    public Dictionary<string, JsonObject> Greeted { get; set; } = [];

    /// <summary>Gifts, given and taken, since the last present for them.</summary>
    public int Gifts { get; set; }

    /// <summary>The last day whose likes are counted.</summary>
    public int LikesUntil { get; set; }

    public int Likes { get; set; }

    /// <summary>Who was it since the player was last told.</summary>
    public List<string> Admirers { get; set; } = [];

    /// <summary>What the player wants help with, as he has sent it, and when he asked first.</summary>
    public JsonObject? Call { get; set; }

    public DateTime CalledAt { get; set; }

    /// <summary>Each account had its own, and a login could lose friends: the latest one goes on, with whoever was a friend in any of them.</summary>
    public static Diary Join(string[] texts)
    {
        Diary[] all = [.. texts.Select(static text => JsonSerializer.Deserialize<Diary>(text)).OfType<Diary>().Where(static it => it.Began > 0).OrderByDescending(static it => it.LikesUntil)];
        if (all is not [var diary, ..]) return new();
        diary.Began = all.Min(static it => it.Began);
        foreach (var (name, known) in all.SelectMany(static it => it.People))
            if (known.Friends is not null && diary.People.GetValueOrDefault(name) is null or { Friends: null, IsRefused: false }) diary.People[name] = known;
        return diary;
    }

    /// <summary>What was written while the clock was far ahead counts as now: nobody shall wait for years until somebody likes his garden.</summary>
    public void PutClockRight()
    {
        (Began, LikesUntil, CalledAt) = (Calendar.Past(Began), Calendar.Past(LikesUntil), Past(CalledAt));
        foreach (var known in People.Values)
            (known.Friends, known.Invited, known.GiftOf) = (known.Friends is { } since ? Past(since) : null, known.Invited is { } asked ? Past(asked) : null, Calendar.Past(known.GiftOf));
    }

    static DateTime Past(DateTime date) => Globals.IsFromWrongClock(date, Clock.UtcDate) ? Clock.UtcDate : date;
}
