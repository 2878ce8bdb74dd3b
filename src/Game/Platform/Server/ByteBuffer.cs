using System.Buffers.Binary;

namespace Corvalis.Brambleton;

/// <summary>Bytes on their way to the game server, or from there. Numbers begin with their largest part.</summary>
public sealed class ByteBuffer
{
    byte[] buf;
    int readIndex, writeIndex;

    ByteBuffer(byte[] content, int written) => (buf, writeIndex) = (content, written);

    public int ReadableBytes => writeIndex - readIndex;

    public static ByteBuffer Allocate(int capacity) => new(new byte[capacity], 0);

    /// <summary>For somebody else's bytes, which are to be read.</summary>
    public static ByteBuffer Of(byte[] content) => new(content, content.Length);

    public void WriteInt(int value) => BinaryPrimitives.WriteInt32BigEndian(Claim(sizeof(int)), value);

    public void WriteBytes(ReadOnlySpan<byte> bytes) => bytes.CopyTo(Claim(bytes.Length));

    /// <exception cref="ArgumentOutOfRangeException">There are too few left.</exception>
    public int ReadInt() => BinaryPrimitives.ReadInt32BigEndian(ReadBytes(sizeof(int)));

    public ReadOnlySpan<byte> ReadBytes(int length)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)length, (uint)ReadableBytes);
        readIndex += length;
        return buf.AsSpan(readIndex - length, length);
    }

    public byte[] ToArray() => buf[..writeIndex];

    Span<byte> Claim(int length)
    {
        writeIndex += length;
        if (writeIndex > buf.Length) Array.Resize(ref buf, Math.Max(writeIndex, 2 * buf.Length));
        return buf.AsSpan(writeIndex - length, length);
    }
}
