/*
 * Keeps a skeleton moving in a ring: OnStarted plays the first idle, and from then on OnCompleted
 * picks what follows. left_idle_times says how many idles come first, lastShowOrFinish whether a
 * show or a finish ends them. PlayFinish breaks in from outside, and the ring goes on from there.
 */
namespace Corvalis.Brambleton;

/// <summary>A figure in the interface that idles for a while, shows itself, idles, says goodbye, and begins again.</summary>
public sealed class OssoAnimationRandPlay : Component
{
    const string Idle = "idle", Show = "show", Finish = "finish";

    Skeleton skeletonAnimation = null!;
    string lastShowOrFinish = "";
    int left_idle_times;

    public string curAniName { get; private set; } = "";

    bool IsShowNext => lastShowOrFinish is "" or Finish;

    public void PlayFinish()
    {
        skeletonAnimation.ClearTracks();
        Play(Finish);
    }

    public void Play(string name)
    {
        curAniName = name;
        if (name != Idle) lastShowOrFinish = name;
        skeletonAnimation.Play(name, done: OnCompleted);
    }

    public void RandAnimationTimes() => left_idle_times = IsShowNext ? Globals.RandomInt(2, 5) : Globals.RandomInt(1, 3);

    protected override void OnCreated() => skeletonAnimation = SceneObject.Get<Skeleton>()!;

    protected override void OnStarted()
    {
        RandAnimationTimes();
        Play(Idle);
    }

    void OnCompleted()
    {
        // With left_idle_times at 3, idle plays three times: its ends count down to 2, 1 and 0,
        // and 0 lets the show or finish in.
        if (curAniName != Idle)
        {
            RandAnimationTimes();
            Play(Idle);
        }
        else if (--left_idle_times > 0) Play(Idle);
        else Play(IsShowNext ? Show : Finish);
    }
}
