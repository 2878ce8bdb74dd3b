using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>How many craftsmen are free, of how many; the plus leads to one more.</summary>
public sealed class UIWorker : HudFeature
{
    readonly UITally label_Worker_Count = new("1f9ab", 170, 64);

    /// <summary>As long as there is one more than usual.</summary>
    readonly UICountdown label_Worker_CountDown = new(static () => 0);

    public UIWorker() : base(HudGroup.Tallies, order: 20, HudPlace.Island)
    {
        Whole = Over(Row(-34, label_Worker_Count, Component_CurrencyBar.Plus(OnBtnFarmerAddClicked)), .5f, 1.7f, label_Worker_CountDown);
        label_Worker_CountDown.SceneObject.Active = false;
    }

    public override void OnPlaceReady()
    {
        CheckStatus();
        RefreshWorkerCount();
    }

    [NotBuilt]
    public void CheckStatus() { }

    [NotBuilt]
    public void RefreshWorkerCount() => label_Worker_Count.Text = "1/2";

    void OnBtnFarmerAddClicked() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UIWorker IslandWorkerUI { get; } = new();
}
