namespace Corvalis.Brambleton;

/// <summary>Brings the figures of a thing on the board to life: they idle, now and then do something else, and answer a tap.</summary>
public sealed class Component_OssoAnimator : Component, IGameObjectInputListener
{
    readonly WeightedList<string> animationStateList = new();
    readonly Dictionary<string, float> animationDurations = [];
    readonly Timer playAnimTimer = new();
    Skeleton[] ossoAnimList = [];
    bool pause;

    public string daijiAnimation { get; set; } = "idle";

    /// <summary>Answers a tap.</summary>
    public string TouchAniName { get; set; } = "";

    public string OrderAniName { get; set; } = "";

    /// <summary>What it may do now and then; if nothing is named, anything.</summary>
    public string[] randomActions { get; set; } = [];

    /// <summary>How likely that is whenever a motion has ended.</summary>
    public float randomToChance { get; set; } = .2f;

    public string CurentPlayAnimationName { get; private set; } = "";

    public void Idle() => Play(daijiAnimation, loops: true);

    /// <returns>Its length; 0 when nothing is played.</returns>
    public float PlayAnimation(string animationName) => Play(animationName, loops: false);

    public void PlayOrderAniName() => PlayAnimation(OrderAniName);

    public void OnTouchPlay()
    {
        if (TouchAniName != CurentPlayAnimationName) PlayAnimation(TouchAniName);
    }

    public void OnRandomPlay()
    {
        string name = GetRandomAnimationState();
        if (name != CurentPlayAnimationName) PlayAnimation(name);
    }

    /// <summary>Freezes all its figures, or lets them go on.</summary>
    public void SetNotChange(bool flag)
    {
        pause = flag;
        foreach (var figure in ossoAnimList) figure.TimeScale = flag ? 0 : 1;
    }

    public bool IsAnimationState(string name) => animationDurations.ContainsKey(name);

    public string GetRandomAnimationState() =>
        (randomActions.Length > 0 ? Globals.RandomElement(randomActions) : animationStateList.GetRandomElementWeighted()) ?? "";

    public void On_GameObject_Tapped() => OnTouchPlay();

    public void On_GameObject_DoubleTapped() => OnTouchPlay();

    protected override void OnStarted()
    {
        const int Weight = 20;
        ossoAnimList = [.. SceneObject.Components.OfType<Skeleton>()];
        foreach (var motion in ossoAnimList.SelectMany(static figure => figure.Data.Motions))
        {
            if (!IsAnimationState(motion.Name)) animationStateList.Add(motion.Name, Weight);
            animationDurations[motion.Name] = MathF.Max(motion.Seconds, animationDurations.GetValueOrDefault(motion.Name));
        }
        IsOn = ossoAnimList.Length > 0;
        Idle();
    }

    protected override void OnUpdate()
    {
        if (pause || !playAnimTimer.IsUpdateDone(Clock.FrameTime)) return;
        if (Globals.Chance(randomToChance)) OnRandomPlay();
        else if (CurentPlayAnimationName != daijiAnimation) Idle();
        else playAnimTimer.Reset();
    }

    float Play(string name, bool loops)
    {
        if (pause || !animationDurations.TryGetValue(name, out float seconds)) return 0;
        foreach (var figure in ossoAnimList) figure.Play(name, loops);
        CurentPlayAnimationName = name;
        playAnimTimer.Set(seconds);
        return seconds;
    }
}
