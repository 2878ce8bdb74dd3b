namespace Corvalis.Brambleton;

/// <summary>The stars that a mine has got. The next one fills while it is dug.</summary>
public sealed class Component_MineStar : Component
{
    const int Most = 3;
    static readonly Vector2 Box = new(1.2f, .46f);

    /// <param name="height">In units over its foot.</param>
    /// <param name="filled">Whole stars, and how far the next one is.</param>
    public static Component_MineStar Create(SceneObject mine, float height, float filled)
    {
        var made = new SceneObject(nameof(Component_MineStar), mine) { LocalPosition = new(0, height, 0) };
        made.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (Box, (canvas, box) =>
        {
            float step = (box.Width - box.Height) / (Most - 1);
            for (int i = 0; i < Most; i++)
                UIStarRow.PaintStar(canvas, SKRect.Create(box.Left + i * step, box.Top, box.Height, box.Height).Inset(3), filled - i, 0x6A5590);
        }));
        return made.Add<Component_MineStar>();
    }
}
