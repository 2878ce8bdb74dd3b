namespace Corvalis.Brambleton;

/// <remarks>When the place that the player is in gets saved.</remarks>
public sealed partial class Game
{
    const double saveDataInterval = 2;
    const double OneFrame = 1.0 / Clock.Rate;
    const float LastMomentOfChallenge = .01f;

    static double _saveWantedAt;
    static double _nextSaveAllowedAt;
    static Routine? _comingSave;

    /// <summary>Set when the level's save has to go in place of being written, for as long as the player hasn't come to the next place.</summary>
    public static bool DeleteCurrentLevel { get; set; }

    public static bool ShouldSaveInLevel => InAwayLevel && CurrentLevel is { RewardsSavedToFile: false };

    /// <summary>A level that is won has nothing more to save, nor has a lost challenge; a home is never done.</summary>
    static bool IsWorthSaving => m_currentScene == SceneID.Scene_Level && !IsChangingScenes && !HasChallengeRunOut
        && CurrentLevel is { } level && (InAHomeArea || !level.LevelComplete);

    static bool HasChallengeRunOut => InAChallengeArea && ChallengeLevelController.TimeLeftInSeconds is >= 0 and <= LastMomentOfChallenge;

    /// <summary>To be called after each change of the board or the wallet that a player would miss. It is on its way to the disk two seconds later at the latest.</summary>
    /// <param name="delaySaveTime">Seconds, so that what follows from the change is saved with it.</param>
    public static void SaveLevelOrCamp(float delaySaveTime = 0)
    {
        if (!IsWorthSaving) return;
        _saveWantedAt = Math.Max(_saveWantedAt, Clock.RealTime + Math.Min(delaySaveTime, saveDataInterval));
        ScheduleSave();
    }

    /// <summary>Saves at once what the player has just got, wherever he is.</summary>
    public static void SaveGoods()
    {
        if (IsWorthSaving && CurrentLevel!.Data.Saves) SavePlace(CurrentLevel);
        else QVSaveLoad.SaveEssentials();
    }

    /// <summary>Saves whatever place the player is in, at once.</summary>
    /// <param name="isLeaving">Whether he goes: then the way back into a level costs more. Who only looks away for a moment pays nothing for it.</param>
    public static void SaveCurrentSceneAndPlayerData(bool isLeaving = true)
    {
        if (m_currentScene is SceneID.APP_LOADER or SceneID.GAME_LOADER) return;
        if (m_currentScene == SceneID.Scene_Level) TrySaveLevel_OrResetCompletedLevel(isLeaving);
        else QVSaveLoad.SaveEssentials();
    }

    /// <summary>Requests that come soon after a save are honoured together by the next one.</summary>
    static void ScheduleSave()
    {
        if (_comingSave is { IsDone: false }) return;
        double wait = Math.Max(_saveWantedAt, _nextSaveAllowedAt) - Clock.RealTime;
        _comingSave = DelayInvoke.DelayDo(SaveNow, (float)Math.Max(wait, OneFrame), ignoreTimeScale: true);
    }

    static void SaveNow()
    {
        _comingSave = null;
        _nextSaveAllowedAt = Clock.RealTime + saveDataInterval;
        if (IsWorthSaving) SavePlace(CurrentLevel!);
        if (_saveWantedAt > Clock.RealTime + OneFrame) ScheduleSave();
    }

    /// <summary>Saves what would be saved soon, while no frame is seen.</summary>
    static void SaveAhead()
    {
        if (_comingSave is not { IsDone: false } coming) return;
        coming.Stop();
        SaveNow();
    }

    static void SavePlace(Level level)
    {
        if (level.Data.Saves) level.Data.Place.Save(level);
    }

    static void TrySaveLevel_OrResetCompletedLevel(bool isLeaving)
    {
        if (CurrentLevel is not { } level || Board.Instance.m_ownerLevel != level) return; // the board of the next place is still empty
        if (isLeaving) Board.Instance.WakeWhatIsSavedAsAwake();
        bool isOver = DeleteCurrentLevel;
        if (isOver) DeleteCurrentLevelNow(level);
        if (!level.Data.Saves) return;
        if (isOver)
        {
            QVSaveLoad.SaveEssentials();
            return;
        }
        if (isLeaving) level.Data.TimesExitedWithoutEnd++;
        SavePlace(level);
    }

    static void DeleteCurrentLevelNow(Level level)
    {
        if (level.Data.IsAHomeArea)
        {
            DeleteCurrentLevel = false;
            EngineLog.Error("Trying to call DeleteCurrentLevelNow() on a Camp area. This is currently prevented right here so we don't "
                + "ever delete a camp. If this is what you really intend, please update this code.");
            return;
        }
        level.Data.TimesExitedWithoutEnd = 0;
        Level.DeleteSaveFileAndBackup(level.ID);
    }
}
