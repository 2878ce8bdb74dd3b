/*
 * Stands between the stop button of UIPanel_JumpTimePopup and IslandJob.Stop, with the time still
 * running in view. Yes stops the job and closes; the other ways out only close. OnUpdate closes it
 * by itself once the job is gone or costs nothing to finish.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks once more before a craftsman leaves his work: what he has done is lost then.</summary>
[Panel(Path)]
public sealed class UIPanel_JumpTimeSceondConfirm : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_JumpTimeSceondConfirm";

    readonly UILabel label_Title = Text(left: true);
    readonly UICountdown label_CountDown;

    IslandJob? _job;

    public UIPanel_JumpTimeSceondConfirm()
    {
        label_CountDown = new(() => _job ? _job.SecondsLeft : 0, "UI/Build/Left");
        Window("UI/Build/StopTitle", 820, tone: Red, close: Close, content: Column(Far,
            Wide(Row(Far, Messenger(), Fill(Column(Gap, label_Title, label_CountDown)))),
            Row(Gap, Button(Paper, "UI/Build/Stop", OnBtnYesClicked, 280), Button(Green, "UI/Build/GoOn", Close, 280))));
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Immediate, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        _job = ((UIPanelData_JumpTimeSceondConfirm)definition).Job;
        // Of the kinds that can be stopped, ClearAway gets the first words and Build the second.
        label_Title.Text = Terms.Find(_job.Kind.IsClearing ? "UI/DemonIsland/CancelMining" : "UI/DemonIsland/CancelBuilding");
    }

    /// <summary>It is nearly done: nobody would want to stop it now.</summary>
    protected override void OnUpdate()
    {
        if (!_job || _job.Price == 0) Close();
    }

    void OnBtnYesClicked()
    {
        // Looked at again, as the job may have ended or become free since the last update; the tap
        // then only closes the panel.
        if (_job && _job.Price > 0) _job.Stop();
        Close();
    }
}

public sealed class UIPanelData_JumpTimeSceondConfirm(IslandJob job) : ModalDialogDefinition(UIPanel_JumpTimeSceondConfirm.Path)
{
    public IslandJob Job { get; } = job;
}
