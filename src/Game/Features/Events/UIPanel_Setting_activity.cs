/*
 * Lets the player set two volumes and three merge rules for events. Each rule lives twice: in a
 * field of Game, which holds for this run, and in a stored flag, which outlasts it. A toggle
 * writes both, Load copies the stored flags into Game, and the reset methods touch only the stored
 * ones. OnEnabled fills the controls from the running values, and OnRemove saves the settings.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using TipsType = Corvalis.Brambleton.UIPanel_NewFunctionTips_SettingGuide.TipsType;

namespace Corvalis.Brambleton;

/// <summary>How an event sounds, and how things merge there, as the player wants it.</summary>
[Panel(Path)]
public sealed class UIPanel_Setting_activity : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_Setting_activity";

    readonly UISlider slider_Sound = Slider(Modal_Settings.OnSoundVolumeValueChange), slider_Music = Slider(Modal_Settings.OnMusicVolumeValueChange);
    /// <summary>
    /// The assignment inside the call hands on the value it has just set, so the running rule and
    /// the stored flag change together. The two toggles below work the same way.
    /// </summary>
    readonly UIToggle m_campMergeRequiresOverlapToggle = Shells.Toggle(static isOn => LocalDB.SetFlag(Consts.Event_OverlapMerge, Game.Event_CampMergeRequiresOverlapToInitiate = isOn));
    readonly UIToggle m_campAllowChainReactionsToggle = Shells.Toggle(static isOn => LocalDB.SetFlag(Consts.Event_ChainReactions, Game.Event_CampAllowChainReactions = isOn));
    readonly UIToggle m_preferMerge5 = Shells.Toggle(static isOn => LocalDB.SetFlag(Consts.Event_DragonMerge5, Game.Event_PreferDragonMerge5 = isOn));

    public UIPanel_Setting_activity() => Window("ScreenUI/Setting/Title", 890, close: Event_Done, content: Column(Gap,
        Wide(Plate(Column(14,
            Modal_Settings.Sense("1f50a", "Sounds", slider_Sound),
            Modal_Settings.Sense("1f3b5", "Music", slider_Music)))),
        Wide(Plate(Column(14,
            Modal_Settings.Option("MergeOverlap", TipsType.Overlap, m_campMergeRequiresOverlapToggle),
            Modal_Settings.Option("ChainReactions", TipsType.ChainReaction, m_campAllowChainReactionsToggle),
            Modal_Settings.Option("PreferMerge5", TipsType.FiveMerge, m_preferMerge5))))));

    /// <summary>What the player has chosen on another day.</summary>
    internal static void Load()
    {
        Game.Event_PreferDragonMerge5 = LocalDB.GetFlag(Consts.Event_DragonMerge5);
        Game.Event_CampMergeRequiresOverlapToInitiate = LocalDB.GetFlag(Consts.Event_OverlapMerge);
        // The default of 1 turns chain reactions on for a player who has never stored a choice,
        // which matches what ResetEventSetting writes.
        Game.Event_CampAllowChainReactions = Prefs.GetInt(Consts.Event_ChainReactions, 1) == 1;
    }

    /// <summary>The next event begins as usual. What holds in this run goes on until then.</summary>
    public static void ResetEventSetting()
    {
        // Game's fields keep their old values here, so OnEnabled goes on showing those until Load
        // runs.
        LocalDB.SetFlag(Consts.Event_ChainReactions, true);
        LocalDB.SetFlag(Consts.Event_DragonMerge5, false);
        LocalDB.SetFlag(Consts.Event_OverlapMerge, false);
    }

    /// <summary>
    /// Festivals share their keys with events, so either reset clears the choices for both.
    /// </summary>
    public static void ResetFestivalSetting() => ResetEventSetting();

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Slow, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    protected override void OnEnabled()
    {
        // Without an AudioManager the sliders keep the values they have. The toggles don't depend
        // on it.
        if (AudioManager.Exists) (slider_Sound.Value, slider_Music.Value) = (AudioManager.Instance.Volume, MusicManager.Instance.Volume);
        m_campMergeRequiresOverlapToggle.Value = Game.Event_CampMergeRequiresOverlapToInitiate;
        m_campAllowChainReactionsToggle.Value = Game.Event_CampAllowChainReactions;
        m_preferMerge5.Value = Game.Event_PreferDragonMerge5;
    }

    public override void OnRemove() => QVSaveLoad.SaveSettings(SaveData_Settings.GetSaveDataObject());

    void Event_Done() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
