/*
 * Wraps Tween with the game's usual motions: each method works out a start or a target from the
 * object as it is now, starts a tween, and returns it so that callers can add to it, as with Done.
 * Of puts a tween under a kind, by which later calls can finish, stop or look for it. Punches and
 * shakes write the scale or position themselves, around a rest that they read at their start; so
 * they first finish the one before of their kind. Repeat turns a LoopType into the tween's own
 * flags.
 */
using static Corvalis.Brambleton.EaseType;

namespace Corvalis.Brambleton;

/// <summary>Starts the short motions of things and widgets. Each has a name, by which it can be found and stopped.</summary>
public static partial class OrrinTween
{
    const float PunchTime = 1.5f;
    const float PunchGrowth = .5f;

    public static Tween PunchScale(SceneObject obj, string name, float time, float xyGrowth) => PunchScale(obj, name, time, new Vector2(xyGrowth));

    /// <summary>
    /// Magnitude stretches time and growth alike: 2 gives 3 seconds and a growth of 1.
    /// </summary>
    public static Tween PunchScale(SceneObject obj, string name, float magnitude = 1) =>
        PunchScale(obj, name, PunchTime * magnitude, PunchGrowth * magnitude);

    public static Tween PunchPosition(SceneObject obj, string name, float time, float x, float y, LoopType loopType = LoopType.none)
    {
        const string Kind = "PunchPosition";
        Tween.Finish(obj, Kind); // else it would begin, and end, beside its place
        var home = obj.LocalPosition;
        return Tween.Value(obj, name, time, share => obj.LocalPosition = home + new Vector3(x, y, 0) * Ease.Punch(share)).Of(Kind).Repeat(loopType);
    }

    public static Tween ShakePosition(SceneObject obj, string name, float xAmount, float yAmount) =>
        Shake(obj, name, .5f, new(xAmount, yAmount));

    public static Tween MoveTo(
        SceneObject obj, string name, bool isLocal, float time, float x, float y, LoopType loopType, EaseType easeType = easeOutQuad)
    {
        // The target is in the parent's space, and Z is kept, so a move doesn't change the depth.
        var target = new Vector3(x, y, obj.LocalPosition.Z);
        if (!isLocal && obj.Parent)
        {
            // Takes a world position back into the parent's space: under an unturned, unscaled
            // parent at 3, 1, the world's 5, 1 becomes 2, 0. Without a parent, both spaces are the
            // same.
            Matrix3x2.Invert(obj.Parent.ToWorld, out var fromWorld);
            target = new(Vector2.Transform(new(x, y), fromWorld), target.Z);
        }
        return Tween.Move(obj, name, time, target, easeType.Curve()).Repeat(loopType);
    }

    public static Tween MoveTo(SceneObject obj, string name, bool isLocal, float time, float x, float y, EaseType easeType = easeOutQuad) =>
        MoveTo(obj, name, isLocal, time, x, y, LoopType.none, easeType);

    /// <summary>
    /// The end is fixed when this is called. A second call amid the first adds its displacement to
    /// the place reached by then, not to the first one's end.
    /// </summary>
    public static Tween MoveBy(
        SceneObject obj, string name, float time, float xDisplacement, float yDisplacement,
        LoopType loopType = LoopType.none, EaseType easeType = easeOutQuad) =>
        Tween.Move(obj, name, time, obj.LocalPosition + new Vector3(xDisplacement, yDisplacement, 0), easeType.Curve())
            .Of("MoveBy").Repeat(loopType);

    public static Tween ScaleTo(SceneObject obj, string name, float time, float x, float y, LoopType loopType, EaseType easeType = easeOutQuad) =>
        Tween.Scale(obj, name, time, new(x, y), easeType.Curve()).Repeat(loopType);

    public static Tween ScaleTo(SceneObject obj, string name, float time, float x, float y, EaseType easeType = easeOutQuad) =>
        ScaleTo(obj, name, time, x, y, LoopType.none, easeType);

    /// <summary>
    /// Relative to the present scale: 2 with a multiplier of 1.5 ends at 3.
    /// </summary>
    public static Tween ScaleBy(
        SceneObject obj, string name, float time, float scaleMultiplier, LoopType loopType = LoopType.none, EaseType easeType = easeOutQuad) =>
        Tween.Scale(obj, name, time, obj.Scale * scaleMultiplier, easeType.Curve()).Of("ScaleBy").Repeat(loopType);

    public static Tween RotateBy(
        SceneObject obj, string name, float time, float rotationDegrees, LoopType loopType = LoopType.none, EaseType easeType = easeOutQuad) =>
        Tween.Rotate(obj, name, time, obj.Rotation + rotationDegrees, easeType.Curve()).Of("RotateBy").Repeat(loopType);

    /// <summary>
    /// PunchScale and ScaleBy put their tweens under kinds of their own, not under this one.
    /// </summary>
    public static bool ObjectHasScaleAnimPlaying(SceneObject obj) => Tween.IsKindRunning(obj, "Scale");

    /// <summary>
    /// Growth is added to the scale, not multiplied with it; callers that think in shares multiply
    /// beforehand.
    /// </summary>
    static Tween PunchScale(SceneObject obj, string name, float time, Vector2 growth)
    {
        const string Kind = "PunchScale";
        // Has to come before rest is read, else a scale caught in mid-punch would become the new
        // rest.
        Tween.Finish(obj, Kind);
        var rest = obj.Scale;
        return Tween.Value(obj, name, time, share => obj.Scale = rest + growth * Ease.Punch(share)).Of(Kind);
    }

    /// <summary>Trembles and sways, less and less.</summary>
    static Tween Shake(SceneObject obj, string name, float time, Vector2 trembling, Vector2 swaying = default)
    {
        const string Kind = "ShakePosition";
        // Ends an earlier shake first, so that home isn't read from a displaced object and shakes
        // don't carry it away bit by bit.
        Tween.Finish(obj, Kind);
        var home = obj.LocalPosition;
        return Tween.Value(obj, name, time, share =>
        {
            // share * time is the seconds gone by, so the pace is the same however long the shake
            // lasts: 131 makes about 21 swings a second, 15 below about 2.4. The axes differ in
            // pace, which keeps the path from being a straight line.
            var quick = new Vector2(MathF.Sin(share * time * 131), MathF.Sin(share * time * 97 + 1));
            var slow = new Vector2(MathF.Sin(share * time * 15), MathF.Sin(share * time * 11));
            // The factor falls from 1 to 0, so the last step lands exactly on home.
            obj.LocalPosition = home + new Vector3((trembling * quick + swaying * slow) * (1 - share), 0);
        }).Of(Kind);
    }

    /// <summary>
    /// Returns the same tween to keep the chain going; with none, its flags stay as they are.
    /// </summary>
    static Tween Repeat(this Tween tween, LoopType loopType)
    {
        if (loopType == LoopType.loop) tween.Loops = true;
        if (loopType == LoopType.pingPong) tween.Swings = true;
        return tween;
    }
}
