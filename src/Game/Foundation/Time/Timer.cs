/*
 * Counts seconds down from an original length, and moves only when its owner calls it, normally
 * Update with the time that has passed. The time left and the original length are separate values,
 * which the percentages compare. The time left may fall below zero or exceed the original length.
 * Reset starts again with the same length, or with a new draw if the timer holds a range.
 */
namespace Corvalis.Brambleton;

/// <summary>A countdown in seconds that its owner has to keep going.</summary>
public sealed partial class Timer
{
    const float k_defaultTimerTime = 1;

    double m_timeLeft; // a day in 32 bits would lose a third of each frame
    float m_originalTime;
    RangeF? m_timeRange;

    public Timer() : this(k_defaultTimerTime) { }

    public Timer(float seconds) => Set(seconds);

    public Timer(float hours, float minutes, float seconds) : this(GetSeconds(hours, minutes, seconds)) { }

    public Timer(float min, float max) : this(new RangeF(min, max)) { }

    /// <summary>Each reset draws a new length.</summary>
    public Timer(RangeF lifeRange)
    {
        m_timeRange = lifeRange;
        Reset();
    }

    public Timer(SaveData_Timer record) => InitFromSaveData(record);

    public float OriginalTime => m_originalTime;

    public float Time => TimeLeft;

    public float TimeLeft => (float)m_timeLeft;

    public bool Done => m_timeLeft <= 0;

    public bool Going => m_timeLeft > 0;

    /// <summary>
    /// Not held between 0 and 1: with a length of 10 and -5 left it is 1.5. A length of 0 gives NaN
    /// or infinity, not an exception.
    /// </summary>
    public float PercentElapsed => (m_originalTime - TimeLeft) / m_originalTime;

    public float PercentLeft => TimeLeft / m_originalTime;

    public static float GetSeconds(float hours, float minutes, float seconds) => hours * 3600 + minutes * 60 + seconds;

    public void Set(float newLifetime) => m_timeLeft = m_originalTime = newLifetime;

    /// <summary>
    /// The range serves for this one draw and isn't kept, so a later Reset doesn't draw from it.
    /// </summary>
    public void Set(RangeF newLifetimeRange) => Set(newLifetimeRange.Random());

    public void SetOriginalTime(float newLifetime)
    {
        m_originalTime = newLifetime;
        // Shortening cuts the time left, but lengthening adds none: 8 left of 10 become 5 for a
        // length of 5 and stay 8 for one of 20.
        m_timeLeft = Math.Min(m_timeLeft, newLifetime);
    }

    public void Update(float deltaTime) => m_timeLeft -= deltaTime;

    public void Update(float deltaTime, bool clamp)
    {
        Update(deltaTime);
        if (!clamp) return;
        // Each direction has its own limit: counting down stops at 0, and a negative delta stops
        // at the original length. A surplus from AddTime therefore isn't cut while counting down.
        if (deltaTime > 0) m_timeLeft = Math.Max(m_timeLeft, 0);
        if (deltaTime < 0) m_timeLeft = Math.Min(m_timeLeft, m_originalTime);
    }

    public bool IsUpdateDone(float deltaTime)
    {
        Update(deltaTime);
        return Done;
    }

    public void AddTime(float deltaTime) => m_timeLeft += deltaTime;

    public void ResetToPercent(float percentLeft) => m_timeLeft = m_originalTime * percentLeft;

    public void Reset() => Set(m_timeRange?.Random() ?? m_originalTime);

    public void Invert() => m_timeLeft = m_originalTime - m_timeLeft;

    public void TimeTravelTo(float updatedTime) => m_timeLeft = updatedTime;

    public override string ToString() => $"Timer: {TimeLeft}";

    /// <summary>
    /// No date is stored, so the time between saving and loading doesn't count unless the owner
    /// subtracts it.
    /// </summary>
    public SaveData_Timer GetSaveDataObject() => new()
    {
        m_timeLeft = TimeLeft,
        m_originalTime = m_originalTime,
        m_exists_timeRange = m_timeRange is not null,
        m_timeRange = m_timeRange?.GetSaveDataObject(),
    };

    public void InitFromSaveData(SaveData_Timer record)
    {
        m_timeLeft = record.m_timeLeft;
        m_originalTime = record.m_originalTime;
        if (record is { m_exists_timeRange: true, m_timeRange: { } range }) m_timeRange = new(range);
    }
}
