/*
 * Reads pieces of music from text and renders each as the two sides of a seamless loop. Read takes
 * a title line, then fills in the chords of each part and the players; variations and storeys are
 * copies made with "with", which share one dictionary and one list, so lines read after a copy was
 * made still reach it. Render walks through the order of parts for each player on a tape of its
 * own, lets Bar place the notes there, then mixes the tapes, adds the room and sets the loudness.
 * Steps turns written words into steps of the seven-note scale.
 */
namespace Corvalis.Brambleton.Content;

/// <summary>A piece of music whose last notes ring on into its first ones.</summary>
sealed record Song
{
    const double Volume = -30;
    const int Lowest = -14; // F2; small loudspeakers play nothing below
    const int AboveBass = -7; // F3
    /// <summary>
    /// Steps above a chord's root for the letters a to f: root, fifth, octave, then the third,
    /// fifth and root above that octave.
    /// </summary>
    static readonly int[] Chord = [0, 4, 7, 9, 11, 14];

    public required string Name { get; init; }

    /// <summary>The levels where it plays.</summary>
    public string[] Places { get; private init; } = [];

    string _order = "", _lead = "", _mode = "123456";
    double _eighth;
    int _inBar, _storey = 1;
    readonly Dictionary<char, int[]> _chords = [];
    readonly List<(string Parts, Layer Layer, string[][] Bars)> _players = [];

    /// <summary>A piece, or all its variations or storeys.</summary>
    public static List<Song> Read(string text)
    {
        var lines = text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        var title = lines[0].Split(' ');
        var song = new Song { Name = title[0], _eighth = EighthAt(title[1]), _inBar = int.Parse(title[2]), _order = title[3] };
        List<Song> all = title.Length == 4 ? [song] : [.. Enumerable.Range(1, int.Parse(title[4])).Select(i => song with { Name = $"{song.Name}-{i}", _storey = i })];
        foreach (string line in lines.Skip(1))
        {
            var halves = line.Split(" : ");
            var words = line.Split(' ');
            if (words[0] == "=") all[^1] = all[^1] with { Places = words[1..] };
            else if (words[0] == "~") all.Add(song with { Name = words[1], _eighth = EighthAt(words[2]), _lead = words[3], _mode = words[4] });
            else if (halves.Length == 1) song._chords[line[0]] = [.. words.Skip(1).Select(int.Parse)];
            else song._players.Add((words[0], Layer.Read(halves[0][words[0].Length..]), song.BarsOf(halves[1])));
        }
        // The bare piece goes once it has variations, but stays if a line with = gave it places,
        // for then it no longer equals song.
        if (all.Count > 1 && all[0] == song) all.RemoveAt(0);
        return all;
    }

    static double EighthAt(string tempo) => 30.0 / int.Parse(tempo);

    /// <summary>A part's name stands for its tune.</summary>
    string[][] BarsOf(string text) =>
        text.Length == 1 && char.IsLetter(text[0]) ? _players.Find(player => player.Parts == text).Bars
        : [.. text.Split('|').Select(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries))];

    public float[][] Render()
    {
        // Made even, so that keeping every second sample leaves the same spacing where the end
        // meets the beginning.
        int length = (int)(_order.Sum(part => _chords[part].Length) * _inBar * _eighth * Tape.Rate) / 2 * 2;
        float[][] sides = [new float[length], new float[length]];
        foreach (var (parts, player, bars) in _players.Where(player => player.Layer['?', 1] <= _storey))
        {
            var layer = player.Body == "lead" ? player with { Body = _lead } : player;
            Dictionary<(int, int), float[]> notes = [];
            var tape = new float[length];
            var dice = new Random(parts.Length * 100 + bars.Length);
            // Counts eighths through the whole piece, and moves on in parts where the player
            // rests, too.
            int now = 0;
            foreach (char part in _order)
                for (int i = 0; i < _chords[part].Length; i++, now += _inBar)
                    if (parts.Contains(part))
                        Bar(tape, layer, notes, bars[parts.EndsWith('?') ? dice.Next(bars.Length) : i % bars.Length], _mode[_chords[part][i] - 1] - '1', now, dice);
            // Loudness first, then place: r = 0 gives both sides 0.71 of it, r = 100 gives all to
            // the second side, and the power stays the same.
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

    void Bar(float[] tape, Layer layer, Dictionary<(int, int), float[]> notes, string[] bar, int chord, int now, Random dice)
    {
        for (int i = 0; i < bar.Length; i++)
            foreach (int step in Steps(bar[i], chord))
            {
                int tone = step + 7 * (int)layer['o', 0];
                if (tone < Lowest) tone += 7;
                // Remainder 3 is the fourth note of the scale, and adding 14 keeps it from turning
                // negative: -4 gives 10 % 7 = 3 and becomes -3.
                if (tone >= AboveBass && (tone + 14) % 7 == 3) tone++; // it would bite the sounds of the game, which have only five notes
                var key = (tone, dice.Next(2)); // two ways to play a note are enough
                if (!notes.TryGetValue(key, out var note)) notes[key] = note = Instruments.Make(layer, [Scale.Full(tone)], 0, dice);
                int at = (int)(((now + i) * _eighth + dice.NextDouble() * 0.012) * Tape.Rate);
                Tape.Mix(tape, note, at, (0.85 + 0.15 * dice.NextDouble()) * (i == 0 ? 1.1 : 1), true);
            }
    }

    /// <summary>
    /// Digits are fixed notes, letters follow the chord: 3' is 2 + 7 = 9, and b on the fifth chord
    /// (4) is 4 + 4 - 7 = 1.
    /// </summary>
    static IEnumerable<int> Steps(string word, int chord) =>
        word == "." ? []
        : char.IsDigit(word[0]) ? [word[0] - '1' + 7 * (word.Count(c => c == '\'') - word.Count(c => c == ','))]
        : word.Select(letter => SpareTheSeventh(chord + Chord[letter - 'a'] - (chord > 3 ? 7 : 0)));

    /// <summary>The seventh note would bite the tune.</summary>
    static int SpareTheSeventh(int step) => step % 7 is 6 or -1 ? step - 1 : step;
}
