/*
 * Keeps a button on the home HUD in step with the monthly pass. CheckStatus decides from
 * BattlePassActivity whether it is there at all and then calls RefreshRewardItemState, which fills
 * in icon, level, progress, tick and badge. That method does nothing while the button is inactive,
 * so OnEnabled calls it again to catch up.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>How far the player has come in the pass of the month. A tap opens it.</summary>
public sealed class UI_BattlePass_Bar : HudFeature
{
    readonly Component_Plume_DrawnObjectIcon IconObj = new(74);
    readonly UIProgress battlePassProgressSlider = Progress(Yellow, 150, 40);
    readonly UILabel battlePassLevel = Label("", Lead, White, Night);
    readonly UIBadge reward = Badge();
    readonly Widget completeObj = UIPrize.TickMark(46);
    /// <summary>
    /// The month whose icon was last asked for.
    /// </summary>
    int _month;

    public UI_BattlePass_Bar() : base(HudGroup.Tallies, order: 160, HudPlace.Home)
    {
        var bar = new Surface(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(10, 4, 14, 4),
            Row(6, IconObj, battlePassLevel, battlePassProgressSlider)) { IsSolid = true, Tapped = BattlePassSystem.ClickBattlePassBtn };
        Whole = Over(Over(bar, .97f, .1f, reward), .03f, .12f, completeObj);
    }

    public override void OnPlaceReady()
    {
        CheckStatus();
        // CheckStatus has to come first, since it sets the Active that is tested here.
        if (SceneObject.Active && Game.InAHomeArea) BattlePassSystem.Greet();
    }

    public void CheckStatus()
    {
        SceneObject.Active = BattlePassActivity.IsOpen();
        RefreshRewardItemState();
    }

    public void RefreshRewardItemState()
    {
        if (!SceneObject.Active) return;
        // The month is stored while its icon is being looked up, so a month without an icon keeps
        // the former picture and is not looked up at every refresh.
        if (_month != BattlePassActivity.MonthlyIndex && BattlePassMonth.GetCustomIcon(_month = BattlePassActivity.MonthlyIndex) is { } icon)
            IconObj.Show(icon, anchorToBottomOfBounds: false);
        // Shows the level being worked on: 4 reached reads as 5, but at LEVEL_MAX it stays
        // LEVEL_MAX.
        battlePassLevel.Text = $"{Math.Min(BattlePassActivity.GetCurrentLevel() + 1, BattlePassData.LEVEL_MAX)}";
        (battlePassProgressSlider.Value, battlePassProgressSlider.Text) =
            (BattlePassActivity.Progress, BattlePassActivity.ProgressWords);
        // The tick needs both: the last level reached and the golden pass not paid.
        completeObj.SceneObject.Active = BattlePassActivity.GetCurrentLevel() == BattlePassData.LEVEL_MAX && !BattlePassActivity.IsPayGoldPass;
        int count = BattlePassActivity.CanReceiveCount(countVIP: true);
        reward.Text = count > 0 ? $"{count}" : "";
    }

    /// <summary>The lesson on the pass shows it for the first time.</summary>
    protected override void OnEnabled() => RefreshRewardItemState();
}

public sealed partial class UIPanel_MainPanel
{
    public UI_BattlePass_Bar BattlePassBar { get; } = new();
}
