namespace Corvalis.Brambleton;

/// <remarks>Whoever plays past midnight has a new day, too, and so has he who finds the game in the morning as he has left it.</remarks>
public sealed partial class Game
{
    /// <summary>So many seconds after midnight, the server's clock says so, too.</summary>
    const int MostBehind = 5;

    /// <summary>Nobody looks at a window for so long without a touch.</summary>
    static readonly TimeSpan LongestLook = TimeSpan.FromMinutes(30);

    /// <summary>None before the game has looked at the calendar.</summary>
    static DateTime? _today;

    /// <summary>His window is open behind others, or minimised.</summary>
    static bool _isAway;

    /// <summary>When a window has opened, or was touched last. On the calendar, since a sleeping device counts no seconds.</summary>
    static DateTime _latestLook;

    /// <summary>Whether there is another date than the one that the game has looked at. Nothing shows itself before the new day has begun: it would be yesterday's.</summary>
    internal static bool IsDayDue => _today is { } today && Clock.LocalDate.Date != today && IsPlayable;

    /// <summary>It comes wherever he is, once nothing is open: yesterday's gift, which he may just be looking at, is still his. What begins by the server's clock needs to hear from it first.
    /// All is as if he arrived there now, and he is greeted as at a start. Days on which he doesn't look at the game are none.</summary>
    static void CheckMidnight()
    {
        CloseYesterdays();
        if (!IsDayDue || _isAway || Clock.LocalDate.TimeOfDay.TotalSeconds < MostBehind || LocalDB.IsAskingForTime || UIManager.HasUI || UI_TutorManager.IsTutoring) return;
        CheckDay();
        QVAnalyticsHelper.TellLastDay();
        Feature.TellDate();
        InLevel_UIEventHandler.AskFeatures(CurrentLevel!.Data);
        Currencies.UpdateShopPips();
        Currencies.UpdateShopBanners(CurrencyID.Emblems, isFirstLoad: true);
        CommonUISystem.Instance.GreetAnew();
    }

    /// <summary>Whoever has left yesterday's list open finds it closed. Whatever else stands there waits for him: nobody answers in his place.</summary>
    static void CloseYesterdays()
    {
        bool isLeft = Clock.UtcDate - _latestLook > LongestLook;
        if (Input.IsDown || !UIManager.HasUI) _latestLook = Clock.UtcDate;
        if (!isLeft || !IsDayDue) return;
        var panel = UIManager.GetLastShowingUI();
        if (panel && panel!.IsOfToday) panel.Close();
    }
}
