namespace Corvalis.Brambleton.Content;

/// <summary>A piece of music whose last notes ring on into its first ones.</summary>
sealed class Song
{
    const double Volume = -30;
    const int Lowest = -14; // F2; small loudspeakers play nothing below
    const int AboveBass = -7; // F3
    static readonly int[] Chord = [0, 4, 7, 9, 11, 14];

    public required string Name;
    public required string Order;
    public required double Eighth;
    public required int InBar;
    readonly Dictionary<char, int[]> _chords = [];
    readonly List<(string Parts, Layer Layer, string[][] Bars)> _players = [];
    readonly Dictionary<(Layer, int, int), float[]> _notes = [];

    public static Song Read(string text)
    {
        var lines = text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        var title = lines[0].Split(' ');
        var song = new Song { Name = title[0], Eighth = 30.0 / int.Parse(title[1]), InBar = int.Parse(title[2]), Order = title[3] };
        foreach (string line in lines.Skip(1))
        {
            var halves = line.Split(" : ");
            var words = line.Split(' ');
            if (halves.Length == 1) song._chords[line[0]] = [.. words.Skip(1).Select(int.Parse)];
            else song._players.Add((words[0], Layer.Read(halves[0][words[0].Length..]), [.. halves[1].Split('|').Select(WordsOf)]));
        }
        return song;
    }

    static string[] WordsOf(string bar) => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public float[][] Render()
    {
        int length = (int)(Order.Sum(part => _chords[part].Length) * InBar * Eighth * Tape.Rate) / 2 * 2;
        float[][] sides = [new float[length], new float[length]];
        foreach (var (parts, layer, bars) in _players)
        {
            var tape = new float[length];
            var dice = new Random(parts.Length * 100 + bars.Length);
            int now = 0;
            foreach (char part in Order)
                for (int i = 0; i < _chords[part].Length; i++, now += InBar)
                    if (parts.Contains(part))
                        Bar(tape, layer, bars[parts.EndsWith('?') ? dice.Next(bars.Length) : i % bars.Length], _chords[part][i] - 1, now, dice);
            double loud = Math.Pow(10, (layer['v', 0] - Loudness.Loudest(tape)) / 20), right = (layer['r', 0] / 100 + 1) * Math.PI / 4;
            Tape.Mix(sides[0], tape, 0, loud * Math.Cos(right));
            Tape.Mix(sides[1], tape, 0, loud * Math.Sin(right));
        }
        for (int i = 0; i < 2; i++)
        {
            int side = i;
            sides[side] = Loudness.Twice(sides[side], tape => { Tape.Room(tape, 0.25, side); Loudness.Center(tape); });
        }
        double gain = Math.Pow(10, (Volume - Loudness.Whole(sides)) / 20);
        foreach (var side in sides)
            for (int i = 0; i < length; i++) side[i] *= (float)gain;
        return sides;
    }

    void Bar(float[] tape, Layer layer, string[] bar, int chord, int now, Random dice)
    {
        for (int i = 0; i < bar.Length; i++)
            foreach (int step in Steps(bar[i], chord))
            {
                int tone = step + 7 * (int)layer['o', 0];
                if (tone < Lowest) tone += 7;
                if (tone >= AboveBass && (tone + 14) % 7 == 3) tone++; // it would bite the sounds of the game, which have only five notes
                var key = (layer, tone, dice.Next(2)); // two ways to play a note are enough
                if (!_notes.TryGetValue(key, out var note)) _notes[key] = note = Instruments.Make(layer, [Scale.Full(tone)], 0, dice);
                int at = (int)(((now + i) * Eighth + dice.NextDouble() * 0.012) * Tape.Rate);
                Tape.Mix(tape, note, at, (0.85 + 0.15 * dice.NextDouble()) * (i == 0 ? 1.1 : 1), true);
            }
    }

    static IEnumerable<int> Steps(string word, int chord) =>
        word == "." ? []
        : char.IsDigit(word[0]) ? [word[0] - '1' + 7 * (word.Count(c => c == '\'') - word.Count(c => c == ','))]
        : word.Select(letter => SpareTheSeventh(chord + Chord[letter - 'a'] - (chord > 3 ? 7 : 0)));

    /// <summary>The seventh note would bite the tune.</summary>
    static int SpareTheSeventh(int step) => step % 7 is 6 or -1 ? step - 1 : step;
}
