/*
 * Keeps a group of figures in step through static state: one list of members, one timer, and one
 * current motion. SetBabyList makes the group, and OnPlayUpdate then waits for the timer and
 * starts either an idle round or a shared action for all members. Each member's OnStarted supplies
 * the durations that the timer is set to.
 */
namespace Corvalis.Brambleton;

/// <summary>One of a group of figures that idle together, and then all do the same.</summary>
public sealed class OssoAnimationPlay : Component
{
    const int RoundsOfIdling = 3;

    static List<OssoAnimationPlay> babyAnimList = [];
    static WeightedList<(string Name, float Seconds)> animationStateList = new();
    static Timer playAnimTimer = new();
    /// <summary>
    /// Idle rounds begun by OnIdlePlay since the last action. It goes 1, 2, 3; when the third round
    /// ends an action is played and it returns to 0.
    /// </summary>
    static int CurentDaijiFace;
    static float daijiDuration;
    static string CurentPlayAnimationName = "";

    Skeleton? skeletonAnimation;

    /// <summary>What it does in between.</summary>
    public string daijiAnimation { get; set; } = "idle";

    /// <summary>What the group may do together.</summary>
    public string[] Actions { get; set; } = [];

    public static bool IsDaiJiCountMax => CurentDaijiFace >= RoundsOfIdling;

    /// <summary>Whoever has such a part joins a new group.</summary>
    public static void SetBabyList(IEnumerable<Skeleton> figures)
    {
        babyAnimList = [];
        foreach (var figure in figures) SafeAddOssoAnimation(figure);
    }

    public static void SafeAddOssoAnimation(Skeleton? figure)
    {
        var player = figure ? figure.SceneObject.Get<OssoAnimationPlay>() : null;
        if (!player) return;
        // Given here, the figure is kept by OnStarted, which looks for one only if there is none.
        player.skeletonAnimation = figure;
        babyAnimList.Add(player);
    }

    /// <summary>To be called in each frame by whoever has made the group.</summary>
    public static void OnPlayUpdate()
    {
        if (babyAnimList.Count == 0 || !playAnimTimer.IsUpdateDone(Clock.FrameTime)) return;
        // The first member's idle name stands for the whole group. After an action the names
        // differ, so idling follows.
        if (CurentPlayAnimationName == babyAnimList[0].daijiAnimation && IsDaiJiCountMax) OnRandomPlay();
        else OnIdlePlay();
    }

    public static void OnIdlePlay()
    {
        if (babyAnimList.Count == 0) return;
        foreach (var member in babyAnimList) member.Idle();
        (CurentPlayAnimationName, CurentDaijiFace) = (babyAnimList[0].daijiAnimation, CurentDaijiFace + 1);
        playAnimTimer.Set(daijiDuration);
    }

    public static void OnRandomPlay()
    {
        if (babyAnimList.Count == 0) return;
        var action = GetRandomBabyAnimationState();
        foreach (var member in babyAnimList) member.Play(action.Name);
        (CurentPlayAnimationName, CurentDaijiFace) = (action.Name, 0);
        playAnimTimer.Set(action.Seconds);
    }

    public static (string Name, float Seconds) GetRandomBabyAnimationState() => animationStateList.GetRandomElementWeighted();

    public void Idle() => Play(daijiAnimation);

    public void Play(string motion)
    {
        if (skeletonAnimation) skeletonAnimation.Play(motion);
    }

    protected override void OnStarted()
    {
        const int Weight = 20;
        if (!skeletonAnimation) skeletonAnimation = SceneObject.Get<Skeleton>();
        if (!skeletonAnimation) return;
        // Filled only while empty, so the first member to start with actions decides what the
        // group may do, and its figure gives the lengths.
        if (animationStateList.Count == 0)
            foreach (string action in Actions) animationStateList.Add((action, SecondsOf(action)), Weight);
        // Shared too: the member that starts last sets the length of an idle round, and restarts
        // the timer.
        daijiDuration = SecondsOf(daijiAnimation);
        Idle();
        playAnimTimer.Set(daijiDuration);
    }

    /// <summary>
    /// A motion that the figure doesn't have counts as 0 seconds. Call it only once the skeleton is
    /// known, as OnStarted does.
    /// </summary>
    float SecondsOf(string motion) => skeletonAnimation!.Data.Motions.FirstOrDefault(it => it.Name == motion)?.Seconds ?? 0;
}
