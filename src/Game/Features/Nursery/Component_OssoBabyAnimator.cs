/*
 * Runs the cub as a chain of timed clips: when playAnimTimer is done, OnUpdate either sits it down
 * again through Idle or, after enough sitting, picks a random clip. A tap makes the same random
 * choice and cuts the running clip short. Each change goes through Begin, which sets name, timer
 * and pose together. The moves are tweens under one key on the figure, so that Begin can stop
 * whichever is running.
 */
namespace Corvalis.Brambleton;

/// <summary>The little one sits there, and now and then it does something else. Whoever touches it sees that at once.</summary>
public sealed class Component_OssoBabyAnimator : Component, IGameObjectInputListener
{
    /// <summary>How often it only sits before it has an idea.</summary>
    const int UpdateInterralFace = 3;

    const string Sitting = "baby_sitstand", Moving = "Baby";

    /// <summary>What it can do, how long that takes, and how it looks.</summary>
    static readonly (string Name, float Seconds, Action<SceneObject, float> Play)[] Clips =
    [
        (Sitting, 3, static (_, _) => { }),
        ("baby_drink", 2.4f, static (baby, seconds) => Tween.Value(baby, Moving, seconds, share => baby.Rotation = 9 * MathF.Sin(share * MathF.PI))),
        ("baby_hop", 1.2f, static (baby, seconds) => Hop(baby, seconds, hops: 2)),
        ("baby_wobble", 1.6f, static (baby, seconds) => Tween.Value(baby, Moving, seconds, share => baby.Rotation = 7 * MathF.Sin(share * 6 * MathF.PI) * (1 - share))),
        ("baby_bounce", 2, static (baby, seconds) => Hop(baby, seconds, hops: 5)),
    ];

    readonly Timer playAnimTimer = new();
    /// <summary>
    /// Counts the sittings in a row; Idle adds one and PlayAnimation sets it back to 0.
    /// </summary>
    int CurentDaijiFace;
    SceneObject _figure = null!;
    /// <summary>
    /// The resting place, read once before the first clip. Begin returns to it, so a hop cut short
    /// in the air doesn't move the cub for good.
    /// </summary>
    Vector3 _seat;

    public string CurentPlayAnimationName { get; private set; } = Sitting;

    public bool IsDaiJiCountMax => CurentDaijiFace >= UpdateInterralFace;

    /// <summary>Whether it does that of its own accord.</summary>
    public static bool IsBabyAnimationState(string name) => name != Sitting && name != "baby_drink" && Clips.Any(clip => clip.Name == name);

    /// <summary>
    /// Drinking is left out by IsBabyAnimationState, so this gives hop, wobble or bounce.
    /// </summary>
    public static string GetRandomBabyAnimationState() => Globals.RandomElement(Clips.Where(static clip => IsBabyAnimationState(clip.Name)).ToArray()).Name;

    public void Idle()
    {
        Begin(Sitting);
        CurentDaijiFace++;
    }

    public void OnRandomPlay() => PlayAnimation(GetRandomBabyAnimationState());

    /// <returns>How long it takes; 0 for what it can't do.</returns>
    public float PlayAnimation(string animationName)
    {
        // Sitting is refused here because it belongs to Idle, which counts it. A refused name
        // leaves the running clip as it is.
        if (animationName == Sitting || Clips.All(clip => clip.Name != animationName))
        {
            EngineLog.Error($"[Error]PlayAnimation animationName not exist!animationName:{animationName}");
            return 0;
        }
        CurentDaijiFace = 0;
        return Begin(animationName);
    }

    public void On_GameObject_Tapped() => OnRandomPlay();

    public void On_GameObject_DoubleTapped() => OnRandomPlay();

    protected override void OnCreated()
    {
        _figure = SceneObject.Find(Consts.BabyRootPath)!;
        _seat = _figure.LocalPosition;
        SceneObject.Add<Collider>(it => (it.Middle, it.Size) = (_seat.AsVector2() + new Vector2(0, .45f), new(.8f, 1)));
        Idle();
    }

    protected override void OnUpdate()
    {
        playAnimTimer.Update(Clock.FrameTime);
        if (!playAnimTimer.Done) return;
        // Idle runs at creation and makes the count 1; two more sittings make it 3, so after about
        // 9 seconds of sitting a random clip follows. Once that clip is over its name isn't
        // Sitting, and Idle starts again from 1.
        if (CurentPlayAnimationName == Sitting && IsDaiJiCountMax) OnRandomPlay();
        else Idle();
    }

    static void Hop(SceneObject baby, float seconds, int hops)
    {
        // The hop is measured from where the figure is now, so Begin has to seat it first. With 2
        // hops it is .16 up at shares .25 and .75, and down at 0, .5 and 1.
        var seat = baby.LocalPosition;
        Tween.Value(baby, Moving, seconds, share => baby.LocalPosition = seat + new Vector3(0, .16f * MathF.Abs(MathF.Sin(share * hops * MathF.PI)), 0));
    }

    float Begin(string name)
    {
        var (_, seconds, play) = Clips.First(clip => clip.Name == name);
        CurentPlayAnimationName = name;
        playAnimTimer.Set(seconds);
        // The old tween is stopped before the pose is reset, or it would go on moving the figure;
        // the new one starts last, from the seat.
        Tween.Stop(_figure, Moving);
        (_figure.LocalPosition, _figure.Rotation) = (_seat, 0);
        play(_figure, seconds);
        return seconds;
    }
}
