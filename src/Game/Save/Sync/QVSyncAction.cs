namespace Corvalis.Brambleton;

/// <summary>What is saved together: all of it reaches the disk, or nothing.</summary>
public sealed class QVSyncAction(SyncType syncType = SyncType.Asynchronous)
{
    readonly List<SyncAction> _payload = [];
    bool _isConsumed;

    public SyncType syncType { get; } = syncType;

    public IReadOnlyList<SyncAction> Payload => _payload;

    public QVSyncAction Add(SyncAction action)
    {
        if (_isConsumed) EngineLog.Error("Tried to modify a sync action that was already consumed!");
        _payload.Add(action);
        return this;
    }

    /// <summary>An action counts once: a second time, it would bring back what has changed since.</summary>
    public bool TryConsume()
    {
        string? refusal = _isConsumed ? "ALREADY_CONSUMED, Tried to execute a sync action that was already consumed!"
            : _payload.Count == 0 ? "EMPTY_ACTION, Tried to execute an empty sync action!"
            : null;
        if (refusal is not null) EngineLog.Error(refusal);
        _isConsumed = true;
        return refusal is null;
    }
}
