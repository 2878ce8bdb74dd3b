namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>Seconds that a dying object takes to shrink.</summary>
    public const float k_timeToShrinkAndDie = .5f;

    /// <summary>How long it has to live; while it dies, how long it shrinks.</summary>
    public Timer? m_deathTimer;

    /// <summary>Gone at once, without shrinking.</summary>
    public bool m_instakillOverride;

    /// <returns>Whether it dies now.</returns>
    [NotBuilt]
    public bool TrySetToSetToDying(DeathReasonID deathReason, bool instakillOverride = false, float timeToShrinkAndDie = k_timeToShrinkAndDie) => false;

    /// <summary>Only what rests on waking land grows older.</summary>
    [NotBuilt]
    public bool CanLoseLifetimeRightNow() => false;

    [NotBuilt]
    public bool CanDieFromTimeoutRightNow() => false;

    [NotBuilt]
    public void TriggerDeathLootTableAndKillMe() { }
}
