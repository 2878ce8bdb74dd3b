namespace Corvalis.Brambleton.Content;

/// <summary>How a draft becomes a finished picture.</summary>
/// <param name="Box">What the layers fill in the draft.</param>
/// <param name="Sunken">How far they stand below the picture's point, on the ground that it has.</param>
public readonly record struct PictureFrame(SKRectI Box, float Scale, float Sunken)
{
    /// <summary>Where a layer's own point comes to lie, in pixels from the picture's point, y down.</summary>
    public SKPoint PlaceOf(PictureLayer layer) => new(
        (PicturePainter.DraftFoot.X + layer.X * PicturePainter.PixelsPerPercent - Box.MidX) * Scale,
        Sunken + (PicturePainter.DraftFoot.Y - layer.Y * PicturePainter.PixelsPerPercent - Box.Bottom) * Scale);
}
