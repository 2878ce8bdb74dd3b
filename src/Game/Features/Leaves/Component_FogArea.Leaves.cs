namespace Corvalis.Brambleton;

public sealed partial class Component_FogArea
{
    /// <summary>Offers itself once it has some leaves, or while there are some to be had.</summary>
    public void UpdateLeafFogArea(int totalLeafPoints)
    {
        m_fogGoal!.SetSatisfactionCount(totalLeafPoints);
        if (m_fogGoal.TimesDoneSoFar > 0 || LeafActivityManager.CheckActivityOpened()) SceneObject.Active = true;
    }
}
