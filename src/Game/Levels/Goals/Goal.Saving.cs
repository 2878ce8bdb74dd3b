/*
 * Carries a goal's progress to and from its save record; what it asks for isn't saved.
 */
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

    /// <summary>It may ask for less than when it was saved.</summary>
    public void InitFromSaveData(SaveData_Goal data)
    {
        TimesDoneSoFar = data.m_timesDoneSoFar;
        // Saved at 8 of 10, a star goal that now asks for 5 loads as complete; a fog goal keeps
        // its saved flag.
        m_completed = data.m_completed || !IsFogGoal && TimesDoneEnough;
        (m_received, EverViewed) = (data.m_received, data.m_everViewed);
        UpdateCountText();
    }
}
