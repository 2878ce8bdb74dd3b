namespace Corvalis.Brambleton;

/// <summary>One gift for watching films: how many of them it still wants, and how often it can still be had today.</summary>
/// <param name="index">Its place in the list, by which it is remembered.</param>
/// <param name="keys">Each shop counts for itself.</param>
public abstract class VideoSlot(RewardItemSystem.VideoRewardItem gift, int index, VideoKeys keys)
{
    /// <summary>What it gives at present. It changes when it is shown anew, so that nobody gets what he hasn't seen.</summary>
    public RewardItemSystem.RewardGroup? Offered { get; private set; }

    public bool IsFree => gift.freeReward;

    public int FilmsForOne => Math.Max(1, gift.viewCount);

    public int FilmsSeen => IsOver(Watched) ? 0 : FilmsForOne - Math.Clamp(Prefs.GetInt(KeyOf(keys.Films), FilmsForOne), 1, FilmsForOne);

    public int TimesLeft => IsOver(Watched) ? gift.dayTimes : IsFree ? 0 : Math.Clamp(Prefs.GetInt(KeyOf(keys.Times), gift.dayTimes), 0, gift.dayTimes);

    /// <summary>How long the next film has to wait.</summary>
    public TimeSpan Pause => AdManager.TryGetLastWatchADDatetime(FilmID, out var last) ? new(last.Ticks + Interval.Ticks - Clock.LocalDate.Ticks) : TimeSpan.Zero;

    public VideoStatus Status =>
        TimesLeft == 0 ? VideoStatus.TimesOut
        : IsFree ? VideoStatus.Free
        : Pause > TimeSpan.Zero ? VideoStatus.CD
        : AdManager.CanShowAD() ? VideoStatus.Available : VideoStatus.None;

    /// <summary>Whether it can be had again tomorrow.</summary>
    public virtual bool ComesBack => true;

    /// <summary>The time by which its days are counted.</summary>
    protected abstract DateTime Now { get; }

    protected int Index => index;

    /// <summary>What the publisher calls it.</summary>
    protected abstract string ReportedAs { get; }

    /// <summary>Whether things go to the board where no ship comes.</summary>
    protected virtual bool IsEvent => false;

    /// <summary>Whether the player is still where the film was begun.</summary>
    protected virtual bool IsHere => true;

    /// <summary>When it was shown last, for one that never was.</summary>
    protected virtual DateTime NeverShown => Now;

    TimeSpan Interval => TimeSpan.FromSeconds(gift.cdTime);

    string FilmID => KeyOf(keys.Film);

    DateTime Watched => Read(Prefs.GetString(KeyOf(keys.Watched))) ?? default;

    /// <summary>Chooses what it gives. A gift for films is another one on each day.</summary>
    public void Refresh()
    {
        string shown = KeyOf(keys.Shown);
        if (!IsFree && IsOver(Read(Prefs.GetString(shown)) ?? NeverShown)) CountOn();
        Prefs.SetString(shown, Write(Now));
        Offered = gift.rewardGroup.Count == 0 ? null : gift.rewardGroup[Prefs.GetInt(KeyOf(keys.Collected)) % gift.rewardGroup.Count];
    }

    /// <param name="seen">Runs when the player has seen it to its end.</param>
    public void Watch(Action seen)
    {
        Report("click");
        AdManager.PlayAd_WithInterval(ADTag.Default, FilmID, Interval, () =>
        {
            Report("success");
            OnWatched();
            seen();
        });
    }

    public virtual void Report(string deed) => QVAnalyticsHelper.FirebaseTrackEvent($"{ReportedAs}_{deed}");

    /// <summary>A film was seen, or a free gift is taken.</summary>
    /// <param name="counted">Remembers it elsewhere, in the same breath.</param>
    /// <returns>Whether it counts.</returns>
    public bool Take(Widget shownAt, Action? counted = null)
    {
        var (times, films) = (TimesLeft, FilmsForOne - FilmsSeen - 1);
        bool isWon = IsFree || films == 0;
        return RewardItemSystem.Claim(times > 0 && IsHere, isWon ? Offered : null, RewardFromType.RewardAd, shownAt, isEvent: IsEvent, mark: () =>
        {
            Prefs.SetInt(KeyOf(keys.Times), isWon ? times - 1 : times);
            Prefs.SetInt(KeyOf(keys.Films), isWon ? FilmsForOne : films);
            Prefs.SetString(KeyOf(keys.Watched), Write(Now));
            if (isWon) CountOn();
            if (isWon) OnWon(Offered?.groupData ?? []);
            counted?.Invoke();
        });
    }

    /// <summary>He has seen one to its end, whatever comes of it.</summary>
    protected virtual void OnWatched() { }

    /// <summary>These things are the player's.</summary>
    protected virtual void OnWon(List<RewardItemSystem.RewardID> things) { }

    /// <summary>Whether it was on another day.</summary>
    protected virtual bool IsOver(DateTime time) => time.Date != Now.Date;

    /// <returns>Null for what is no time.</returns>
    protected abstract DateTime? Read(string text);

    protected abstract string Write(DateTime time);

    string KeyOf(string name) => $"{name}{index}";

    void CountOn()
    {
        string collected = KeyOf(keys.Collected);
        Prefs.SetInt(collected, Prefs.GetInt(collected) + 1);
    }
}

/// <summary>The names by which a shop remembers its gifts; each takes the gift's number after it.</summary>
/// <param name="Film">When a film was seen last.</param>
/// <param name="Times">How often it can still be had.</param>
/// <param name="Films">How many films it still wants.</param>
/// <param name="Watched">The day of the two before.</param>
/// <param name="Collected">How often it was had at all: it gives another one each time.</param>
/// <param name="Shown">When it was shown last.</param>
public sealed record VideoKeys(string Film, string Times, string Films, string Watched, string Collected, string Shown)
{
    public void Forget(int slots)
    {
        for (int i = 0; i < slots; i++)
            foreach (string name in (string[])[Film, Times, Films, Watched, Collected, Shown]) Prefs.DeleteKey($"{name}{i}");
    }
}

/// <summary>What can be done with a gift for films now.</summary>
public enum VideoStatus
{
    /// <summary>No film is showing.</summary>
    None,
    Available,

    /// <summary>The next film has to wait a little.</summary>
    CD,

    /// <summary>That was all for today.</summary>
    TimesOut,
    Free,
}
