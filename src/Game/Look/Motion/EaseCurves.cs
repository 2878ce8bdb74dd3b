/*
 * Turns an ease type into its function by using its number as an index, so the table must keep the
 * order of EaseType.
 */
namespace Corvalis.Brambleton;

/// <summary>The curves of the ease types.</summary>
static class EaseCurves
{
    static readonly Func<float, float>[] Curves =
    [
        .. Family(Ease.InQuad), .. Family(Ease.InCubic),
        .. Family(static time => MathF.Pow(time, 4)), .. Family(static time => MathF.Pow(time, 5)),
        .. Family(Ease.InSine), .. Family(Ease.InExpo), .. Family(Ease.InCirc),
        Ease.Linear, Ease.Spring,
        .. Family(static time => 1 - Ease.OutBounce(1 - time)), .. Family(Ease.InBack),
        .. Family(static time => 1 - Ease.OutElastic(1 - time)),
        Ease.Punch,
    ];

    public static Func<float, float> Curve(this EaseType type) => Curves[(int)type];

    /// <summary>Slow at its beginning, at its end, and at both.</summary>
    static Func<float, float>[] Family(Func<float, float> into) =>
        [into, time => Ease.Out(time, into), time => Ease.InOut(time, into)];
}
