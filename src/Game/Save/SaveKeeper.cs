namespace Corvalis.Brambleton;

/// <summary>Sees to it that no change waits for long, and tells the player when saving fails.</summary>
public sealed class SaveKeeper : Singleton<SaveKeeper>
{
    const double LongestWait = 1;

    static bool _isPlaceSaveWanted;

    double _nextLook;
    bool _hasTold;

    /// <summary>Saves the place where the player is at the end of the frame, however many ask for it.</summary>
    public static void WantPlaceSaved() => _isPlaceSaveWanted = true;

    protected override void OnLateUpdate()
    {
        if (_isPlaceSaveWanted)
        {
            _isPlaceSaveWanted = false;
            QVSaveLoad.AutoSaveLevel();
        }
        if (Clock.Uptime < _nextLook || QVSyncManager.Instance is not { } manager) return;
        _nextLook = Clock.Uptime + LongestWait;
        manager.SavePreferences();
        if (manager.Trouble is { } trouble) Tell(trouble);
        else _hasTold = false;
    }

    void Tell(string trouble)
    {
        if (_hasTold) return;
        _hasTold = true;
        EngineLog.Error($"Saving fails, and is tried again: {trouble}");
    }
}
