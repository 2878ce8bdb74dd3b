using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Corvalis.Brambleton;

/// <remarks>Saves that travel between players are packed.</remarks>
public static partial class QVSaveLoad
{
    /// <summary>A hundred times the largest home. Whoever sends more wants to fill the memory.</summary>
    const int MostBytes = 1 << 27;

    /// <summary>Packed data end with the size of what they hold. The stream doesn't look at it.</summary>
    const int LengthOfSize = 4;

    public static bool IsGZipped(ReadOnlySpan<byte> bytes) => bytes is [0x1F, 0x8B, ..];

    /// <returns>The packed text, in base64.</returns>
    public static string Compress(string text)
    {
        using var packed = new MemoryStream();
        using (var stream = new GZipStream(packed, CompressionLevel.Fastest, leaveOpen: true)) stream.Write(Encoding.UTF8.GetBytes(text));
        return Convert.ToBase64String(packed.GetBuffer(), 0, (int)packed.Length);
    }

    /// <returns>The text; null if that can't be read.</returns>
    public static string? Decompress(byte[] bytes)
    {
        try
        {
            using var packed = new GZipStream(new MemoryStream(bytes), CompressionMode.Decompress);
            using var text = new MemoryStream();
            var part = new byte[4096];
            while (packed.Read(part) is > 0 and var count)
            {
                if (text.Length + count > MostBytes) throw new InvalidDataException("It is larger than any saved game.");
                text.Write(part, 0, count);
            }
            if (bytes.Length < LengthOfSize || text.Length != BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan(^LengthOfSize)))
                throw new InvalidDataException("It is cut off.");
            return Encoding.UTF8.GetString(text.GetBuffer(), 0, (int)text.Length);
        }
        catch (InvalidDataException e)
        {
            EngineLog.Error($"A packed save can't be read: {e.Message}");
            return null;
        }
    }
}
