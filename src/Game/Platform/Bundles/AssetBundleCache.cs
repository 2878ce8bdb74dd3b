using Corvalis.Brambleton;

namespace Corvalis.Module.Services.AssetBundles;

/// <summary>What was fetched once lies on the disk, as long as the catalogue names it. Files are called by their checksums, since a server's names could lead anywhere.</summary>
static class AssetBundleCache
{
    static string Folder => Path.Combine(QVFileHandler.Downloads, "Bundles");

    /// <summary>All that lies there; other things may, too.</summary>
    public static IEnumerable<string> Files =>
        QVFileHandler.ExistsFolder(Folder) ? Directory.GetFiles(Folder).Where(static file => Path.GetFileName(file) is { Length: 8 } name && name.All(char.IsAsciiHexDigitLower)) : [];

    public static bool Has(AssetMapBundle bundle) => QVFileHandler.PersistentPath != "" && QVFileHandler.Exists(PathOf(bundle));

    public static byte[]? Read(AssetMapBundle bundle) => Has(bundle) ? QVFileHandler.Read(PathOf(bundle)) : null;

    public static void Keep(AssetMapBundle bundle, byte[] archive)
    {
        if (QVFileHandler.PersistentPath == "") return;
        QVFileHandler.CreateFolder(Folder);
        QVFileHandler.Write(PathOf(bundle), archive);
    }

    /// <summary>Older versions make room.</summary>
    public static void KeepOnly(IEnumerable<AssetMapBundle> bundles)
    {
        if (QVFileHandler.PersistentPath == "") return;
        foreach (string file in Files.Except(bundles.Select(PathOf))) QVFileHandler.Delete(file);
    }

    static string PathOf(AssetMapBundle bundle) => Path.Combine(Folder, $"{bundle.crc:x8}");
}
