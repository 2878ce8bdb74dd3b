namespace Corvalis.Brambleton;

public sealed partial class Goal
{
    /// <summary>The fog that it lifts, as long as that is there.</summary>
    Component_FogArea? FogArea => FogGroup != FogGroupID.NONE && Board.Exists ? Board.Instance.GetFogArea(FogGroup) : null;

    /// <summary>Sets what is measured. It never counts on beyond its end, and what is done stays done.</summary>
    public void SetSatisfactionCount(int count)
    {
        var area = FogArea;
        if (count == TimesDoneSoFar || area && area.isAddingPower) return;
        bool hasGrown = count > TimesDoneSoFar;
        TimesDoneSoFar = Math.Min(count, TimesToComplete);
        if (area) area.UpdateCountText();
        if (hasGrown && TimesDoneSoFar >= TimesToComplete) Complete();
    }

    public void Reset() => (TimesDoneSoFar, m_completed, m_received) = (0, false, false);

    public void Complete()
    {
        if (m_completed) return;
        (m_completed, TimesDoneSoFar) = (true, TimesToComplete);
        var area = FogArea;
        if (area) area.GoalComplete();
        Game.SaveLevelOrCamp(1);
    }
}
