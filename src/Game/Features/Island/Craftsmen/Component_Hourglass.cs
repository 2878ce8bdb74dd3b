namespace Corvalis.Brambleton;

/// <summary>Runs beside the time that a job still takes, and is turned again and again.</summary>
public sealed class Component_Hourglass : Component
{
    const float SecondsOfSand = 1.5f, SecondsOfTurn = 1, Width = .62f;

    public static SceneObject Create(SceneObject clock)
    {
        var made = new SceneObject(nameof(Component_Hourglass), clock);
        made.Add<MarkerRenderer>(static it => (it.Size, it.Paint) = (new(Width), static (canvas, box) => canvas.Picture("23f3", box.Inset(4))));
        made.Add<Component_Hourglass>();
        return made;
    }

    protected override void OnCreated() => Tween.Value(SceneObject, "Hourglass", SecondsOfSand + SecondsOfTurn, Turn).Loops = true;

    /// <summary>It takes a swing before it goes over.</summary>
    void Turn(float share) => SceneObject.Rotation = 180 * Ease.InBack(MathF.Max(0, (share * (SecondsOfSand + SecondsOfTurn) - SecondsOfSand) / SecondsOfTurn));
}
