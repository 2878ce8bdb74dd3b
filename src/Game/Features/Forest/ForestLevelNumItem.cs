using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A floor in the strip at the top: the one where the player stands is large, safe ones are golden.</summary>
public sealed class ForestLevelNumItem(int level, bool select, bool lucky) : Widget
{
    float Across => select ? 108 : 76;

    protected override object PaintKey => (typeof(ForestLevelNumItem), level, select, lucky);

    protected override Vector2 Measure(float room) => new(Across);

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        var tone = select ? Green : lucky ? Yellow : Paper;
        canvas.Candy(place, place.Width / 2, tone);
        var words = tone == Paper ? new TextStyle(Lead, Tokens.Ink) : new(select ? Headline : Lead, White, tone.Edge);
        canvas.Write($"{level}", place with { Bottom = place.Bottom - 8 }, words);
    }
}
