namespace Corvalis.Brambleton;

/// <summary>How much of a pile is left, while nobody works on it.</summary>
public sealed class Component_ObstacleAdd : Component
{
    static readonly Vector2 Box = new(1.1f, .34f);

    int _left;

    /// <param name="left">Of all its steps; 0 for a pile that needs no sign.</param>
    public static void Show(ObstacleObject pile, int all, int left)
    {
        const float Lift = .2f;

        var sign = pile.m_root.Find(nameof(Component_ObstacleAdd));
        if (sign && sign.Get<Component_ObstacleAdd>()!._left == left) return;
        if (sign) sign.Destroy();
        if (left == 0) return;
        var made = new SceneObject(nameof(Component_ObstacleAdd), pile.m_root) { LocalPosition = new(0, pile.TopOverRoot + Lift, -.1f) };
        made.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (Box, (canvas, box) =>
        {
            canvas.Glass(box.Inset(4), box.Height / 2 - 4);
            WorldBubble.PaintSteps(canvas, box.Inset(9), all, left);
        }));
        made.Add<Component_ObstacleAdd>(it => it._left = left);
        made.Scale = Vector2.Zero;
        Tween.Scale(made, "Grow", .15f, Vector2.One);
    }
}
