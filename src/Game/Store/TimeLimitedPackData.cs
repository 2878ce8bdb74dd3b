namespace Corvalis.Brambleton;

/// <summary>The offer that ends soon.</summary>
public static partial class TimeLimitedPackData
{
    /// <summary>Its clock has run on while nobody looked.</summary>
    [NotBuilt]
    public static void ResetRemainSeconds() { }

    [NotBuilt]
    public static float GetRemainSeconds() => 0;
}
