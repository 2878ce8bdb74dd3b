namespace Corvalis.Brambleton;

public sealed partial class TimeStamp
{
    /// <summary>Seconds until the moment has come; below zero once it is over.</summary>
    public int SecondsLeft => -GetElapsedSecondsSince(this);

    public bool Going => SecondsLeft > 0;

    public bool Done => SecondsLeft < 1;

    /// <summary>Whether something that has happened then was remembered while the clock was far ahead.</summary>
    public bool IsFromWrongClock => Globals.IsFromWrongClock(ConvertUtcTime(), Clock.UtcDate);

    public static int GetElapsedSecondsSince(TimeStamp initialTimeStamp) =>
        (int)(SecondsOf(initialTimeStamp.Now) - initialTimeStamp.m_timestamp);

    public int Appointment_SecondsUntil() => SecondsLeft;

    /// <summary>How many cycles have begun since the appointment, which is the first.</summary>
    public int Appointment_GetElapsedCycles(int cycleLengthSeconds, bool makeTimerCurrent)
    {
        int elapsed = SecondsSince();
        if (cycleLengthSeconds == 0 || elapsed < 0) return 0;
        if (makeTimerCurrent) Appointment_MakeCurrent(cycleLengthSeconds);
        return elapsed / cycleLengthSeconds + 1;
    }

    /// <summary>Moves an appointment that is over to where the next cycle begins.</summary>
    public void Appointment_MakeCurrent(int cycleLengthSeconds)
    {
        int elapsed = SecondsSince();
        if (elapsed >= 0) m_timestamp = SecondsOf(Clock.UtcDate) + (ulong)(cycleLengthSeconds - elapsed % cycleLengthSeconds);
    }

    public string GetDisplayStringOfCountdown(bool addLeadingZeros, int numberOfSignificantSections) =>
        Timer.GetDisplayString(SecondsLeft, addLeadingZeros, numberOfSignificantSections);

    public bool HappenedWithin_Hours(int numHours) =>
        !Going && SecondsOf(Clock.UtcDate) - m_timestamp <= (ulong)numHours * k_SECONDS_IN_HOUR;

    public bool HappenedWithin_Days(int numDays) => HappenedWithin_Hours(numDays * 24);

    int SecondsSince() => (int)(SecondsOf(Clock.UtcDate) - m_timestamp);
}
