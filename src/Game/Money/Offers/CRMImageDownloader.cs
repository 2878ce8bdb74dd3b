/*
 * Hands out pictures by URL, looking first in memory, then in the image folder, then on the
 * network. GetImage goes through these steps, and bytes from disk or network must pass Decode
 * before they count as a picture. Each caching or removal notes the time in lastUsages, which is
 * stored at once. The constructor uses those times to delete files that have gone unused too long.
 */
using System.Text.Json;
using Corvalis.Module.SceneAttach;
using Corvalis.Module.Services.Database;

namespace Corvalis.Brambleton;

/// <summary>Fetches the pictures of offers and events. It keeps them beside the saved games, until nobody has wanted them for some days.</summary>
public sealed class CRMImageDownloader
{
    const string PERSISTENCY_KEY__LAST_USAGE = "crm_images_last_usages", IMAGE_FOLDER_PATH = "CRMImages";
    const int MAX_ATTEMPT = 3, IMAGE_COOLDOWN_HOURS = 96, SecondsToAnswer = 15;

    /// <summary>More than any panel has room for.</summary>
    const int MostBytes = 4 << 20, MostPixels = 2048;

    readonly IPersistencyService persistencyService;
    /// <summary>
    /// Keyed by the full URL. The cache owns its pictures: whoever received one must not use it
    /// after RemoveFromCache, which disposes it.
    /// </summary>
    readonly Dictionary<string, SKImage> textureCache = [];
    readonly Dictionary<string, DateTime> lastUsages;

    public CRMImageDownloader(IPersistencyService persistencyService)
    {
        this.persistencyService = persistencyService;
        // The times must be loaded before the deletion, which goes by them.
        lastUsages = LoadLastUsageDictionary();
        DeleteUnusedTextures();
    }

    public enum ImageExtension { UNKNOWN, PNG, JPG }

    /// <summary>What comes after the last slash, as far as a file can be called that.</summary>
    public static string GetImageNameFromURL(string url)
    {
        // Without a slash the whole text is the name, as -1 + 1 is 0. A query stays in it:
        // "shop/pic one.png?v=2" gives "pic_one.png_v_2", whose extension is UNKNOWN, so that
        // picture isn't kept on disk.
        string name = url[(url.LastIndexOf('/') + 1)..];
        return string.Concat(name.Select(static letter => char.IsAsciiLetterOrDigit(letter) || letter is '.' or '-' or '_' ? letter : '_')).TrimStart('.');
    }

    public static IEnumerable<string> Files => QVFileHandler.ExistsFolder(GetImageFolder()) ? Directory.GetFiles(GetImageFolder()) : [];

    public static string GetImageFolder() => Path.Combine(QVFileHandler.Downloads, IMAGE_FOLDER_PATH);

    public static string GetImagePath(string name) => Path.Combine(GetImageFolder(), name);

    public static ImageExtension GetExtensionOfImage(string path) => path[(path.LastIndexOf('.') + 1)..].ToLowerInvariant() switch
    {
        "png" => ImageExtension.PNG,
        "jpg" => ImageExtension.JPG,
        _ => ImageExtension.UNKNOWN,
    };

    /// <param name="success">Gets the picture, perhaps at once. If there is none to be had, it hears nothing.</param>
    public void GetImage(string url, Action<SKImage>? success)
    {
        string path = GetImagePath(GetImageNameFromURL(url));
        if (!textureCache.ContainsKey(url) && LoadImageFromDisk(path) is { } kept) AddToCache(url, kept);
        if (textureCache.TryGetValue(url, out var known))
        {
            success?.Invoke(known);
            return;
        }
        SceneAttachment.AttachCoroutine(DownloadImage(url, (picture, bytes) =>
        {
            // The bytes are stored as they came, not encoded anew, so a later load decodes the
            // same data.
            SaveImageToDisk(path, bytes);
            AddToCache(url, picture);
            // Takes the cached picture rather than its own: if another download of this URL
            // finished first, AddToCache has just disposed this one.
            success?.Invoke(textureCache[url]);
        }));
    }

    public void RemoveFromCache(string url)
    {
        if (!textureCache.Remove(url, out var picture)) return;
        picture.Dispose();
        // Removal from memory counts as a use, so the file's 96 hours begin again here.
        Touch(url);
    }

    /// <summary>A picture from elsewhere may be anything.</summary>
    /// <returns>Null for what is neither PNG nor JPEG, isn't whole, or is too large.</returns>
    public static SKImage? Decode(byte[] bytes)
    {
        if (bytes.Length > MostBytes) return null;
        using var data = SKData.CreateCopy(bytes);
        using var codec = SKCodec.Create(data);
        // The codec knows format and size from the header, so this check comes before memory is
        // taken for pixels. At most that is 2048 × 2048 × 4 bytes, or 16 MiB.
        if (codec is not { EncodedFormat: SKEncodedImageFormat.Png or SKEncodedImageFormat.Jpeg, Info: { Width: > 0 and <= MostPixels, Height: > 0 and <= MostPixels } }) return null;
        using var pixels = new SKBitmap(codec.Info.WithColorType(SKColorType.Rgba8888).WithAlphaType(SKAlphaType.Premul));
        return codec.GetPixels(pixels.Info, pixels.GetPixels()) == SKCodecResult.Success ? SKImage.FromBitmap(pixels) : null;
    }

    /// <summary>A damaged file makes way for a new one.</summary>
    static SKImage? LoadImageFromDisk(string path)
    {
        // A file that can't be read is left alone; only one that was read but not decoded is
        // deleted.
        if (!QVFileHandler.Exists(path) || QVFileHandler.Read(path) is not { } bytes) return null;
        var picture = Decode(bytes);
        if (picture is null) QVFileHandler.Delete(path);
        return picture;
    }

    static void SaveImageToDisk(string path, byte[] bytes)
    {
        // Decode goes by content, this by name: a JPEG called "x.jpeg" is shown and cached, but
        // not written.
        if (QVFileHandler.PersistentPath == "" || GetExtensionOfImage(path) == ImageExtension.UNKNOWN) return;
        QVFileHandler.CreateFolder(GetImageFolder());
        QVFileHandler.Write(path, bytes);
    }

    /// <summary>Of two that were fetched at once, the first one stays.</summary>
    void AddToCache(string url, SKImage picture)
    {
        if (!textureCache.TryAdd(url, picture)) picture.Dispose();
        Touch(url);
    }

    void Touch(string url)
    {
        lastUsages[url] = Clock.UtcDate;
        PersistLastUsageDictionary();
    }

    void PersistLastUsageDictionary() => persistencyService.SetString(PERSISTENCY_KEY__LAST_USAGE, JsonSerializer.Serialize(lastUsages), flush: true);

    Dictionary<string, DateTime> LoadLastUsageDictionary() =>
        QVJson.TryRead<Dictionary<string, DateTime>>(persistencyService.GetString(PERSISTENCY_KEY__LAST_USAGE, "{}")) ?? [];

    void DeleteUnusedTextures()
    {
        // ToArray is needed because the loop removes entries from the dictionary it was drawn
        // from. An age of exactly 96 hours is still kept. The shortened dictionary is stored with
        // the next Touch.
        foreach (string url in lastUsages.Where(static usage => Clock.UtcDate - usage.Value > TimeSpan.FromHours(IMAGE_COOLDOWN_HOURS)).Select(static usage => usage.Key).ToArray())
        {
            QVFileHandler.Delete(GetImagePath(GetImageNameFromURL(url)));
            lastUsages.Remove(url);
        }
    }

    /// <summary>Asks four times, with longer and longer pauses.</summary>
    static IEnumerator<Wait?> DownloadImage(string url, Action<SKImage, byte[]> completed)
    {
        for (int attempt = 1; ; attempt++)
        {
            // Declared inside the loop, so each attempt has its own pair: an answer that comes
            // late sets the variables of its own attempt and isn't taken for the current one.
            bool hasAnswer = false;
            byte[]? answer = null;
            OrrinHttpHelper.Instance.Download(url, bytes => (hasAnswer, answer) = (true, bytes), timeoutSecond: SecondsToAnswer);
            // A deadline of its own lets the coroutine go on even if the callback isn't called.
            double end = Clock.RealTime + SecondsToAnswer;
            yield return Wait.Until(() => hasAnswer || Clock.RealTime > end);
            if (answer is not null && Decode(answer) is { } picture)
            {
                completed(picture, answer);
                yield break;
            }
            EngineLog.Notice($"Cannot download offer image! Reason: {(!hasAnswer ? "Timeout" : answer is null ? "No answer" : "That is no picture.")}");
            if (attempt > MAX_ATTEMPT) yield break;
            // The pauses are 4, 9 and 16 seconds; after the fourth failure the line above ends the
            // coroutine, and completed isn't called.
            yield return Wait.RealSeconds((attempt + 1) * (attempt + 1));
        }
    }
}
