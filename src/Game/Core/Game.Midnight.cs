namespace Corvalis.Brambleton;

/// <remarks>Whoever plays past midnight has a new day, too.</remarks>
public sealed partial class Game
{
    static DateTime _today;

    /// <summary>It comes when he is at home and nothing is open: yesterday's gift, which he may just be looking at, is still his.</summary>
    static void CheckMidnight()
    {
        if (Clock.LocalDate.Date == _today || !InAHomeArea || !IsPlayable || UIManager.HasUI || UI_TutorManager.IsTutoring) return;
        CheckDay();
        InLevel_UIEventHandler.AskFeatures(CurrentLevel!.Data);
    }
}
