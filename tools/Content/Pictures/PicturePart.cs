using System.Globalization;

namespace Corvalis.Brambleton.Content;

/// <summary>A part of a picture that is put together only when it is drawn. What several pictures have lies in the atlas once.</summary>
/// <param name="Key">The same for the same part.</param>
/// <param name="Size">How large it is; the largest with its key is painted, and the others are made smaller.</param>
/// <param name="Place">Pixels from the picture's point, y down.</param>
sealed record PicturePart(string Key, float Size = 1, SKPoint Place = default, float Turn = 0, bool IsMirrored = false)
{
    /// <summary>The largest of a kind is rarely seen from close by.</summary>
    const float Sharpness = .8f;

    /// <summary>What has to be painted for it. An object's whole picture is there already.</summary>
    public Func<PicturePainter, SKImage>? Paint { get; private init; }

    /// <summary>How large that is done.</summary>
    public float PaintedSize { get; private init; } = 1;

    /// <summary>Takes a picture apart. A layer that is named after an object is its finished picture, and all others are worn by it.</summary>
    public static IReadOnlyList<PicturePart> Of(PictureRecipe recipe, PicturePainter painter, ObjectBook objects)
    {
        var wearer = recipe.Layers.Select(layer => objects.Find(layer.Motif)).FirstOrDefault(static it => it is not null);
        var frame = painter.FrameOf(wearer?.Picture ?? recipe);
        var parts = recipe.Layers.Select(layer => layer.Motif == wearer?.Template ? new(layer.Motif) : OfLayer(layer, frame));
        return [.. wearer is null && recipe.HasBackdrop ? parts.Prepend(OfBackdrop(recipe)) : parts];
    }

    /// <summary>As the game reads it.</summary>
    public string Write(PaintedPicture painted)
    {
        float scale = Size / painted.Size;
        return string.Create(CultureInfo.InvariantCulture, $"{painted.Name} {Place.X:0.#} {-Place.Y:0.#} {(IsMirrored ? -scale : scale):0.###} {Turn:0.#}");
    }

    static PicturePart OfLayer(PictureLayer layer, PictureFrame frame)
    {
        float size = layer.Size * frame.Scale;
        return new($"{layer.Motif} {string.Join(' ', layer.Tints)}", size, frame.PlaceOf(layer), layer.Turn, layer.IsMirrored)
        {
            PaintedSize = size * Sharpness,
            Paint = painter => painter.PaintAlone(layer with { Size = size * Sharpness }),
        };
    }

    static PicturePart OfBackdrop(PictureRecipe recipe) => new($"{recipe.Rank} {recipe.Glow} {recipe.Ground}") { Paint = painter => painter.PaintBackdrop(recipe) };
}
