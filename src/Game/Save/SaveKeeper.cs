namespace Corvalis.Brambleton;

/// <summary>Sees to it that no preference waits for long, and says so when saving fails.</summary>
public sealed class SaveKeeper : Singleton<SaveKeeper>
{
    const double LongestWait = 1;

    QVSyncManager? _manager;
    double _nextLook;
    bool _hasTold;

    protected override void OnLateUpdate()
    {
        if (Clock.Uptime < _nextLook || QVSyncManager.Instance is not { } manager) return;
        _nextLook = Clock.Uptime + LongestWait;
        if (_manager != manager) Listen(_manager = manager);
        manager.Watch(); // before anything new is on its way, else steady play looks like a slow disk
        manager.SavePreferences();
        _hasTold &= !manager.IsConnected;
    }

    /// <summary>New ones may have taken the place of damaged ones.</summary>
    void Listen(QVSyncManager manager)
    {
        manager.OnSyncErrorEvent += (code, message) => Tell($"{code}, {message}");
        manager.OnConnectionErrorEvent += Tell;
    }

    void Tell(string trouble)
    {
        if (_hasTold) return;
        _hasTold = true;
        EngineLog.Error($"Saving fails, and is tried again: {trouble}");
        StartRoutine(TellInPlay());
    }

    /// <summary>What opens on the way to a place is closed there. Meanwhile there may be room again.</summary>
    IEnumerator<Wait?> TellInPlay()
    {
        yield return Wait.Until(() => Game.IsPlayable || !_hasTold);
        if (_hasTold) TellOfRoom();
    }

    internal static void TellOfRoom() => UIManager.Instance.OpenUIPanel(ModalGeneric1ButtonDefinition.Presets.Message("UI/SaveData/Trouble_Header", "UI/SaveData/Trouble_Body"));
}
