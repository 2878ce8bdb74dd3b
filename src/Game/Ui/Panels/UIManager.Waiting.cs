namespace Corvalis.Brambleton;

/// <summary>What follows when the last panel has closed.</summary>
public sealed partial class UIManager
{
    protected override void OnUpdate() => Turns.Look();

    /// <summary>Does something as soon as no panel, lesson or tip is in its way, and the player has finished what he is dragging.</summary>
    /// <param name="canChangeScene">What was asked for at home waits until the player is home again.</param>
    public void TryShowTipActionWithoutUI(bool canChangeScene, Action? action)
    {
        if (action is not null) Turns.Ask(new(Moment.Free, action) { IsForHome = canChangeScene && Game.InAHomeArea });
    }

    /// <summary>Rewards come, the game is saved, and what has waited gets its turn.</summary>
    public void ProgressCallBack(bool isResetMainPanel = false)
    {
        if (HasUI) EngineLog.Notice("current ui list count is not zero or has ui showing!");
        Game.CurrentLevel?.TakeHomeRewardItemList(AdManager.IsAdReward);
        if (!isResetMainPanel)
        {
            GoodsShipManager.ShipCollectComplete();
            GoodsShipManager.CheckCurrentLevelAllGoodsShip();
        }
        Game.SaveLevelOrCamp(.3f);
        StartRoutine(SettleDown());
    }

    static IEnumerator<Wait?> SettleDown()
    {
        yield return Wait.RealSeconds(1);
        if (Calm.IsSomethingShowing) yield break;
        AdManager.IsAdReward = false;
        Prefs.Save();
    }
}
