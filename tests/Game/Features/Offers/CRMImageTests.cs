/*
 * Tests how offer pictures are decoded, kept on disk and asked for again. Begin points the file
 * handler at a temporary folder and puts a counting Server in place of the web, so it has to run
 * before Fetch. Fetch then reports how many pictures arrived, while Asked tells how many requests
 * that took.
 */
using SkiaSharp;

namespace Corvalis.Brambleton.Tests;

public sealed class CRMImageTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>Whatever a server calls a picture: only one that a panel has room for is shown and kept.</summary>
    [Theory]
    [InlineData(64, 32, SKEncodedImageFormat.Png, 1, true)]
    [InlineData(64, 32, SKEncodedImageFormat.Jpeg, 1, true)]
    [InlineData(64, 32, SKEncodedImageFormat.Webp, 1, false)]
    [InlineData(2049, 8, SKEncodedImageFormat.Png, 1, false)]
    [InlineData(64, 32, SKEncodedImageFormat.Png, .5, false)]
    [InlineData(64, 32, SKEncodedImageFormat.Png, 0, false)]
    public void OnlyWholePicturesOfAFairSizeAreShown(int width, int height, SKEncodedImageFormat format, double whole, bool isShown)
    {
        var picture = Paint(width, height, format);
        // Cuts the encoded bytes, not the image: .5 leaves a file that breaks off halfway, and 0
        // an empty array. Both must give null.
        using var shown = CRMImageDownloader.Decode(picture[..(int)(picture.Length * whole)]);
        Assert.Equal(isShown, shown is not null);
    }

    /// <summary>It is fetched once and then lies on the disk, until nobody has wanted it for four days. A damaged file is fetched anew.</summary>
    [Theory]
    [InlineData(95, false, 1)]
    [InlineData(97, false, 2)]
    [InlineData(1, true, 2)]
    public void APictureIsKeptAsLongAsItIsWanted(int hours, bool isDamaged, int requests)
    {
        using var game = new HeadlessGame("...", isHome: true);
        var server = Begin(Paint(64, 32, SKEncodedImageFormat.Png));
        Assert.Equal(1, Fetch(game));
        // Four days are 96 hours, so after 95 the file still serves and after 97 a second request
        // is needed.
        Clock.Set(new(Clock.UtcDate.AddHours(hours), TimeSpan.Zero));
        string file = Directory.GetFiles(_folder.Path, "*.png", SearchOption.AllDirectories).Single();
        // The name is what follows the last slash, with each backslash turned into an underscore.
        // The two dots thus stay part of a file name and can't lead out of the folder.
        Assert.Equal("_.._spring.png", Path.GetFileName(file));
        if (isDamaged) File.WriteAllText(file, "no picture");
        // Fetch stands first in the tuple because it is evaluated first; Asked then includes its
        // request.
        Assert.Equal((1, requests), (Fetch(game), server.Asked));
    }

    /// <summary>A server that gives none is asked four times, and then left in peace.</summary>
    [Fact]
    public void WhoHasNoPictureIsAskedFourTimes()
    {
        using var game = new HeadlessGame("...", isHome: true);
        var server = Begin(null);
        Assert.Equal(0, Fetch(game));
        // Leaves plenty of time for further attempts, so the count shows that they end at four and
        // not merely that four were made.
        game.Step(40 * Clock.Rate);
        Assert.Equal(4, server.Asked);
    }

    Server Begin(byte[]? answer)
    {
        QVFileHandler.PersistentPath = _folder.Path;
        var server = new Server(answer);
        OrrinHttpHelper.Home = server;
        return server;
    }

    static int Fetch(HeadlessGame game)
    {
        int pictures = 0;
        // A new downloader each time, so that the second fetch doesn't lean on what the first
        // instance holds.
        new CRMImageDownloader(QVServices.GetDB()).GetImage(@"/offers/\..\spring.png", _ => pictures++);
        game.Step(10);
        return pictures;
    }

    static byte[] Paint(int width, int height, SKEncodedImageFormat format)
    {
        using var bitmap = new SKBitmap(width, height);
        bitmap.Erase(SKColors.Orange);
        using var data = bitmap.Encode(format, 90);
        // Copies the bytes out before the encoded data is disposed.
        return data.ToArray();
    }

    sealed class Server(byte[]? answer) : IWebTransport
    {
        public int Asked { get; private set; }

        public Task<byte[]?> Send(WebRequest request)
        {
            // Other requests of the game get no answer and aren't counted, or Asked would be too
            // high.
            if (!request.Url.StartsWith("/offers", StringComparison.Ordinal)) return Task.FromResult<byte[]?>(null);
            Asked++;
            return Task.FromResult(answer);
        }
    }
}
