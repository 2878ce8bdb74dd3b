namespace Corvalis.Brambleton;

/// <summary>Hurries along what a bar over a thing waits for.</summary>
public sealed class Component_SpeedUpButton : Component, IGameObjectInputListener
{
    public static readonly Vector2 Size = new(.54f);

    Action _clicked = null!;

    /// <summary>1 covers. What can't be seen can't be tapped.</summary>
    public float Alpha
    {
        set
        {
            SceneObject.Get<MarkerRenderer>()!.Alpha = value;
            SceneObject.Get<Collider>()!.IsOn = value > 0;
        }
    }

    /// <param name="place">Beside the middle of the bar, in units.</param>
    public static Component_SpeedUpButton Create(SceneObject bar, float place, Action clicked)
    {
        var made = new SceneObject(nameof(Component_SpeedUpButton), bar) { LocalPosition = new(place, 0, -.1f) };
        made.Add<Collider>(static it => it.Size = Size);
        made.Add<MarkerRenderer>(static it => (it.Size, it.Paint) = (Size, Paint));
        return made.Add<Component_SpeedUpButton>(it => it._clicked = clicked);
    }

    public void On_GameObject_Tapped()
    {
        if (!UIManager.IsPacking) _clicked();
    }

    static void Paint(SKCanvas canvas, SKRect box)
    {
        var face = box.Inset(4);
        canvas.Candy(face, face.Width / 2, Tokens.Violet);
        canvas.Sign(Sign.Next, face.Inset(face.Width * .33f), Tokens.Violet);
    }
}
