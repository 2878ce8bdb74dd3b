namespace Corvalis.Brambleton;

public sealed partial class Game
{
    /// <summary>Rebuilds the game after its save was replaced, and goes home. Half of it would be worse than nothing, so a failure ends the game.</summary>
    public static void ReloadFromSave()
    {
        try
        {
            LocalDB.ReloadPlayerPrefsDataFromSave();
            UI_ElvesLimitlessWork.InitLocalData(force: true);
            ModelPlayerData.localSavePlayerData = null;
            LevelDataManager.ReloadFromSave();
            Level.ReloadFromSave();
            Monster.Monster_SceneChangeCleanup(); // whoever still stands there would move into the new save
            Monster.LoadingSleeperToHomeGuidMap.Clear();
            Monster.LoadingRelaxerToHomeGuidMap.Clear();
            GoalManager.Init();
            GoalManager.LoadGoals();
            GoodsShipManager.InitFromSavedData(null);
            QVSaveLoad.LoadPlayer();
            RewardItem.InitHomeRewardList();
            Feature.Load();
            GoalManager.InitActiveGoalsWithSaveFileData(Consts.LEVEL_HOME);
            CommonUISystem.Instance.ResetGoal();
            CommonUISystem.Instance.GreetAnew(); // today's gift may still be waiting there
            QVSaveLoad.isResetFromSave = true;
            CurrentLevel = null; // it belongs to the old save, and may not get into the new one
            if (_today is not null) CheckDay(); // in that garden, it may still be yesterday
            Request_LoadHome();
        }
        catch (Exception exception)
        {
            EngineLog.Error($"[ReloadFromSave] error, msg:::{exception}");
            ShowFatalFailurePopup();
        }
    }
}
