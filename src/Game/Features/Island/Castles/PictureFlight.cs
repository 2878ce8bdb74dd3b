/*
 * Animates a sprite along an arc while it shrinks, then removes it and tells the caller.
 */
namespace Corvalis.Brambleton;

/// <summary>What was given to a building flies there. It is only a picture: the building has it already.</summary>
static class PictureFlight
{
    const float Seconds = .5f, Height = .8f;

    /// <summary>
    /// Picture and both positions are read now, so the thing may be destroyed right after the call.
    /// </summary>
    public static void Send(DrawnObject thing, DrawnObject receiver, Action arrived) =>
        Send(thing.Renderer.Sprite, thing.Position2D, receiver.Position2D, endSize: .3f, arrived);

    public static void Send(Sprite picture, Vector2 from, Vector2 to, float endSize, Action arrived)
    {
        var flying = new SceneObject(nameof(PictureFlight), Board.Instance.SceneObject) { Position = new(from, 0) };
        flying.Add<Picture>(it => (it.Sprite, it.Layer) = (picture, BoardLayer.Flying));
        Tween.Scale(flying, "Shrink", Seconds, new(endSize));
        Tween.Value(flying, "Fly", Seconds, share => flying.Position = new(EMath.Parabola(from, to, Height, share), 0), Ease.InSine).Done = () =>
        {
            flying.Destroy();
            // Runs even if the receiver has gone meanwhile, so callers check that themselves.
            arrived();
        };
    }
}
