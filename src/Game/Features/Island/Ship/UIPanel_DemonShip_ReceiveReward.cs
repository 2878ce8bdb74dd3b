/*
 * Shows a prize for each name in DemonShipManager.Arriving, filled in at every refresh, and leaves
 * the handing over to GiveRemainReward; closing the panel only puts it away, without giving
 * anything out.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The ship is in: what it has brought.</summary>
[Panel(Path)]
public sealed class UIPanel_DemonShip_ReceiveReward : PopupUIBase
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_DemonShip_ReceiveReward";

    const int Columns = 5;
    const float Highest = 330;

    readonly Grid _things = Grid(Columns, Gap);
    readonly UILabel tips = Text();

    public UIPanel_DemonShip_ReceiveReward()
    {
        Window("UI/Ship/In", 980, close: Event_OnBtnCloseClicked, isFeast: true, content: Column(Far,
            tips, Wide(Scroll(_things, Highest)), Button(Green, "UI/Ship/Unload", Event_ReceiveClicked, 380, height: 104)));
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    public override void OnRefresh()
    {
        tips.Text = Terms.Find(Game.InDemonIsland ? "UI/DemonIsland/DemonShip/DemonTips" : "UI/DemonIsland/DemonShip/Tips");
        // Emptied first, or a second refresh would add the same prizes again.
        _things.Clear();
        // Nothing is added up: two things of the same name make two prizes of one each.
        foreach (string name in DemonShipManager.Arriving) _things.Add(new UIPrize(140).Show(name, 1));
    }

    void Event_ReceiveClicked()
    {
        // The panel is closed before the things are handed out.
        UIManager.Instance.CloseUIPanel(this);
        DemonShipManager.GiveRemainReward();
    }

    void Event_OnBtnCloseClicked() => UIManager.Instance.CloseUIPanel(this);
}
