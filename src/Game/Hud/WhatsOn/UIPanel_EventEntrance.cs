/*
 * Shows one card for each happening and one row for each active offer at home, and starts the
 * cards only when server time, the remote catalogue and all happenings are known. OnRefresh leads
 * to CheckState, which goes straight to Begin or asks for what is missing and looks again five
 * seconds later. A second miss opens UIPanel_NoNet_Event, whose callbacks lead back to CheckState
 * or to OnClose. Begin starts the cards and, half a second later, lets ships appear over those
 * that run.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.RemoteItemState;

namespace Corvalis.Brambleton;

/// <summary>All places that are open for a while, side by side, and below them what goes on at home. Before a card can say anything, the server has to be heard.</summary>
[Panel(Path)]
public sealed partial class UIPanel_EventEntrance : PopupUIBase
{
    public const string Path = "Prefabs/Plume/EventUI/Common/EnterPanel/UIPanel_EventEntrance";

    const float SecondsUntilSecondLook = 5, SecondsUntilShips = .5f;

    /// <summary>
    /// Made in the order of Happening.All. CheckInnerShipData pairs the two by position, so a card
    /// sorted differently would get another happening's cargo.
    /// </summary>
    readonly RemoteItem[] _cards = [.. Happening.All.Select(static it => it.MakeCard())];
    readonly UI_DailyPopupItem UI_DailyPopup = new(UI_DailyPopupItem.UI_DailyPopupType.NewEventEnter);
    readonly List<InnerUIGoodsShip> _ships = [];
    readonly Row _atHome = Row(Gap);

    /// <summary>The buttons on the HUD stand still meanwhile.</summary>
    readonly List<(UILabel Clock, OfferButton Button)> _clocks = [];

    int _frames;

    public UIPanel_EventEntrance() => Window("HUD/WhatsOn", 1650, close: OnClose, content: Column(Gap, Row(Gap, [.. _cards]), Wide(_atHome), UI_DailyPopup));

    internal static IEnumerable<string> News => Happening.All.SelectMany(static it => it.News);

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        // Ships of an earlier showing go first, since new ones come only with the delayed check
        // after Begin.
        RemoveShips();
        UI_TutorManager.MarkDone(TutorStep.Tip_Event_Festival); // whoever has been here needn't hear that there is such a place
        UI_DailyPopup.ShowIn(this);
        ShowWhatIsAtHome();
        CheckState();
    }

    public override void OnHideBegin() => RemoveShips();

    protected override void OnUpdate()
    {
        // Only each Clock.Rate-th frame gets through: at a rate of 30, those would be frames 30,
        // 60 and 90.
        if (++_frames % Clock.Rate != 0) return;
        foreach (var (clock, button) in _clocks) clock.Text = button.Time;
    }

    /// <summary>The outing and the maple corner have a button of their own there; this leads to the same.</summary>
    void ShowWhatIsAtHome()
    {
        _atHome.Clear();
        // Cleared along with the row, or OnUpdate would go on writing to the labels of rows that
        // are gone.
        _clocks.Clear();
        foreach (var button in CommonUISystem.Instance.mainPanel.Features.OfType<OfferButton>())
        {
            // The choice is made while the rows are built. OnUpdate renews only their texts, so a
            // button that turns active later gets its row at the next refresh.
            if (button.Entry is not (string name, string picture) || !button.SceneObject.Active) continue;
            var clock = Text(button.Time, Tokens.Small, Tokens.Soft, left: true);
            _clocks.Add((clock, button));
            var line = new UIEntry(Icon(picture, 76, 3), clock, Button(Tokens.Blue, "UI/GoThere", button.Event_BtnClicked, 190, height: 80));
            line.Title.Text = Terms.Find(name);
            _atHome.Add(Fill(line));
        }
    }

    /// <summary>
    /// Runs at each refresh and again as the popup's reload callback, so it puts all cards back to
    /// eLoading before it looks at what is there.
    /// </summary>
    public void CheckState()
    {
        var button = CommonUISystem.Instance.mainPanel.EventPullDataBtn;
        button.CheckRedTipState();
        button.CheckIconState();
        foreach (var card in _cards) card.SetState(eLoading);
        if (Missing == Error.None)
        {
            Begin();
            return;
        }
        // Only what is still missing is asked for; an answer that has already come isn't requested
        // again.
        if (!LocalDB.serverTimeRequestedBefore) LocalDB.RequestServerPDTTime();
        if (!RemoteController.UpdateCatlogSuccess) RemoteController.ReCheckUpdate();
        foreach (var happening in Happening.All)
            if (!happening.IsKnown) happening.Ask();
        DelayInvoke.DelayDo(LookAgain, SecondsUntilSecondLook, ignoreTimeScale: true);
    }

    /// <summary>
    /// The name goes into the tracked event and the number into the popup's text, so a new order
    /// would change the codes players see: server time is 1, the catalogue 2, the happenings 3.
    /// </summary>
    enum Error
    {
        None,
        requestservertime_error,
        connectremoteserver_error,
        getremoteconfig_error,
    }

    /// <summary>
    /// The first gap wins. If both server time and the catalogue are missing, the result is
    /// requestservertime_error; the happenings are reported only when the other two are there.
    /// </summary>
    static Error Missing =>
        !LocalDB.serverTimeRequestedBefore ? Error.requestservertime_error
        : !RemoteController.UpdateCatlogSuccess ? Error.connectremoteserver_error
        : !Array.TrueForAll(Happening.All, static it => it.IsKnown) ? Error.getremoteconfig_error
        : Error.None;

    void LookAgain()
    {
        // In the meantime the panel may have been destroyed or hidden, and then neither cards nor
        // popup may be touched.
        if (!this || !isShowUI) return;
        var missing = Missing;
        if (missing == Error.None)
        {
            Begin();
            return;
        }
        foreach (var card in _cards) card.SetState(eLoadFailed);
        VantorSdk.TrackEvent("loadevent_error", $"{missing},1,{QVAnalyticsHelper.premiumUser}");
        if (UIManager.Instance.OpenUIPanel(UIPanel_NoNet_Event.Path, UILayer.Popup, hideOpenUI: false) is UIPanel_NoNet_Event popup) popup.SetCallBack(CheckState, OnClose, (int)missing);
    }

    /// <summary>
    /// News counts as seen here and not in OnRefresh, so a look that ends in eLoadFailed doesn't
    /// mark it.
    /// </summary>
    void Begin()
    {
        foreach (var card in _cards) card.StartLoading();
        UI_DailyPopupItem.RememberSeen(UI_DailyPopupItem.UI_DailyPopupType.NewEventEnter, News);
        DelayInvoke.DelayDo(CheckInnerShipData, SecondsUntilShips, ignoreTimeScale: true);
    }

    /// <summary>Shows over a card what waits there for the player.</summary>
    void CheckInnerShipData()
    {
        if (!this || !isShowUI || !Game.GoodsShipOn) return;
        // Begin can run more than once during one showing; without this, a second set of ships
        // would lie over the first.
        RemoveShips();
        foreach (var (card, happening) in _cards.Zip(Happening.All))
        {
            List<FlyToShipData> cargo = [.. happening.Waiting.Select(static thing => new FlyToShipData(default, thing)), .. happening.Coming];
            // The state is read once, at this moment. A card that isn't eRun yet stays without a
            // ship until Begin runs again.
            if (card.RemoteState != eRun || cargo.Count == 0) continue;
            var ship = InnerUIGoodsShip.Create(card.SceneObject.Position);
            ship.FakeDisplayGoodsItem(cargo);
            _ships.Add(ship);
        }
    }

    void RemoveShips()
    {
        // A ship may already be destroyed while the list still holds it, hence the test.
        foreach (var ship in _ships)
            if (ship) ship.SceneObject.Destroy();
        _ships.Clear();
    }

    void OnClose()
    {
        foreach (var card in _cards) card.StopWaitTiming();
        UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
    }
}

/// <summary>Nobody has answered. The player may ask again.</summary>
[Panel(Path)]
public sealed class UIPanel_NoNet_Event : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_NoNet_Event";

    readonly UILabel lab_Tip = Text();
    Action? OnReloadCallBack, OnCloseCallBack;

    public UIPanel_NoNet_Event() => Window("HUD/WhatsOn", 760, close: OnClose, content: Column(Far, Icon("1f50c", 150, 8), lab_Tip, Button(Green, "UI/Event/Card/Again", OnReload, 320)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Immediate, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>
    /// Has to follow the opening of the panel: until then both callbacks are null, and either
    /// button merely closes it.
    /// </summary>
    public void SetCallBack(Action reload, Action close, int errCode)
    {
        (OnReloadCallBack, OnCloseCallBack) = (reload, close);
        lab_Tip.Text = Terms.Say("UI/DataLoadingFailed2", errCode);
    }

    void OnReload() => Close(OnReloadCallBack);

    void OnClose() => Close(OnCloseCallBack);

    /// <summary>
    /// Closes before it calls back, so that this popup is out of the way when CheckState starts
    /// anew or the entrance panel closes too.
    /// </summary>
    void Close(Action? then)
    {
        UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
        then?.Invoke();
    }
}
