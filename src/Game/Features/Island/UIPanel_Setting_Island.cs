/*
 * Shows the settings that apply on the island, in one scrolling window built from rows that
 * Modal_Settings supplies. The constructor lays out the widgets, OnEnabled copies the current
 * values into them, and OnRefresh scrolls back to the top. A change takes effect through the
 * widget's own callback at once, while the saved settings are written only in OnRemove.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using TipsType = Corvalis.Brambleton.UIPanel_NewFunctionTips_SettingGuide.TipsType;

namespace Corvalis.Brambleton;

/// <summary>What of the settings matters on the island. The rest stays at home, like the account.</summary>
[Panel(Path)]
public sealed class UIPanel_Setting_Island : PopupUIBase
{
    /// <summary>
    /// Constant because the Panel attribute accepts nothing else; callers can open the panel by the
    /// same path.
    /// </summary>
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_Setting_Island";

    readonly UISlider slider_Sound = Slider(Modal_Settings.OnSoundVolumeValueChange), slider_Music = Slider(Modal_Settings.OnMusicVolumeValueChange);
    readonly UIToggle tapConfirmToggle = Shells.Toggle(static isOn => Game.TapConfirmSettingOn = isOn);
    readonly UIToggle goodsShipToggle = Shells.Toggle(static isOn => Game.GoodsShipOn = isOn);
    readonly UIButton languageBtn = Button(Paper, "", static () => UIManager.Instance.OpenUIPanel(Modal_LanguageSelector.Path, UILayer.Normal), 360, height: 64);
    readonly UILabel m_versionLabel = Label("", Small, Soft, left: true);
    readonly UIScroll scrollView;

    /// <summary>
    /// The scroll is kept in a field while the window is put together, since OnRefresh needs it
    /// later.
    /// </summary>
    public UIPanel_Setting_Island() => Window("ScreenUI/Setting/Title", 890, close: Event_Done, content: scrollView = Wide(Scroll(length: 790, content: Wide(Column(Gap,
        Wide(Plate(Column(14,
            Modal_Settings.Sense("1f50a", "Sounds", slider_Sound),
            Modal_Settings.Sense("1f3b5", "Music", slider_Music),
            Modal_Settings.Sense("1f310", "Language", languageBtn),
            Modal_Settings.Letters()))),
        Wide(Plate(Column(14,
            Modal_Settings.Option("TapConfirm", TipsType.TapConfirm, tapConfirmToggle),
            Modal_Settings.Option("GoodsShip", TipsType.GoodsShip, goodsShipToggle)))),
        Wide(Plate(Modal_Settings.Care())),
        Wide(Row(Gap, Fill(m_versionLabel), Modal_Settings.Feedback(), Modal_Settings.Community())))))));

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Slow, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>
    /// Reads the values here and not in the constructor, so whatever changed elsewhere while the
    /// panel was disabled is shown.
    /// </summary>
    protected override void OnEnabled()
    {
        // Without an audio manager both sliders stay as they are.
        if (AudioManager.Exists) (slider_Sound.Value, slider_Music.Value) = (AudioManager.Instance.Volume, MusicManager.Instance.Volume);
        (tapConfirmToggle.Value, goodsShipToggle.Value) = (Game.TapConfirmSettingOn, Game.GoodsShipOn);
        (languageBtn.Text, m_versionLabel.Text) = (LanguageManager.GetCurrentLanguageName(), VantorSdk.GetConfig(9));
    }

    public override void OnRefresh() => scrollView.Offset = 0;

    /// <summary>
    /// Saves once for the whole visit, not at each step of a slider.
    /// </summary>
    public override void OnRemove() => QVSaveLoad.SaveSettings(SaveData_Settings.GetSaveDataObject());

    void Event_Done() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
