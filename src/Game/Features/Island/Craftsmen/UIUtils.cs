namespace Corvalis.Brambleton;

/// <summary>What it costs not to wait on the island. All of its clocks ask here.</summary>
public static class UIUtils
{
    /// <summary>The last seconds of a job are free.</summary>
    const int FreeSeconds = DrawnObject.FREE_BUILD_TIME;

    /// <returns>In dew.</returns>
    public static int GetSkipTimeCrystal(TimeStamp? end) => end is { Going: true } ? GetSkipTimeCrystal(end.SecondsLeft) : 0;

    /// <param name="freeLeft">Whether the last seconds are free.</param>
    public static int GetSkipTimeCrystal(int secondsLeft, bool freeLeft = true) =>
        secondsLeft > FreeSeconds ? secondsLeft / 60 - secondsLeft / 180 + 1 : freeLeft ? 0 : 1;
}
