namespace Corvalis.Brambleton;

/// <summary>Power that has flown in fills the sign little by little; when it is full, the fog lifts by itself.</summary>
public sealed partial class Component_FogArea
{
    /// <summary>Whatever comes has gone in after so many frames.</summary>
    const int FramesToFill = 15;

    int m_WaitAddPowerCount;
    float powerRiseOnce;

    public bool isAddingPower { get; private set; }

    public void AddDragonPower(int addPower)
    {
        m_WaitAddPowerCount += addPower;
        powerRiseOnce = (float)m_WaitAddPowerCount / FramesToFill;
        if (isAddingPower) return;
        isAddingPower = true;
        StartRoutine(Fill());
    }

    /// <summary>Begins to count anew, so that the player sees the power come in.</summary>
    public void ForceSetTextAndProgressMeter(int curPower)
    {
        SceneObject.Active = true;
        (m_fogGoal!.m_completed, m_fogGoal.TimesDoneSoFar) = (false, curPower);
        UpdateCountText();
    }

    IEnumerator<Wait?> Fill()
    {
        var goal = m_fogGoal!;
        for (float share = 0; m_WaitAddPowerCount > 0;)
        {
            share += powerRiseOnce;
            int whole = share > 1 ? Math.Min((int)share, m_WaitAddPowerCount) : 0;
            share -= whole;
            m_WaitAddPowerCount -= whole;
            goal.TimesDoneSoFar = Math.Min(goal.TimesDoneSoFar + whole, Math.Min(goal.TimesToComplete, DrawnObject.TotalDragonPower));
            if (goal.TimesDoneSoFar >= goal.TimesToComplete) m_WaitAddPowerCount = 0;
            UpdateCountText();
            yield return null;
        }
        isAddingPower = false;
        goal.TryComplete();
        if (Game.CurFlyDragonPowerIconCount + Game.CurWaitInQueueFlyPower > 0) yield break;

        if (IsReady && !m_inCompletionPhase)
        {
            if (Game.IsFlyDragonToUnFog && CanPayForMore()) Game.IsSpeedUpFlyAndUnfogTime = true;
            Unfog();
            Feature.Tell(it => it.OnFogLifted(m_fogGroup));
        }
        else
        {
            GoalManager.DragonPowerChanged();
            Game.EndFlightToFog();
        }
    }

    /// <summary>When much has to lift, nobody wants to watch it all slowly.</summary>
    bool CanPayForMore()
    {
        var third = _board.FindMinThirdFogAreaInAHomeArea();
        return third && third.m_fogGoal!.TimesToComplete < DrawnObject.TotalDragonPower;
    }
}
