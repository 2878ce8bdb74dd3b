/*
 * Holds up each update by spinning until 1 / m_targetFPS seconds have passed since the last one
 * ended: 0.2 seconds for 5. Simulate swaps the instance, or only removes it when given 0.
 */
using System.Diagnostics;

namespace Corvalis.Brambleton;

/// <summary>Wastes time, as a slow machine would.</summary>
public sealed class LowFramerateSimulator : Component
{
    const double SecondsOfSpike = 1;

    static LowFramerateSimulator? _instance;

    long _latest = Stopwatch.GetTimestamp();
    double _nextSpike;

    public float m_targetFPS { get; set; } = 5;

    /// <summary>0 for none.</summary>
    public float m_lagSpikeEveryNSeconds { get; set; }

    /// <param name="framesPerSecond">0 to be fast again.</param>
    public static void Simulate(float framesPerSecond, float spikeEverySeconds)
    {
        // Otherwise the old one would go on wasting time beside the new.
        if (_instance) _instance.SceneObject.Destroy();
        if (framesPerSecond > 0)
            _instance = new SceneObject(nameof(LowFramerateSimulator)) { Keep = true }.Add<LowFramerateSimulator>(
                it => (it.m_targetFPS, it.m_lagSpikeEveryNSeconds) = (framesPerSecond, spikeEverySeconds));
    }

    protected override void OnUpdate()
    {
        double seconds = 1 / m_targetFPS;
        if (m_lagSpikeEveryNSeconds > 0 && Clock.RealTime >= _nextSpike)
        {
            // It begins at 0, so the first spike doesn't wait for the interval.
            _nextSpike = Clock.RealTime + m_lagSpikeEveryNSeconds;
            seconds += SecondsOfSpike;
        }
        while (Stopwatch.GetElapsedTime(_latest).TotalSeconds < seconds) Thread.SpinWait(1000);
        // Taken after the wait, so the frame's other work counts towards the next one.
        _latest = Stopwatch.GetTimestamp();
    }
}
