/*
 * Writes 16-bit PCM wave files in which the samples of the sides take turns; the sides must be
 * equally long and their samples lie between -1 and 1.
 */
namespace Corvalis.Brambleton.Content;

static class WaveFile
{
    /// <param name="every">2 keeps every second sample only.</param>
    public static byte[] Of(int every, params float[][] sides)
    {
        int rate = Tape.Rate / every, frame = sides.Length * sizeof(short), bytes = sides[0].Length / every * frame;
        using var file = new MemoryStream();
        using var to = new BinaryWriter(file);
        to.Write("RIFF"u8);
        // The size of everything after this field: 36 bytes of header and the samples.
        to.Write(36 + bytes);
        to.Write("WAVEfmt "u8);
        to.Write(16);
        to.Write((short)1);
        to.Write((short)sides.Length);
        to.Write(rate);
        to.Write(rate * frame);
        to.Write((short)frame);
        to.Write((short)16);
        to.Write("data"u8);
        to.Write(bytes);
        // Leaves out an incomplete last step, as the count in bytes does.
        for (int i = 0; i + every <= sides[0].Length; i += every)
            foreach (var side in sides) to.Write((short)Math.Round(side[i] * short.MaxValue));
        return file.ToArray();
    }
}
