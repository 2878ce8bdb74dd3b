using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The last line of the little one's list: a film in between is worth a few pennies, and then there is a short pause.</summary>
public sealed class NurseryFilm : UIAssembly
{
    const string FilmId = "AD_BabyTask", Reward = "Magic_Coin_3_Root";
    const double TimeToLook = 3;

    static readonly TimeSpan BetweenFilms = TimeSpan.FromMinutes(1);

    readonly UIPrice _watch;
    readonly UIEntry _entry;
    readonly Action<NurseryFilm> _seen;
    readonly double _shown = Clock.RealTime;
    double _nextLook;

    public NurseryFilm(Action<NurseryFilm> seen)
    {
        _seen = seen;
        _watch = new(Watch, 250);
        Whole = _entry = new(new UISlot("1f3ac", 100), null, _watch);
        _entry.Title.Text = Terms.Find("BabyTask/Film");
        Refresh();
    }

    /// <summary>Whether one could be seen now.</summary>
    public static bool IsReady => AdManager.CanShowAD() && PauseLeft <= TimeSpan.Zero;

    /// <summary>It wears a tick until it goes.</summary>
    public bool IsSeen
    {
        set => _entry.State = value ? PrizeState.Taken : PrizeState.Coming;
    }

    static TimeSpan PauseLeft =>
        AdManager.TryGetLastWatchADDatetime(FilmId, out var last) ? new TimeSpan(last.Ticks + BetweenFilms.Ticks - Clock.LocalDate.Ticks) : TimeSpan.Zero;

    protected override void OnUpdate()
    {
        if (Clock.RealTime < _nextLook) return;
        _nextLook = Clock.RealTime + 1;
        Refresh();
    }

    /// <summary>One is looked for a moment before the player hears that none is showing.</summary>
    void Refresh()
    {
        var pause = PauseLeft;
        bool hasFilm = AdManager.CanShowAD();
        _watch.Button.IsBusy = !hasFilm && Clock.RealTime - _shown < TimeToLook;
        if (!hasFilm) _watch.Refuse("BabyTask/NoFilm");
        else if (pause > TimeSpan.Zero) _watch.Count("23f0", UIGlobal.GetFormatTime((long)Math.Ceiling(pause.TotalSeconds)));
        else _watch.Say("Script/RV_VideoRewards_Button", Blue);
    }

    void Watch() => AdManager.PlayAd_WithInterval(ADTag.BabyTask, FilmId, BetweenFilms, () =>
    {
        Deal.Close(static () => RewardItemSystem.GiveReward([new(Reward, 1)], RewardFromType.RewardAd));
        if (this) _seen(this);
    });
}
