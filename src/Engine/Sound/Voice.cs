namespace Corvalis.Brambleton.Engine;

/// <summary>One sound that is heard just now.</summary>
/// <param name="delay">Seconds until it begins.</param>
/// <param name="before">Whom it takes over from, in the midst of a bar, as soon as it has been read.</param>
public sealed class Voice(Recording recording, float volume, float pitch, bool loops, double delay, Voice? before = null)
{
    const float Softly = 1 / (.01f * Mixer.Rate); // nothing breaks off within less than 10 ms: that would click

    double _position = -delay * recording.Rate;
    float _gain = delay > 0 || before is not null ? 0 : volume;
    Voice? _before = before;

    public float Volume { get; set; } = volume;

    public bool IsPaused { get; set; }

    /// <summary>Whether nothing more will come from it.</summary>
    public bool IsOver { get; private set; }

    internal Recording Recording => recording;

    internal bool Loops => loops;

    /// <summary>Whether it only fades out.</summary>
    internal bool IsStopped { get; private set; }

    public void Stop()
    {
        _before?.Stop();
        IsStopped = true;
    }

    /// <summary>Nobody hears it, but its time goes by.</summary>
    internal void Pass(double seconds)
    {
        TakeOver();
        if (!IsPaused) _position += seconds * recording.Rate * pitch;
        IsOver = IsStopped || (!loops && _position >= recording.Length);
        if (loops && _position >= recording.Length) _position %= recording.Length;
    }

    /// <summary>Adds what it has to say to both sides of the mix.</summary>
    internal void Mix(Span<float> mix)
    {
        bool isThere = recording.IsThere();
        if (!isThere) IsOver = IsStopped;
        if (!isThere || TakeOver()) return;
        double pace = (double)recording.Rate / Mixer.Rate * pitch;
        float aim = IsStopped || IsPaused ? 0 : Volume;
        for (int i = 0; i < mix.Length && !IsOver; i += Mixer.Channels)
        {
            _gain += Math.Clamp(aim - _gain, -Softly, Softly);
            if (_gain == 0 && (IsStopped || IsPaused))
            {
                IsOver = IsStopped;
                return;
            }
            if (_position >= 0)
            {
                mix[i] += recording.At(_position, 0) * _gain;
                mix[i + 1] += recording.At(_position, 1) * _gain;
            }
            _position += pace;
            if (_position < recording.Length) continue;
            if (loops) _position -= recording.Length;
            else IsOver = true;
        }
    }

    /// <summary>From the next moment on, both are at the same place: one fades while the other comes.</summary>
    bool TakeOver()
    {
        if (_before is not { } other) return false;
        _position = other._position;
        other.Stop();
        _before = null;
        return true;
    }
}
