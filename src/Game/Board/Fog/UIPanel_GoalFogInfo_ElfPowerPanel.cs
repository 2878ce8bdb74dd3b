using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What pluck is good for, and how there comes to be more.</summary>
[Panel(Path)]
public sealed class UIPanel_GoalFogInfo_ElfPowerPanel : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_GoalFogInfo_ElfPower";

    readonly UIButton GoBtn;

    public UIPanel_GoalFogInfo_ElfPowerPanel() => Window("UI/Pluck/Title", 820, close: Close, content: Column(Far,
        Wide(Row(Far, Icon("1f525", 150, 6), Fill(Column(Gap, Text("UI/Pluck/Body", left: true), Text("UI/Challenge/ElfPower", color: Soft, left: true))))),
        GoBtn = Button(Green, "UI/Pluck/More", ClickCloseBtn, 340)));

    /// <summary>Elsewhere than at home there is nowhere to go.</summary>
    public override void OnShowBegin() => GoBtn.SceneObject.Active = Game.InAHomeArea;

    void ClickCloseBtn()
    {
        Close();
        UIManager.Instance.OpenUIPanel(UIPanel_GoalFogInfo_GoPanel.Path);
    }
}
