using System.Collections.Concurrent;

namespace Corvalis.Brambleton;

/// <summary>Takes what the publisher's services answer later, and tells those who wait for it.</summary>
public sealed partial class VantorSdkListener : Singleton<VantorSdkListener>
{
    static ConcurrentQueue<(int Frame, string Callback, string Text)> _posted = [];

    /// <summary>Makes one when there is none yet.</summary>
    public static new VantorSdkListener Instance => Exists
        ? Singleton<VantorSdkListener>.Instance
        : new SceneObject(nameof(VantorSdkListener)) { Keep = true }.Add<VantorSdkListener>();

    /// <summary>Hands over an answer, from any thread. It arrives in a later frame, after all that were posted before.</summary>
    /// <param name="text">Its fields, with bars between them.</param>
    public static void Post(string callback, string text = "") => _posted.Enqueue((Clock.Frame, callback, text));

    /// <summary>Tells an answer at once. One that makes no sense is reported and skipped.</summary>
    /// <returns>Whether somebody has listened to all of it.</returns>
    public static bool Receive(string callback, string text)
    {
        try
        {
            return Tell(callback, text);
        }
        catch (Exception e)
        {
            EngineLog.Error($"{callback}: {e}");
            return false;
        }
    }

    protected override void OnStarted() => VantorSdk.OnStart();

    protected override void OnUpdate()
    {
        while (_posted.TryPeek(out var next) && next.Frame < Clock.Frame && _posted.TryDequeue(out next)) Deliver(next.Callback, next.Text);
    }

    protected override void OnPaused(bool isPaused)
    {
        if (isPaused) VantorSdk.OnPause();
    }

    protected override void OnFocused(bool hasFocus)
    {
        if (hasFocus) VantorSdk.OnResume();
    }

    protected override void OnQuit()
    {
        VantorSdk.OnStop();
        VantorSdk.OnDestroy();
    }
}
