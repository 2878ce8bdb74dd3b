/*
 * Holds the chosen settings, along with the counters for watched rewards, and the table that ties
 * them to their keys. The initial values of the fields matter, since they stand wherever nothing
 * else is set. Saving, loading and the handling of the volumes are in the other part of the class.
 */
using static Corvalis.Brambleton.SyncData_Settings;

namespace Corvalis.Brambleton;

public static class SyncData_Settings
{
    public enum Keys
    {
        /// <summary>
        /// Some keys are named differently from their fields, such as ChildMode for
        /// m_noPurchaseModeOn; the table below is what joins them.
        /// </summary>
        Sound, Music, Tutorial, ChildMode, Performance, TapConfirm, CampAutonomy, PlayerName, RvChaliceWatchCount, RvChaliveWatchTime,
        RvDragonSleepWatchCount, RvDragonSleepWatchTime, IsBrisoEnabled, PreferDragonMerge, GoodsShipOn, MusicVolume, SoundVolume,
    }
}

/// <summary>What the player has chosen in the settings.</summary>
public sealed partial class SaveData_Settings : SaveRecord<SaveData_Settings>
{
    /// <summary>
    /// False in a fresh record, as is m_musicOn, and InitVolumes takes that for silence. Code that
    /// builds a record therefore has to set both, as GetSaveDataObject does.
    /// </summary>
    public bool m_soundOn;
    public bool m_musicOn;
    public bool m_tutorialOn;
    public bool m_noPurchaseModeOn;
    public float m_performanceVsBatteryRatio = 1;
    public bool m_tapConfirmOn;
    /// <summary>
    /// Starts as true, unlike most switches here, so autonomy is on in a record where nothing has
    /// set it.
    /// </summary>
    public bool m_campAutonomyOn = true;
    public string? m_playerName = "";
    public int m_rvChaliceWatchCount;
    public long m_rvChaliceWatchTime;
    public int m_rvDragonSleepWatchCount;
    public long m_rvDragonSleepWatchTime;
    public bool m_isBrisoEnabled;
    public bool m_preferDragonMerge;
    /// <summary>
    /// Null stands for no choice yet. _shipForm writes null as true in text and in binary, and
    /// loading into Game treats it as true, too.
    /// </summary>
    public bool? goodsShipOn;
    /// <summary>
    /// Applied by InitVolumes if the matching switch is on. Both volumes are marked TextOnly, not
    /// with a format number.
    /// </summary>
    public float m_MusicVolume;
    public float m_SoundVolume;

    protected override RecordTable<SaveData_Settings> Table => _table;

    /// <summary>As long as nobody has chosen, there is a ship.</summary>
    static readonly FieldForm<bool?> _shipForm = new(FieldForms.Bool.Name)
    {
        ToText = (text, isOn) => text.Write(isOn ?? true),
        FromTree = value => FieldForms.Bool.FromTree(value),
        ToBinary = (writer, isOn) => writer.Write(isOn ?? true),
        FromBinary = reader => reader.ReadBoolean(),
    };

    /// <summary>
    /// The format equals the highest number among the since marks, 8, which PreferDragonMerge and
    /// GoodsShipOn carry. The first four entries have no mark.
    /// </summary>
    static readonly RecordTable<SaveData_Settings> _table = new RecordTable<SaveData_Settings>(format: 8)
        .Field(Keys.Sound, r => ref r.m_soundOn)
        .Field(Keys.Music, r => ref r.m_musicOn)
        .Field(Keys.Tutorial, r => ref r.m_tutorialOn)
        .Field(Keys.ChildMode, r => ref r.m_noPurchaseModeOn)
        .Field(Keys.Performance, r => ref r.m_performanceVsBatteryRatio, since: 2)
        .Field(Keys.TapConfirm, r => ref r.m_tapConfirmOn, since: 3)
        .Field(Keys.CampAutonomy, r => ref r.m_campAutonomyOn, since: 4)
        .Field(Keys.PlayerName, r => ref r.m_playerName, since: 5)
        .Field(Keys.RvChaliceWatchCount, r => ref r.m_rvChaliceWatchCount, since: 6)
        .Field(Keys.RvChaliveWatchTime, r => ref r.m_rvChaliceWatchTime, since: 6)
        .Field(Keys.RvDragonSleepWatchCount, r => ref r.m_rvDragonSleepWatchCount, since: 6)
        .Field(Keys.RvDragonSleepWatchTime, r => ref r.m_rvDragonSleepWatchTime, since: 6)
        .Field(Keys.IsBrisoEnabled, r => ref r.m_isBrisoEnabled, since: 7)
        .Field(Keys.PreferDragonMerge, r => ref r.m_preferDragonMerge, since: 8)
        .Field(Keys.GoodsShipOn, r => ref r.goodsShipOn, _shipForm, omitNull: true, since: 8)
        .Field(Keys.MusicVolume, r => ref r.m_MusicVolume, since: TextOnly)
        .Field(Keys.SoundVolume, r => ref r.m_SoundVolume, since: TextOnly);
}
