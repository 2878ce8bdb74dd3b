/*
 * Moves the player's settings between the running game and their record. GetSaveDataObject reads
 * them from Game, its player and the sound managers, and InitSettingsFromSaveData writes them back
 * except for the volumes. Those are left to InitVolumes, which also turns the old sound switches
 * into volumes.
 */
namespace Corvalis.Brambleton;

public sealed partial class SaveData_Settings
{
    /// <summary>
    /// Both switches are written as true because silence is expressed by a volume of 0.
    /// </summary>
    public static SaveData_Settings GetSaveDataObject() => new()
    {
        m_soundOn = true,
        m_musicOn = true,
        m_tutorialOn = Game.TutorialOn,
        m_noPurchaseModeOn = Game.NoPurchaseModeOn,
        m_performanceVsBatteryRatio = Modal_Battery.GetPerformanceAsFloat(),
        m_tapConfirmOn = Game.TapConfirmSettingOn,
        m_campAutonomyOn = Game.CampAutonomyOn,
        m_playerName = Game.PlayerName,
        m_rvChaliceWatchCount = Game.player.rvChaliceWatchCount,
        m_rvChaliceWatchTime = Game.player.rvChaliceWatchTime,
        m_rvDragonSleepWatchCount = Game.player.rvDragonSleepWatchCount,
        m_rvDragonSleepWatchTime = Game.player.rvDragonSleepWatchTime,
        m_isBrisoEnabled = Game.player.isBrisoEnabled,
        m_preferDragonMerge = Game.PreferDragonMerge5,
        goodsShipOn = Game.GoodsShipOn,
        m_MusicVolume = MusicManager.Instance.Volume,
        m_SoundVolume = AudioManager.Instance.Volume,
    };

    public void InitSettingsFromSaveData()
    {
        Game.TutorialOn = m_tutorialOn;
        Game.NoPurchaseModeOn = m_noPurchaseModeOn;
        Modal_Battery.InitPerformanceWithFloat(m_performanceVsBatteryRatio);
        Game.TapConfirmSettingOn = m_tapConfirmOn;
        Game.CampAutonomyOn = m_campAutonomyOn;
        Game.PreferDragonMerge5 = m_preferDragonMerge;
        // Null means that nothing was chosen, and counts as on.
        Game.GoodsShipOn = goodsShipOn ?? true;
        (Game.player.rvChaliceWatchCount, Game.player.rvChaliceWatchTime) = (m_rvChaliceWatchCount, m_rvChaliceWatchTime);
        // Follows the assignment of the stored count and time, which would otherwise write over
        // its result; the same holds for the dragon sleep pair.
        Game.player.ResetRvChaliceCount();
        (Game.player.rvDragonSleepWatchCount, Game.player.rvDragonSleepWatchTime) = (m_rvDragonSleepWatchCount, m_rvDragonSleepWatchTime);
        Game.player.ResetRvDragonSleepCount();
        Game.player.isBrisoEnabled = m_isBrisoEnabled;
        Game.PlayerName = m_playerName ?? "";
    }

    /// <summary>Old files have switches besides the volumes. What was off is silent, and from now on that is all there is to it.</summary>
    public void InitVolumes()
    {
        // With m_soundOn false and a stored volume of 0.8, sound becomes 0.
        float sound = m_soundOn ? m_SoundVolume : 0, music = m_musicOn ? m_MusicVolume : 0;
        AudioManager.Instance.SetVolume(sound);
        MusicManager.Instance.SetVolume(music);
        AudioPlayer.Instance.UpdateSoundVolume(sound);
        AudioPlayer.Instance.UpdateMusicVolume(music);
        // Must come after the volumes are set, since GetSaveDataObject reads them back from the
        // managers. The other settings are taken from Game, which has to hold the loaded ones by
        // now.
        if (!m_soundOn || !m_musicOn) QVSaveLoad.SaveSettings(GetSaveDataObject());
    }
}
