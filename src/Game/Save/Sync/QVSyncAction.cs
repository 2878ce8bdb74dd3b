namespace Corvalis.Brambleton;

/// <summary>What is saved together: all of it reaches the disk, or nothing.</summary>
public sealed class QVSyncAction(SyncType syncType = SyncType.Asynchronous)
{
    readonly List<SyncAction> _payload = [];

    public SyncType syncType { get; } = syncType;

    public IReadOnlyList<SyncAction> Payload => _payload;

    public QVSyncAction Add(SyncAction action)
    {
        _payload.Add(action);
        return this;
    }
}
