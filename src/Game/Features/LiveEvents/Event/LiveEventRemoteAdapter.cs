/*
 * Tells the game which live event is on, through one interface with two implementations and a
 * factory that picks between them by name. Answers go to callbacks instead of being returned.
 * GameSparksLiveEventRemoteAdapter asks no server: it answers from Published, or from a built-in
 * event while that is null.
 */
using Corvalis.Brambleton;

namespace Corvalis.Module.Services.GameBackend.LiveEvent;

/// <summary>Whoever knows which event is on.</summary>
public interface ILiveEventRemoteAdapter
{
    void GetLiveEvent(string id, Action<LiveEventRO> onSuccess, Action<GameBackendServiceException> onError);

    /// <summary>
    /// The answer may come before this call returns, so a caller has to set its own state first.
    /// QVEventManager.LoadEvent marks itself InProgress before asking; done afterwards, that would
    /// overwrite the Success already set by the callback.
    /// </summary>
    void GetActiveLiveEvent(Action<LiveEventRO> onSuccess, Action<GameBackendServiceException> onError);

    void IsLiveEventActive(string id, Action<bool> onSuccess, Action<GameBackendServiceException> onError);
}

public static class LiveEventRemoteAdapterFactory
{
    /// <summary>
    /// The match is exact and minds upper and lower case; any other name, null included, gets the
    /// mock.
    /// </summary>
    public static ILiveEventRemoteAdapter GetLiveEventBakendServiceAdapter(string? name) =>
        name == "Gamesparks" ? new GameSparksLiveEventRemoteAdapter() : new LiveEventRemoteAdapterMockImpl();
}

/// <summary>The last event of the old kind ended years ago, and nobody has put up another one: it still tells of that.</summary>
public sealed class GameSparksLiveEventRemoteAdapter : ILiveEventRemoteAdapter
{
    /// <summary>What it tells of instead. Developers begin an event with it.</summary>
    public static LiveEventRO? Published { get; set; }

    /// <summary>
    /// Built anew on each reading. Teaser and start fall on the same moment, so no time is left
    /// between them. All eight prizes want 1 point, so QVEventDefinition works out steps of 1, 0, 0
    /// and so on.
    /// </summary>
    static LiveEventRO Last => new()
    {
        ID = "Level_Event_Halloween",
        Name = "Level_Event_Halloween",
        Description = "Level_Event_Halloween Ssss",
        IsActive = true,
        Platform = "android",
        AppId = "123456",
        MinAppVersion = "1.0",
        TeaserStartDateTimestamp = SecondsOf(3),
        StartDateTimestamp = SecondsOf(3),
        EndDateTimestamp = SecondsOf(17),
        RewardData = new("1", [.. ((string[])
            ["Life_Orb_1_Root", "LifeTree_1", "Vuzozuzazed_1", "Mushroom_1", "Home_Chest_1", "Autumn_Tree_1", "Grass_1", "Water_1"])
            .Select(static prize => new LiveEventRewardTierRO(1, prize))]),
        CustomData = new QVEventCustomData { level_name = "Level_Event_Halloween", event_type = "sss" }.Write(),
    };

    /// <summary>Nobody answers.</summary>
    public void GetLiveEvent(string id, Action<LiveEventRO> onSuccess, Action<GameBackendServiceException> onError) { }

    /// <summary>Answers at once.</summary>
    public void GetActiveLiveEvent(Action<LiveEventRO> onSuccess, Action<GameBackendServiceException> onError) => onSuccess(Published ?? Last);

    /// <summary>Nobody answers.</summary>
    public void IsLiveEventActive(string id, Action<bool> onSuccess, Action<GameBackendServiceException> onError) { }

    /// <summary>
    /// Midnight UTC on that day of July 2020, whatever the time zone of the device: 3 gives
    /// 1593734400 and 17 gives 1594944000, which is 14 days later.
    /// </summary>
    static long SecondsOf(int day) => new DateTimeOffset(2020, 7, day, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();
}

/// <summary>There is no other back end.</summary>
public sealed class LiveEventRemoteAdapterMockImpl : ILiveEventRemoteAdapter
{
    public void GetLiveEvent(string id, Action<LiveEventRO> onSuccess, Action<GameBackendServiceException> onError) => throw new NotImplementedException();

    public void GetActiveLiveEvent(Action<LiveEventRO> onSuccess, Action<GameBackendServiceException> onError) => throw new NotImplementedException();

    public void IsLiveEventActive(string id, Action<bool> onSuccess, Action<GameBackendServiceException> onError) => throw new NotImplementedException();
}
