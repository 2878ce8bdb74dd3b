namespace Corvalis.Brambleton;

/// <summary>What an event, the forest or the island may have to fetch before it can be entered.</summary>
public static class RemoteController
{
    static readonly IRemoteContent s_everything = new EverythingIsHere();

    /// <summary>Where it comes from. As a rule, everything came with the game.</summary>
    public static IRemoteContent? Content { get; set; }

    static IRemoteContent Source => Content ?? s_everything;

    /// <summary>Whether it is known what there is to fetch.</summary>
    public static bool UpdateCatlogSuccess => Source.IsKnown;

    public static void ReCheckUpdate() => Source.Ask();

    /// <param name="key">The event's name, "Forest", or the island's.</param>
    /// <param name="answered">Gets how many bytes are missing here, in a later frame; null if nobody can say.</param>
    public static void RequestSize(string key, Action<long?> answered) => Source.RequestSize(key, answered);

    public static bool IsDownLoading(string key) => Source.DownloadOf(key) is { IsDone: false };

    /// <summary>Begins to fetch it, unless that has begun already.</summary>
    public static RemoteDownload DownloadDependencies(string key) => Source.DownloadOf(key) is { HasFailed: false } begun ? begun : Source.Fetch(key);

    /// <summary>Whether the last attempt to fetch it has worked; null if there was none.</summary>
    public static bool? GetDownloadResult(string key) => Source.DownloadOf(key) is { IsDone: true } last ? !last.HasFailed : null;

    sealed class EverythingIsHere : IRemoteContent
    {
        public bool IsKnown => true;

        public void Ask() { }

        public void RequestSize(string key, Action<long?> answered) => DelayInvoke.DelayDo(() => answered(0), 1f / Clock.Rate, ignoreTimeScale: true);

        public RemoteDownload? DownloadOf(string key) => null;

        public RemoteDownload Fetch(string key) => new() { IsDone = true };
    }
}

/// <summary>Knows what can be fetched, and fetches it.</summary>
public interface IRemoteContent
{
    bool IsKnown { get; }

    void Ask();

    void RequestSize(string key, Action<long?> answered);

    RemoteDownload? DownloadOf(string key);

    RemoteDownload Fetch(string key);
}

/// <summary>Something on its way here, in bytes.</summary>
public sealed class RemoteDownload
{
    public long Total { get; set; }
    public long Done { get; set; }
    public bool IsDone { get; set; }
    public bool HasFailed { get; set; }
}
