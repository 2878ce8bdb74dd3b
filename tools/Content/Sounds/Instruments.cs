/*
 * Computes the samples of one note for each kind of body. Make draws a random stretch and sends
 * the note to one of four models or, for the bodies in Struck, to Strike, which sums fading sines
 * and adds a short knock out of Noise. Drip is a gliding sine and Noise is filtered chance; both
 * ask Along for the pitch at each moment. Chance is drawn from the dice that the caller hands in,
 * so adding or moving a draw changes what follows.
 */
namespace Corvalis.Brambleton.Content;

/// <summary>The bodies that sound, each a small model of the real thing.</summary>
static class Instruments
{
    /// <summary>What is struck or plucked rings in a few modes: times the note, loudness, seconds.
    /// Before them: attack in ms, knock of the finger.</summary>
    static readonly Dictionary<string, (double Attack, double Knock, (double Ratio, double Loud, double Time)[] Modes)> Struck = new()
    {
        ["kalimba"] = (2, 0.20, [(1, 0.6, 1.2), (1, 0.5, 0.22), (2.003, 0.14, 0.45), (3.01, 0.05, 0.25), (5.9, 0.12, 0.09), (8.7, 0.04, 0.04)]),
        ["marimba"] = (2, 0.26, [(1, 0.7, 0.55), (1, 0.4, 0.12), (3.95, 0.20, 0.11), (9.6, 0.05, 0.03)]),
        ["felt"] = (5, 0.12,
        [
            (1, 0.7, 2.4), (1.0008, 0.4, 1.7), (1, 0.3, 0.35), (2.002, 0.40, 1.5),
            (3.006, 0.18, 0.9), (4.012, 0.10, 0.6), (5.02, 0.05, 0.4), (6.03, 0.03, 0.3),
        ]),
        ["glass"] = (3, 0.05, [(1, 0.8, 1.1), (1.001, 0.3, 0.9), (2, 0.06, 0.7), (2.76, 0.12, 0.3), (5.4, 0.05, 0.10)]),
        ["harp"] = (2, 0.10, [(1, 0.7, 1.5), (1.0007, 0.3, 1.1), (2.001, 0.34, 0.9), (3.003, 0.20, 0.55), (4.006, 0.10, 0.4), (5.01, 0.06, 0.25), (6.02, 0.03, 0.2)]),
        ["steel"] = (6, 0.06, [(1, 0.8, 0.9), (1.0012, 0.3, 0.7), (2.001, 0.34, 0.55), (3.004, 0.10, 0.3), (4.02, 0.05, 0.18)]),
        ["wood"] = (0.8, 0.45, [(1, 1, 0.06), (2.6, 0.35, 0.035), (4.1, 0.12, 0.02)]),
    };

    /// <summary>One note, never quite the same twice.</summary>
    public static float[] Make(Layer layer, double[] path, int shift, Random dice)
    {
        double stretch = 0.9 + 0.2 * dice.NextDouble();
        // The stretch of 0.9 to 1.1 also detunes, by a factor of 0.993 to 1.007; struck bodies
        // keep their pitch.
        if (!Struck.ContainsKey(layer.Body)) path = [.. path.Select(hz => hz * (0.93 + stretch * 0.07))];
        return layer.Body switch
        {
            "drip" => Drip(path, layer['x', 100] / 100 * stretch),
            "hush" => Noise(path, layer['x', 100] * 0.003 * stretch, 1.2, 0, dice),
            "paper" => Noise([.. path.Select(hz => hz * 1.8)], layer['x', 100] * 0.003 * stretch, 0.7, 1, dice),
            "voice" => Throat.Sing(path, layer, layer['x', 100] * 0.003 * stretch, Math.Pow(2, -shift / 12.0), dice),
            _ => Strike(layer.Body, path[0], layer['x', 100] / 100 * stretch, layer['b', 100] / 100 + (dice.NextDouble() - 0.5) * 0.4, dice),
        };
    }

    static float[] Strike(string body, double hertz, double length, double bright, Random dice)
    {
        var (attack, knock, modes) = Struck[body];
        // Low notes ring longer: 440 Hz gives 1, 1760 Hz about 0.44, and 110 Hz would give 2.3 but
        // is held at 2.2.
        double ring = length * Math.Clamp(Math.Pow(440 / hertz, 0.6), 0.4, 2.2);
        var wave = new float[(int)(modes.Max(m => m.Time) * ring * 1.1 * Tape.Rate) + Tape.Rate / 50];
        foreach (var (ratio, loud, time) in modes)
        {
            double turn = Math.Tau * hertz * ratio / Tape.Rate;
            if (turn > 1.4) continue;
            // 6.9 is about ln 1000, so a mode sinks to a thousandth within time * ring seconds. At
            // bright 1 the table's loudness holds; at 2 a mode of ratio 4 is 8 times as loud.
            double fade = Math.Exp(-6.9 / (time * ring * Tape.Rate)), level = loud * Math.Pow(ratio, (bright - 1) * 1.5);
            // Each sample follows from the two before it, which gives fade^i * sin(i * turn)
            // without a sine per sample. The value for i = -1 is worked out here, so that the wave
            // starts at 0.
            double a = 2 * fade * Math.Cos(turn), b = fade * fade, last = 0, before = -Math.Sin(turn) * level / fade;
            for (int i = 0; i < wave.Length; i++)
            {
                wave[i] += (float)last;
                (last, before) = (a * last - b * before, last);
            }
        }
        int rise = (int)(attack / 1000 * Tape.Rate);
        for (int i = 0; i < rise; i++) wave[i] *= (float)(0.5 - 0.5 * Math.Cos(Math.PI * i / rise));
        var finger = Noise([Math.Clamp(hertz, 200, 700)], 0.035, 2, 0, dice);
        // Divided by its own peak, the knock is equally loud whatever the dice gave.
        Tape.Mix(wave, finger, 0, knock * bright / Loudness.Peak(finger));
        return wave;
    }

    /// <summary>A drop of water when the tone rises, something soft on soil when it falls.</summary>
    static float[] Drip(double[] path, double length)
    {
        var wave = new float[(int)(0.28 * length * Tape.Rate)];
        double phase = 0;
        for (int i = 0; i < wave.Length; i++)
        {
            double t = i / (double)wave.Length;
            // The phase is summed up, so that a glide makes no jumps; the cube hurries it, with
            // 7/8 of the way done at half time.
            phase += Math.Tau * Along(path, 1 - Math.Pow(1 - t, 3)) / Tape.Rate;
            wave[i] = (float)(Math.Sin(phase) * Math.Exp(-5 * t) * (1 - t) * Math.Min(1, i / 130.0));
        }
        return wave;
    }

    /// <summary>Air, and with grains paper: noise in a band around the note.</summary>
    public static float[] Noise(double[] path, double seconds, double narrow, double grains, Random dice)
    {
        var wave = new float[(int)(seconds * Tape.Rate)];
        double low = 0, band = 0, grain = 0, soft = 0;
        for (int i = 0; i < wave.Length; i++)
        {
            double t = i / (double)wave.Length, f = 2 * Math.Sin(Math.PI * Math.Min(Along(path, t) * 2, 4000) / Tape.Rate);
            // A grain starts on average every 400 samples and halves in about 173.
            grain = dice.NextDouble() < 0.0025 ? 1 : grain * 0.996;
            double noise = (dice.NextDouble() * 2 - 1) * (1 - grains + grains * (0.25 + grain));
            low += f * band;
            band += f * (noise - low - band / narrow);
            soft += f * (band - soft);
            // Swells from 0 and sinks back towards it, loudest near t = 0.315, where t^0.6 is 0.5.
            wave[i] = (float)(soft * Math.Pow(Math.Sin(Math.PI * Math.Pow(t, 0.6)), 2));
        }
        return wave;
    }

    /// <summary>The height of a gliding note at a share of its time.</summary>
    public static double Along(double[] path, double t)
    {
        double place = t * (path.Length - 1);
        // Stops one short of the last point, so that t = 1 still has a stretch to go along; a path
        // of one note stays at 0. [400, 800, 600] at 0.75 gives place 1.5 and so 700.
        int at = Math.Min((int)place, Math.Max(0, path.Length - 2));
        return path[at] + (path[Math.Min(at + 1, path.Length - 1)] - path[at]) * (place - at);
    }
}
