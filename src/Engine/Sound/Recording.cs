using System.Buffers.Binary;

namespace Corvalis.Brambleton.Engine;

/// <summary>One take of a sound, from a WAV file of 16 bits, packed or plain.</summary>
public sealed class Recording
{
    short[]? _samples;

    /// <summary>The file that is still to be unpacked.</summary>
    string? _packed;

    public Recording(ReadOnlySpan<byte> file) : this(file, isWhole: true)
    {
    }

    Recording(ReadOnlySpan<byte> file, bool isWhole)
    {
        if (file.Length < PackedSound.HeaderLength || !file.StartsWith("RIFF"u8)) throw new FormatException("That is no sound.");
        Channels = BinaryPrimitives.ReadInt16LittleEndian(file[22..]);
        Rate = BinaryPrimitives.ReadInt32LittleEndian(file[24..]);
        Length = BinaryPrimitives.ReadInt32LittleEndian(file[40..]) / sizeof(short) / Channels;
        if (isWhole) _samples = PackedSound.Unpack(file);
    }

    /// <summary>It is unpacked in the background as soon as somebody listens, and waits until it is there: some milliseconds, or some tenths for music.</summary>
    /// <exception cref="FormatException">The file is no sound.</exception>
    public static Recording Open(string path)
    {
        byte[] header = new byte[PackedSound.HeaderLength];
        using (var file = File.OpenRead(path)) file.ReadAtLeast(header, header.Length, throwOnEndOfStream: false);
        return new Recording(header, isWhole: false) { _packed = path };
    }

    public int Channels { get; }

    public int Rate { get; }

    public int Length { get; }

    public float Seconds => (float)Length / Rate;

    /// <summary>Asked by whoever wants to hear it now.</summary>
    internal bool IsThere()
    {
        if (Interlocked.Exchange(ref _packed, null) is { } path) Task.Run(() => _samples = PackedSound.Unpack(File.ReadAllBytes(path)));
        return _samples is not null;
    }

    /// <summary>What the left or right ear hears at a moment between two samples.</summary>
    internal float At(double position, int side)
    {
        int now = (int)position, next = now + 1 < Length ? now + 1 : 0;
        side = Math.Min(side, Channels - 1);
        return float.Lerp(_samples![now * Channels + side], _samples[next * Channels + side], (float)(position - now)) / short.MaxValue;
    }
}
