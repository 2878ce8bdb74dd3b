namespace Corvalis.Brambleton;

/// <summary>A change of colours: how far they turn around the wheel, and how strong and bright they are.</summary>
/// <param name="H">Degrees.</param>
/// <param name="S">0 is grey.</param>
/// <param name="V">From 1 on it gets paler, until at 10 all is white; at 0 all is black.</param>
public readonly record struct HSV(float H, float S, float V)
{
    public const float V_WHITE = 10;

    // How much red, green and blue add to the light that an eye sees.
    const float OfRed = .213f, OfGreen = .715f, OfBlue = .072f;

    public HSV MixedWith(HSV other, float share) => new(float.Lerp(H, other.H, share), float.Lerp(S, other.S, share), float.Lerp(V, other.V, share));

    /// <summary>Changes the colours that a look gives.</summary>
    public Look Over(Look look)
    {
        float value = MathF.Max(0, V), white = MathF.Max(0, (V - 1) / (V_WHITE - 1));
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(H));
        (sin, cos) = (sin * S, cos * S);
        return look with
        {
            Red = Mix(OfRed + cos * (1 - OfRed) - sin * OfRed, OfGreen - cos * OfGreen - sin * OfGreen, OfBlue - cos * OfBlue + sin * (1 - OfBlue)),
            Green = Mix(OfRed - cos * OfRed + sin * .143f, OfGreen + cos * (1 - OfGreen) + sin * .14f, OfBlue - cos * OfBlue - sin * .283f),
            Blue = Mix(OfRed - cos * OfRed - sin * (1 - OfRed), OfGreen - cos * OfGreen + sin * OfGreen, OfBlue + cos * (1 - OfBlue) + sin * OfBlue),
        };

        Vector4 Mix(float red, float green, float blue) => (red * look.Red + green * look.Green + blue * look.Blue) * value + white * Vector4.UnitW;
    }
}
