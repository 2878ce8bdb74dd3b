/*
 * Makes a voice that glides along a path of pitches while its vowels change. Sing adds up 24
 * overtones sample by sample and mixes in some breath. Shape fills the array loud with the
 * strength of each overtone, and must have run before the first sum, as it does at sample 0.
 */
namespace Corvalis.Brambleton.Content;

/// <summary>A small throat that says no words.</summary>
static class Throat
{
    /// <summary>The two or three loudest tones of a throat for each vowel, in Hz.</summary>
    static readonly Dictionary<char, (double A, double B, double Open)> Vowels = new()
    {
        ['m'] = (260, 900, 0.35),
        ['u'] = (330, 800, 0.8),
        ['o'] = (480, 880, 1),
        ['a'] = (760, 1250, 1),
        ['e'] = (480, 1750, 0.9),
        ['i'] = (310, 2150, 0.8),
    };

    public static float[] Sing(double[] path, Layer layer, double length, double grown, Random dice)
    {
        double tremble = layer['p', 0], breath = layer['h', 12] / 100, size = layer['s', 80] / 100 * grown;
        var wave = new float[(int)(length * Tape.Rate)];
        var air = Instruments.Noise([.. path.Select(hz => hz * 1.2)], length, 1.5, 0, dice);
        var loud = new double[24];
        double phase = 0, drift = dice.NextDouble() * 6;
        for (int i = 0; i < wave.Length; i++)
        {
            double t = i / (double)wave.Length, s = i / (double)Tape.Rate;
            double shake = 0.006 * Math.Sin(33 * s + drift) + (tremble > 0 ? 0.03 * Math.Sin(Math.Tau * tremble * s) : 0);
            double hertz = Instruments.Along(path, t * t * (3 - 2 * t)) * (1 + shake);
            // Vowels change slowly, so new strengths every 16 samples are enough.
            if (i % 16 == 0) Shape(layer.Vowels, t, hertz, size, loud);
            // Summed up rather than computed from the time, so that a changing pitch makes no jump
            // in the wave.
            phase += Math.Tau * hertz / Tape.Rate;
            // Each overtone's sine comes from the two before it, sin((n+1)x) = 2 cos(x) sin(nx) -
            // sin((n-1)x), which spares a sine per overtone.
            double twice = 2 * Math.Cos(phase), last = Math.Sin(phase), before = 0, sum = 0;
            foreach (double l in loud)
            {
                sum += last * l;
                (last, before) = (twice * last - before, last);
            }
            // A voice of 1 s rises in 0.12 s and falls in 0.2 s; one of 0.2 s takes 0.03 s and 0.1
            // s.
            double rise = s / Math.Max(0.03, length * 0.12), fall = (1 - t) * length / Math.Max(length * 0.2, Math.Min(0.15, length * 0.5));
            double shape = Math.Min(1, Math.Min(rise, fall));
            if (tremble > 0) shape *= 0.75 + 0.25 * Math.Sin(Math.Tau * tremble * s);
            wave[i] = (float)(sum * shape * shape * (3 - 2 * shape) * (1 - breath) + air[i] * breath);
        }
        return wave;
    }

    /// <summary>How loud each overtone is at a moment of the vowels.</summary>
    static void Shape(string vowels, double t, double hertz, double size, double[] loud)
    {
        double place = t * (vowels.Length - 1);
        // With three vowels, t = 0.75 gives place 1.5, halfway from the second to the third; a
        // single vowel blends with itself.
        int at = Math.Min((int)place, Math.Max(0, vowels.Length - 2));
        var (from, to) = (Vowels[vowels[at]], Vowels[vowels[Math.Min(at + 1, vowels.Length - 1)]]);
        double part = place - at;
        double a = (from.A + (to.A - from.A) * part) / size, b = Math.Min((from.B + (to.B - from.B) * part) / size, 2600);
        double open = from.Open + (to.Open - from.Open) * part;
        double wide = Math.Max(180, hertz * 0.6); // else a gliding voice falls through the gaps between its own tones
        for (int h = 1; h <= loud.Length; h++)
        {
            double f = h * hertz;
            loud[h - 1] = f > 5000 ? 0 : open * (Peak(f, a, wide) + 0.35 * Peak(f, b, wide) + 0.03) / h;
        }
    }

    /// <summary>
    /// 1 at the peak itself, and half as much one width away.
    /// </summary>
    static double Peak(double f, double at, double width) => 1 / (1 + (f - at) * (f - at) / (width * width));
}
