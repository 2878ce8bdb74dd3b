namespace Corvalis.Brambleton.Content;

/// <summary>Measures as broadcasters do (ITU-R BS.1770), and sets each clip to the level of its group.</summary>
static class Loudness
{
    public const double Ceiling = 0.7; // -3.1 dB

    public static double Decibel(double x) => 20 * Math.Log10(Math.Max(x, 1e-9));
    public static double Peak(float[] wave) => wave.Max(Math.Abs);

    /// <summary>Cuts off what nobody hears any more, and lets the rest end softly.</summary>
    public static float[] Trim(float[] tape)
    {
        double peak = Peak(tape);
        int end = Array.FindLastIndex(tape, x => Math.Abs(x) > peak * 0.003) + 1, tail = Math.Min(end / 3, Tape.Rate / 12);
        var wave = tape[..end];
        for (int i = 0; i < tail; i++) wave[^(i + 1)] *= i / (float)tail;
        return wave;
    }

    public static float[] Set(float[] wave, double loudness)
    {
        double gain = Math.Min(Math.Pow(10, (loudness - Loudest(wave)) / 20), Ceiling / Peak(wave));
        for (int i = 0; i < wave.Length; i++) wave[i] *= (float)gain;
        return wave;
    }

    /// <summary>Takes away what is below hearing.</summary>
    public static void Center(float[] tape)
    {
        double last = 0, before = 0;
        for (int i = 0; i < tape.Length; i++)
        {
            double x = tape[i];
            last = 0.9965 * (last + x - before);
            (before, tape[i]) = (x, (float)last);
        }
    }

    /// <summary>Sends a loop through an effect that remembers, so that its beginning knows its end.</summary>
    public static float[] Twice(float[] loop, Action<float[]> effect)
    {
        float[] twice = [.. loop, .. loop];
        effect(twice);
        return twice[loop.Length..];
    }

    public static double Whole(float[][] sides) => -0.691 + 10 * Math.Log10(sides.Sum(side => Weighted(side).Average()));

    public static double Loudest(float[] wave)
    {
        int window = Tape.Rate * 2 / 5;
        var power = Weighted(wave);
        double sum = 0, most = 0;
        for (int i = 0; i < power.Length; i++)
        {
            sum += power[i] - (i >= window ? power[i - window] : 0);
            most = Math.Max(most, sum);
        }
        return -0.691 + 10 * Math.Log10(most / window + 1e-12);
    }

    static double[] Weighted(float[] wave)
    {
        var power = new double[wave.Length];
        double a1 = 0, a2 = 0, b1 = 0, b2 = 0;
        for (int i = 0; i < wave.Length; i++) // the two filters of the standard, for 44.1 kHz
        {
            double a = wave[i] + 1.6636551132560204 * a1 - 0.7125954280732254 * a2;
            double shelf = 1.5308412300503478 * a - 2.6509799951547297 * a1 + 1.1690790799215869 * a2;
            (a1, a2) = (a, a1);
            double b = shelf + 1.9891696736297957 * b1 - 0.9891990357870394 * b2;
            double heard = b - 2 * b1 + b2;
            (b1, b2) = (b, b1);
            power[i] = heard * heard;
        }
        return power;
    }
}
