using System.Globalization;
using System.Text.RegularExpressions;

namespace Corvalis.Brambleton.Desktop;

/// <summary>A line of a play script: "tap 300 200"; or, for certain frames, "4 down", "5-140 film merge 6" or "+5 up".</summary>
/// <param name="Number">Its place in the script, from 1.</param>
/// <param name="Text">All of it but the remark.</param>
sealed partial record PlayLine(int Number, string Text)
{
    /// <summary>Whether it happens at a certain frame, and not when the line before is done.</summary>
    public bool HasFrame { get; private init; }

    /// <summary>Whether its frames count from when the line before is done.</summary>
    public bool CountsFromNow { get; private init; }

    public int First { get; private init; }

    public int Last { get; private init; }

    public string Name { get; private init; } = "";

    /// <summary>Whatever follows the name.</summary>
    public string Rest { get; private init; } = "";

    string[] Words => Rest.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <returns>Null when there is nothing on it but a remark.</returns>
    public static PlayLine? Read(int number, string line)
    {
        var found = Parts().Match(line);
        if (found.Groups["name"].Value is not { Length: > 0 } name) return null;

        string first = found.Groups["first"].Value, last = found.Groups["last"].Value;
        return new(number, line[..(found.Index + found.Length)].Trim())
        {
            HasFrame = first != "",
            CountsFromNow = found.Groups["now"].Success,
            First = first == "" ? 0 : int.Parse(first),
            Last = last != "" ? int.Parse(last) : first != "" ? int.Parse(first) : 0,
            Name = name,
            Rest = found.Groups["rest"].Value,
        };
    }

    public PlayLine Later(int frames) => this with { First = First + frames, Last = Last + frames };

    public string Word(int index) => index < Words.Length ? Words[index] : throw new PlayMistake($"'{Name}' needs more words after it.");

    public float Value(int index) => float.TryParse(Word(index), NumberStyles.Float, CultureInfo.InvariantCulture, out float number)
        ? number
        : throw new PlayMistake($"'{Word(index)}' is no number.");

    /// <summary>Seconds, as frames.</summary>
    public int Frames(int index) => (int)MathF.Ceiling(Value(index) * Clock.Rate);

    public Key Key(int index) => Enum.TryParse<Key>(Word(index), ignoreCase: true, out var key)
        ? key
        : throw new PlayMistake($"There is no key '{Word(index)}'.");

    public (int X, int Y) Cell(int index) => ((int)Value(index), (int)Value(index + 1));

    public Vector2 Point(int index) => new(Value(index), Value(index + 1));

    /// <summary>A # begins a remark, but only after a blank: texts may hold one.</summary>
    [GeneratedRegex(@"^\s*((?<now>\+)?(?<first>\d{1,9})(-(?<last>\d{1,9}))?\s+)?(?<name>[^\s#]\S*)?\s*(?<rest>.*?)(?=\s*$|\s+#)")]
    private static partial Regex Parts();
}
