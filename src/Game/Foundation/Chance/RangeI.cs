namespace Corvalis.Brambleton;

/// <summary>A span of whole numbers. A draw may give either end.</summary>
public sealed class RangeI(int min, int max)
{
    public int Min => min;

    public int Max => max;

    public float Midpoint => min + ((float)max - min) * .5f;

    public int Random() => Globals.RandomInt(min, max);

    public int GetValueAtPercentOfRange(float percent) => min + (int)((max - min) * percent);

    /// <summary>Here the upper end is left out.</summary>
    public bool Contains(int value) => min <= value && value < max;

    public string ToReadableString() => min == max ? $"{min}" : $"{min}~{max}";

    public override string ToString() => $"RangeI: [{min}, {max}]";
}
