namespace Corvalis.Brambleton;

public sealed partial class Goal
{
    public SaveData_Goal GetSaveDataObject() => new()
    {
        m_localID = LocalID,
        m_timesDoneSoFar = TimesDoneSoFar,
        m_completed = m_completed,
        m_received = m_received,
        m_everViewed = EverViewed,
    };

    public void InitFromSaveData(SaveData_Goal data)
    {
        (TimesDoneSoFar, m_completed) = (data.m_timesDoneSoFar, data.m_completed);
        (m_received, EverViewed) = (data.m_received, data.m_everViewed);
        UpdateCountText();
    }
}
