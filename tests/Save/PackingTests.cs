/*
 * Packs a text of 5000 numbers with gzip, cuts or damages the bytes, and checks that QVSaveLoad
 * gives back the whole text, or null and a logged error.
 */
using System.IO.Compression;
using System.Text;

namespace Corvalis.Brambleton.Tests;

public class PackingTests
{
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(0, 12, false)] // cut off
    [InlineData(12, 0, false)] // damaged
    public void APackedSaveIsReadOrRefused(int damageAt, int length, bool isGood)
    {
        using var errors = new LoggedErrors();
        string text = string.Join(' ', Enumerable.Range(0, 5000));
        var packed = new MemoryStream();
        using (var zip = new GZipStream(packed, CompressionMode.Compress, leaveOpen: true)) zip.Write(Encoding.UTF8.GetBytes(text));
        var bytes = packed.ToArray()[..(length == 0 ? (int)packed.Length : length)];
        // Both kinds of harm begin after the ten-byte gzip header, so IsGZipped still says yes and
        // Decompress has to refuse.
        if (damageAt > 0) bytes.AsSpan(damageAt, 40).Fill(0xFF);

        Assert.True(QVSaveLoad.IsGZipped(bytes));
        Assert.Equal(isGood ? text : null, QVSaveLoad.Decompress(bytes));
        Assert.Equal(isGood, errors.Count == 0);
    }
}
