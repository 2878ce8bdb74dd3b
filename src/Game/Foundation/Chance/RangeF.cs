/*
 * Holds a lower and an upper end for drawing, testing and clamping numbers, and converts to and
 * from its saved form. Only the lower end can move later; span, midpoint and draws are worked out
 * from the ends on each call, so they follow it.
 */
namespace Corvalis.Brambleton;

/// <summary>A span of numbers, both ends included.</summary>
public sealed class RangeF(float min, float max)
{
    public RangeF(SaveData_RangeF record) : this(record.m_min, record.m_max) { }

    public float Min { get; private set; } = min;

    public float Max { get; } = max;

    public float Span => Math.Abs(Max - Min);

    public float Midpoint => GetValueAtPercentOfRange(.5f);

    public float Random() => Globals.Random(Min, Max);

    /// <summary>
    /// From 10 to 20, .25 gives 12.5. The percent is not clamped, so 1.5 gives 25.
    /// </summary>
    public float GetValueAtPercentOfRange(float percent) => Min + (Max - Min) * percent;

    public float GetPercentOfRangeAtValue(float value) => (value - Min) / Span;

    /// <summary>Raises the lower end, for everybody who holds this range.</summary>
    public void ClampMinAt(float clamp) => Min = Math.Max(Min, clamp);

    public bool Contains(float value) => Min <= value && value <= Max;

    public float ClampF(float value) => value < Min ? Min : value > Max ? Max : value;

    public SaveData_RangeF GetSaveDataObject() => new() { m_min = Min, m_max = Max };

    public override string ToString() => $"RangeF: ({Min}, {Max})";
}
