/*
 * Shows a fixed text about craftsmen, opened by the question mark in UIPanel_Worker; it keeps no
 * state, and both of its buttons only close it.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What craftsmen do, and what they don't.</summary>
[Panel(Path)]
public sealed class UIPanel_Rules_CraftMan : PopupUIBase
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_Rules_CraftMan";

    public UIPanel_Rules_CraftMan() => Window("UI/DemonIsland/Worker/Title", 860, close: Event_Close, content: Column(Far,
        Wide(Row(Far, Icon("1f9ab", 190, 6), Fill(Text("UI/DemonIsland/Worker/Rules", left: true)))), Button(Green, "Script/Button_Okay", Event_Close, 280)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>
    /// The panel that led here was left open, so it has no need to come in again.
    /// </summary>
    void Event_Close() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
