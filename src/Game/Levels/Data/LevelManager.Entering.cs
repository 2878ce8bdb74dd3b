namespace Corvalis.Brambleton;

/// <remarks>The way into a level is paid in tea.</remarks>
public static partial class LevelManager
{
    const string EventLevel = "Level_Event_";

    /// <summary>What it costs to go there. Each time that the player has left a level unfinished makes the way back a little dearer.</summary>
    public static int GetEnergyCost(LevelData level)
    {
        int cost = level.EnergyCost;
        if (cost < 1) return 0;
        if (Level.LevelSaveFileExists(level.LevelID)) cost += level.TimesExitedWithoutEnd;
        return Math.Min(cost, Currencies.GetCurrencyCaps(CurrencyID.Energy));
    }

    /// <summary>What it will cost if the player leaves it now.</summary>
    public static int GetCostOfReturn(LevelData level) =>
        level.EnergyCost < 1 ? 0 : Math.Min(level.EnergyCost + level.TimesExitedWithoutEnd + 1, Currencies.GetCurrencyCaps(CurrencyID.Energy));

    /// <returns>Whether the player is on his way.</returns>
    public static bool EnterLevelAndChargeEnergy(string levelID)
    {
        if (Game.IsChangingScenes) return false;
        var level = LevelDataManager.LevelData.GetValueOrDefault(levelID);
        if (level is not null && Level.LevelSaveFileExists(levelID) && !Level.IsSaveFileMapVersionCurrent(levelID) && !CanUseOldSave(level)) return false;
        if (level is not null && !PayForTheWay(level)) return false;
        Game.EndLevel();
        Game.LoadLevel(levelID);
        return true;
    }

    public static void EnterEventLevel() => Enter($"{EventLevel}{LocalDB.curEventLevelId}");

    public static void EnterFestivalLevel() => Enter($"{EventLevel}{LocalDB.curFestivalLevelId}");

    public static void EnterIslandLevel() => Enter(Consts.LEVEL_ISLAND);

    static void Enter(string levelID)
    {
        Game.EndLevel();
        Game.LoadLevel(levelID);
    }

    /// <summary>A home camp is taken over whatever map it was saved with. A level that has a new map begins anew, and the player is told so.</summary>
    static bool CanUseOldSave(LevelData level)
    {
        int saved = Level.GetSaveFileMapVersion_IfSaveExists(level.LevelID);
        if (level.IsAHomeArea)
        {
            EngineLog.Error($"Camp had an unexpected version number: {saved}. Expected {level.MapVersion}");
            return true;
        }
        Level.DeleteSaveFileAndBackup(level.LevelID);
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Message("Script/Dialog_LevelUpdated_Title", "Script/Dialog_LevelUpdated_Body"));
        return false;
    }

    /// <summary>Whoever has too little is shown how to get more.</summary>
    static bool PayForTheWay(LevelData level)
    {
        int cost = GetEnergyCost(level);
        if (cost < 1) return true;
        if (!Currencies.CanAfford(CurrencyID.Energy, cost))
        {
            UIManager.Instance.OpenUIPanel(Component_Plume_ModalEnergyInfo.Path, UILayer.Tip, hideOpenUI: false);
            return false;
        }
        Currencies.Charge(CurrencyID.Energy, cost);
        LocalDB.UpdateEnergyUsedInOneDay(cost);
        return true;
    }
}
