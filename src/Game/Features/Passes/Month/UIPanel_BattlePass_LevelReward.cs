/*
 * Lists the golden pass's prizes by VIP level, one VipRow to a level, with the player's own number
 * in yellow. OnRefresh sets the number of rows, and each row reads its prizes from
 * BattlePassActivity when it is made. After the first show the list glides to the player's level.
 * The buy button closes this panel and leaves the rest to the pass panel.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What the golden pass pays at each VIP level.</summary>
[Panel(Path)]
public sealed class UIPanel_BattlePass_LevelReward : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_BattlePass_LevelReward";

    const float RowHeight = 176, SeenHeight = 600;

    /// <summary>
    /// Rows count from 0 and VIP levels from 1, hence the + 1.
    /// </summary>
    readonly UIList _rows = new(RowHeight, Near, static index => new VipRow(index + 1));
    readonly UIScroll itemScrollView;
    readonly UIButton BuyBtn;
    bool _hasShownOwn;

    public UIPanel_BattlePass_LevelReward()
    {
        itemScrollView = Scroll(Wide(_rows), SeenHeight);
        Window("UI/Pass/Levels", 1560, close: Event_OnBtnCloseClicked, content: Column(Gap, Wide(itemScrollView),
            Row(Gap, Round(Blue, "?", Event_LevelRuleClicked, 72), BuyBtn = Button(Yellow, "UI/Pass/Great", Event_ActivateNowClicked, 380, "1f451"))));
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Immediate, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        _rows.Count = BattlePassData.VIP_LEVEL_MAX;
        BuyBtn.SceneObject.Active = !BattlePassActivity.IsPayGoldPass_VIP;
    }

    /// <summary>His own level comes into view. Whoever then looks closer at a prize keeps his place.</summary>
    public override void OnShowEnd()
    {
        // Maps the VIP levels onto 0 to 1: level 1 gives 0 and the highest gives 1. With five
        // levels, level 2 would give .25. The 1f keeps this from being a whole-number division.
        if (!_hasShownOwn) itemScrollView.GlideTo((BattlePassActivity.VipLevel - 1f) / (BattlePassData.VIP_LEVEL_MAX - 1));
        _hasShownOwn = true;
    }

    void Event_OnBtnCloseClicked() => UIManager.Instance.CloseUIPanel(this);

    void Event_LevelRuleClicked() => UIManager.Instance.OpenUIPanel(UIPanel_BattlePass_LevelRule.Path, UILayer.MostTop, hideOpenUI: false);

    void Event_ActivateNowClicked()
    {
        Event_OnBtnCloseClicked();
        // Goes through the pass panel's own handler, so its checks apply here as well. If that
        // panel isn't there, this one only closes.
        var pass = BattlePassSystem.uiPanel_BattlePass;
        if (pass) pass.ClickActiveGoldPassBtn();
    }

    /// <summary>All prizes of one VIP level. Those that it pays better are marked.</summary>
    sealed class VipRow : UIAssembly
    {
        const float PrizeSize = 108, SeenLength = 1240;

        public VipRow(int vipLevel)
        {
            bool isMine = vipLevel == BattlePassActivity.VipLevel;
            // Flags and prizes are matched by position, so both lists must have the same order and
            // length.
            var better = BattlePassActivity.GetRewardPayShowTip(vipLevel);
            var prizes = BattlePassActivity.GetRewardPaysByLevel(vipLevel).Select((reward, i) =>
            {
                var prize = new UIPrize(PrizeSize).Show(reward.PrefabName, reward.Num);
                // VIP level 1 gets no marks, whatever its flags say.
                return better[i] && vipLevel > 1 ? Over(prize, .12f, .12f, Badge("+", 38)) : (Widget)prize;
            });
            Whole = Row(Gap, Round(isMine ? Yellow : Grey, $"{vipLevel}", static () => { }, 96), Scroll(Row(Near, [.. prizes]), SeenLength, across: true));
        }
    }
}
