namespace Corvalis.Brambleton;

/// <summary>Does things later. What waits here outlives a change of scene, so it has to ask again whether its objects live.</summary>
public sealed class DelayInvoke : Component
{
    static DelayInvoke? instance;

    static DelayInvoke Host => instance ? instance : instance = new SceneObject("DelayInvoke") { Keep = true }.Add<DelayInvoke>();

    /// <summary>After a delay of 0 the action has run before this returns.</summary>
    /// <param name="ignoreTimeScale">Counts real seconds.</param>
    /// <param name="updateAction">Runs in every frame of the wait.</param>
    public static Routine? DelayDo(Action? completeAction, float delayTime, bool ignoreTimeScale = false, Action? updateAction = null) =>
        Host.SceneObject.Active ? Host.StartRoutine(Run(completeAction, delayTime, ignoreTimeScale, updateAction)) : null;

    public static void StopDelayCoroutine(Routine? handle) => handle?.Stop();

    /// <summary>Nothing waits any more for the rest of the run.</summary>
    public static void StopAllCoroutineWhenGameError() => Host.SceneObject.Active = false;

    static IEnumerator<Wait?> Run(Action? completeAction, float delayTime, bool ignoreTimeScale, Action? updateAction)
    {
        const double HalfAFrame = .5 / Clock.Rate;
        double end = Now(ignoreTimeScale) + delayTime - HalfAFrame;
        while (delayTime > 0 && Now(ignoreTimeScale) < end)
        {
            updateAction?.Invoke();
            yield return null;
        }
        Complete(completeAction);
    }

    /// <summary>Real time goes on while the window is minimised.</summary>
    static double Now(bool isReal) => isReal ? Clock.Uptime : Clock.Time;

    static void Complete(Action? completeAction)
    {
        try
        {
            completeAction?.Invoke();
        }
        catch (Exception e)
        {
            EngineLog.Error($"delay action error, msg as follow:::\n{e.Message}\nstack trace as follow:::{e.StackTrace}");
        }
    }
}
