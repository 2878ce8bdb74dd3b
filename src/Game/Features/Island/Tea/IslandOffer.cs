using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>Tea that is sold for money, each kind in its own hours. It comes by itself once a day.</summary>
/// <param name="Panel">The window that sells it.</param>
/// <param name="Packs">How its rows in the table of offers begin.</param>
/// <param name="Hours">How long it is open.</param>
/// <param name="Keys">When it began, whether it was bought since, and whether it was shown today.</param>
public sealed record IslandOffer(string Panel, string Packs, int Hours, (string Start, string Bought, string Shown) Keys)
{
    const string Folder = "Prefabs/Plume/DemonIslandUI/UIPanel_";

    /// <summary>From Monday to Friday, for a day in each week.</summary>
    public static readonly IslandOffer Workday = new($"{Folder}WorkdayVigorPack", "IslandPack_Workday", 24, (Consts.DIM_WorkdayShowTime, Consts.DIM_WorkdayShowBuy, Consts.DIM_WorkdayShowToday))
    {
        IsItsDay = static day => !IsWeekend(day),
        WeekKey = Consts.DIM_WorkdayShowIndex,
    };

    /// <summary>On Saturday and Sunday, for a day.</summary>
    public static readonly IslandOffer Weekend = new($"{Folder}WeekendVigorPack", "IslandPack_Weekend", 24, (Consts.DIM_WeekendShowTime, Consts.DIM_WeekendShowBuy, Consts.DIM_WeekendShowToday))
    {
        IsItsDay = IsWeekend,
        WeekKey = Consts.DIM_WeekendShowIndex,
    };

    /// <summary>Always: when it is over, it begins again.</summary>
    public static readonly IslandOffer Supply = new($"{Folder}VigorSupplyPack", "IslandPack_Daily", 10, (Consts.DIM_DailyShowTime, Consts.DIM_DailyShowBuy, Consts.DIM_DailyShowToday));

    /// <summary>While the island's pass wants buildings.</summary>
    public static readonly IslandOffer QuickBuild = new($"{Folder}QuickBuildPack", "IslandPack_QuickBuild", 8, (Consts.DIM_QuickShowTime, Consts.DIM_QuickShowBuy, Consts.DIM_QuickShowToday))
    {
        MayBegin = static () => Game.InDemonIsland && IslandBattlePassSystem.Instance.IsBuildGroup,
    };

    /// <summary>For whoever clears the first thing of a day out of the way. It is there until he closes it.</summary>
    public static readonly IslandOffer Once = new($"{Folder}VigorValuePack", "IslandPack_Once", 0, ("", "", Consts.DIM_OnceValueToday));

    public static IEnumerable<IslandOffer> All => [Supply, Weekend, Workday, QuickBuild, Once];

    /// <summary>Whether it can be bought now. Whoever asks may begin it.</summary>
    public bool IsOpen => !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_Mine) && (Hours == 0 || (IsRunning() && !LocalDB.GetFlag(Keys.Bought)));

    public TimeSpan TimeLeft => Start.AddHours(Hours) - Now;

    public IEnumerable<OfferPack> Contents => OfferPack.All.Where(pack => pack.ID.StartsWith(Packs, StringComparison.Ordinal));

    Func<DateTime, bool> IsItsDay { get; init; } = static _ => true;

    Func<bool> MayBegin { get; init; } = static () => true;

    /// <summary>Remembers the week of those that come once in each.</summary>
    string WeekKey { get; init; } = "";

    static DateTime Now => Clock.LocalDate;

    /// <summary>A time that nobody can read is now.</summary>
    DateTime Start
    {
        get
        {
            if (DateForm.Second.Past(Keys.Start, Now) is { } start) return start;
            DateForm.Second.Store(Keys.Start, Now);
            return Now;
        }
    }

    /// <summary>Whether he may still come to it today.</summary>
    static bool IsOnceToCome => !LocalDB.GetFlag(Once.Keys.Shown) && ObstacleObject.IsAnyLeft;

    /// <summary>Shows it once a day, as soon as nothing else is in its way. What he finds behind its button, too, doesn't take the turn of the one that has none.</summary>
    public void Push() => Push(Panel, Keys.Shown, () => IsOpen && (this == Once || !IsOnceToCome));

    /// <param name="shown">Remembers it until midnight.</param>
    public static void Push(string panel, string shown, Func<bool> isOpen, bool hasPrice = true)
    {
        if (!LocalDB.GetFlag(shown)) Turns.Ask(new(hasPrice ? Moment.Price : Moment.Offer, () =>
        {
            LocalDB.SetFlag(shown, true);
            UIManager.Instance.OpenUIPanel(panel, UILayer.Normal);
        }) { Who = shown, IsDue = () => Game.InDemonIsland && isOpen() && !LocalDB.GetFlag(shown) });
    }

    public void MarkBought()
    {
        if (Keys.Bought != "") LocalDB.SetFlag(Keys.Bought, true);
    }

    /// <summary>Weeks are numbered anew each year, so New Year may bring a second one.</summary>
    static int WeekOf(DateTime date) => CultureInfo.InvariantCulture.Calendar.GetWeekOfYear(date, CalendarWeekRule.FirstDay, DayOfWeek.Monday);

    static bool IsWeekend(DateTime date) => date.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday;

    bool IsRunning()
    {
        if (!IsItsDay(Now)) return false;
        bool hadThisWeek = WeekKey != "" && Prefs.GetInt(WeekKey) == WeekOf(Now);
        if (hadThisWeek || (WeekKey == "" && TimeLeft > TimeSpan.Zero)) return TimeLeft > TimeSpan.Zero;
        if (!MayBegin()) return false;
        DateForm.Second.Store(Keys.Start, Now);
        LocalDB.SetFlag(Keys.Bought, false);
        if (WeekKey != "") Prefs.SetInt(WeekKey, WeekOf(Now));
        return true;
    }
}
