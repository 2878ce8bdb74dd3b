using System.Globalization;

namespace Corvalis.Brambleton.Engine;

/// <summary>
/// A figure cut out of several pictures, and its motions. All its copies share it. It is written like this:
/// <code>
/// part body - 0 0 Stone          a part, what it hangs on, its joint there, and its picture; later ones lie in front
/// part arm body .2 .5 Hammer
/// motion work 1.2                seconds
/// arm turn 0 -30, .4 60, 1.2 -30 at each moment, how much of that there is
/// body y 0 0, .6 .05, 1.2 0
/// </code>
/// </summary>
public sealed class SkeletonData
{
    readonly List<SkeletonPart> _parts = [];
    readonly List<SkeletonMotion> _motions = [];

    /// <param name="findSprite">Gives the picture of a name; null if there is none.</param>
    public SkeletonData(string text, Func<string, Sprite?> findSprite)
    {
        foreach (string line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            try
            {
                if (words[0] == "part") AddPart(words, findSprite);
                else if (words[0] == "motion") _motions.Add(new(words[1], Number(words[2])));
                else AddTrack(words[0], words[1], string.Join(' ', words[2..]));
            }
            catch (Exception mistake) when (mistake is FormatException or IndexOutOfRangeException or ArgumentOutOfRangeException)
            {
                throw new FormatException($"'{line}' is no part, motion or track of a figure.");
            }
        }
    }

    public IReadOnlyList<SkeletonPart> Parts => _parts;

    public IReadOnlyList<SkeletonMotion> Motions => _motions;

    void AddPart(string[] words, Func<string, Sprite?> findSprite)
    {
        int parent = words[2] == "-" ? SkeletonPart.None : Find(words[2]);
        var sprite = findSprite(words[5]) ?? throw new FormatException();
        _parts.Add(new(words[1], parent, new(Number(words[3]), Number(words[4])), sprite));
    }

    void AddTrack(string part, string value, string keys) =>
        _motions[^1].Tracks.Add(new(Find(part), PoseOf(value), [.. keys.Split(',').Select(ReadKey)]));

    static Pose PoseOf(string value) => value switch
    {
        "x" => new(X: 1),
        "y" => new(Y: 1),
        "turn" => new(Turn: 1),
        "wide" => new(Wide: 1),
        "high" => new(High: 1),
        "lean" => new(Lean: 1),
        _ => throw new FormatException(),
    };

    int Find(string part)
    {
        int found = _parts.FindIndex(it => it.Name == part);
        return found >= 0 ? found : throw new FormatException();
    }

    static (float Time, float Share) ReadKey(string key)
    {
        string[] words = key.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return (Number(words[0]), Number(words[1]));
    }

    static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
}
