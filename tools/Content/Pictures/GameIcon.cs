/*
 * Paints one object on a blue sky as a PNG in five sizes and packs these into the icon files. The
 * public Paint is an iterator: nothing is painted before somebody asks for the first file, and the
 * object's picture is kept until the enumeration ends. ForWindows and ForMac only wrap the
 * finished PNGs in headers, so a change to the drawing reaches all three files.
 */
using System.Buffers.Binary;

namespace Corvalis.Brambleton.Content;

/// <summary>The game's icon, in the form that each system wants: somebody who has just hatched, before the morning sky.</summary>
public static class GameIcon
{
    const string Who = "Dragon_Crimson_1_Root";
    /// <summary>
    /// None may exceed 256, as the .ico has one byte for a side, and 256 and 128 are looked up by
    /// number below.
    /// </summary>
    static readonly int[] Sizes = [256, 128, 48, 32, 16];

    public static IEnumerable<(string Resource, byte[] File)> Paint(AuthoredContent content, PicturePainter painter)
    {
        using var picture = painter.Paint(content.Objects.Find(Who)!.Picture);
        var sizes = Sizes.ToDictionary(static size => size, size => Paint(picture, size));
        yield return ("Icon/brambleton.png", sizes[256]);
        yield return ("Icon/brambleton.ico", ForWindows(sizes));
        yield return ("Icon/brambleton.icns", ForMac(sizes));
    }

    static byte[] Paint(SKImage picture, int size)
    {
        using var bitmap = SKBitmap.FromImage(picture);
        var box = Bounds.Of(bitmap);
        using var surface = SKSurface.Create(new SKImageInfo(size, size));
        var canvas = surface.Canvas;
        // From here on everything is measured in percent of the icon's side.
        canvas.Scale(size / 100f);
        using var sky = new SKPaint { IsAntialias = true };
        SKColor[] colors = [Tints.Rgb(0x8FE3EA), Tints.Rgb(0x4B9ED2)];
        sky.Shader = SKShader.CreateLinearGradient(default, new(0, 100), colors, SKShaderTileMode.Clamp);
        canvas.DrawRoundRect(SKRect.Create(3, 3, 94, 94), 22, 22, sky);
        // The longer side gets 80 of the 100: a box of 200 x 100 has scale 0.4 and fills 80 x 40.
        float scale = 80f / Math.Max(box.Width, box.Height);
        canvas.DrawImage(picture, box, Boxes.Around(50, 50, box.Width * scale, box.Height * scale), Graphics.Smooth);
        using var png = surface.Snapshot().Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    static byte[] ForWindows(Dictionary<int, byte[]> pictures)
    {
        const int Header = 6, Entry = 16;
        using var file = new MemoryStream();
        using var to = new BinaryWriter(file);
        to.Write([0, 0, 1, 0, (byte)pictures.Count, 0]);
        // The first picture lies behind the header and all entries, at 6 + 16 * 5 = 86; the
        // pictures must follow in the entries' order.
        int place = Header + Entry * pictures.Count;
        foreach (var (size, picture) in pictures)
        {
            to.Write([(byte)size, (byte)size, 0, 0, 1, 0, 32, 0]); // 256 is written as 0
            to.Write(picture.Length);
            to.Write(place);
            place += picture.Length;
        }
        foreach (var picture in pictures.Values) to.Write(picture);
        return file.ToArray();
    }

    static byte[] ForMac(Dictionary<int, byte[]> pictures)
    {
        byte[] body = [.. Part("ic07", pictures[128]), .. Part("ic08", pictures[256])];
        return Part("icns", body);
    }

    static byte[] Part(string name, byte[] content)
    {
        byte[] length = new byte[4];
        // The length also counts the name and itself, 8 bytes together.
        BinaryPrimitives.WriteInt32BigEndian(length, content.Length + 8);
        return [.. name.Select(static letter => (byte)letter), .. length, .. content];
    }
}
