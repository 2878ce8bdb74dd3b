namespace Corvalis.Brambleton;

/// <remarks>Whoever plays past midnight has a new day, too.</remarks>
public sealed partial class Game
{
    /// <summary>None before the game has looked at the calendar.</summary>
    static DateTime? _today;

    /// <summary>It comes when he is at home and nothing is open: yesterday's gift, which he may just be looking at, is still his.</summary>
    static void CheckMidnight()
    {
        if (_today is null || Clock.LocalDate.Date == _today || !InAHomeArea || !IsPlayable || UIManager.HasUI || UI_TutorManager.IsTutoring) return;
        CheckDay();
        QVAnalyticsHelper.TellLastDay();
        InLevel_UIEventHandler.AskFeatures(CurrentLevel!.Data);
    }
}
