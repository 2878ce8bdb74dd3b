/*
 * Tells whether no-purchase mode is on and opens Modal_NoPurchaseModeToggle, where it can be
 * changed. It changes nothing itself: OnRefresh reads Game.NoPurchaseModeOn and derives both the
 * status line and the button's caption from it. The constructor leaves both empty, so they say
 * nothing before the first refresh.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Shows whether dew can be bought and spent on this device, and leads to where that is changed.</summary>
[Panel(Path)]
public sealed class Modal_NoPurchaseModeEntry : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_DisablePurchase";

    readonly UILabel m_currentSettingLabel = Label(size: Lead);
    readonly UIButton toggleButton;

    public Modal_NoPurchaseModeEntry() => Window("Script/NoPurchaseMode_Title", 820, close: ClosePressed, content: Column(Far,
        Wide(Row(Far, Icon("1f45b", 150, 6), Text("Script/NoPurchaseMode_Body", left: true))),
        m_currentSettingLabel,
        toggleButton = Button(Green, "", TogglePressed, 380)));

    public override void OnRefresh()
    {
        m_currentSettingLabel.Text = Terms.Say("Script/NoPurchaseMode_CurrentSetting", Terms.Find(Game.NoPurchaseModeOn ? "Script/On" : "Script/Off"));
        // The caption names what a change would do, not the present state: while the mode is on,
        // it offers to disable it.
        toggleButton.Text = Terms.Find(Game.NoPurchaseModeOn ? "Script/Button_Disable" : "Script/Button_Enable");
    }

    static void TogglePressed() => UIManager.Instance.OpenUIPanel(Modal_NoPurchaseModeToggle.Path, UILayer.Popup, ShowUIType.ReplaceFirst);

    void ClosePressed() => UIManager.Instance.CloseUIPanel(this);
}
