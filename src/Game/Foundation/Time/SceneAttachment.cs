/*
 * Runs routines and passes on frame and pause events through one component on a kept scene object.
 * That component is created on first use, and again if the old one has gone. Listeners stay
 * registered until they are removed, so whoever adds one has to take it out again with an equal
 * delegate.
 */
using Corvalis.Brambleton;

namespace Corvalis.Module.SceneAttach;

/// <summary>Lets classes that are no components run routines, and tells them of each frame and each pause.</summary>
public sealed class SceneAttachment : Component
{
    const string OBJECT_NAME = "_SceneAttachment";

    static SceneAttachment? _instance;

    readonly List<Action> _updateListeners = [];
    readonly List<Action<bool>> _pauseListeners = [];

    static SceneAttachment Instance => _instance ? _instance : _instance = new SceneObject(OBJECT_NAME) { Keep = true }.Add<SceneAttachment>();

    public static Routine AttachCoroutine(IEnumerator<Wait?> routine) => Instance.StartRoutine(routine);

    public static void KillCoroutine(Routine? handle) => handle?.Stop();

    public static void AddUpdateListener(Action listener) => AddOnce(Instance._updateListeners, listener);

    public static void RemoveUpdateListener(Action listener) => Instance._updateListeners.Remove(listener);

    public static void AddPauseListener(Action<bool> listener) => AddOnce(Instance._pauseListeners, listener);

    public static void RemovePauseListener(Action<bool> listener) => Instance._pauseListeners.Remove(listener);

    /// <summary>Who comes or goes during the calls counts from the next frame on.</summary>
    protected override void OnUpdate()
    {
        if (_updateListeners.Count == 0) return;
        // The copy lets a listener add or remove others without breaking the loop; one removed by
        // an earlier listener is still called this time.
        foreach (var listener in _updateListeners.ToArray()) listener();
    }

    protected override void OnPaused(bool isPaused)
    {
        foreach (var listener in _pauseListeners.ToArray()) listener(isPaused);
    }

    static void AddOnce<T>(List<T> listeners, T listener)
    {
        // Delegates are equal if method and target are, so adding the same method of one object
        // twice still calls it once per frame.
        if (!listeners.Contains(listener)) listeners.Add(listener);
    }
}
