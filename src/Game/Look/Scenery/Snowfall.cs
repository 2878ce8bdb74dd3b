namespace Corvalis.Brambleton;

/// <summary>Snow that falls between the player and the land: it comes with him, stops after a while, and begins again later.</summary>
sealed class Snowfall : Renderer
{
    public const string Path = "SceneHome_Snowfall";

    const int Flakes = 48;
    const float SecondsFromOneToTheNext = 300;

    /// <summary>The flakes are the same in each such box of the air, in units.</summary>
    static readonly Vector2 Box = new(17, 11);

    readonly double _beginning = Clock.Time;

    public static void Define() => Templates.Define(Path, static () =>
    {
        var made = new SceneObject(nameof(Snowfall));
        made.Add<Snowfall>(static it => it.Layer = BoardLayer.Air);
        return made;
    });

    protected override void Draw(SKCanvas canvas, SpriteBatch batch, Camera camera)
    {
        float time = (float)Math.IEEERemainder(Clock.Time - _beginning, SecondsFromOneToTheNext); // small also after days: it jumps back while nothing falls
        float thickness = .5f + .9f * MathF.Cos(time / SecondsFromOneToTheNext * MathF.Tau);
        var view = camera.View;
        for (int i = 0; i < Flakes && i < thickness * Flakes; i++) Draw(batch, view, camera.SceneObject.Position.AsVector2(), i, time);
    }

    /// <summary>The nearer it is, the larger and faster, and the more it moves when the player looks around.</summary>
    static void Draw(SpriteBatch batch, in Matrix3x2 view, Vector2 eye, int flake, float time)
    {
        float near = Grain.Hash(flake, 0, 90), start = Grain.Hash(flake, 0, 91), sway = .25f * Curves.Wave(time * (.1f + .1f * near) + start);
        var place = new Vector2(start * Box.X + sway + .15f * time, Grain.Hash(flake, 0, 92) * Box.Y - (.45f + .5f * near) * time) - eye * .4f * near;
        var size = (.025f + .035f * near) * view.M11;
        var half = Screen.Size / view.M11 / 2 + Vector2.One;
        Vector2 low = eye - half, high = eye + half;
        for (float x = FirstAfter(low.X, place.X, Box.X); x < high.X; x += Box.X)
            for (float y = FirstAfter(low.Y, place.Y, Box.Y); y < high.Y; y += Box.Y)
            {
                var at = Vector2.Transform(new(x, y), view);
                batch.Draw(ShapeSheet.SourceOf(Shape.Ball), new(size, 0, 0, size, at.X, at.Y), SKColors.White, Look.Plain);
            }
    }

    static float FirstAfter(float low, float place, float step) => low + ((place - low) % step + step) % step;
}
