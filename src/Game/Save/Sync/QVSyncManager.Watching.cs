namespace Corvalis.Brambleton;

/// <remarks>Notices when saving fails or takes too long. It is tried again and again, whatever this says.</remarks>
public abstract partial class QVSyncManager
{
    public const float CONNECTION_TIMEOUT_WARNING = 8;
    public const float CONNECTION_TIMEOUT_ERROR = 11;
    public const float CONNECTION_TIMEOUT_RETHROW = 5;

    /// <summary>Between two looks, the machine may have slept. That is no waiting.</summary>
    const double LongestStep = 2;

    double _latestLook = Clock.Uptime;
    double _waited;
    double _nextComplaint;
    bool _isLate;
    ErrorStatus? _errorStatus;

    /// <summary>Whether a save takes longer than anybody would expect.</summary>
    public event Action<bool>? OnConnectionWarningEvent;

    /// <summary>Nothing reaches the disk any more. The reason comes again while that lasts.</summary>
    public event Action<string>? OnConnectionErrorEvent;

    /// <summary>Saving has failed: a code, and what the disk says.</summary>
    public event Action<string, string>? OnSyncErrorEvent;

    /// <summary>Whether what was saved lately has reached the disk, or will at any moment.</summary>
    public bool IsConnected => _errorStatus is null && _nextComplaint == 0;

    /// <summary>To be called about once a second.</summary>
    public void Watch()
    {
        WatchForErrors();
        _waited += Math.Min(Clock.Uptime - _latestLook, LongestStep);
        _latestLook = Clock.Uptime;
        if (IsAllSaved) EndWaiting();
        else if (_waited > CONNECTION_TIMEOUT_WARNING) Complain();
    }

    /// <summary>Something went wrong that no later save can mend.</summary>
    public void ThrowInternalError(string code, string message)
    {
        EngineLog.Error($"[QVSyncManager] Internal error, code={code}, reason={message}");
        OnSyncErrorEvent?.Invoke(code, message);
    }

    /// <summary>Tries at once what has failed before.</summary>
    public abstract void Reconnect();

    protected abstract bool IsAllSaved { get; }

    /// <summary>Why the latest attempt has failed; null when all is well.</summary>
    protected abstract ErrorStatus? Failure { get; }

    void WatchForErrors()
    {
        bool isNew = _errorStatus is null;
        _errorStatus = Failure;
        if (isNew && _errorStatus is var (code, message)) OnSyncErrorEvent?.Invoke(code, message);
    }

    void EndWaiting()
    {
        if (_isLate) OnConnectionWarningEvent?.Invoke(false);
        (_waited, _nextComplaint, _isLate) = (0, 0, false);
    }

    void Complain()
    {
        if (!_isLate) OnConnectionWarningEvent?.Invoke(true);
        _isLate = true;
        if (_waited < Math.Max(CONNECTION_TIMEOUT_ERROR, _nextComplaint)) return;
        if (Failure is null && Flush()) // a scripted game runs faster than any disk
        {
            EndWaiting();
            return;
        }
        string reason = _nextComplaint == 0 ? "CNX_TIMEOUT" : "CNX_WAITING";
        _nextComplaint = _waited + CONNECTION_TIMEOUT_RETHROW;
        Reconnect();
        OnConnectionErrorEvent?.Invoke(reason);
    }
}
