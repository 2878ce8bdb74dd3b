/*
 * Presents the prizes of the level reached on two pages. OnRefresh turns to the free prize; the
 * first press of the continue button takes it if it can be taken and turns to the golden one, and
 * the second does the same and closes. CanTake decides whether a press gives anything, and both
 * pages pass through Turn, which holds off presses for TimeToLook seconds.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A level is reached: first what everybody gets for it, then what the golden pass pays.</summary>
[Panel(Path)]
public sealed class UIPanel_BattlePass_ShowReward : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_BattlePass_ShowReward";

    /// <summary>Seconds for which each page stands at least.</summary>
    const float TimeToLook = 1;

    readonly UILabel _title;
    readonly UIPrize Icon = new(260);
    readonly UILabel _note = Text(color: Soft);
    readonly UIButton goBuyBtn, _continue;

    /// <summary>
    /// The first blocks the buttons while a page is new. The second tells which page is up, and
    /// CanTake and Take go by it.
    /// </summary>
    bool showing, isGolden;

    public UIPanel_BattlePass_ShowReward()
    {
        (goBuyBtn, _continue) = (Button(Yellow, "UI/Pass/Gold", Event_OnGetNowClicked, 320, "1f3ab~200"), Button(Green, "UI/Pass/GoOn", Event_OnBtnCloseClicked, 320));
        _title = Window("UI/Pass/Reached", 780, close: Event_OnBtnCloseClicked, isFeast: true, tone: Green, content: Column(Gap,
            Over(new UISun(360), .5f, .5f, Icon), _note, Row(Gap, goBuyBtn, _continue)));
        ShipSetting = new() { homeShipPos = ShipPlace(.9f, .86f), closeToCollectToShipImmediately = false };
    }

    /// <summary>
    /// Read anew at each use, so it follows the level reached now, not the one at opening.
    /// </summary>
    static int Level => BattlePassActivity.GetCurrentLevel();

    /// <summary>Whether he gets what he sees from here. Where the pass is open, the level opens there first.</summary>
    bool CanTake => !BattlePassSystem.uiPanel_BattlePass && BattlePassSystem.JudgeLevelRewardCanCollect(Level, isGolden, Level) == PrizeState.Ready;

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Immediate, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        Prefs.SetInt(Consts.BP_LevelRewardTipReady, 0);
        _title.Text = Terms.Say("UI/Pass/Reached", Level);
        Turn(BattlePassActivity.GetRewardNormal(Level), "UI/Pass/Free", canBuy: false);
    }

    void Turn(RewardItem? reward, string note, bool canBuy)
    {
        // A golden prize that he doesn't own is drawn as locked, the others as coming. Without a
        // reward the icon is left alone.
        if (reward is not null) Icon.Show(reward.PrefabName, reward.Num, canBuy ? PrizeState.Locked : PrizeState.Coming);
        _note.Text = Terms.Find(note);
        goBuyBtn.SceneObject.Active = canBuy;
        _continue.Text = Terms.Find(CanTake ? "UI/Claim" : "UI/Pass/GoOn");
        Sounds.Play("BpBook_FangPao");
        showing = true;
        // Runs on real time, so the buttons come free even while game time stands still.
        DelayInvoke.DelayDo(() => showing = false, TimeToLook, ignoreTimeScale: true);
    }

    void Event_OnBtnCloseClicked()
    {
        if (showing) return;
        // Must come before isGolden changes, as the prize to take is the one on the page still in
        // view.
        if (CanTake) Take();
        if (isGolden)
        {
            UIManager.Instance.CloseUIPanel(this);
            return;
        }
        // Set before Turn, because the button's text there depends on CanTake, which judges the
        // golden row from now on.
        isGolden = true;
        bool isOwned = BattlePassActivity.IsPayGoldPass;
        Turn(BattlePassActivity.GetRewardPay(Level), isOwned ? "UI/Pass/Golden" : "UI/Pass/GoldenLocked", canBuy: !isOwned);
    }

    /// <summary>The post boat brings all that waits. Without it, each prize is fetched by itself.</summary>
    void Take()
    {
        if (!Game.GoodsShipOn)
        {
            BattlePassActivity.Receive(Level, isGolden);
            return;
        }
        BattlePassActivity.ReceiveAllUnlockedReward();
        // A single flight from the icon's place stands for all that was received.
        GoodsShipManager.ReadyFlyToShip(RewardFromType.BigBattlePass, [new(Icon.SceneObject.Position, BattlePassActivity.GetRewardNormal(Level)!.PrefabName)]);
    }

    void Event_OnGetNowClicked()
    {
        if (showing) return;
        UIManager.Instance.CloseUIPanel(this);
        UIManager.Instance.OpenUIPanel(UIPanel_BattlePass_Purchase.Path);
    }
}
