/*
 * Shows three fixed rules of the trade in a window that reads and changes nothing of the trade
 * itself.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>How one trades with the skipper.</summary>
[Panel(Path)]
public sealed class UIPanel_DailyQuest_Rule : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_DailyQuest_Rule";

    public UIPanel_DailyQuest_Rule()
    {
        Window("UI/Trader/Rules", 900, close: Click_Close, content: Column(Far,
            Line("1f9a6", "UI/Trader/Rule1"), Line("1f381", "UI/Trader/Rule2"), Line("1f4c5", "UI/Trader/Rule3"),
            Button(Green, "Script/Button_GotIt", Click_Close, 340)));
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    /// <summary>
    /// Serves the window's own close control as well as the button, so both ways out do the same.
    /// </summary>
    public void Click_Close() => UIManager.Instance.CloseUIPanel(this);

    /// <summary>
    /// Builds each rule alike; one more needs only another call in the constructor.
    /// </summary>
    static Row Line(string picture, string term) => Wide(Row(Gap, Icon(picture, 96, 5), Fill(Text(term, left: true))));
}
