namespace Corvalis.Brambleton;

/// <summary>Points of the interface are pixels of the logical screen from its middle, y up; those of the board are units.</summary>
public sealed partial class GuiManager
{
    public static SceneObject UIRoot => UIManager.Instance.SceneObject;

    /// <summary>Where on the board a widget is seen.</summary>
    public static Vector3 GetWorldPositionOfGUI(SceneObject guiObject)
    {
        var place = guiObject.Position;
        return CameraManager.Exists ? new(CameraManager.Instance.Camera.ToWorld(ToPixel(place)), 0) : place;
    }

    /// <summary>Where in the interface a point of the board is seen.</summary>
    public static Vector3 GetScreenPositionOfWorld(Vector3 worldPosition) =>
        CameraManager.Exists ? FromPixel(CameraManager.Instance.Camera.ToScreen(new(worldPosition.X, worldPosition.Y))) : worldPosition;

    public static Vector3 GetScreenCenterInWorldSpace() =>
        CameraManager.Exists ? new(CameraManager.Instance.Camera.ToWorld(Screen.Middle), 0) : default;

    public static Vector3 GetScreenCenterInScreenSpace() => new(Screen.Middle, 0);

    /// <summary>A part of the screen in pixels; the parameters are shares of its width and height.</summary>
    public static SKRectI GetScreenSpaceRectByRatio(float startX, float startY, float endX, float endY) => SKRectI.Create(
        (int)(Screen.Width * startX), (int)(Screen.Height * startY), (int)((endX - startX) * Screen.Width), (int)((endY - startY) * Screen.Height));

    /// <summary>What the board shows in a part of the screen.</summary>
    public static SKRect GetWorldSpaceRectOfScreenByRatio(float startX, float startY, float endX, float endY)
    {
        var pixels = GetScreenSpaceRectByRatio(startX, startY, endX, endY);
        var camera = CameraManager.Instance.Camera;
        var first = camera.ToWorld(new(pixels.Left, pixels.Top));
        var second = camera.ToWorld(new(pixels.Right, pixels.Bottom));
        return new(first.X, first.Y, second.X, second.Y);
    }

    /// <summary>A box in the middle of the screen.</summary>
    public static SKRectI GetScreenSpaceRectOfSize(int pixelWidth, int pixelHeight) => SKRectI.Create(
        Math.Max(0, (Screen.Width - pixelWidth) / 2), Math.Max(0, (Screen.Height - pixelHeight) / 2), pixelWidth, pixelHeight);

    static Vector2 ToPixel(Vector3 place) => Screen.Middle + new Vector2(place.X, -place.Y);

    static Vector3 FromPixel(Vector2 pixel) => new(pixel.X - Screen.Middle.X, Screen.Middle.Y - pixel.Y, 0);
}
