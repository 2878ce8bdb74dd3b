namespace Corvalis.Brambleton;

/// <remarks>How a level ends. Whatever the player has got from it is saved in one moment, in which the level's own save goes.</remarks>
public sealed partial class Level
{
    const float SecondsUntilLesson = 2;

    /// <summary>Counts the win, and leaves.</summary>
    void ReturnHomeAsWinner()
    {
        UIManager.Instance.returnHomeCallBack = AfterWin(isFirst: !Data.EverCompleted);
        Data.MaxStarsAchieved = Math.Max(Data.MaxStarsAchieved, Data.GoalsCompleteInCurrentStarSet);
        string[] gifts = [.. RewardsSavedToFile ? [] : BringHomeOffer.TakeRest(Data), .. Data.CountWin(Points, PlayerTime)];
        BringHomeOffer.Forget();
        GoodsShipManager.TakeHome(ID);
        Leave(gifts.Length > 0 ? SaveLoad.WithBringHomeRewards(gifts, BringHomeFromType.Level) : null);
    }

    void Leave(SaveData_BringHome? gifts = null)
    {
        State = LevelStateID.NONE;
        Data.TimesExitedWithoutEnd = 0;
        GoodsShipManager.TakeBack(ID);
        QVSaveLoad.SaveEndOfLevel(this, gifts);
        Game.DeleteCurrentLevel = true;
        Game.Request_LoadHome();
    }

    /// <summary>What follows once the player is home again. What is new on the hill waits until he goes there.</summary>
    Action AfterWin(bool isFirst) => () =>
    {
        LevelManager.HasWonSinceHill = true;
        if (isFirst && Is(Consts.LEVEL_START_1)) TeachAfterFirstLevel();
        else if (isFirst && Is(Consts.LEVEL_START_4)) TeachAfterFourthLevel();
        else if (isFirst && ID == Consts.LEVEL_START_4_CHALLENGE) TeachAfterFirstChallenge();
        ShowAdvert();
        UIPanel_ScoreGuide.AskAfterWin();
    };

    static void TeachAfterFirstLevel()
    {
        if (NewTutorTaskSystem.NotFinishedLevelOne) Game.WhenNothingShows(static () =>
        {
            NewTutorTaskSystem.AddNewTaskFromCoding("CompleteLevel_02");
            NewTutorTaskSystem.NotFinishedLevelOne = false;
        });
        DelayInvoke.DelayDo(static () => Game.WhenNothingShows(static () =>
        {
            if (UI_TutorManager.GetTutorState(TutorStep.Tip_TapBubble)) UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_TapBubble);
        }), SecondsUntilLesson);
    }

    static void TeachAfterFourthLevel()
    {
        if (NewTutorTaskSystem.NotFinishedLevelFour) DelayInvoke.DelayDo(CommonUISystem.TeachHardLevel, SecondsUntilLesson);
    }

    /// <summary>Its prize waits in a parcel, however the player came home.</summary>
    static void TeachAfterFirstChallenge() => DelayInvoke.DelayDo(static () => Game.WhenNothingShows(static () =>
    {
        if (UI_TutorManager.GetTutorState(TutorStep.Tip_GetLevelElf2)) UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_GetLevelElf2);
    }), SecondsUntilLesson);

    static void ShowAdvert()
    {
        if (InterstitialAD_FinishLevel.ReadyToShowAD()) InterstitialAD_FinishLevel.ShowAD();
    }

    /// <summary>Whether it is this level, in the form that the player gets.</summary>
    bool Is(string level) => ID == LevelManager.FormOf(level);
}

public sealed partial class Game
{
    /// <summary>The level that was won last, and the last that was won for the first time; empty before.</summary>
    public static string m_levelJustWon = "", m_levelIDJustCompletedForFirstTime = "";
}
