/*
 * Gathers the daily gifts behind four tabs, with a seven-day and a thirty-day login calendar as
 * content. OnRefresh decides which calendar is seen and has both redraw themselves.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>All that is free each day, on one panel.</summary>
[Panel("Prefabs/Plume/PremiumShop/UIPanel_FreeRewards"), NotBuilt]
public sealed class Component_Plume_FreeRewards : PopupUIBase
{
    readonly UITab[] _tabs =
    [
        new("1f4c5", "UI/FreeRewards/Calendar"), new("1f3ac", "UI/FreeRewards/Videos"),
        new("2615", "UI/FreeRewards/Energy"), new("1f44b", "UI/FreeRewards/Return"),
    ];

    readonly UILoginReward7Day Reward7Day = new();
    readonly UILoginReward30Day Reward30Day = new();

    public Component_Plume_FreeRewards() => Pages(Tabs(Event_ClickTab, _tabs), 1580, Column(0, Reward7Day, Reward30Day), Event_Close);

    void Event_ClickTab(int tab) { }

    public void SwitchTabTo(int tab) { }

    void Event_Close() => UIManager.Instance.CloseUIPanel(this);

    // A sample, until the rules fill it.
    public static bool IsFirstWeek;

    /// <summary>
    /// IsFirstWeek is read only here, so a change to it is seen at the next refresh.
    /// </summary>
    public override void OnRefresh()
    {
        (_tabs[0].Badge.Text, _tabs[1].Badge.Text) = ("!", "!");
        // Opposite conditions leave just one calendar active, since both sit in the same column.
        Reward7Day.SceneObject.Active = IsFirstWeek;
        Reward30Day.SceneObject.Active = !IsFirstWeek;
        Reward7Day.Refresh();
        Reward30Day.Refresh();
    }
}
