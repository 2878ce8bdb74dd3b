namespace Corvalis.Brambleton;

/// <summary>How much of a pile is left, while nobody works on it.</summary>
public sealed class Component_ObstacleAdd : Component
{
    static readonly Vector2 Box = new(1.1f, .34f);

    /// <param name="height">In units over its foot.</param>
    public static Component_ObstacleAdd Create(SceneObject pile, float height, int all, int left)
    {
        var made = new SceneObject(nameof(Component_ObstacleAdd), pile) { LocalPosition = new(0, height, 0) };
        made.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (Box, (canvas, box) =>
        {
            canvas.Glass(box.Inset(4), box.Height / 2 - 4);
            WorldBubble.PaintSteps(canvas, box.Inset(9), all, left);
        }));
        return made.Add<Component_ObstacleAdd>();
    }
}
