namespace Corvalis.Brambleton;

public sealed partial class SaveData_Settings
{
    public static SaveData_Settings GetSaveDataObject() => new()
    {
        m_soundOn = true,
        m_musicOn = true,
        m_tutorialOn = Game.TutorialOn,
        m_noPurchaseModeOn = Game.NoPurchaseModeOn,
        m_performanceVsBatteryRatio = Modal_Battery.GetPerformanceAsFloat(),
        m_tapConfirmOn = Game.TapConfirmSettingOn,
        m_campAutonomyOn = Game.CampAutonomyOn,
        m_preferDragonMerge = Game.PreferDragonMerge5,
        m_MusicVolume = MusicManager.Instance.Volume,
        m_SoundVolume = AudioManager.Instance.Volume,
    };

    /// <summary>The volumes are taken over by whoever starts the sound.</summary>
    public void InitSettingsFromSaveData()
    {
        Game.TutorialOn = m_tutorialOn;
        Game.NoPurchaseModeOn = m_noPurchaseModeOn;
        Modal_Battery.InitPerformanceWithFloat(m_performanceVsBatteryRatio);
        Game.TapConfirmSettingOn = m_tapConfirmOn;
        Game.CampAutonomyOn = m_campAutonomyOn;
        Game.PreferDragonMerge5 = m_preferDragonMerge;
        Game.Event_PreferDragonMerge5 = Prefs.GetInt("Event_DragonMerge5") == 1;
    }
}
