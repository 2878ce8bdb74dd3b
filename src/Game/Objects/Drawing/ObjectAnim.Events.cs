/*
 * Plays the short animations for dropping, appearing, dying, being aimed at, hit or tapped. Some
 * tween the scale or place of an object directly; the others give its renderer a function that
 * turns a frame number into a Pose. Animations run under a name per object, and that name is how
 * later calls find, stop or avoid repeating them. Shove and PlayJitter are the shared base of the
 * shaking ones.
 */
namespace Corvalis.Brambleton;

/// <remarks>How objects come and go, and what they feel in between.</remarks>
public static partial class ObjectAnim
{
    /// <summary>
    /// These names are keys: whoever starts, looks for or stops an animation must use the same one.
    /// </summary>
    const string ScaleHome = "EaseScaleHome";
    const string Targeted = "ObjectTargettedByEnemy";
    const string Fired = "BeingFiredProjectile";

    /// <summary>From a creature's paws to the ground.</summary>
    public static void PlayDropFromCarry(DrawnObject obj, Vector2 destination)
    {
        // The fall takes half a second and moves the root, while the scaling works on the object
        // itself, so the two don't disturb each other.
        OrrinTween.MoveTo_Root(obj, "DropFromCarry", .5f, destination.X, destination.Y);
        PlayDropFromCarry_ScaleUpOnly(obj);
    }

    /// <summary>What was carried is small; on the ground it gets its size back.</summary>
    public static void PlayDropFromCarry_ScaleUpOnly(DrawnObject obj)
    {
        const float SecondsOfFall = .75f;
        // Must be asked before the stop below, after which the answer would be no. The appearing
        // animation has to end because it would work against the scaling.
        bool hasJustAppeared = Tween.IsRunning(obj.SceneObject, Appear);
        Tween.Stop(obj.SceneObject, Appear);
        new Sequence(obj.SceneObject)
            .ThenWait(hasJustAppeared ? 0 : SecondsOfFall)
            .Then(() => Tween.Scale(obj.SceneObject, ScaleHome, .25f, obj.m_restingScale, Ease.OutQuad))
            .Start();
    }

    public static void PlaySpawnedSomething(DrawnObject obj) =>
        obj.Renderer.Play("SpawnedSomething", static frame => new(Wide: Curves.Punch(Seconds(frame), .5f)), 1.5f);

    /// <summary>
    /// Only shrinks the root to almost nothing; removing the object is left to others.
    /// </summary>
    public static void PlayDieFromTimeout(DrawnObject obj) => Tween.Scale(obj.m_root, "DieFromTimeout", .6f, new(.001f), Ease.OutQuad);

    public static void PlayHitBoundary(DrawnObject obj) =>
        PlayOnce(obj, "HitABoundary_ObjectAnim", static frame => Curves.PunchScale(Seconds(frame), .5f), 1.5f);

    /// <summary>Grows out of the ground.</summary>
    public static void PlayNewEnemyAppear(DrawnObject obj)
    {
        // Starts flat, with no height and .7 of the width, and must be set before the tween, which
        // goes on from the present scale.
        obj.m_root.Scale = new(.7f, 0);
        Tween.Scale(obj.m_root, "NewEnemyAppear_Scale_ObjectAnim", .6f, Vector2.One, Ease.OutQuad);
    }

    /// <summary>The land under it has just come up.</summary>
    public static void PlayCellAppears(DrawnObject occupant) =>
        occupant.Renderer.Play("CellAppear_EntityOccupant", static frame => new(Y: Curves.Punch(Seconds(frame), .3f)), 1.5f);

    /// <summary>
    /// Loops until Stop_ObjectTargettedByEnemy is called.
    /// </summary>
    public static void PlayObjectTargettedByEnemy(DrawnObject target) => PlayJitter(target, Targeted, new(.3f, .2f)).Loops = true;

    public static void Stop_ObjectTargettedByEnemy(DrawnObject target) => Tween.Stop(target.SceneObject, Targeted);

    public static void PlayObjectHitByProjectile(DrawnObject target)
    {
        // Shares its name with the loop above. A target already shaking keeps that loop, and a
        // quick second hit does not start the jitter over.
        if (!Tween.IsRunning(target.SceneObject, Targeted)) PlayJitter(target, Targeted, new(.3f, .2f));
    }

    /// <summary>Whoever shoots is thrown back a little.</summary>
    public static void PlayBeingFiredProjectile(DrawnObject shooter, DrawnObject target)
    {
        // Drawn once per shot, so that direction and strength stay the same through all frames of
        // the recoil.
        var recoil = Direction(target.DrawnObjectPosition2D, shooter.DrawnObjectPosition2D) * Globals.Random(.2f, .4f);
        PlayOnce(shooter, Fired, frame => Shove(frame, recoil, 1.5f), 1.5f);
    }

    /// <summary>A tap has done something.</summary>
    public static void PlayTapBehaviorJitter(DrawnObject target) => PlayJitter(target, "ObjectOnTapBehaviorSuccess", new(.6f, .2f));

    static void PlayOnce(DrawnObject obj, string name, Func<int, Pose> pose, float seconds)
    {
        // While one of this name runs, a new call is dropped rather than started over: a second
        // shot within 1.5 seconds brings no second recoil.
        if (!Tween.IsRunning(obj.SceneObject, name)) obj.Renderer.Play(name, pose, seconds);
    }

    /// <param name="farthest">How far it may be thrown.</param>
    static Tween PlayJitter(DrawnObject obj, string name, Vector2 farthest)
    {
        const float Length = .3f;
        // Chosen once, before the play; a looping jitter therefore repeats the same shove.
        var shove = new Vector2(Globals.Random(farthest.X), Globals.Random(farthest.Y));
        return obj.Renderer.Play(name, frame => Shove(frame, shove, Length), Length);
    }

    /// <summary>
    /// One punch value drives both axes, so the object swings along a straight line. The seconds
    /// must match the length given to Play, or the swing is cut short or ends early.
    /// </summary>
    static Pose Shove(int frame, Vector2 amount, float seconds)
    {
        float punch = Curves.Punch(Seconds(frame), 1, seconds);
        return new(X: amount.X * punch, Y: amount.Y * punch);
    }
}
