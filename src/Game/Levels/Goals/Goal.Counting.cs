/*
 * Moves a goal's count and completes it. SatisfyOnce adds one and SetSatisfactionCount takes a
 * total; both lead to TryComplete, which takes the fog's way or the star's. m_completed closes
 * that way, so a goal is celebrated there once. Skip and ForceComplete set the flag without these
 * checks.
 */
namespace Corvalis.Brambleton;

public sealed partial class Goal
{
    public void SatisfyOnce()
    {
        TimesDoneSoFar++;
        UpdateCountText();
        TryComplete();
    }

    /// <summary>Sets what is measured. It never counts on beyond its end, and what is complete stays complete.</summary>
    public void SetSatisfactionCount(int count)
    {
        var area = FogArea;
        // A total that comes while the fog is adding power is dropped, not kept for later.
        if (area && area.isAddingPower) return;
        if (TakeMeasure(count)) TryComplete();
    }

    public void TryComplete()
    {
        if (m_completed) return;
        if (IsFogGoal) TryComplete_FogGoal();
        else TryComplete_StarGoal();
    }

    /// <summary>Has it done at once, bought or given.</summary>
    public void Skip()
    {
        (TimesDoneSoFar, m_completed) = (TimesToComplete, true);
        UpdateCountText();
        CompleteGoalInUI();
        if (Game.InAHomeArea) TellStarCount();
        Game.Place.OnGoalDone(this);
    }

    /// <summary>
    /// Sets only the flag: the HUD, the fog and the save aren't told.
    /// </summary>
    public void ForceComplete() => m_completed = true;

    public void ForceReceive() => m_received = true;

    public void Reset()
    {
        (TimesDoneSoFar, m_completed, m_received, EverViewed) = (0, false, false, false);
        UpdateCountText();
    }

    /// <summary>The fog's own sign shows it, too.</summary>
    public void UpdateCountText()
    {
        var area = FogArea;
        if (area) area.UpdateCountText();
    }

    /// <summary>Celebrates it in its place on the HUD, if it has one.</summary>
    public void CompleteGoalInUI()
    {
        if (GoalManager.VerifyGoalIndex(UIIndex)) InLevel_UIEventHandler.CompleteGoal(UIIndex, this);
    }

    /// <returns>Whether there is more than before.</returns>
    bool TakeMeasure(int count)
    {
        // With 4 of 10 done, 12 gives 10 and true, and 3 gives 3 and false. Growth is judged
        // before the cap, so 12 on a full 10 is true again; m_completed then stops TryComplete.
        if (count == TimesDoneSoFar) return false;
        bool hasGrown = count > TimesDoneSoFar;
        TimesDoneSoFar = Math.Min(count, TimesToComplete);
        UpdateCountText();
        // A count that falls doesn't reach TryComplete, so its place on the HUD is refreshed from
        // here.
        if (!hasGrown) GoalManager.SetHomeGoalStarObjAndCount(UIIndex);
        return hasGrown;
    }

    void TryComplete_FogGoal()
    {
        if (!TimesDoneEnough) return;
        // The goal is complete even if its fog isn't on the board; only the steps after that need
        // the area.
        m_completed = true;
        var area = FogArea;
        if (!area) return;
        area.GoalComplete();
        Game.SaveLevelOrCamp(1);
    }

    void TryComplete_StarGoal()
    {
        // Without a valid place on the HUD the count is kept, but the goal stays open.
        if (!GoalManager.VerifyGoalIndex(UIIndex)) return;
        if (!TimesDoneEnough)
        {
            InLevel_UIEventHandler.GoalProgressedButNotComplete(UIIndex, playProgressFeedback: GoalType != GameActionTypeID.Score, this);
            return;
        }
        // Set before the others are told, so that a call back into TryComplete ends at once.
        m_completed = true;
        CompleteGoalInUI();
        TellStarCount();
        Game.Place.OnGoalDone(this);
        Game.SaveLevelOrCamp(1);
    }

    static void TellStarCount()
    {
        Feature.Tell(static it => it.OnStars());
        if (Game.InAHomeArea && QVServices.isReady)
            QVServices.GetGameStatsService().Update("hometotalstar", Game.CurrentLevel!.Data.GoalsCompleteInAllChains);
    }
}
