/*
 * Shows what the daily pass has given today and how many of its days are collected. Open brings up
 * the panel and starts the flight of the gems from its icon; OnRefresh reads all numbers from
 * DailyPass.Instance, so the pass must have counted the day before the window is refreshed.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Today's dew of a month: how much it was, and how far the month is.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalCollectDailyGems : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_DailyPassCollect";

    const string Dew = "Premium_3_Root";

    readonly UIPrize m_giantGemIcon = new(240);
    readonly UILabel BodyText = Text(size: Lead);
    readonly UIProgress _days = Progress(Blue, 520);
    readonly UILabel Label_ComeBackTomorrow = Text("Dialogs/DailyPassCollect_Tomorrow", color: Soft);
    readonly UILabel Label_CollectionComplete = Text("Dialogs/DailyPassCollect_Complete", color: Soft);

    public Component_Plume_ModalCollectDailyGems() => Window("UI/Dew/Month", 820, close: Event_OkayClicked, isFeast: true, content: Column(Far,
        m_giantGemIcon, BodyText, _days, Label_ComeBackTomorrow, Label_CollectionComplete, Button(Green, "UI/Btn/OK", Event_OkayClicked, 320)));

    /// <param name="gems">They fly from it to the purse, where they are already.</param>
    public static void Open(int gems)
    {
        // The flight needs the icon of the open panel to start from, so without a panel there is
        // none. The purse's bar is refreshed by the callback, not by this method.
        if (UIManager.Instance.OpenUIPanel(Path, UILayer.PopupNear, hideOpenUI: false) is Component_Plume_ModalCollectDailyGems panel)
            UICollectEffect.CollectPremiumFlyAnimateOnUI(gems, panel.m_giantGemIcon.SceneObject, doDepth: false, callBack: CommonUISystem.Instance.mainPanel.Bar_Premium.RefreshInfo);
    }

    public override void OnRefresh()
    {
        // Without a pass there is nothing to read: the error is logged, and icon, text and bar
        // keep what they had.
        if (DailyPass.Instance is not { } pass)
        {
            EngineLog.Error("Trying to set info for a Daily Dragon Gems collect window, but DailyPass.Instance is null.");
            return;
        }
        m_giantGemIcon.Show(Dew, pass.GemsPerDay);
        BodyText.Text = Terms.Say("Dialogs/DailyPassCollect_Num", pass.DaysCollected, pass.TotalDaysStartedWith);
        // The cast keeps the fraction: 12 of 30 days give .4, where a division of whole numbers
        // would give 0.
        _days.Value = (float)pass.DaysCollected / pass.TotalDaysStartedWith;
        // Just one of the two lines is seen: the promise of tomorrow while the pass runs, the
        // other once it has ended.
        Label_ComeBackTomorrow.SceneObject.Active = pass.IsRunning;
        Label_CollectionComplete.SceneObject.Active = !pass.IsRunning;
    }

    void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this);
}
