namespace Corvalis.Brambleton;

public static partial class OrrinTween
{
    /// <summary>Darkens the board; it goes with its scene.</summary>
    static PaintRenderer? s_cameraFadeObject;

    static float _darkness;

    public static void ShakeCamera(float amount, float seconds)
    {
        if (CameraManager.Exists) Shake(CameraManager.Instance.Camera.SceneObject, "", seconds, new(amount));
    }

    public static void ShakeCamera(float scale = 1) => ShakeCamera(.05f * scale, .5f * scale);

    public static void ShakeCamera_LandKilled() => ShakeCamera(.05f, 1);

    public static void ShakeCamera_Defeated() => ShakeCamera(.12f, 5);

    /// <summary>Something heavy has come down.</summary>
    public static void ShakeCamera_VerticalImpact(float amount = .075f)
    {
        if (CameraManager.Exists) Shake(CameraManager.Instance.Camera.SceneObject, "", .5f, new(0, amount));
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
