namespace XUtils;

/// <remarks>Flags that are stored as numbers, and numbers that are never quite alike.</remarks>
public static partial class Tools
{
    public static bool IntToBool(int value) => value > 0;

    public static int BoolToInt(bool state) => state ? 1 : 0;

    /// <param name="inacc">From this difference on they are two numbers.</param>
    public static bool FloatEqual(float l, float r, float inacc) => Math.Abs(l - r) < inacc;

    public static bool FloatBiggerOrEqual(float l, float r, float inacc) => l - r > -inacc;
}
