namespace Corvalis.Brambleton;

/// <summary>A place for a suitcase that was won. It opens with time, which doesn't run before the player says so.</summary>
public sealed class VictoryChestVO
{
    public const string k_Empty = "Empty";

    public string m_chestPrefabName { get; private set; } = k_Empty;

    /// <summary>In UTC, as all that goes on while the game is closed.</summary>
    public DateTime m_timeUnlockStarted { get; private set; } = DateTime.UnixEpoch;

    public bool m_hasStartedUnlocking { get; private set; }

    public bool IsNotEmpty => m_chestPrefabName != k_Empty;

    public bool IsUnlocking => IsNotEmpty && m_hasStartedUnlocking;

    public bool IsReady => TimeSinceUnlockStarted >= TimeToUnlockFromDefinition;

    /// <summary>Null where the place is empty.</summary>
    public MatchObjectDefinition? Definition => MatchObjectDefinition.GetDefinition(m_chestPrefabName);

    public TimeSpan TimeToUnlockFromDefinition => TimeSpan.FromSeconds(Definition?.TimedUnlockSeconds ?? 0);

    /// <summary>Never below 0.</summary>
    public int TimeToUnlockInSeconds => (int)Math.Max(0, (TimeToUnlockFromDefinition - TimeSinceUnlockStarted).TotalSeconds);

    TimeSpan TimeSinceUnlockStarted => Clock.UtcDate - m_timeUnlockStarted;

    public VictoryChestState GetState()
    {
        if (!IsNotEmpty) return VictoryChestState.Empty;
        if (!m_hasStartedUnlocking) return VictoryChestState.Locked;
        return IsReady ? VictoryChestState.Ready : VictoryChestState.Unlocking;
    }

    /// <summary>The price sinks with the time that is still to wait.</summary>
    public int GetCurrentCostWhenUnlockStarted(int definitionCost)
    {
        var (all, left) = (TimeToUnlockFromDefinition, TimeToUnlockFromDefinition - TimeSinceUnlockStarted);
        return left <= TimeSpan.Zero ? 0 : Math.Min(definitionCost, (int)Math.Ceiling(left / all * definitionCost));
    }

    public void Put(string prefabName) => (m_chestPrefabName, m_timeUnlockStarted, m_hasStartedUnlocking) = (prefabName, Clock.UtcDate, false);

    public void SetEmpty() => Put(k_Empty);

    public void StartUnlocking() => (m_timeUnlockStarted, m_hasStartedUnlocking) = (Clock.UtcDate, true);

    /// <summary>Puts the clock forward.</summary>
    public void Shorten(TimeSpan time) => m_timeUnlockStarted -= time;

    public SaveData_VictoryChest ToSaveData() =>
        new() { m_chestPrefabName = m_chestPrefabName, m_timeUnlockStarted = m_timeUnlockStarted.ToFileTimeUtc(), m_hasStartedUnlocking = m_hasStartedUnlocking };

    public static VictoryChestVO From(SaveData_VictoryChest saved) => new()
    {
        m_chestPrefabName = saved.m_chestPrefabName ?? k_Empty,
        m_timeUnlockStarted = QVDate.ReadStart(saved.m_timeUnlockStarted),
        m_hasStartedUnlocking = saved.m_hasStartedUnlocking,
    };
}

/// <summary>How far a suitcase is.</summary>
public enum VictoryChestState
{
    Empty,
    Locked,
    Unlocking,
    Ready,
}
