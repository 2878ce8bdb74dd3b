namespace Corvalis.Brambleton;

/// <summary>The ways of things that fly, from 0 to 1.</summary>
public static class EMath
{
    /// <summary>A throw that rises so high above the straight way.</summary>
    public static Vector2 Parabola(Vector2 start, Vector2 end, float height, float t) =>
        Vector2.Lerp(start, end, Math.Clamp(t, 0, 1)) + new Vector2(0, Rise(height, t));

    public static Vector3 Parabola(Vector3 start, Vector3 end, float height, float t) =>
        Vector3.Lerp(start, end, Math.Clamp(t, 0, 1)) + new Vector3(0, Rise(height, t), 0);

    public static Vector3 Bezier_2(Vector3 p0, Vector3 p1, Vector3 p2, float t) => Blend(Blend(p0, p1, t), Blend(p1, p2, t), t);

    public static Vector3 Bezier_3(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t) =>
        Blend(Bezier_2(p0, p1, p2, t), Bezier_2(p1, p2, p3, t), t);

    static float Rise(float height, float t) => 4 * height * (t - t * t);

    static Vector3 Blend(Vector3 from, Vector3 to, float t) => (1 - t) * from + t * to;
}
