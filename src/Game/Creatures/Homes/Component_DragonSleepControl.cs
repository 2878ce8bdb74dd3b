/*
 * Keeps a wake button and a sleep button floating over one house, and removes itself when that
 * house is gone. The two differ in reach: waking concerns the attached house, while sleeping
 * concerns all creatures wherever they are. Component_MonsterHome creates it and calls AttachTo at
 * once, which has to happen before the first update, or OnUpdate destroys it for want of a target.
 */
namespace Corvalis.Brambleton;

/// <summary>Two buttons over a house, where the player may send everybody to bed and call them out.</summary>
public sealed class Component_DragonSleepControl : Component
{
    const float HalfGap = .35f;

    WorldButton ButtonWake = null!;
    WorldButton ButtonForceSleeping = null!;
    Component_MonsterHome? _target;

    public Vector3 PositionOffset { get; set; } = new(0, .6f, -1);

    public static List<Monster> GetNonSleepers() => Monster.Monsters.FindAll(static it => it.MonsterState != MonsterStateID.Sleep);

    public void AttachTo(Component_MonsterHome home) => _target = home;

    public void OnWake()
    {
        if (!_target) return;
        var house = _target.SceneObject.Get<DrawnObject>();
        // Those still heading for this house aren't among its sleepers yet, so WakeAllSleepers
        // would miss them and they would go in afterwards.
        foreach (var creature in Monster.Monsters)
            if (creature.InAHome && !creature.HomeCurrentlyInside && creature.ActionTarget == house) creature.SetToIdle();
        _target.WakeAllSleepers();
        Play(static audio => audio.SFX_ForceDragonsWakeUp, GameTipTypeID.Tip_WakeTest_WakeButton);
    }

    public void OnForceSleeping()
    {
        foreach (var creature in GetNonSleepers()) creature.ForceSleep();
        Play(static audio => audio.SFX_ForceDragonsGoToSleep, GameTipTypeID.Tip_WakeTest_SendToSleepButton);
    }

    protected override void OnCreated()
    {
        ButtonWake = WorldButton.Create(SceneObject, new(-HalfGap, 0), "23f0", Tokens.Yellow, OnWake);
        ButtonForceSleeping = WorldButton.Create(SceneObject, new(HalfGap, 0), "1f319", Tokens.Blue, OnForceSleeping);
    }

    protected override void OnUpdate()
    {
        if (!_target)
        {
            SceneObject.Destroy();
            return;
        }
        SceneObject.Position = _target.SceneObject.Position + PositionOffset;
        ButtonWake.IsEnabled = _target.HasSleeper || _target.Relaxers.Count > 0;
        // Stays enabled as long as at least one creature is awake; with no creatures, 0 < 0 turns
        // it off.
        ButtonForceSleeping.IsEnabled = Monster.CountNumInState(MonsterStateID.Sleep) < Monster.NumMonsters;
    }

    static void Play(Func<AudioManager, SoundClip?> sound, GameTipTypeID tip)
    {
        Sounds.Play(sound);
        TomeTip.ShowGameTip(tip);
    }
}
