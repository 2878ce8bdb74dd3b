namespace Corvalis.Brambleton.Engine;

/// <summary>Lets a scene object sound. It falls silent with it.</summary>
public sealed class SoundSource : Component
{
    Voice? _voice;
    float _volume = 1;

    /// <summary>The frame in which something was last asked to sound.</summary>
    public static int LatestFrame { get; private set; } = -1;

    public SoundClip? Clip { get; set; }

    public float Pitch { get; set; } = 1;

    public bool Loops { get; set; }

    public float Volume
    {
        get => _volume;
        set
        {
            _volume = value;
            _voice?.Volume = value;
        }
    }

    public bool IsPlaying => _voice is { IsOver: false, IsPaused: false };

    /// <summary>Begins anew.</summary>
    /// <param name="delay">Seconds until then.</param>
    /// <returns>How long it takes, in seconds.</returns>
    public float Play(float delay = 0)
    {
        Stop();
        LatestFrame = Clock.Frame;
        if (delay == 0 && !Loops && Clip is { HasJustBegun: true }) return 0;
        if (Clip?.NextTake() is not { } take) return 0;
        _voice = Mixer.Play(take, Volume, Pitch, Loops, delay);
        return take.Seconds;
    }

    /// <summary>Goes on with another arrangement of the same piece, in the midst of a bar.</summary>
    public void GoOnWith(SoundClip clip)
    {
        Clip = clip;
        if (_voice is { IsOver: false } && clip.NextTake() is { } take) _voice = Mixer.Play(take, Volume, Pitch, Loops, before: _voice);
        else Play();
    }

    public void Pause() => _voice?.IsPaused = true;

    public void Resume() => _voice?.IsPaused = false;

    public void Stop()
    {
        _voice?.Stop();
        _voice = null;
    }

    protected internal override void OnDisabled() => Stop();
}
