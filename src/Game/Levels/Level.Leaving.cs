namespace Corvalis.Brambleton;

/// <remarks>How a level ends. Whatever the player has got from it is saved in one moment, in which the level's own save goes.</remarks>
public sealed partial class Level
{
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
        Feature.Tell(it => it.OnBackFromWin(Data, isFirst));
        ShowAdvert();
        UIPanel_ScoreGuide.AskAfterWin();
    };

    static void ShowAdvert()
    {
        if (InterstitialAD_FinishLevel.ReadyToShowAD()) InterstitialAD_FinishLevel.ShowAD();
    }
}

public sealed partial class Game
{
    /// <summary>The level that was won last, and the last that was won for the first time; empty before.</summary>
    public static string m_levelJustWon = "", m_levelIDJustCompletedForFirstTime = "";
}
