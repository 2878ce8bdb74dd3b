namespace Corvalis.Brambleton;

/// <remarks>While a panel spends a currency, its bar lies over the panel, so that one sees it count.</remarks>
public sealed partial class UIPanel_MainPanel
{
    const int Front = 34;
    const int StarsBack = 2;
    const string Popping = "Pop";

    /// <summary>Some panels lie higher than most.</summary>
    static int OverPanel => Math.Max(Front, UIManager.DepthOverFront);

    /// <param name="enableBtn">Whether gems can be bought meanwhile.</param>
    public void SetPremiumBtnDepth(bool showFront, bool enableBtn)
    {
        if (showFront) Bar_Premium.SceneObject.Active = true; // a win has hidden it
        Raise(Bar_Premium, showFront);
        SetPremiumBtnEnable(enableBtn);
    }

    public void SetPremiumBtnEnable(bool enable) => Bar_Premium.CanGetMore = enable;

    public void SetCoinBtnDepth(bool showFront) => Raise(Bar_Coins, showFront);

    public void SetCoinBtnEnable(bool enable) => Bar_Coins.CanBeTapped = enable;

    public void SetIslandEnergyBtnDepth(bool showFront) => Raise(Bar_IslandEnergy, showFront);

    public void SetIslandPowerBtnDepth(bool showFront) => Raise(Bar_IslandPower, showFront);

    /// <summary>Bricks have a bar only in panels.</summary>
    public void SetStoneBtnDepth(bool showFront) => Bar_Stone.SceneObject.Active = false;

    public void SetGoalStarCountPanelDepth(bool showFront)
    {
        Raise(GoalContainer.StarTally_Obj, showFront, StarsBack);
        InLevel_UIEventHandler.TryUpdateHomeStarTally(playFeedback: false);
    }

    /// <summary>For panels that need the dew's bar only for a while.</summary>
    public void PlayPremiumBtnInAnim() => Pop(Bar_Premium, isIn: true);

    /// <summary>It leaves the panel, and is back in the HUD.</summary>
    public void PlayPremiumBtnOutAnim() => Pop(Bar_Premium, isIn: false).Done = PlayPremiumBtnInAnim;

    /// <summary>Grows out of its place, or shrinks into it. The others stay where they are.</summary>
    static Tween Pop(Widget widget, bool isIn, float seconds = .25f)
    {
        Tween.Stop(widget.SceneObject, Popping);
        widget.SceneObject.Scale = isIn ? Vector2.Zero : Vector2.One;
        return Tween.Scale(widget.SceneObject, Popping, seconds, isIn ? Vector2.One : Vector2.Zero, isIn ? Ease.OutBack : Ease.InBack);
    }

    void Raise(Widget widget, bool showFront, int back = 0)
    {
        widget.SceneObject.Depth = showFront ? OverPanel : back;
        _topBar.Foremost = Array.Exists(Bars, static bar => bar.SceneObject.Depth >= Front) ? _purse : null;
    }
}
