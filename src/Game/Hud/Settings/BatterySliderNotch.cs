namespace Corvalis.Brambleton;

/// <summary>A step between a long battery life and a fluent picture.</summary>
/// <param name="ApproximateSliderValue">From 0 to 1.</param>
/// <param name="FPS_Target">Pictures in a second.</param>
public sealed record BatterySliderNotch(float ApproximateSliderValue, int FPS_Target)
{
    const float k_TOLERANCE = .0001f;
    const int k_SLIDER_NOTCH_COUNT = 7, Slowest = 30, Step = 5;

    public static BatterySliderNotch[] Notches { get; } =
        [.. Enumerable.Range(0, k_SLIDER_NOTCH_COUNT).Select(static i => new BatterySliderNotch(i / (k_SLIDER_NOTCH_COUNT - 1f), Slowest + i * Step))];

    /// <returns>The most fluent one, if there is none at this place.</returns>
    public static BatterySliderNotch GetNotchForSliderValue(float value)
    {
        foreach (var notch in Notches)
            if (MathF.Abs(notch.ApproximateSliderValue - value) < k_TOLERANCE) return notch;
        EngineLog.Error($"Could not find a matching BatterySliderNotch for slider value: {value}");
        return Notches[^1];
    }
}
