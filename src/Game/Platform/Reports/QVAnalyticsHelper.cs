using System.Globalization;
using System.Text;

namespace Corvalis.Brambleton;

/// <summary>Tells the publisher what players do.</summary>
public static partial class QVAnalyticsHelper
{
    const string Once = "OnlyOnceT.";

    /// <summary>Who counts an event.</summary>
    public enum TrackEventTarget { ALL, firebase, facebook, af, clickhouse }

    /// <summary>Whose event it is, and whether he has paid.</summary>
    public static string premiumUser => $"roleId,{OrrinCloud.GetUUid()},isPay,{PayerDigit}";

    static string PayerDigit => InnerMetrics.NumPurchasesMade > 0 ? "1" : "0";

    public static void FirebaseTrackEvent(string eventName, Dictionary<string, object>? values = null) =>
        Send(VantorSdk.TrackEvent, eventName, values);

    /// <summary>Reports an event whose items needn't be keys and values.</summary>
    public static void TrackItems(string eventName, params ReadOnlySpan<object> items)
    {
        var text = new StringBuilder();
        foreach (var item in items) Write(text, item);
        VantorSdk.TrackEvent(eventName, text.Append(premiumUser).ToString());
    }

    /// <summary>Reports it the first time only, in all runs.</summary>
    public static void FirebaseTrackEventOnlyOnce(string eventName, Dictionary<string, object>? values = null)
    {
        if (Prefs.GetInt(Once + eventName) > 0) return;
        Prefs.SetInt(Once + eventName, 1);
        FirebaseTrackEvent(eventName, values);
    }

    /// <summary>Remembers that it has happened. Nobody is told any more.</summary>
    public static void TrackOrrinEventOnlyOnce(string eventName) => Prefs.SetInt(Once + eventName, 1);

    public static void TrackEventTargets(string eventName, Dictionary<string, object>? values, TrackEventTarget target) => Send(target switch
    {
        TrackEventTarget.firebase => VantorSdk.TrackEventToFirebase,
        TrackEventTarget.facebook => VantorSdk.TrackEventToFacebook,
        TrackEventTarget.af => VantorSdk.TrackEventToAppsflyer,
        TrackEventTarget.clickhouse => VantorSdk.TrackEventToOrrin,
        _ => VantorSdk.TrackEventToConversion,
    }, eventName, values);

    /// <summary>Keys and values in turn, each with a comma after it. Commas within values would part them.</summary>
    static string ConvertKeyValueData(IEnumerable<KeyValuePair<string, object>> values)
    {
        var text = new StringBuilder();
        foreach (var (key, value) in values) Write(text.Append(key).Append(','), value);
        return text.ToString();
    }

    static void Write(StringBuilder text, object item) => text.Append(Convert.ToString(item, CultureInfo.InvariantCulture)?.Replace(',', '-')).Append(',');

    static void Send(Action<string, string> send, string eventName, Dictionary<string, object>? values)
    {
        if (eventName == "") return;
        if (values is not { Count: > 0 })
        {
            send(eventName, premiumUser);
            return;
        }
        IEnumerable<KeyValuePair<string, object>> player = [new("roleId", OrrinCloud.GetUUid()), new("isPay", PayerDigit)];
        send(eventName, ConvertKeyValueData(values.Concat(player.Where(own => !values.ContainsKey(own.Key)))));
    }
}
