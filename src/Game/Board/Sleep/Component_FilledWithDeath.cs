namespace Corvalis.Brambleton;

/// <summary>Keeps a cell, or an object on it, asleep until it has had enough daylight. It only runs while that changes.</summary>
public sealed partial class Component_FilledWithDeath : Component
{
    /// <summary>However much daylight comes at once, it takes so many seconds to sink in.</summary>
    const float k_secondsForHPChange = .75f;

    /// <summary>All depths of sleep by their value.</summary>
    public static Dictionary<int, DeadLevel> DeadLevels = [];

    int m_startingDeadLevel;
    float m_maxHP;
    float m_HP;
    float m_HP_Target;
    float m_HP_DeltaPerSec;
    float m_HPOverheal;
    int m_revivalPoints;
    float m_revivalPointsMultiplier = 1;

    public event Action? Event_OnRevived;

    /// <summary>It sleeps less deeply now.</summary>
    public event Action? SleepsLighter;

    public event Action? TookDaylight;

    /// <summary>How deep it sleeps now: it gets lighter with daylight.</summary>
    public DeadLevel DeadLevel { get; private set; } = null!;

    /// <summary>It has just woken up.</summary>
    public bool Destroyed { get; private set; }

    /// <summary>What is left of its sleep when the daylight that has come has sunk in.</summary>
    public float HP_Target => m_HP_Target;

    public bool NeedsMoreHealing => m_HP_Target > 0;

    /// <summary>Daylight is sinking in.</summary>
    public bool IsWaking => m_HP > m_HP_Target;

    public static void AddDeadLevel(int deadLevelValue, int deadHP, float deadSaturation, float deadBrightness, int revivalScore)
    {
        DeadLevels[deadLevelValue] = new(deadLevelValue, deadHP, deadSaturation, deadBrightness, revivalScore);
        DeadLevel.s_MaxDeadLevel = Math.Max(DeadLevel.s_MaxDeadLevel, deadLevelValue);
    }

    /// <summary>Daylight can't wake it.</summary>
    public bool IsImmune() => m_startingDeadLevel == DeadLevel.Immune;

    public bool IsIslandDeath() => m_startingDeadLevel == DeadLevel.Island;

    /// <summary>Only the first call counts, unless it is forced.</summary>
    public void InitDeadLevel(int deadLevel, bool giveRevivalScore = false, bool forceReload = false)
    {
        if (DeadLevel != null! && !forceReload) return;
        if (!DeadLevels.TryGetValue(deadLevel, out var level))
        {
            EngineLog.Error($"DeadLevels dictionary doesn't yet have any notion of a dead level value of {deadLevel}");
            level = DeadLevels[NearestLevel(deadLevel)];
        }
        InitDeadLevel(level, level.HP, level.HP, giveRevivalScore ? level.RevivalScore : 0, 1);
    }

    public void HitByLifeParticle(float strength, int particleItemLevel)
    {
        m_HP_Target -= strength;
        if (m_HP_Target < 1) LevelUtils.levelStats.noOfTilesHealedByHearts++;
        if (m_HP_Target < 0) (m_HPOverheal, m_HP_Target) = (m_HPOverheal - m_HP_Target, 0);
        TakeDaylight(particleItemLevel);
    }

    public void HitByInfiniteHeal()
    {
        const int Strongest = 8;
        m_HP_Target = 0;
        TakeDaylight(Strongest);
    }

    /// <summary>Wakes it with the next frame.</summary>
    /// <param name="pointsMultiplier">Of what its waking is worth.</param>
    public void InstantHeal(float pointsMultiplier)
    {
        (m_HP, m_HP_Target, m_revivalPointsMultiplier) = (0, 0, pointsMultiplier);
        IsOn = true;
    }

    /// <summary>Wakes it at once.</summary>
    public void RemoveAllDeathComponents() => ReturnToLife();

    protected override void OnUpdate()
    {
        UpdateHP();
        UpdateMeter();
        if (m_HP <= 0) ReturnToLife();
        else IsOn = m_HP > m_HP_Target || _meter;
    }

    void InitDeadLevel(DeadLevel level, float startingHP, float maxHP, int revivalPoints, float revivalPointsMult)
    {
        (DeadLevel, m_startingDeadLevel) = (level, level.Level);
        (m_maxHP, m_HP, m_HP_Target) = (maxHP, startingHP, startingHP);
        (m_revivalPoints, m_revivalPointsMultiplier) = (revivalPoints, revivalPointsMult);
        IsOn = false;
        Moonlight.Shine(SceneObject, level.Level);
    }

    void TakeDaylight(int particleItemLevel)
    {
        m_HP_DeltaPerSec = (m_HP - m_HP_Target) / k_secondsForHPChange;
        IsOn = true;
        TryShowMeter();
        EffectRenderer.Play("ParticleRoot_LifeParticleHit", Place, particleItemLevel);
        TookDaylight?.Invoke();
    }

    void UpdateHP()
    {
        if (m_HP <= m_HP_Target) return;
        m_HP = MathF.Max(m_HP - m_HP_DeltaPerSec * Clock.FrameTime, m_HP_Target);
        if (m_HP == m_HP_Target) StartMeterTimeout(k_METER_TIMEOUT_HEAL_SEQUENCE);

        var lighter = DeadLevels.Values.Where(level => level.HP < m_HP).MaxBy(static level => level.HP) ?? DeadLevel;
        if (lighter.Level >= DeadLevel.Level) return;
        DeadLevel = lighter;
        SleepsLighter?.Invoke();
    }

    Vector2 Place => new(SceneObject.Position.X, SceneObject.Position.Y);
}
