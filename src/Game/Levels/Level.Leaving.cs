namespace Corvalis.Brambleton;

/// <remarks>How a level ends. Whatever the player has got from it is saved in one moment, in which the level's own save goes.</remarks>
public sealed partial class Level
{
    /// <summary>Enters the win, with what the player takes home from it: whoever has his prize has won, wherever he goes on. He may still look at it.</summary>
    public void CountWin(IEnumerable<string> prizes)
    {
        UIManager.Instance.returnHomeCallBack = AfterWin(isFirst: !Data.EverCompleted);
        Data.MaxStarsAchieved = Math.Max(Data.MaxStarsAchieved, Data.GoalsCompleteInCurrentStarSet);
        string[] gifts = [.. prizes, .. Data.CountWin(Points, PlayerTime)];
        RewardsSavedToFile = true;
        BringHomeOffer.Forget();
        GoodsShipManager.TakeHome(ID);
        End(gifts.Length > 0 ? SaveLoad.WithBringHomeRewards(gifts, BringHomeFromType.Level) : null);
    }

    void ReturnHomeAsWinner()
    {
        if (!Game.DeleteCurrentLevel) CountWin(RewardsSavedToFile ? [] : BringHomeOffer.TakeRest(Data));
        GoHome();
    }

    void Leave()
    {
        End();
        GoHome();
    }

    void End(SaveData_BringHome? gifts = null)
    {
        Data.TimesExitedWithoutEnd = 0;
        GoodsShipManager.TakeBack(ID);
        QVSaveLoad.SaveEndOfLevel(this, gifts);
        Game.DeleteCurrentLevel = true;
    }

    void GoHome()
    {
        State = LevelStateID.NONE;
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
