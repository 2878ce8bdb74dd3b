namespace Corvalis.Brambleton.Engine;

/// <summary>The last step before the loudspeaker: makes everything twice as loud and holds it below full scale, without distortion.</summary>
sealed class Limiter(int channels)
{
    const int Ahead = 220; // frames, 5 ms: time to turn down softly before a peak arrives
    const float Gain = 2, Ceiling = 0.89f;

    readonly float[] _late = new float[Ahead * channels];
    float _need = 1, _gain = 1;
    int _at, _hold;

    public void Run(Span<float> mix)
    {
        for (int i = 0; i + channels <= mix.Length; i += channels)
        {
            float peak = 0;
            for (int c = 0; c < channels; c++) peak = Math.Max(peak, Math.Abs(mix[i + c] * Gain));
            float need = Math.Min(1, Ceiling / Math.Max(peak, 1e-6f));
            if (need < 1 && need < _need * 1.1f) (_need, _hold) = (Math.Min(need, _need), Ahead);
            else if (--_hold < 0) _need += (need - _need) * 0.0002f;
            _gain += (_need - _gain) * (_need < _gain ? 0.04f : 1);
            for (int c = 0; c < channels; c++)
            {
                float now = _late[_at + c] * _gain;
                _late[_at + c] = mix[i + c] * Gain;
                mix[i + c] = Math.Clamp(now, -Ceiling, Ceiling);
            }
            _at = (_at + channels) % _late.Length;
        }
    }
}
