/*
 * Shows the forest's prizes and one of three ways in: a free climb, a paid one, or the climb
 * already begun. OnRefresh fills the prizes and calls RefreshBtns, which reads everything from
 * ForestManager; OnUpdate calls it again when the day turns. A new climb goes from Click_Play to
 * the prize panel as a preview, while a continued one goes straight to the climbing panel. Both
 * replace this panel.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The foot of the tall tree: what can be found up there, and the way in. The first climb of a day is free.</summary>
[Panel(Path)]
public sealed class UIPanel_Forest_Enter : PopupUIBase
{
    public const string Path = "Prefabs/Plume/Forest/UIPanel_Forest_Enter";

    readonly Grid _prizes = Grid(5, Gap);
    readonly UIButton btn_EnterFree, btn_Continue;
    readonly UIPrice btn_EnterGem;
    readonly UICountdown obj_FreeTip;
    readonly UI_DailyPopupItem UI_DailyPopup = new(UI_DailyPopupItem.UI_DailyPopupType.ForestEnter);

    public UIPanel_Forest_Enter()
    {
        btn_EnterFree = Button(Green, "UI/Forest/Free", Click_Play, 360, height: 104);
        btn_Continue = Button(Green, "UI/Forest/Continue", Click_ContinuePlay, 360, height: 104);
        btn_EnterGem = new(Click_Play, 300, 104);
        obj_FreeTip = new(static () => LocalDB.SecondsOfServerDay, "UI/Forest/FreeIn");
        var left = new UICountdown(static () => SecondsLeft) { Ended = Click_Close };
        Window("UI/Forest/Title", 1500, close: Click_Close, content: Row(Far,
            Sized(Fill(Shells.Spotlit(Green, Icon("1f333", 330, 14))), 400, 620),
            Fill(Column(Gap, Text("UI/Forest/Enter", left: true), Plate(_prizes), Row(Far, left, btn_EnterFree, btn_Continue, btn_EnterGem), obj_FreeTip, UI_DailyPopup))));
    }

    /// <summary>
    /// Gives 0 when no forest is open, so callers needn't test for the event themselves.
    /// </summary>
    static long SecondsLeft => ForestManager.CurForestEvent is { } forest ? forest.endSecTime - LocalDB.GetServerSecTimeNow() : 0;

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        if (ForestManager.CurForestEvent is not { } forest) return;
        _prizes.Clear();
        foreach (string prize in ForestRun.Prizes) _prizes.Add(new UIPrize(130).Show(ForestPrefabConfig.GetForestObjPrefabName(forest.type, prize), 1));
        UI_DailyPopup.ShowIn(this);
        RefreshBtns();
        ForestManager.Track("show_forest,1");
    }

    /// <summary>With the new day comes a new free climb.</summary>
    protected override void OnUpdate()
    {
        // While the climb is still free a new day would change nothing here, so the day is checked
        // only after it has been used.
        if (!ForestManager.IsFree && ForestManager.CheckIsNewDayAndRefresh()) RefreshBtns();
    }

    void RefreshBtns()
    {
        // Exactly one button is active: a climb under way outranks both others, and otherwise
        // IsFree chooses between free and paid.
        bool isFree = ForestManager.IsFree, isContinue = ForestManager.IsContinue;
        btn_Continue.SceneObject.Active = isContinue;
        btn_EnterFree.SceneObject.Active = isFree && !isContinue;
        btn_EnterGem.SceneObject.Active = !isFree && !isContinue;
        // The countdown to the next free climb shows only if the forest outlasts today. With 5
        // hours left of the day and 3 of the forest it stays hidden, as that climb would never
        // come.
        obj_FreeTip.SceneObject.Active = !isFree && SecondsLeft > LocalDB.SecondsOfServerDay;
        btn_EnterGem.Ask(CurrencyID.Premium, ForestManager.PriceOfClimb);
    }

    void Click_Play()
    {
        // Read before StarGame, so the tracked event names the way the climb was entered, whatever
        // starting it does to IsFree.
        bool isFree = ForestManager.IsFree;
        if (!isFree && !Currencies.CanAffordOrTip(CurrencyID.Premium, ForestManager.PriceOfClimb, useInfoText: true)) return;
        if (!ForestManager.StarGame()) return;
        ForestManager.Track(isFree ? "free_enter,1" : "gem_enter,1");
        if (UIManager.Instance.OpenUIPanel(UIPanel_Forest_50Reward.Path, UILayer.Normal, ShowUIType.ReplaceFirst) is UIPanel_Forest_50Reward prizes) prizes.SetPreview();
    }

    void Click_ContinuePlay() => UIManager.Instance.OpenUIPanel(UIPanel_Forest_Activity.Path, UILayer.Normal, ShowUIType.ReplaceFirst);

    void Click_Close() => UIManager.Instance.CloseUIPanel(this);
}
