namespace Corvalis.Brambleton;

/// <summary>What a card of the hub shows.</summary>
public enum RemoteItemState
{
    eNone,
    eLoading,
    eLoadFailed,

    /// <summary>It has to be fetched first.</summary>
    eNeedDown,
    eDownloading,
    eDownloadFialed,
    eComingsoon,

    /// <summary>It is announced.</summary>
    eNotice,
    eRun,

    /// <summary>It is over, and the player sees his place.</summary>
    eRank,
}
