namespace Corvalis.Brambleton.Content;

/// <summary>F major without its two half steps: any of its notes sounds well with any other.</summary>
static class Scale
{
    static readonly int[] Five = [0, 2, 4, 7, 9], Seven = [0, 2, 4, 5, 7, 9, 11];

    public static double Hertz(int step) => Note(Five, step);

    /// <summary>With all seven notes, for music.</summary>
    public static double Full(int step) => Note(Seven, step);

    static double Note(int[] scale, int step)
    {
        int octave = (int)Math.Floor(step / (double)scale.Length);
        return 349.23 * Math.Pow(2, octave + scale[step - octave * scale.Length] / 12.0);
    }
}
