using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Corvalis.Brambleton.Engine;

/// <summary>One take of a sound, read from a WAV file of 16 bits.</summary>
public sealed class Recording
{
    const int HeaderLength = 44;

    /// <summary>Larger files are music. Reading one would take longer than a frame.</summary>
    const int MostAtOnce = 1 << 20;

    short[]? _samples;

    public Recording(ReadOnlySpan<byte> file) : this(file, file.Length) => _samples = SamplesOf(file);

    Recording(ReadOnlySpan<byte> header, long fileLength)
    {
        if (header.Length < HeaderLength || !header.StartsWith("RIFF"u8)) throw new FormatException("That is no sound.");
        Channels = BinaryPrimitives.ReadInt16LittleEndian(header[22..]);
        Rate = BinaryPrimitives.ReadInt32LittleEndian(header[24..]);
        Length = (int)((fileLength - HeaderLength) / sizeof(short) / Channels);
    }

    /// <summary>Music is read in the background, and waits until it is there.</summary>
    /// <exception cref="FormatException">The file is no sound.</exception>
    public static Recording Open(string path)
    {
        long length = new FileInfo(path).Length;
        if (length <= MostAtOnce) return new(File.ReadAllBytes(path));
        Span<byte> header = stackalloc byte[HeaderLength];
        using (var file = File.OpenRead(path)) file.ReadExactly(header);
        var music = new Recording(header, length);
        Task.Run(() => music._samples = SamplesOf(File.ReadAllBytes(path)));
        return music;
    }

    public int Channels { get; }

    public int Rate { get; }

    public int Length { get; }

    internal bool IsThere => _samples is not null;

    public float Seconds => (float)Length / Rate;

    /// <summary>What the left or right ear hears at a moment between two samples.</summary>
    internal float At(double position, int side)
    {
        int now = (int)position, next = now + 1 < Length ? now + 1 : 0;
        side = Math.Min(side, Channels - 1);
        return float.Lerp(_samples![now * Channels + side], _samples[next * Channels + side], (float)(position - now)) / short.MaxValue;
    }

    static short[] SamplesOf(ReadOnlySpan<byte> file) => MemoryMarshal.Cast<byte, short>(file[HeaderLength..]).ToArray();
}
