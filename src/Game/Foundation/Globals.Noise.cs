/*
 * Makes repeatable noise from whole numbers, blends neighbours along an S-curve into a smooth
 * line, and holds small number helpers. It keeps no state, so the same input gives the same
 * result.
 */
namespace Corvalis.Brambleton;

public static partial class Globals
{
    const float k_FloatPrecision = .00000001f;

    /// <summary>Noise from -1 to 1 that is always the same for a number.</summary>
    public static float IntegerNoise(int n)
    {
        int mixed = n ^ (n >> 13);
        // The products wrap on overflow and the mask clears the sign bit, so noise divided by 1 <<
        // 30 lies from 0 to below 2. For n = 0 the result is about -0.28.
        int noise = (mixed * (mixed * mixed * 60493 + 19990303) + 1376312589) & int.MaxValue;
        return (float)(1 - noise / (double)(1 << 30));
    }

    /// <summary>As <see cref="IntegerNoise"/>, running smoothly from one whole number to the next.</summary>
    public static float CoherentNoise(float x)
    {
        // Floor, unlike a cast, keeps the fraction from going negative: -0.25 splits into -1 and
        // .75.
        float whole = MathF.Floor(x);
        return Lerp(IntegerNoise((int)whole), IntegerNoise((int)whole + 1), SCurve_Quintic(x - whole));
    }

    public static float SCurve_Quintic(float x) => x * x * x * (x * (x * 6 - 15) + 10);

    public static float SCurve_Cubic(float x) => x * x * (3 - 2 * x);

    public static float Lerp(float a, float b, float weight) => b * weight + (1 - weight) * a;

    public static double LerpDouble(double a, double b, double weight) => b * weight + (1 - weight) * a;

    public static bool IsEven(int n) => (n & 1) == 0;

    /// <summary>No number below zero counts as odd.</summary>
    public static bool IsOdd(int n) => n % 2 == 1;

    public static float GetRemainder(float value) => Math.Abs(value) - MathF.Floor(Math.Abs(value));

    public static bool IsFloatNearZero(float value) => value is > -k_FloatPrecision and < k_FloatPrecision;

    public static float Truncate(float value, int decimalPlaces)
    {
        // 2.789 at 2 places becomes 278, then 2.78. The cast cuts towards zero, so -2.789 gives
        // -2.78.
        int power = (int)Math.Pow(10, decimalPlaces);
        return (float)(int)(value * power) / power;
    }
}
