namespace Corvalis.Brambleton;

/// <remarks>Whoever plays past midnight has a new day, too.</remarks>
public sealed partial class Game
{
    /// <summary>So many seconds after midnight, the server's clock says so, too.</summary>
    const int MostBehind = 5;

    /// <summary>None before the game has looked at the calendar.</summary>
    static DateTime? _today;

    /// <summary>It comes wherever he is, once nothing is open: yesterday's gift, which he may just be looking at, is still his.</summary>
    static void CheckMidnight()
    {
        var now = Clock.LocalDate;
        if (_today is null || now.Date == _today || now.TimeOfDay.TotalSeconds < MostBehind || !IsPlayable || UIManager.HasUI || UI_TutorManager.IsTutoring) return;
        CheckDay();
        QVAnalyticsHelper.TellLastDay();
        Feature.TellDate();
        InLevel_UIEventHandler.AskFeatures(CurrentLevel!.Data);
    }
}
