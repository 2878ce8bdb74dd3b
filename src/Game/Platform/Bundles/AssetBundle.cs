/*
 * Keeps a zip archive open in memory until Dispose, and unpacks single entries by their full
 * names.
 */
using System.IO.Compression;

namespace Corvalis.Module.Services.AssetBundles;

/// <summary>Files of the game in one archive.</summary>
public sealed class AssetBundle(string name, byte[] archive) : IDisposable
{
    /// <summary>
    /// Throws InvalidDataException for bytes that aren't a zip archive; AssetBundleDownloader turns
    /// that into null.
    /// </summary>
    readonly ZipArchive _archive = new(new MemoryStream(archive));

    public string Name => name;

    /// <returns>Null if it isn't there.</returns>
    public byte[]? Read(string asset)
    {
        if (_archive.GetEntry(asset) is not { } entry) return null;
        using var stream = entry.Open();
        byte[] content = new byte[entry.Length];
        // A single Read may return less than was asked for, which would leave the array's end
        // empty.
        stream.ReadExactly(content);
        return content;
    }

    public void Dispose() => _archive.Dispose();
}
