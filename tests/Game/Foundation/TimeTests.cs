/*
 * Checks timers, time stamps, the device clock and the texts made from durations. The constructor
 * sets the clock to noon at two hours ahead of UTC, so a mix-up of local time and UTC shows as a
 * difference of two hours. Tests then move the clock by hand and compare whole seconds. Timers run
 * on the time passed to Update, stamps on the clock.
 */
using XUtils;

namespace Corvalis.Brambleton.Tests;

public class TimeTests
{
    public TimeTests()
    {
        FreshStatics.Restore();
        Clock.Set(new(2026, 3, 1, 12, 0, 0, TimeSpan.FromHours(2)));
    }

    /// <summary>
    /// The sign is dropped, and zeros pads minutes and seconds but not hours. When smaller units
    /// are cut off, the last one shown goes up and may carry: 3725 in two sections gives 1h 03m,
    /// and 7190 gives 2h instead of 1h 60m.
    /// </summary>
    [Theory]
    [InlineData(0, 3, false, "")]
    [InlineData(5, 3, true, "05s")]
    [InlineData(-65, 3, false, "1m 5s")]
    [InlineData(65, 1, false, "2m")]
    [InlineData(60, 3, false, "1m ")]
    [InlineData(65, 2, true, "01m 05s")]
    [InlineData(3600, 3, false, "1h  ")]
    [InlineData(3600, 2, false, "1h 1m")]
    [InlineData(3725, 3, false, "1h 2m 5s")]
    [InlineData(3725, 2, true, "1h 03m")]
    [InlineData(3725, 1, false, "2h")]
    [InlineData(3590, 1, false, "1h")]
    [InlineData(7190, 2, false, "2h")]
    [InlineData(3590, 2, false, "59m 50s")]
    public void ADurationIsShownInSections(float seconds, int sections, bool zeros, string shown)
    {
        string text = Timer.GetDisplayString(seconds, zeros, sections);
        // The units come as untranslated keys, so each is replaced by its first letter to keep the
        // expected texts short.
        foreach (var unit in new[] { "Hours", "Minutes", "Seconds" })
            text = text.Replace($"Script/Time_Abbreviation_{unit}", unit[..1].ToLower());
        Assert.Equal(shown, text);
    }

    [Fact]
    public void ALongTimerLosesNothingOnItsWay()
    {
        var timer = new Timer(24, 0, 0);
        // Near 86400 a float moves in steps of 1/128 s. Taking 1/60 s off it frame by frame would
        // lose about a thousandth each time, some 37 s over these 36000 frames, far beyond the
        // tolerance.
        for (int i = 0; i < 600 * Clock.Rate; i++) timer.Update(Clock.FrameTime);
        Assert.Equal(24 * 3600 - 600, timer.TimeLeft, .01f);
    }

    [Fact]
    public void ATimerKeepsWithinItsBoundsWhenAsked()
    {
        var timer = new Timer(10);
        timer.Update(12, clamp: true);
        Assert.Equal((0, true), (timer.TimeLeft, timer.Done));
        // A negative step gives time back, but not beyond the original 10.
        timer.Update(-15, clamp: true);
        Assert.Equal(10, timer.TimeLeft);
        timer.SetOriginalTime(5);
        Assert.Equal((5, 5), (timer.TimeLeft, timer.OriginalTime));
    }

    [Fact]
    public void ATimerWithARangeDrawsAnewEvenAfterItWasSaved()
    {
        LoadedDice.Put(0, .5, 1);
        var timer = new Timer(2, 4);
        Assert.Equal(2, timer.TimeLeft);
        // Loading must not use up a roll: Reset then gets .5 and gives 3, while the next roll, 1,
        // would give 4.
        timer = new(timer.GetSaveDataObject());
        timer.Reset();
        Assert.Equal(3, timer.TimeLeft);
    }

    /// <summary>
    /// A due moment counts as a cycle itself: 130 s late makes 3 cycles of 60, and the stamp moves
    /// on by 180 to lie 50 s ahead.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(0, 1, 60)]
    [InlineData(-59, 1, 1)]
    [InlineData(-60, 2, 60)]
    [InlineData(-130, 3, 50)]
    public void AnAppointmentMovesOnByWholeCycles(int secondsFromNow, int cycles, int next)
    {
        // An int counts from now, whereas the long in NoStampLiesBehindTheLastYear is an absolute
        // time, so the argument's type decides the meaning.
        var stamp = new TimeStamp(secondsFromNow);
        Assert.Equal(cycles, stamp.Appointment_GetElapsedCycles(60, makeTimerCurrent: true));
        Assert.Equal(next, stamp.SecondsLeft);
    }

    [Fact]
    public void AStampOutlivesTheProgramAndKnowsItsAge()
    {
        var stamp = new TimeStamp(TimeStamp.Current.GetSaveDataObject());
        Assert.Equal((false, true), (stamp.Going, stamp.Done));
        Clock.Step(3600);
        Assert.True(stamp.HappenedWithin_Hours(1));
        Clock.Step(1);
        Assert.False(stamp.HappenedWithin_Hours(1));
    }

    [Fact]
    public void ALocalDayEndsAtTheMidnightOfThePlayer()
    {
        var stamp = TimeStamp.Current_NonUTC;
        Assert.True(stamp.IsToday());
        stamp.ResetToZeroPointNextDay();
        // Midnight in UTC would be 14 hours away, as it is only 10 o'clock there.
        Assert.Equal(12 * TimeStamp.k_SECONDS_IN_HOUR, stamp.SecondsLeft);
        Assert.Equal(new DateTime(2026, 3, 2), stamp.ConvertUtcTime());
        Clock.Step(stamp.SecondsLeft);
        Assert.False(stamp.IsToday());
    }

    /// <summary>
    /// The highest value kept is one second past the end of 9999, yet it must still convert to that
    /// year. Anything above it or below zero becomes 0, which reads as 1970.
    /// </summary>
    [Theory]
    [InlineData(253402300800, 253402300800)]
    [InlineData(253402300801, 0)]
    [InlineData(-1, 0)]
    public void NoStampLiesBehindTheLastYear(long seconds, ulong kept)
    {
        var stamp = new TimeStamp(seconds);
        Assert.Equal((kept, kept > 0 ? 9999 : 1970), (stamp.GetTime, stamp.ConvertUtcTime().Year));
    }

    [Fact]
    public void ADayEndsWithItsLastSecond()
    {
        Clock.Set(new(2026, 3, 1, 23, 59, 59, TimeSpan.FromHours(2)));
        Assert.Equal((1, "Script/Time_Second_Unit"), (Tools.GetCurrentDayRemainSeconds(), Tools.GetCurrentDayRemainString()));
    }

    /// <summary>
    /// Milliseconds are cut off, not rounded, and hours run on past 24.
    /// </summary>
    [Theory]
    [InlineData(-5, "00:00:00")]
    [InlineData(3_723_999, "01:02:03")]
    [InlineData(360_000_000, "100:00:00")]
    public void AStationClockDoes(int milliseconds, string shown) => Assert.Equal(shown, Tools.ConvertToHourTime(milliseconds));

    /// <summary>After a flat battery, the device begins in 2000. The game goes on from when it was last played, second by second, until somebody puts that right.</summary>
    [Fact]
    public void ALostDateIsTheLatestThatIsKnown()
    {
        var (device, left, today) = (new DateTimeOffset(2000, 1, 1, 0, 0, 0, TimeSpan.FromHours(2)), new DateTime(2027, 5, 10, 9, 0, 0), new DateTimeOffset(2027, 5, 12, 8, 0, 0, TimeSpan.FromHours(2)));
        Clock.Follow(device, uptime: 10);
        Clock.Recall(left);
        Clock.Follow(device.AddSeconds(60), uptime: 70);
        Assert.Equal((true, left.AddSeconds(60)), (Clock.IsLost, Clock.LocalDate));
        Clock.Follow(today, uptime: 80);
        // Once the device has shown a believable date, a later one from a save no longer overrides
        // it.
        Clock.Recall(left.AddYears(1));
        Assert.Equal((false, today.DateTime), (Clock.IsLost, Clock.LocalDate));
    }

    /// <summary>A server's noon in July is that of July, though the clocks stand elsewhere in January.</summary>
    [Fact]
    public void SecondsBecomeDatesAndSecondsAgain()
    {
        var noon = new DateTime(2026, 7, 1, 12, 0, 0, DateTimeKind.Utc);
        long seconds = Tools.ConvertDateTimeToSecond4(noon);
        Assert.Equal((noon, noon.ToLocalTime()), (Tools.ConvertTimeStampToDateTime(seconds), Tools.ConvertTimeStampToLocalDateTime(seconds)));
        // The Kind is ignored: the same clock reading gives the same seconds, taken as UTC.
        Assert.Equal(seconds, Tools.ConvertDateTimeToSecond4(DateTime.SpecifyKind(noon, DateTimeKind.Local)));
    }

    [Fact]
    public void ADamagedStampIsLongPast() => Assert.True(new TimeStamp(new SaveData_TimeStamp { m_timestamp = ulong.MaxValue }).DaysToNow() > 0);

    [Theory]
    [InlineData(-5, "00:00")]
    [InlineData(65_999, "01:05")]
    [InlineData(6_000_000, "100:00")]
    public void AKitchenClockKnowsNoHours(int milliseconds, string shown) =>
        Assert.Equal(shown, Tools.ConvertToMinuteTimeNoMilliSec(milliseconds));
}
