/*
 * Shakes the camera's object by way of Shake, and darkens the board by a tween that only writes
 * _darkness. A PaintRenderer reads that share whenever it paints; it is made at the first fade,
 * and again if it has gone with its scene. Without a CameraManager, a shake does nothing.
 */
namespace Corvalis.Brambleton;

public static partial class OrrinTween
{
    /// <summary>Darkens the board; it goes with its scene.</summary>
    static PaintRenderer? s_cameraFadeObject;

    static float _darkness;

    public static void ShakeCamera(float amount, float seconds) => ShakeCamera(new Vector2(amount), seconds);

    /// <summary>
    /// Scales the length along with the strength: 2 gives a shake of .1 that lasts 1 second.
    /// </summary>
    public static void ShakeCamera(float scale = 1) => ShakeCamera(.05f * scale, .5f * scale);

    public static void ShakeCamera_LandKilled() => ShakeCamera(.05f, 1);

    public static void ShakeCamera_Defeated() => ShakeCamera(.12f, 5);

    /// <summary>Something heavy has come down.</summary>
    public static void ShakeCamera_VerticalImpact(float amount = .075f) => ShakeCamera(new Vector2(0, amount), .5f);

    /// <summary>If the whole view trembled by more, it would flicker, which hurts some eyes. So it sways by the rest.</summary>
    static void ShakeCamera(Vector2 amount, float seconds)
    {
        const float MostTrembling = .04f;

        if (!CameraManager.Exists) return;
        // Each axis is split by itself: .12 becomes .04 of trembling and .08 of swaying, while .03
        // only trembles.
        var trembling = Vector2.Min(amount, new(MostTrembling));
        Shake(CameraManager.Instance.Camera.SceneObject, "", seconds, trembling, amount - trembling);
    }

    public static void FadeCameraOut(float seconds) => FadeCamera(seconds, from: 0, to: 1);

    public static void FadeCameraIn(float seconds) => FadeCamera(seconds, from: 1, to: 0);

    static void FadeCamera(float seconds, float from, float to)
    {
        if (!s_cameraFadeObject) s_cameraFadeObject = new SceneObject("CameraFade").Add<PaintRenderer>(static it =>
        {
            it.Layer = BoardLayer.Darkness;
            it.Paint = static (canvas, _) => canvas.DrawColor(SKColors.Black.WithAlpha((byte)(_darkness * 255)));
        });
        Tween.Value(s_cameraFadeObject.SceneObject, "Fade", seconds, share => _darkness = float.Lerp(from, to, share));
    }
}
