namespace Corvalis.Brambleton;

/// <remarks>How a level ends. Whatever the player has got from it is saved in one moment, in which the level's own save goes.</remarks>
public sealed partial class Level
{
    /// <summary>The level whose first reward the player has taken already.</summary>
    const string TakenReward = "Record_Level_GetReward_Index";

    /// <summary>While he buys something in a level, its win waits for him.</summary>
    public static bool isOpenPremiumShopOrAD { get; set; }

    bool HasFirstReward => !Data.EverCompleted && Prefs.GetInt(TakenReward) != Data.LevelIndex;

    /// <summary>Guests go home before the win is celebrated.</summary>
    [NotBuilt]
    void SetToUnsummonDelayState() => (m_completedState, m_stateDelay) = (LevelCompleteStateID.UnSummon, new(SecondsToFarewell));

    /// <summary>Until the win is celebrated, it just leads home. What the first one gives waits there.</summary>
    [NotBuilt]
    void Update_Complete()
    {
        if (isOpenPremiumShopOrAD) return;
        if (m_completedState != LevelCompleteStateID.ReturnToWorldMap && !m_stateDelay.IsUpdateDone(Clock.FrameTime)) return;
        LevelUtils.EndLevel(this, EnumLevelEndStatus.SUCCESS);
        var gifts = HasFirstReward && Data.FirstDropReward is { } reward
            ? SaveLoad.WithBringHomeRewards(Enumerable.Repeat(reward.PrefabName, Data.FirstDropRewardCount), BringHomeFromType.Level)
            : null;
        Data.CountWin(Points, PlayerTime);
        UIPanel_ScoreGuide.AskAfterWin();
        Leave(gifts);
    }

    [NotBuilt]
    void Update_Defeat()
    {
        if (!m_stateDelay.IsUpdateDone(Clock.FrameTime)) return;
        LevelUtils.EndLevel(this, EnumLevelEndStatus.LOSE);
        Data.TimesLost++;
        Leave();
    }

    [NotBuilt]
    void Update_Resetting()
    {
        LevelUtils.EndLevel(this, EnumLevelEndStatus.RESTART);
        Leave();
    }

    void Leave(SaveData_BringHome? gifts = null)
    {
        State = LevelStateID.NONE;
        Data.TimesExitedWithoutEnd = 0;
        QVSaveLoad.SaveEndOfLevel(this, gifts);
        Game.DeleteCurrentLevel = true;
        Game.Request_LoadHome();
    }
}
