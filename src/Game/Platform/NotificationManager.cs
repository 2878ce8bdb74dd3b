namespace Corvalis.Brambleton;

/// <summary>Keeps the books on what the player could be reminded of while he is away. Nobody reminds him: the game lets him be.</summary>
public static class NotificationManager
{
    const string Sleepers = LocalDB.WakeUpReminder, Tea = LocalDB.EnergyReminder;

    /// <summary>The player looks away: whatever will be ready meanwhile is noted, once a day.</summary>
    public static void CheckSendAllNotification()
    {
        Note(Sleepers, (int)GetMaxHomeSleepSecondsLeftForAllOccupants());
        Note(Tea, Currencies.GetEnergyToFullTime());
    }

    /// <summary>The player is back: what has happened by now is done.</summary>
    public static void CancelAllNotification()
    {
        Settle(Sleepers, GetMaxHomeSleepSecondsLeftForAllOccupants() <= 0);
        Settle(Tea, Currencies.GetEnergyToFullTime() < 1);
    }

    /// <summary>Until the last creature has slept.</summary>
    public static float GetMaxHomeSleepSecondsLeftForAllOccupants()
    {
        float longest = 0;
        foreach (var home in Component_MonsterHome.GetAllMonsterHomes() ?? []) longest = MathF.Max(longest, home.GetSleepSecondsLeftForAllOccupants());
        return longest;
    }

    static void Note(string what, int secondsLeft)
    {
        if (StateOf(what) == NotificationPushState.None && secondsLeft > 1) Prefs.SetInt(what, (int)NotificationPushState.Pushing);
    }

    static void Settle(string what, bool hasHappened)
    {
        if (StateOf(what) == NotificationPushState.Pushing && hasHappened) Prefs.SetInt(what, (int)NotificationPushState.Pushed);
    }

    static NotificationPushState StateOf(string what) => (NotificationPushState)Prefs.GetInt(what);
}

/// <summary>Saved by number; it begins anew each day.</summary>
public enum NotificationPushState
{
    None,

    /// <summary>Still to come.</summary>
    Pushing,
    Pushed,
}
