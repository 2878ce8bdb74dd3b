/*
 * Shows one of three states of the coming small pass: a countdown while a forecast stands, a
 * button to begin once the pass can open, or a bar of the power still needed. OnRefresh reads the
 * state from MiniBattlePassSystem, fills in the texts and then switches the three widgets. When
 * the panel has finished showing, OnShowEnd may open the pass panel by itself; otherwise the
 * button begins the pass and opens it.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tells of the next small pass, and asks newcomers whether they want to begin.</summary>
[Panel(Path)]
public sealed class UIPanel_MiniBattlePass_Notice : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_MergeChallenge_Notice";

    readonly UIIcon _target = Icon("1f338", 190, 8);
    readonly UILabel DiscTitle = Text(size: Lead), DiscBody = Text(color: Soft);
    readonly UIProgress PowerProgress = Progress(Green, 420, 44);
    readonly Widget _power;
    readonly UICountdown TimeObj = new(static () => (long)Pass.TimeLeft().TotalSeconds, "UI/Pass/Begins");
    readonly UIButton OpenBtn;

    public UIPanel_MiniBattlePass_Notice() => Window("HUD/Outing", 820, close: Event_OkayClicked, content: Column(Gap,
        Over(new UISun(260), .5f, .5f, _target), DiscTitle, DiscBody, _power = Row(Near, Icon("1f525", 60, 3), PowerProgress), TimeObj, OpenBtn = Button(Green, "UI/Pass/SetOff", Event_OpenClicked, 360)));

    static MiniBattlePassSystem Pass => MiniBattlePassSystem.Instance;

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>If the last one is over and owes nothing, it gives way at once. After a newcomer's last one the next runs already, so it isn't announced.</summary>
    public override void OnRefresh()
    {
        // The answer is dropped here. OnShowEnd asks again and opens the pass panel if it is true.
        if (!Pass.IsNewComer) Pass.CheckReclaim();
        bool isForecast = Pass.VerifyForecast();
        // With power 30 and 120 wanted, the bar gets 0.25 and the text 30/120; with power 150 the
        // text stops at 120/120. A wanted 0 is divided as 1.
        int power = DrawnObject.TotalDragonPower, wanted = Pass.SystemOpenPower;
        string tip = "UI/Pass/Tip/Merge";
        if (Pass.Announced is { } next)
        {
            (_target.Picture, tip) = PassTargets.Of(next);
            (DiscTitle.Text, DiscBody.Text) = (Terms.Find(next.Key_Title), Terms.Find(tip));
        }
        // Must follow the block above: it replaces that body text but reuses its tip, or the merge
        // tip if nothing is announced.
        if (!isForecast) DiscBody.Text = Terms.Say(Pass.SystemOpenByPower ? "UI/MergeChallenge/NoticeTips2" : "UI/MergeChallenge/NoticeTips1", wanted, Terms.Find(tip), UIGlobal.TellMoment(MiniBattlePassSystem.EndIfBegunNow));
        (PowerProgress.Value, PowerProgress.Text) = ((float)power / Math.Max(1, wanted), $"{Math.Min(power, wanted)}/{wanted}");
        // Exactly one of the three is active: a forecast leaves only the countdown, and without
        // one SystemOpenByPower decides between button and bar.
        _power.SceneObject.Active = !isForecast && !Pass.SystemOpenByPower;
        TimeObj.SceneObject.Active = isForecast;
        OpenBtn.SceneObject.Active = !isForecast && Pass.SystemOpenByPower;
        Pass.Track("show_start");
    }

    /// <summary>What the last one owes comes first.</summary>
    public override void OnShowEnd()
    {
        if (Pass.CheckReclaim()) OpenPass();
    }

    void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);

    void Event_OpenClicked()
    {
        Pass.Begin();
        OpenPass();
    }

    static void OpenPass() => UIManager.Instance.OpenUIPanel(UIPanel_MiniBattlePass.Path, UILayer.Normal);
}
