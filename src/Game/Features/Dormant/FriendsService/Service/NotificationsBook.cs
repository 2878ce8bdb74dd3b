namespace Corvalis.Brambleton;

/// <summary>What a back end has told that waits for an answer, in the order in which it came.</summary>
public sealed class NotificationsBook
{
    readonly OrderedDictionary<string, QVBaseRequestModel> _notifications = [];
    DateTime lastUpdated;

    public void Add(QVBaseRequestModel request) => _notifications.TryAdd(request.RequestKey, request);

    public void Remove(string key) => _notifications.Remove(key);

    public List<QVBaseRequestModel> GetList(int limit) => [.. _notifications.Values.Take(limit)];

    public int GetCount() => _notifications.Count;

    public void Clear() => _notifications.Clear();

    public void SetLastUpdated(DateTime time) => lastUpdated = time;

    public bool IsStale() => (Clock.UtcDate - lastUpdated).TotalSeconds > BrambletonAppConfig.FRIENDS_NOTIFICATIONS_POLLING_INTERVAL;
}
