using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Corvalis.Brambleton.Engine;

/// <summary>One take of a sound, read from a WAV file of 16 bits.</summary>
public sealed class Recording
{
    const int HeaderLength = 44;

    readonly short[] _samples;

    public Recording(ReadOnlySpan<byte> file)
    {
        if (file.Length < HeaderLength || !file.StartsWith("RIFF"u8)) throw new FormatException("That is no sound.");
        Channels = BinaryPrimitives.ReadInt16LittleEndian(file[22..]);
        Rate = BinaryPrimitives.ReadInt32LittleEndian(file[24..]);
        _samples = MemoryMarshal.Cast<byte, short>(file[HeaderLength..]).ToArray();
    }

    public int Channels { get; }

    public int Rate { get; }

    public int Length => _samples.Length / Channels;

    public float Seconds => (float)Length / Rate;

    /// <summary>What the left or right ear hears at a moment between two samples.</summary>
    internal float At(double position, int side)
    {
        int now = (int)position, next = now + 1 < Length ? now + 1 : 0;
        side = Math.Min(side, Channels - 1);
        return float.Lerp(_samples[now * Channels + side], _samples[next * Channels + side], (float)(position - now)) / short.MaxValue;
    }
}
