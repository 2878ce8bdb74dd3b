namespace Corvalis.Brambleton;

/// <remarks>While a panel spends a currency, its bar lies over the panel, so that one sees it count.</remarks>
public sealed partial class UIPanel_MainPanel
{
    const int Front = 34;
    const int StarsBack = 2;

    /// <param name="enableBtn">Whether gems can be bought meanwhile.</param>
    public void SetPremiumBtnDepth(bool showFront, bool enableBtn)
    {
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

    public void SetGoalStarCountPanelDepth(bool showFront) => Raise(GoalContainer.StarTally_Obj, showFront, StarsBack);

    static void Raise(Widget widget, bool showFront, int back = 0) => widget.SceneObject.Depth = showFront ? Front : back;
}
