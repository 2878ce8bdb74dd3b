/*
 * Shows how long one IslandJob still takes and offers ways to shorten or end it: paying, a film,
 * or stopping. The job comes in through InitFromDefinition; from then on OnUpdate watches it and
 * refreshes the buttons when the price changes or a second has gone by. The buttons only pass the
 * wish on to the job, which does the paying and finishing itself, and stopping goes through a
 * second panel that asks again.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A craftsman is at work: how long it still takes, and what makes it shorter.</summary>
[Panel(Path)]
public sealed class UIPanel_JumpTimePopup : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_JumpTimePopup";

    readonly UILabel _title;
    readonly Component_Plume_DrawnObjectIcon _picture = new(210);
    readonly UICountdown label_CountDown;
    readonly UIPrice btn_Buy;
    readonly UIButton btn_AD, btn_Stop;

    IslandJob? _job;
    /// <summary>
    /// No job has a price below 0, so the first look at a running job counts as a change.
    /// </summary>
    int curGemCost = -1;
    double _openedAt, _nextLook;

    public UIPanel_JumpTimePopup()
    {
        label_CountDown = new(() => _job ? _job.SecondsLeft : 0, "UI/Build/Left");
        btn_Buy = new(OnBtnSkipClicked, 270);
        btn_AD = Button(Blue, "", OnBtnAdClicked, icon: "1f3ac");
        btn_Stop = Button(Paper, "UI/Build/Stop", OnBtnStopClicked, 220);
        _title = Window("", 880, close: OnBtnCloseClicked, content: Column(Far,
            Wide(Row(Far, Over(new UISun(250), .5f, .5f, _picture), Fill(Column(Gap, Text("UI/Build/Busy", left: true), label_CountDown)))),
            Row(Gap, btn_Stop, btn_AD, btn_Buy)));
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        _job = ((UIPanelData_JumpTimePopup)definition).Job;
        _openedAt = Clock.RealTime;
        _title.Text = _job.Place.Definition.Name;
        _picture.Show(_job.Place.Definition.PrefabName);
    }

    protected override void OnUpdate()
    {
        // A job destroys itself when it ends, so a missing one and one at 0 both mean that nothing
        // is left to hurry.
        if (!_job || _job.SecondsLeft == 0) OnBtnCloseClicked();
        else if (_job.Price != curGemCost || Clock.RealTime >= _nextLook) PageRefresh(_job);
    }

    /// <summary>Whoever has nearly waited long enough has it for nothing, and can't stop it any more.</summary>
    void PageRefresh(IslandJob job)
    {
        (curGemCost, _nextLook) = (job.Price, Clock.RealTime + 1);
        if (curGemCost == 0) btn_Buy.Say("UI/Btn/Free", Green);
        else btn_Buy.Ask(CurrencyID.Premium, curGemCost);
        btn_Stop.SceneObject.Active = job.Kind.CanBeStopped;
        btn_Stop.IsEnabled = curGemCost > 0;
        btn_AD.SceneObject.Active = curGemCost > 0 && LocalDB.CanSpeedUpIslandAD(job.Place.m_guid);
        btn_AD.IsEnabled = AdManager.CanShowAD();
        // Promises no more than is left: if a film took off 300 seconds and the job had 100, it
        // would say 100. The look once a second keeps this up to date while the price stays the
        // same.
        btn_AD.Text = btn_AD.IsEnabled ? $"-{UIGlobal.GetFormatTime(Math.Min(job.SecondsLeft, DrawnObject.watchADMinusTimePer))}" : FilmPrice.WhyThereIsNone(_openedAt);
    }

    void OnBtnSkipClicked()
    {
        // False means that the player couldn't pay; the panel stays open then.
        if (_job && _job.SkipTimeToFinish()) OnBtnCloseClicked();
    }

    /// <summary>Each thing can be hurried so once, and a few of them on one day.</summary>
    void OnBtnAdClicked() => AdManager.PlayAd(ADTag.Default, () =>
    {
        // The job may have ended while the film ran; then the film isn't counted for its place.
        if (!_job) return;
        LocalDB.RecordIslandSpeedAD(_job.Place.m_guid);
        // This may fall below 0; Hurry takes that as 0.
        _job.Hurry(_job.SecondsLeft - DrawnObject.watchADMinusTimePer);
        OnBtnCloseClicked();
    });

    void OnBtnStopClicked()
    {
        // This panel stays open under the question. If the job is stopped, OnUpdate finds it gone
        // and closes.
        if (_job) UIManager.Show(new UIPanelData_JumpTimeSceondConfirm(_job), hideFirstUI: false);
    }

    void OnBtnCloseClicked() => UIManager.Instance.CloseUIPanel(this);
}

public sealed class UIPanelData_JumpTimePopup(IslandJob job) : ModalDialogDefinition(UIPanel_JumpTimePopup.Path)
{
    public IslandJob Job { get; } = job;
}
