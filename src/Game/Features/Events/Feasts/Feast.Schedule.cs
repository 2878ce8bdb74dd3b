using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>When it comes: the publisher's schedule says so, and is read in each run.</remarks>
public abstract partial class Feast
{
    const float SecondsUntilGivenUp = 10;

    /// <summary>The one of these days; null while none is known. It stays when it is over, until there is another one.</summary>
    public EventLevelInfo? Info { get; set; }

    public EventRequestState RequestState { get; private set; }

    public EventState State => Info?.GetState(checkVersion: true) ?? EventState.ComingSoon;

    /// <summary>It is announced, or it runs.</summary>
    public bool IsOn => IsActive(State);

    /// <summary>Whether the player takes part in it, or will as soon as it begins.</summary>
    public bool IsHis => IsOn && Info!.EventId == Current;

    /// <summary>The document that has the schedule.</summary>
    protected abstract string Document { get; }

    /// <summary>Reads the schedule, unless it is known already who comes next.</summary>
    public void RequestSchedule()
    {
        if (RequestState is EventRequestState.InProgress or EventRequestState.Success && State is not (EventState.End or EventState.ComingSoon)) return;
        RequestState = EventRequestState.InProgress;
        if (LocalDB.serverTimeRequestedBefore)
        {
            ReadSchedule();
            return;
        }
        LocalDB.RequestServerPDTTime(() =>
        {
            if (LocalDB.serverTimeRequested) ReadSchedule();
            else RequestState = EventRequestState.None;
        });
        DelayInvoke.DelayDo(() =>
        {
            if (RequestState == EventRequestState.InProgress) RequestState = EventRequestState.Failed;
        }, SecondsUntilGivenUp, ignoreTimeScale: true);
    }

    /// <param name="answer">The document's name, a bar, and what it says.</param>
    public void TakeSchedule(string answer)
    {
        var entries = EventLevelInfo.ReadEntries(answer);
        RequestState = entries is { Count: > 0 } ? EventRequestState.Success : EventRequestState.Failed;
        if (entries is not { Count: > 0 }) return;
        EventLevelInfo[] all = [.. entries.Select(entry => EventLevelInfo.Read(entry, FindTheme)).OfType<EventLevelInfo>()];
        Info = Array.Find(all, static it => IsActive(it.GetState(checkVersion: true))) ?? Info
            ?? Array.Find(all, static it => it.GetState(checkVersion: true) == EventState.OpenInNewVersion && IsActive(it.GetState(checkVersion: false)));
        OnScheduleRead();
        UI_EventPullData_Btn.Refresh();
    }

    protected abstract EventLevelID FindTheme(string name);

    protected virtual void OnScheduleRead() { }

    protected static bool IsActive(EventState state) => state is EventState.Notice or EventState.Run or EventState.RankSettle;

    void ReadSchedule() => QVSaveLoad.RequestFirestoreConfigData(Document, (isThere, text) =>
    {
        if (isThere) TakeSchedule(text);
        else RequestState = EventRequestState.Failed;
    });
}
