/*
 * Leads each motion of a DrawnObject to the one of its objects that should carry it, and leaves
 * the tween itself to the SceneObject overloads. Scale and rotation go to the object with the
 * picture, shifts to m_localPositionAnimTarget, and the methods ending in _Root to m_root. As
 * shifts are kept apart from the root, 0, 0 is home for them wherever the thing stands. Stopping
 * therefore has to ask more than one object, and the methods differ in which they ask.
 */
using static Corvalis.Brambleton.EaseType;

namespace Corvalis.Brambleton;

/// <summary>The same for things on the board: their own object carries the picture, another one its position, so that the thing itself stays on its cell.</summary>
public static partial class OrrinTween
{
    const float WayHome = .2f;

    /// <summary>
    /// Growth is a share of the resting scale: .5 on a resting scale of 2 adds 1 times the punch
    /// curve. Nothing happens without an object.
    /// </summary>
    public static void PunchScale(DrawnObject? obj, string name, float time, float xGrowth, float yGrowth, bool resetToRestingScaleFirst = true)
    {
        if (!obj) return;
        // The punch takes the scale it finds as its rest. Without this, one that starts amid a
        // ScaleTo would swing around a half-way scale.
        if (resetToRestingScaleFirst) obj.SceneObject.Scale = obj.m_restingScale;
        PunchScale(obj.SceneObject, name, time, obj.m_restingScale * new Vector2(xGrowth, yGrowth));
    }

    public static void PunchScale(DrawnObject? obj, string name, bool reset = true) => PunchScale(obj, name, PunchGrowth, reset);

    public static void PunchScale(DrawnObject? obj, string name, float xyGrowth, bool reset) =>
        PunchScale(obj, name, PunchTime, xyGrowth, xyGrowth, reset);

    public static void PunchScale(DrawnObject? obj, string name, float time, float xyGrowth) => PunchScale(obj, name, time, xyGrowth, xyGrowth);

    /// <summary>
    /// The target is an offset from home, not a place on the board; use MoveTo_Root for the latter.
    /// </summary>
    public static void MoveTo(DrawnObject obj, string name, float time, float x, float y) =>
        MoveTo(obj.m_localPositionAnimTarget, name, isLocal: true, time, x, y);

    /// <summary>At its end, the thing is sorted anew among its neighbours.</summary>
    public static void MoveTo_Root(DrawnObject obj, string name, float time, float x, float y) =>
        MoveTo(obj.m_root, name, isLocal: true, time, x, y).Done = () => obj.UpdateZ(forceUpdate: true);

    public static void MoveBy(
        DrawnObject obj, string name, float time, float xDisplacement, float yDisplacement, LoopType loopType, EaseType easeType = easeOutQuad) =>
        MoveBy(obj.m_localPositionAnimTarget, name, time, xDisplacement, yDisplacement, loopType, easeType);

    /// <summary>
    /// Multiplies the scale of this moment, not the resting one, so calls that follow each other
    /// build up.
    /// </summary>
    public static void ScaleBy(
        DrawnObject obj, string name, float time, float scaleMultiplier, LoopType loopType, EaseType easeType = easeOutQuad) =>
        ScaleBy(obj.SceneObject, name, time, scaleMultiplier, loopType, easeType);

    public static void ScaleToZero(DrawnObject obj, string name, float time) => ScaleTo(obj.SceneObject, name, time, 0, 0);

    public static void ScaleTo(DrawnObject obj, string name, float time, float x, float y, LoopType loopType = LoopType.none) =>
        ScaleTo(obj.SceneObject, name, time, x, y, loopType);

    public static void ScaleTo_Root(DrawnObject obj, string name, float time, float x, float y, LoopType loopType = LoopType.none) =>
        ScaleTo(obj.m_root, name, time, x, y, loopType);

    public static void RotateBy(
        DrawnObject obj, string name, float time, float rotationDegrees, LoopType loopType, EaseType easeType = easeOutQuad) =>
        RotateBy(obj.SceneObject, name, time, rotationDegrees, loopType, easeType);

    /// <param name="legDone">Called each time it has got to an end of its way.</param>
    public static void RotateByWithCallback(
        DrawnObject obj, string name, float time, float rotationDegrees, LoopType loopType, EaseType easeType, Action legDone) =>
        RotateBy(obj.SceneObject, name, time, rotationDegrees, loopType, easeType).Done = legDone;

    /// <summary>
    /// The target is an absolute angle, whereas RotateBy adds to the present one.
    /// </summary>
    public static void RotateTo(
        DrawnObject obj, string name, float time, float rotationDegreesTarget,
        LoopType loopType = LoopType.none, EaseType easeType = easeOutQuad) =>
        Tween.Rotate(obj.SceneObject, name, time, rotationDegreesTarget, easeType.Curve()).Repeat(loopType);

    /// <summary>
    /// Averages both axes, for callers that need a single number: a resting scale of 1 by 2 and a
    /// growth of .5 give .75.
    /// </summary>
    public static float GetRelativeScaleFactor(DrawnObject obj, float xyGrowth) =>
        (obj.m_restingScale.X + obj.m_restingScale.Y) * .5f * xyGrowth;

    /// <summary>
    /// Looks at the picture's object alone, so a tween from ScaleTo_Root doesn't count.
    /// </summary>
    public static bool ObjectHasScaleAnimPlaying(DrawnObject obj) => ObjectHasScaleAnimPlaying(obj.SceneObject);

    /// <summary>Everything stays where it is.</summary>
    public static void StopImmediate(DrawnObject? obj)
    {
        // Asks only the picture's object; tweens on m_localPositionAnimTarget and m_root aren't
        // told to stop.
        if (obj) Tween.Stop(obj.SceneObject);
    }

    /// <summary>Puts it back to rest at once.</summary>
    public static void StopTweensOn(DrawnObject obj)
    {
        // Both objects are stopped before the pose is restored, or a tween still running would
        // overwrite it with its next step. Tweens on m_root aren't touched, so a move across the
        // board goes on.
        Tween.Stop(obj.SceneObject);
        Tween.Stop(obj.m_localPositionAnimTarget);
        obj.RestoreLocalPositionScaleRotation();
    }

    /// <summary>
    /// The type's name is the key: it has to match, letter for letter, the kind that a tween was
    /// given, such as "MoveBy" or "PunchScale". Renaming a member of TweenTypeID alone would leave
    /// those tweens running. Position, scale and rotation are all restored, whichever type was
    /// stopped.
    /// </summary>
    public static void StopTweensOfTypeOn(DrawnObject obj, TweenTypeID type)
    {
        Tween.StopKind(obj.SceneObject, type.ToString());
        Tween.StopKind(obj.m_localPositionAnimTarget, type.ToString());
        obj.RestoreLocalPositionScaleRotation();
    }

    /// <summary>
    /// A thing need not have a m_baseAnimComponent; without one, this and the next two methods do
    /// nothing.
    /// </summary>
    public static void StopBaseAnims(DrawnObject obj)
    {
        if (obj.m_baseAnimComponent) obj.m_baseAnimComponent.StopAnim();
    }

    public static void DisableBaseAnims(DrawnObject obj)
    {
        if (obj.m_baseAnimComponent) obj.m_baseAnimComponent.DisableAnim();
    }

    public static void EnableBaseAnims(DrawnObject obj)
    {
        if (obj.m_baseAnimComponent) obj.m_baseAnimComponent.EnableAnim();
    }

    public static void EaseBackToOriginalPosition(DrawnObject obj) => MoveTo(obj, "EasePositionHome", WayHome, 0, 0);

    /// <summary>
    /// Home is m_restingScale, which need not be 1.
    /// </summary>
    public static void EaseBackToOriginalScale(DrawnObject obj) =>
        ScaleTo(obj, "EaseScaleHome", WayHome, obj.m_restingScale.X, obj.m_restingScale.Y);

    public static void EaseBackToOriginalRotation(DrawnObject obj) => RotateTo(obj, "EaseRotationHome", WayHome, 0);

    /// <summary>
    /// The three run side by side for WayHome seconds, under names of their own. The root keeps its
    /// place.
    /// </summary>
    public static void EaseBackToOriginalEverything(DrawnObject obj)
    {
        EaseBackToOriginalPosition(obj);
        EaseBackToOriginalScale(obj);
        EaseBackToOriginalRotation(obj);
    }
}
