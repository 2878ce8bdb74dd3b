namespace Corvalis.Brambleton.Content;

/// <summary>A finished picture, and what of it can be seen and so be touched.</summary>
/// <param name="Box">What it fills of its image.</param>
/// <param name="Foot">The point of the image that stands on the middle of a cell.</param>
/// <param name="Size">How large it was painted, if it is a part of others.</param>
sealed record PaintedPicture(string Name, SKImage Image, SKRectI Box, SKPoint Foot, string Slices, float Size = 1)
{
    public static PaintedPicture Of(string name, SKImage image, SKPoint foot, float size = 1)
    {
        using var bitmap = SKBitmap.FromImage(image);
        var box = Bounds.Of(bitmap, alpha: 0);
        return new(name, image, box, foot, Slice(bitmap, box, foot), size);
    }

    /// <summary>Puts a picture together as the game will, to see how much room it takes.</summary>
    public static PaintedPicture Assemble(string name, IEnumerable<PicturePart> parts, Func<string, PaintedPicture> find)
    {
        const int Side = 384, Below = 60;
        var foot = new SKPoint(Side / 2, Side - Below);
        using var surface = SKSurface.Create(new SKImageInfo(Side, Side));
        surface.Canvas.Translate(foot);
        foreach (var part in parts) find(part.Key).Draw(surface.Canvas, part);
        return Of(name, surface.Snapshot(), foot);
    }

    void Draw(SKCanvas canvas, PicturePart part)
    {
        float scale = part.Size / Size;
        canvas.Save();
        canvas.Translate(part.Place);
        canvas.RotateDegrees(part.Turn);
        canvas.Scale(part.IsMirrored ? -scale : scale, scale);
        canvas.DrawImage(Image, -Foot.X, -Foot.Y, Graphics.Smooth);
        canvas.Restore();
    }

    static string Slice(SKBitmap bitmap, SKRectI box, SKPoint foot)
    {
        const int Slices = 16, Solid = 100;
        var pixels = bitmap.Pixels;
        return string.Join(',', Enumerable.Range(0, Slices).Select(slice =>
        {
            int top = box.Top + box.Height * slice / Slices, bottom = box.Top + box.Height * (slice + 1) / Slices;
            int[] solid = [.. Enumerable.Range(0, box.Width).Where(x =>
                Enumerable.Range(top, bottom - top).Any(y => pixels[y * bitmap.Width + box.Left + x].Alpha > Solid))];
            var (left, right) = LeaveOutStars(solid, foot.X - box.Left);
            return $"{left}-{right}";
        }));
    }

    /// <summary>The stars of a high rank stand far beside it, over its neighbours, which are touched there.</summary>
    /// <param name="solid">The columns that are filled, from left to right.</param>
    static (int Left, int Right) LeaveOutStars(int[] solid, float middle)
    {
        const int Gap = 8, WidestStar = 44, NearestStar = 70;
        List<(int Left, int Right)> parts = [];
        foreach (int x in solid)
        {
            if (parts.Count > 0 && x - parts[^1].Right < Gap) parts[^1] = parts[^1] with { Right = x + 1 };
            else parts.Add((x, x + 1));
        }
        parts.RemoveAll(part => part.Right - part.Left < WidestStar && MathF.Abs((part.Left + part.Right) / 2f - middle) > NearestStar);
        return parts.Count == 0 ? default : (parts[0].Left, parts[^1].Right);
    }
}
