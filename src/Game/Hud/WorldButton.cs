namespace Corvalis.Brambleton;

/// <summary>A round button with a picture that hangs over a thing on the board.</summary>
public sealed class WorldButton : Component, IGameObjectInputListener
{
    public static readonly Vector2 Size = new(.54f);

    MarkerRenderer _face = null!;
    Action _clicked = null!;

    public bool IsEnabled
    {
        get;
        set
        {
            field = value;
            _face.Alpha = value ? 1 : .5f;
        }
    } = true;

    /// <summary>Off while what it hangs on makes way for another.</summary>
    public bool IsShown
    {
        set => _face.IsOn = SceneObject.Get<Collider>()!.IsOn = value;
    }

    /// <param name="place">In units from what it hangs on.</param>
    /// <param name="picture">As in the interface.</param>
    public static WorldButton Create(SceneObject parent, Vector2 place, string picture, Tone tone, Action clicked)
    {
        var made = new SceneObject(nameof(WorldButton), parent) { LocalPosition = new(place, -.1f) };
        made.Add<Collider>(static it => it.Size = Size);
        var face = made.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (Size, (canvas, box) => Paint(canvas, box.Inset(4), picture, tone)));
        return made.Add<WorldButton>(it => (it._face, it._clicked) = (face, clicked));
    }

    public void On_GameObject_Tapped()
    {
        if (IsEnabled && !UIManager.IsPacking) _clicked();
    }

    static void Paint(SKCanvas canvas, SKRect face, string picture, Tone tone)
    {
        canvas.Candy(face, face.Width / 2, tone);
        canvas.Picture(picture, face.Inset(face.Width * .2f), shadow: 2);
    }
}
