namespace Corvalis.Brambleton;

public sealed partial class Game
{
    /// <summary>Rebuilds the game after its save was replaced, and goes home. Half of it would be worse than nothing, so a failure ends the game.</summary>
    public static void ReloadFromSave()
    {
        LocalDB.LevelDataLoadTime = float.MaxValue;
        try
        {
            RequestSchedules();
            LocalDB.ReloadPlayerPrefsDataFromSave();
            UI_ElvesLimitlessWork.InitLocalData(force: true);
            TomeTip.ResetAllProgress();
            ModelPlayerData.localSavePlayerData = null;
            QVSaveLoad.LoadPlayer();
            Component_Plume_TimedShopMenu.smartTimedShopIds = [];
            LevelDataManager.ReloadFromSave();
            Level.ReloadFromSave();
            GoalManager.Init();
            GoalManager.LoadGoals();
            GoalManager.InitActiveGoalsWithSaveFileData(Consts.LEVEL_HOME);
            Feature.Tell(static it => it.OnLoaded(ModelPlayerData.localSavePlayerData));
            RewardItem.InitHomeRewardList();
            QVEggBankManager.Load();
            BabyTaskSystem.InitSystem();
            UI_Birthday_Shop_Btn.ResetInit();
            GuidePlayManager.ReloadGameLoad();
            CommonUISystem.Instance.ResetGoal();
            QVSaveLoad.isResetFromSave = true;
            CurrentLevel = null; // it belongs to the old save, and may not get into the new one
            Request_LoadHome();
        }
        catch (Exception exception)
        {
            EngineLog.Error($"[ReloadFromSave] error, msg:::{exception}");
            ShowFatalFailurePopup();
        }
    }

    /// <summary>Asks which events, festivals and forests there are just now.</summary>
    static void RequestSchedules()
    {
        EventLevelFirestoreConfig.RequestEventLevelConfigs();
        FestivalLevelFirestoreConfig.RequestFestivalLevelConfigs();
        ForestManager.RequestForestConfigs();
    }
}
