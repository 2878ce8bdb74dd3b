using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>Newcomers can keep everybody awake for ten minutes: twice, on their first day and the next.</summary>
public sealed class UI_ElvesLimitlessWork : HudFeature
{
    const int DaysOfOffer = 2, TimesOfOffer = 2;

    public static readonly TimeSpan LimitlessInterval = TimeSpan.FromMinutes(10);

    static DateTime _timeOfUnlocked, _timeOfLastActivated;
    static int _ElvesLimitlessWorkTimesLeft;
    static bool hasInit;

    bool _isRunning;

    public UI_ElvesLimitlessWork() : base(HudGroup.Offers, order: 125, HudPlace.Home) =>
        Whole = new UIHudButton("1f31e", "HUD/Awake", Event_BtnClick);

    public override bool IsOfUse => IsWanted;

    public static bool IsLimitlessUnlocked => LevelDataManager.WasWon(Consts.LEVEL_START_1) && !LocalDB.IsUserBeforeUpgradeMap;

    /// <summary>Whether such a time can begin today.</summary>
    public static bool IsLimitlessAvailable
    {
        get
        {
            InitLocalData(force: false);
            return (_timeOfUnlocked == default || AtRangeDayToday(_timeOfUnlocked)) && IsNewDayToday(_timeOfLastActivated)
                && IsLimitlessUnlocked && _ElvesLimitlessWorkTimesLeft > 0;
        }
    }

    /// <summary>Whether anybody would be kept awake. Before, it would be wasted.</summary>
    public static bool IsWanted => IsLimitlessAvailable && Monster.ActiveMonsters.Count < Monster.NumMonsters;

    /// <summary>How many such times are left.</summary>
    public static int TimesLeft => _ElvesLimitlessWorkTimesLeft;

    public static int DaysLeft => DaysOfOffer - Globals.DaysAgo(_timeOfUnlocked);

    /// <param name="force">Whether to read again what is known already.</param>
    public static void InitLocalData(bool force)
    {
        if (hasInit && !force) return;
        hasInit = true;
        (_timeOfUnlocked, _timeOfLastActivated) = (Read("ElfWorkUnlock"), Read("ElfWorkEnable"));
        _ElvesLimitlessWorkTimesLeft = Prefs.GetInt("ElfWorkTimes", TimesOfOffer);
    }

    public static bool AtRangeDayToday(DateTime date) => Globals.DaysAgo(date) < DaysOfOffer;

    public static bool IsNewDayToday(DateTime date) => !Globals.IsToday(date);

    public static TimeSpan GetLimitlessTimeLeft() => _timeOfLastActivated + LimitlessInterval - Clock.LocalDate;

    /// <summary>Whether such a time runs: not so the buff monitor's check of the same name, which says when it is over.</summary>
    public static bool CheckLimitlessTimeLeft() => GetLimitlessTimeLeft() > TimeSpan.Zero;

    public static string GetFormattedTimeRemaining() => UIGlobal.GetFormatTime((long)GetLimitlessTimeLeft().TotalSeconds);

    public static void ResetLWUnlockTimer() => Write("ElfWorkUnlock", _timeOfUnlocked = Clock.LocalDate);

    public static void ResetLWTimer() => Write("ElfWorkEnable", _timeOfLastActivated = Clock.LocalDate);

    /// <summary>Such a time begins.</summary>
    public static void UpdateLW()
    {
        Prefs.SetInt("ElfWorkTimes", --_ElvesLimitlessWorkTimesLeft);
        ResetLWTimer();
    }

    public override void OnPlaceReady() => CheckStats();

    /// <summary>It shows while such a time runs, or can begin today. Who has set his clock back has to wait.</summary>
    public void CheckStats()
    {
        InitLocalData(force: false);
        bool hasClockGoneBack = _timeOfLastActivated >= Clock.LocalDate;
        bool isOffered = IsLimitlessUnlocked && !hasClockGoneBack;
        if (isOffered && _timeOfUnlocked == default) ResetLWUnlockTimer();
        SceneObject.Active = isOffered && AtRangeDayToday(_timeOfUnlocked) && Game.InAHomeArea && (CheckLimitlessTimeLeft() || IsLimitlessAvailable);
        _isRunning = CheckLimitlessTimeLeft();
    }

    public void Event_BtnClick()
    {
        if (Game.IsAtHome) UIManager.Show(Doors.Gifts, Doors.Energy, UILayer.Popup);
    }

    /// <summary>How long it lasts stands among all that helps for a while.</summary>
    protected override void OnUpdate()
    {
        bool wasRunning = _isRunning;
        _isRunning = CheckLimitlessTimeLeft();
        if (_isRunning || !wasRunning) return;
        CheckStats();
        if (DaysLeft == DaysOfOffer) Turns.Ask(new(Moment.Price, OfferFilms) { IsDue = CanOfferFilms });
    }

    static bool CanOfferFilms() => Game.InAHomeArea && !UI_TutorManager.IsTutoring && !CommonUISystem.VideoFreeRewardCollectedToday;

    static void OfferFilms() => UIManager.Show(Doors.Gifts, Doors.Films);

    /// <summary>What a wrong clock has shown hasn't been.</summary>
    static DateTime Read(string key) => ReadTime(key) is var time && Globals.IsFromWrongClock(time) ? default : time;

    static DateTime ReadTime(string key) =>
        long.TryParse(Prefs.GetString(key), CultureInfo.InvariantCulture, out long time) && time > 0 && time < DateTime.MaxValue.AddDays(-2).ToFileTimeUtc()
            ? DateTime.SpecifyKind(DateTime.FromFileTimeUtc(time), DateTimeKind.Unspecified) + (Clock.LocalDate - Clock.UtcDate)
            : default;

    static void Write(string key, DateTime local) =>
        Prefs.SetString(key, (local - (Clock.LocalDate - Clock.UtcDate)).ToFileTimeUtc().ToString(CultureInfo.InvariantCulture));
}

public sealed partial class UIPanel_MainPanel
{
    public UI_ElvesLimitlessWork ElvesLimitlessWork { get; } = new();
}
