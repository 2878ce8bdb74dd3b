namespace Corvalis.Brambleton;

/// <summary>Keeps a cell, or an object on it, asleep until it has had enough daylight.</summary>
public sealed partial class Component_FilledWithDeath : Component
{
    /// <summary>All depths of sleep by their value.</summary>
    public static Dictionary<int, DeadLevel> DeadLevels = [];

    float m_HP;
    float m_HP_Target;

    public event Action? Event_OnRevived;

    /// <summary>How deep it sleeps now: it gets lighter with daylight.</summary>
    public DeadLevel DeadLevel { get; private set; } = null!;

    /// <summary>It has just woken up, and leaves at the end of the frame.</summary>
    public bool Destroyed { get; private set; }

    public float HP_Target => m_HP_Target;

    public bool NeedsMoreHealing => m_HP_Target > 0;

    public static void AddDeadLevel(int deadLevelValue, int deadHP, float deadSaturation, float deadBrightness, int revivalScore)
    {
        DeadLevels[deadLevelValue] = new(deadLevelValue, deadHP, deadSaturation, deadBrightness, revivalScore);
        DeadLevel.s_MaxDeadLevel = Math.Max(DeadLevel.s_MaxDeadLevel, deadLevelValue);
    }

    public void InitDeadLevel(int deadLevel, bool giveRevivalScore = false, bool forceReload = false)
    {
        if (DeadLevel != null! && !forceReload) return;
        if (!DeadLevels.TryGetValue(deadLevel, out var level))
        {
            GuiManager.ErrorMessage($"DeadLevels dictionary doesn't yet have any notion of a dead level value of {deadLevel}");
            return;
        }
        DeadLevel = level;
        m_HP = m_HP_Target = level.HP;
        IsOn = false;
    }

    /// <param name="particleItemLevel">The stronger the daylight, the more sparks.</param>
    [NotBuilt]
    public void HitByLifeParticle(float strength, int particleItemLevel) { }

    [NotBuilt]
    public void HitByInfiniteHeal() { }

    /// <summary>Wakes it with the next frame.</summary>
    /// <param name="pointsMultiplier">Of what its waking is worth.</param>
    public void InstantHeal(float pointsMultiplier)
    {
        m_HP = m_HP_Target = 0;
        IsOn = true;
    }

    /// <summary>Wakes it at once.</summary>
    public void RemoveAllDeathComponents() => ReturnToLife();

    /// <summary>Shows how much daylight it has had, or why that doesn't help here.</summary>
    [NotBuilt]
    public void TryShowMeterFromPlayerTouch(Cell cell) { }

    protected override void OnUpdate()
    {
        if (m_HP == 0) ReturnToLife();
    }

    void ReturnToLife()
    {
        if (Destroyed) return;
        Destroyed = true;
        IsOn = false;
        Event_OnRevived?.Invoke();
    }
}
