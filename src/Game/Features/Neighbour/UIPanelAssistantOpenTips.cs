/*
 * Tells the player that power is short: a small window shows the present home power against what
 * magic needs. Both numbers come from UIPanel_MainPanel and are read each time the window begins
 * to show, while the question mark opens a help message without hiding it.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The tidy neighbour doesn't come out before there is pluck enough. Says how much there is.</summary>
[Panel(Path)]
public sealed class UIPanelAssistantOpenTips : PopupUIBase
{
    /// <summary>
    /// Built from the assistant's path, so it changes along with it.
    /// </summary>
    public const string Path = $"{UIPanelMergeAssistant.Path}_OpenTips";

    readonly UILabel dragonPowerTxt = Label("", Title, White, Tokens.Ink);

    public UIPanelAssistantOpenTips() => Window("UI/MergeAssist/OpenTips_Title", 720, close: OnCloseBtnClick, content: Column(Gap,
        Row(Near, Icon("1f525", 84, 5), dragonPowerTxt, Round(Blue, "?", OnHelpBtnClick, 56)), Text("UI/MergeAssist/OpenTips_Body"),
        Button(Green, "Script/Button_Okay", OnCloseBtnClick, 300)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    /// <summary>
    /// The present power stands first: 40 of 100 reads 40/100.
    /// </summary>
    public override void OnShowBegin() => dragonPowerTxt.Text = $"{UIPanel_MainPanel.HomePower}/{UIPanel_MainPanel.PowerForMagic}";

    void OnCloseBtnClick() => UIManager.Instance.CloseUIPanel(this);

    static void OnHelpBtnClick() => UIManager.Show(
        ModalGeneric1ButtonDefinition.Presets.Message("UI/DailyTask/InfoTitle", "Dialogs/EvilFog_HelpText"),
        ShowUIType.AddFirst, hideFirstUI: false, UILayer.Popup);
}
