namespace Corvalis.Brambleton;

/// <remarks>Its day begins when the player first comes home, and ends at midnight on his clock.</remarks>
public static partial class DailyQuestManager
{
    static SaveData_DailyQuest? _saved;

    /// <summary>Until there are quests, what was saved of them stays as it is.</summary>
    static SaveData_DailyQuest Saved => _saved ??= ModelPlayerData.localSavePlayerData?.m_dailyQuestData ?? new();

    /// <summary>Whether somebody asks for something each day; today's shop comes with him.</summary>
    public static bool IsEnabled => Saved.isEnabled;

    static DateTime LastRefresh => new(Saved.lastRefreshTime);

    public static SaveData_DailyQuest GetSaveDataObject() => Saved;

    public static bool ShouldRefresh() => LastRefresh <= DateTime.UnixEpoch || Clock.LocalDate > GetNextRefreshTime();

    public static DateTime GetNextRefreshTime() => LastRefresh.Date.AddDays(1);

    public static TimeSpan GetTimeRemaining() => GetNextRefreshTime() - Clock.LocalDate;

    /// <summary>Brings new things to today's shop.</summary>
    public static void RenewDay()
    {
        (Saved.isEnabled, Saved.lastRefreshTime) = (true, Clock.LocalDate.Ticks);
        Component_Plume_TimedShopMenu.GenerateItemsForSmartTimedShop();
    }
}
