using System.Globalization;
using XUtils;

namespace Corvalis.Brambleton;

/// <remarks>The clock of the server, which nobody can set back to play a day again.</remarks>
public static partial class LocalDB
{
    public const int requestTimeTimeoutSec = 5;

    static long serverSecTime;
    static double realtimeWhenGetServer;
    static double lastRequestTimeSec = double.MinValue;
    static bool timeRequesting;
    static List<Action> requestTimeCallBackList = [];

    /// <summary>Whether an answer is on its way. It comes in any case, and may say that there is none.</summary>
    public static bool IsAskingForTime => timeRequesting;

    /// <summary>How far the device's clock is ahead of the uptime.</summary>
    static TimeSpan _lead;

    /// <summary>Whether the latest answer was a time at all.</summary>
    public static bool serverTimeRequested;

    /// <summary>Whether the server has ever told its time in this run.</summary>
    public static bool serverTimeRequestedBefore => serverSecTime > 0;

    /// <summary>The server's time now, in seconds since 1970; the device's until the server has answered.</summary>
    public static long GetServerSecTimeNow() => serverTimeRequestedBefore
        ? serverSecTime + (long)(Clock.Uptime - realtimeWhenGetServer)
        : new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds();

    /// <summary>The server's time now, as the player's clocks show it.</summary>
    public static DateTime GetServerSecTimeByZone() => Tools.ConvertTimeStampToLocalDateTime(GetServerSecTimeNow());

    /// <summary>Until its next day.</summary>
    public static long SecondsOfServerDay => (long)(TimeSpan.FromDays(1) - GetServerSecTimeByZone().TimeOfDay).TotalSeconds;

    /// <summary>The server's latest answer, however long ago.</summary>
    public static long GetServerSecTime() => serverSecTime;

    public static long GetServerUTCSecTime() => serverSecTime;

    public static DateTime ServerUtcNow =>
        serverTimeRequestedBefore ? Tools.ConvertTimeStampToLocalDateTime(serverSecTime) : Clock.UtcDate;

    public static void UpdateServerTime(long seconds) => (serverSecTime, realtimeWhenGetServer) = (seconds, Clock.Uptime);

    /// <summary>Asks again when the machine has slept: on some systems the uptime doesn't know of that. To be called in each frame.</summary>
    public static void CheckForSleep()
    {
        const int LongestHiccup = 30; // seconds
        var lead = new TimeSpan(Clock.UtcDate.Ticks) - TimeSpan.FromSeconds(Clock.Uptime);
        if ((lead - _lead).Duration().TotalSeconds < LongestHiccup) return;
        (_lead, lastRequestTimeSec) = (lead, double.MinValue);
        if (serverTimeRequestedBefore) RequestServerPDTTime();
    }

    /// <summary>Runs the callback as soon as the server's time is fresh; that may be at once.</summary>
    public static void RequestServerPDTTime(Action? callback = null)
    {
        bool isRecent = Clock.Uptime - lastRequestTimeSec < requestTimeTimeoutSec;
        if (isRecent && serverTimeRequestedBefore && !timeRequesting)
        {
            serverTimeRequested = true;
            callback?.Invoke();
            return;
        }
        if (callback is not null) requestTimeCallBackList.Add(callback);
        if (timeRequesting && isRecent) return;

        (timeRequesting, lastRequestTimeSec, serverTimeRequested) = (true, Clock.Uptime, false);
        OrrinCloud.Instance.RequestSmartServerTime(TakeServerTime, requestTimeTimeoutSec);
    }

    static void TakeServerTime(string answer)
    {
        timeRequesting = false;
        serverTimeRequested = long.TryParse(answer, CultureInfo.InvariantCulture, out long seconds);
        if (seconds > 0) UpdateServerTime(seconds);
        if (!serverTimeRequested && Game.Place.NeedsServerClock) LeaveEventWithoutNetwork();

        var waiting = requestTimeCallBackList;
        requestTimeCallBackList = [];
        foreach (var callback in waiting) Run(callback);
    }

    /// <summary>Nobody can say whether the event still runs.</summary>
    static void LeaveEventWithoutNetwork()
    {
        float wait = UIManager.Instance.CloseAllUI();
        var notice = ModalGeneric1ButtonDefinition.Presets.Message("Dialogs/Settings_OpenTipsButton", "UI/NoNet/Tips");
        notice.SetCallbacks(null, Game.Request_LoadHome);
        DelayInvoke.DelayDo(() => UIManager.Instance.OpenUIPanel(notice), wait);
    }

    static void Run(Action callback)
    {
        try
        {
            callback();
        }
        catch (Exception e)
        {
            EngineLog.Error($"excute request time call back error, msg as follow:::{e.Message}\n{e.StackTrace}");
        }
    }
}
