namespace Corvalis.Brambleton;

public sealed partial class Component_FilledWithDeath
{
    public SaveData_DeathComponent GetSaveDataObject() => new()
    {
        m_deadLevel = DeadLevel.Level,
        m_HP_Target = (int)m_HP_Target,
        m_maxHP = (int)m_maxHP,
        m_revivalPoints = m_revivalPoints,
        m_revivalPointsMultiplier = m_revivalPointsMultiplier,
    };

    /// <summary>Land that is all but awake counts as awake.</summary>
    public bool DeadEnoughToSave() => (int)m_HP_Target != 0;

    public void InitFromSave(SaveData_DeathComponent data) => InitDeadLevel(
        DeadLevels[NearestLevel(data.m_deadLevel)], data.m_HP_Target, data.m_maxHP, data.m_revivalPoints, data.m_revivalPointsMultiplier);

    /// <summary>Sleeps as deep as a new map has it, but what daylight has done stays done.</summary>
    public void InitFromSaveAndReload(SaveData_DeathComponent data, int deadLevel)
    {
        var level = DeadLevels[NearestLevel(deadLevel)];
        InitDeadLevel(level, Math.Min(level.HP, data.m_HP_Target), level.HP, level.RevivalScore, 1);
    }

    /// <summary>How deep it sleeps by the map. That tells whether daylight can wake it at all, however light its sleep is by now.</summary>
    public void SetStartingDeadLevel(int deadLevel) => m_startingDeadLevel = deadLevel;

    static int NearestLevel(int wanted) => DeadLevels.ContainsKey(wanted) ? wanted : DeadLevels.Keys.MinBy(known => Math.Abs(known - wanted));
}
