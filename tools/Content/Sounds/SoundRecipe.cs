/*
 * Renders one clip for each step and take of a recipe, with dice seeded from name, step and take
 * so that their throws repeat. The layers are played one after another onto one tape, which then
 * gets its room and its volume.
 */
namespace Corvalis.Brambleton.Content;

/// <summary>How a clip is made, and who plays it.</summary>
sealed record SoundRecipe(string Name, int Steps, int Takes, Layer[] Layers, double Volume, double Room, int Shift, string[] Players)
{
    const int Highest = 11; // G6; what would lie above it sounds an octave lower, so that nothing pierces

    public IEnumerable<(string Name, float[] Wave)> Render() =>
        from step in Enumerable.Range(0, Steps)
        from take in Enumerable.Range(0, Takes)
        select (SoundTable.FileOf(Name, step, take), Render(step, take));

    float[] Render(int step, int take)
    {
        var dice = new Random(Name.Sum(c => c) * 1000 + step * 10 + take);
        bool loop = Layers[0].Body == "loop";
        var tape = new float[loop ? (int)(Layers[0]['@', 0] / 1000 * Tape.Rate) : Tape.Rate * 6];
        // In written order, so a filter dulls only the layers before it.
        foreach (var layer in Layers)
            if (layer.Notes.Length > 0 && step + 1 >= layer['?', 0]) Play(layer, tape, step + Shift, dice, loop);
            else if (layer.Body is "asleep" or "waking" or "dozing") Tape.Filter(tape, layer.Body);
        if (loop) return Loudness.Set(Loudness.Twice(tape, wave => { Tape.Room(wave, Room / 100); Loudness.Center(wave); }), Volume);
        Tape.Room(tape, Room / 100);
        Loudness.Center(tape);
        return Loudness.Set(Loudness.Trim(tape), Volume);
    }

    static void Play(Layer layer, float[] tape, int shift, Random dice, bool loop)
    {
        double time = layer['@', 0];
        foreach (var path in layer.Notes)
        {
            // Five steps are an octave here, and the whole path moves so that its glide keeps its
            // shape: a highest note of 9 with shift 3 makes 12, and sounds at 7.
            int down = path.Max() + shift > Highest ? 5 : 0;
            var note = Instruments.Make(layer, [.. path.Select(n => Scale.Hertz(n + shift - down))], shift, dice);
            // Times are in milliseconds, and each note comes up to 6 late.
            int begin = (int)((time + dice.NextDouble() * 6) * Tape.Rate / 1000);
            Tape.Mix(tape, note, begin, layer['v', 100] / 100 * (0.8 + 0.4 * dice.NextDouble()), loop);
            time += layer['/', 0];
        }
    }
}
