using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <remarks>What the player does for the next level.</remarks>
public static partial class BattlePassActivity
{
    const int StarsOfADeed = 6;
    const float SecondsBetweenFlights = 3;

    static double _nextFlight;

    /// <summary>How far the pass of the new month is already, while that of the old one still waits to be settled.</summary>
    static (int Level, int Times) Ahead
    {
        get => (Prefs.GetInt(Consts.BP_NextLevel, 1), Prefs.GetInt(Consts.BP_NextTimes));
        set
        {
            Prefs.SetInt(Consts.BP_NextLevel, value.Level);
            Prefs.SetInt(Consts.BP_NextTimes, value.Times);
        }
    }

    /// <summary>What counts now; null if nothing does.</summary>
    static BattlePassData? Wanted =>
        !IsOpen() ? null : CompetitionSeason.ReclaimReady ? BattlePassData.GetData(Ahead.Level + 1) : IsCompleted ? null : NextLevelData;

    static void Listen()
    {
        GameActionHandler.OnAction += CategoryBasedGoalAction;
        GameActionHandler.OnCount += static (deed, _) => Count(deed);
        GameActionHandler.OnGain += static (deed, thing) => { if (deed == GameActionTypeID.MatchOnDeadLand) MatchOnDeadLand(thing); };
    }

    static void Count(GameActionTypeID deed)
    {
        // A won level wakes the rest of its land by itself.
        if (deed == HealAllLand && Game.CurrentLevel is not { State: LevelStateID.Playing }) return;
        if (deed is GameActionTypeID.HealLandCell or HealAllLand or KillDevodavs) GenericSatisfyOnce_GoalChecker(deed);
        if (deed == GameActionTypeID.HealLandCell && Wanted?.levelTaskType == HaveHealedLand) SetSatisfactionCount(Board.Instance.LivingCells.Count);
    }

    /// <summary>Something was done to a thing of the board.</summary>
    public static void CategoryBasedGoalAction(GameActionTypeID actionType, DrawnObject? targetObject)
    {
        if (!targetObject || Wanted is not { } task || task.levelTaskType != actionType || !PassTargets.Means(task.TargetCategory, targetObject)) return;
        if (Game.InAHomeArea && CommonUISystem.Exists) LetStarsFly(targetObject, CommonUISystem.Instance.mainPanel.BattlePassBar);
        SatisfyOnce();
    }

    /// <summary>Two dozen bramblings harvest all the time, also while the player reads: they would hide the bar, and fly over panels.</summary>
    static void LetStarsFly(DrawnObject from, UI_BattlePass_Bar bar)
    {
        if (!bar.SceneObject.ActiveInTree || UIManager.HasUI || Clock.RealTime < _nextFlight) return;
        _nextFlight = Clock.RealTime + SecondsBetweenFlights;
        UICollectEffect.StartPlay(UICollectEffectType.BattlePass,
            GuiManager.GetScreenPositionOfWorld(from.SceneObject.Position), bar.SceneObject, StarsOfADeed, bar.RefreshRewardItemState);
    }

    /// <summary>Counts a deed that isn't about a thing.</summary>
    public static void GenericSatisfyOnce_GoalChecker(GameActionTypeID action)
    {
        if (Wanted?.levelTaskType == action) SatisfyOnce();
    }

    /// <param name="merged">What has left sleeping land.</param>
    public static void MatchOnDeadLand(DrawnObject merged)
    {
        GenericSatisfyOnce_GoalChecker(HealDeadLandWithMatch);
        CategoryBasedGoalAction(GameActionTypeID.MatchOnDeadLand, merged);
    }

    /// <summary>Reaches the next level at once.</summary>
    /// <param name="isGift">It came with a purchase: then nobody is told of each.</param>
    public static void ForceComplete(bool isGift = false)
    {
        if (NextLevelData is null) return;
        TimesDoneSoFar = NextLevelData.levelTimesToComplete;
        TryComplete(isBought: true, isGift);
    }

    static void SatisfyOnce() => SetSatisfactionCount((CompetitionSeason.ReclaimReady ? Ahead.Times : TimesDoneSoFar) + 1);

    /// <summary>Land that falls asleep again counts no more.</summary>
    static void SetSatisfactionCount(int count)
    {
        int target = Wanted!.levelTimesToComplete;
        if (CompetitionSeason.ReclaimReady)
        {
            Ahead = count < target ? Ahead with { Times = count } : (Ahead.Level + 1, 0);
            return;
        }
        TimesDoneSoFar = Math.Min(count, target);
        TryComplete(isBought: false, isGift: false);
    }

    /// <summary>What was done since the old month ended is the new pass's.</summary>
    static void TakeWhatIsAhead()
    {
        var (level, times) = Ahead;
        Ahead = (1, 0);
        if ((level, times).CompareTo((m_curentLevel, TimesDoneSoFar)) <= 0) return; // a golden pass has come farther
        SetLevel(level);
        TimesDoneSoFar = times;
        if (level > 1) ShowNewLevel(isBought: false);
    }

    static void TryComplete(bool isBought, bool isGift)
    {
        if (IsCompleted)
        {
            SetLevel(m_curentLevel + 1);
            if (!isGift && m_curentLevel > 1) ShowNewLevel(isBought);
        }
        BattlePassSystem.Refresh();
        SaveData();
    }

    static void SetLevel(int level)
    {
        (m_curentLevel, TimesDoneSoFar) = (level, 0);
        NextLevelData = BattlePassData.GetData(level + 1);
    }

    /// <summary>What the new level pays is shown at home: at once if it was bought, else when nothing is in the way.</summary>
    static void ShowNewLevel(bool isBought)
    {
        Prefs.SetInt(Consts.BP_LevelRewardTipReady, 1);
        if (!Game.InAHomeArea || !UIManager.Exists) return;
        if (isBought) BattlePassSystem.ShowReward();
        else Turns.Ask(BattlePassSystem.Reward);
    }
}
