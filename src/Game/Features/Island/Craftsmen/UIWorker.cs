/*
 * Shows in the island's HUD how many craftsmen are idle, and a countdown while the extra one is
 * there. It keeps no count of its own: RefreshWorkerCount asks Worker, and runs when the place is
 * ready, when the countdown ends and whenever Worker reports a change.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>How many craftsmen are free, of how many; the plus leads to one more.</summary>
public sealed class UIWorker : HudFeature
{
    readonly UITally label_Worker_Count = new("1f9ab", 170, 64);

    /// <summary>As long as there is one more than usual.</summary>
    readonly UICountdown label_Worker_CountDown;

    public UIWorker() : base(HudGroup.Tallies, order: 20, HudPlace.Island)
    {
        label_Worker_CountDown = new(static () => UIHelper.GetExWorkerLeftSeconds) { Ended = RefreshWorkerCount };
        Whole = Over(Row(-16, label_Worker_Count, Component_CurrencyBar.Plus(OnBtnFarmerAddClicked)), .5f, 1.7f, label_Worker_CountDown);
    }

    public override void OnPlaceReady()
    {
        SceneObject.Active = true;
        RefreshWorkerCount();
    }

    public void RefreshWorkerCount()
    {
        // Asking also settles the extra craftsman: he joins if his time has begun, and goes if it
        // is over and he is idle.
        label_Worker_Count.Text = Worker.GetUIWorkerInfo();
        label_Worker_CountDown.SceneObject.Active = UIHelper.HasExWorker;
    }

    /// <summary>One more has come.</summary>
    public void DoWorkerIconChangeAct() => OrrinTween.PunchScale(label_Worker_Count.SceneObject, "New craftsman", .5f, .3f);

    static void OnBtnFarmerAddClicked()
    {
        // While this step is still pending, the plus gives only a hint and the offer stays shut.
        if (UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip1)) UIManager.ShowUIFloatingText(Terms.Find("UI/DemonIsland/GameTeachTips"));
        else UIManager.Instance.OpenUIPanel(UIPanel_Worker.Path, UILayer.Popup);
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UIWorker IslandWorkerUI { get; } = new();
}
