namespace Corvalis.Brambleton;

public sealed partial class Component_FilledWithDeath
{
    public SaveData_DeathComponent GetSaveDataObject() => new()
    {
        m_deadLevel = DeadLevel.Level,
        m_HP_Target = (int)m_HP_Target,
        m_maxHP = DeadLevel.HP,
        m_revivalPoints = DeadLevel.RevivalScore,
        m_revivalPointsMultiplier = 1,
    };

    /// <summary>Land that is all but awake counts as awake.</summary>
    public bool DeadEnoughToSave() => (int)m_HP_Target != 0;

    public void InitFromSave(SaveData_DeathComponent data)
    {
        InitDeadLevel(NearestLevel(data.m_deadLevel), forceReload: true);
        m_HP = m_HP_Target = data.m_HP_Target;
    }

    static int NearestLevel(int saved) => DeadLevels.ContainsKey(saved) ? saved : DeadLevels.Keys.MinBy(known => Math.Abs(known - saved));
}
