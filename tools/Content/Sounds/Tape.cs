/*
 * Works on tapes, arrays of samples that are changed in place: Mix adds a note to one, Filter
 * dulls it and Room adds echoes, using Mix for its last step. Filter and Room start from silence
 * on each call and keep nothing between calls.
 */
namespace Corvalis.Brambleton.Content;

/// <summary>What is done with sounds once they are recorded.</summary>
static class Tape
{
    public const int Rate = 44100;

    /// <param name="round">What does not fit in begins again at the front.</param>
    public static void Mix(float[] tape, float[] note, int at, double volume, bool round = false)
    {
        for (int i = 0; i < note.Length && (round || at + i < tape.Length); i++) tape[(at + i) % tape.Length] += (float)(note[i] * volume);
    }

    /// <summary>Sleeping land hears through a blanket.</summary>
    public static void Filter(float[] tape, string how)
    {
        double a = 0, b = 0;
        for (int i = 0; i < tape.Length; i++)
        {
            double t = Math.Min(1, i / (0.5 * Rate));
            // Waking opens from 300 to 6000 Hz and dozing closes from 5000 to 250 Hz, both within
            // the first half second.
            double hertz = how switch { "waking" => 300 * Math.Pow(20, t), "dozing" => 5000 * Math.Pow(0.05, t), _ => 700 };
            double k = 1 - Math.Exp(-Math.Tau * hertz / Rate);
            a += k * (tape[i] - a);
            b += k * (a - b);
            tape[i] = (float)b;
        }
    }

    /// <summary>One small wooden room for everything.</summary>
    public static void Room(float[] tape, double share, int side = 0)
    {
        if (share == 0) return;
        var wet = new float[tape.Length];
        foreach (int wall in (int[])[1116, 1188, 1277, 1356, 1422, 1491, 1557, 1617])
        {
            // The second side's walls are 23 samples longer, so that the two sides echo
            // differently.
            var echo = new float[wall + side * 23];
            float soft = 0;
            for (int i = 0, at = 0; i < tape.Length; i++, at = at + 1 == echo.Length ? 0 : at + 1)
            {
                float heard = echo[at];
                soft += 0.6f * (heard - soft);
                // The feedback stays below 1, so echoes die away, and the softened copy makes high
                // tones die first.
                echo[at] = tape[i] + soft * 0.82f;
                wet[i] += heard;
            }
        }
        // These four run one after another over the sum of the eight, and blur its echoes into
        // each other.
        foreach (int wall in (int[])[556, 441, 341, 225])
        {
            var echo = new float[wall + side * 23];
            for (int i = 0, at = 0; i < wet.Length; i++, at = at + 1 == echo.Length ? 0 : at + 1)
            {
                float heard = echo[at], now = wet[i] + heard * 0.5f;
                echo[at] = now;
                wet[i] = heard - now * 0.5f;
            }
        }
        Mix(tape, wet, 0, share * 0.3);
    }
}
