using System.Buffers.Binary;
using System.Runtime.InteropServices;
using Concentus;
using Concentus.Enums;

namespace Corvalis.Brambleton.Engine;

/// <summary>
/// Makes WAV files of 16 bits a tenth as large: Opus leaves out what nobody hears. The header stays as it was, but for its format.
/// </summary>
public static class PackedSound
{
    public const int HeaderLength = 44;

    const short Format = 0x704F;
    const int FramesAhead = 4; // Opus takes a moment to swing in, so it begins with the recording's end. That is why loops have no seam.
    const int BitsOfSide = 32_000, BitsOfEffect = 80_000; // a second

    public static byte[] Pack(ReadOnlySpan<byte> file)
    {
        var (channels, frame, late) = Read(file);
        var samples = MemoryMarshal.Cast<byte, short>(file[HeaderLength..]);
        OpusCodecFactory.AttemptToUseNativeLibrary = false; // every machine makes the same files
        using var encoder = OpusCodecFactory.CreateEncoder(frame * 50, channels, OpusApplication.OPUS_APPLICATION_AUDIO);
        encoder.Bitrate = channels == 1 ? BitsOfEffect : BitsOfSide * channels;
        using var packed = new MemoryStream();
        packed.Write(file[..HeaderLength]);
        short[] piece = new short[frame * channels];
        byte[] packet = new byte[1500];
        for (int at = -FramesAhead * piece.Length; at < samples.Length + piece.Length + late; at += piece.Length)
        {
            for (int i = 0; i < piece.Length; i++) piece[i] = samples[(int)((at + i + 1000L * samples.Length) % samples.Length)];
            int length = encoder.Encode(piece, frame, packet, packet.Length);
            packed.Write([(byte)length, (byte)(length >> 8)]);
            packed.Write(packet, 0, length);
        }
        byte[] result = packed.ToArray();
        BinaryPrimitives.WriteInt16LittleEndian(result.AsSpan(20), Format);
        return result;
    }

    /// <summary>Takes plain files, too.</summary>
    public static short[] Unpack(ReadOnlySpan<byte> file)
    {
        var rest = file[HeaderLength..];
        if (BinaryPrimitives.ReadInt16LittleEndian(file[20..]) != Format) return MemoryMarshal.Cast<byte, short>(rest).ToArray();

        var (channels, frame, late) = Read(file);
        short[] samples = new short[BinaryPrimitives.ReadInt32LittleEndian(file[40..]) / sizeof(short)], piece = new short[frame * channels];
        OpusCodecFactory.AttemptToUseNativeLibrary = false;
        using var decoder = OpusCodecFactory.CreateDecoder(frame * 50, channels);
        for (int at = -FramesAhead * piece.Length - late; !rest.IsEmpty; at += piece.Length)
        {
            int length = BinaryPrimitives.ReadUInt16LittleEndian(rest);
            decoder.Decode(rest.Slice(2, length), piece, frame);
            rest = rest[(2 + length)..];
            for (int i = Math.Max(0, -at); i < piece.Length; i++)
                if (at + i < samples.Length) samples[at + i] = piece[i];
                else Join(samples, at + i - samples.Length, piece[i], piece.Length);
        }
        return samples;
    }

    /// <summary>What follows the end is the beginning once more: the two glide into each other.</summary>
    static void Join(short[] samples, int at, short again, int length)
    {
        if (at < Math.Min(length, samples.Length)) samples[at] = (short)float.Lerp(again, samples[at], at / (float)length);
    }

    /// <returns>How many sides there are, the length of a packet, and how late Opus is. It counts on 24 or 48 kHz; ours are a little slower, which it needn't know.</returns>
    static (int Channels, int Frame, int Late) Read(ReadOnlySpan<byte> header)
    {
        int channels = BinaryPrimitives.ReadInt16LittleEndian(header[22..]), frame = BinaryPrimitives.ReadInt32LittleEndian(header[24..]) > 24000 ? 960 : 480;
        return (channels, frame, frame * 13 / 40 * channels);
    }
}
