namespace Corvalis.Brambleton.Engine;

/// <summary>Tweens one after another and side by side, with waits and calls between them. It ends with its owner.</summary>
public sealed class Sequence(SceneObject owner)
{
    readonly List<Func<Wait?>> _steps = [];
    readonly List<Tween> _running = [];
    Routine? _routine;

    public bool IsRunning => _routine is { IsDone: false };

    /// <summary>Starts tweens side by side, and goes on when the last of them has ended.</summary>
    /// <param name="tweens">Each is made when its turn comes, so that it begins where things are then.</param>
    public Sequence Then(params Func<Tween>[] tweens) => Add(() =>
    {
        _running.Clear();
        foreach (var make in tweens) _running.Add(make());
        return Wait.Until(() => _running.TrueForAll(static tween => tween.IsOver));
    });

    public Sequence ThenWait(float seconds) => Add(() => Wait.Seconds(seconds));

    public Sequence ThenCall(Action action) => Add(() =>
    {
        action();
        return null;
    });

    public Sequence Start()
    {
        Stop();
        _routine = Routine.Start(owner, Run());
        return this;
    }

    /// <summary>Everything stays where it is.</summary>
    public void Stop()
    {
        _routine?.Stop();
        foreach (var tween in _running) tween.Stop();
    }

    Sequence Add(Func<Wait?> step)
    {
        _steps.Add(step);
        return this;
    }

    IEnumerator<Wait?> Run()
    {
        foreach (var step in _steps)
            if (step() is { } wait) yield return wait;
    }
}
