/*
 * Shows the shelves on which dew is stored for some days to become more, and the popup that puts
 * it in or takes it out. A card derives its state from the shared GemBank whenever it is drawn,
 * and a tap opens the popup and hands it the shelf through Show. The popup passes the deposit or
 * withdrawal to the bank; if that succeeds, it refreshes the open event page and closes. The
 * bank's SaveId tells both card and popup which shelf is in use.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The cellar with its shelves.</summary>
public sealed class EventItem_GoldStorage : PayEventPage
{
    readonly Event_GoldStorageCard[] goldStorageCard = [.. GemBank.BusinessConfig.Select(static shelf => new Event_GoldStorageCard(shelf))];

    public EventItem_GoldStorage() => Whole = Row(Gap, [.. goldStorageCard]);

    public override void Refresh()
    {
        foreach (var card in goldStorageCard) card.SetStorageState();
    }
}

/// <summary>A shelf: how long dew stays there, and how much more it is then.</summary>
public sealed class Event_GoldStorageCard : UIAssembly
{
    readonly BankBusiness _shelf;
    readonly UICard _card;
    readonly UIPrice _button;

    public Event_GoldStorageCard(BankBusiness shelf)
    {
        _shelf = shelf;
        Whole = _card = new(Icon("1fad9", 190, 8), _button = new(ClickGoldStorageCard), 320, 540) { Tone = Blue };
        (_card.Title.Text, _card.Rank) = (shelf.name, $"+{shelf.rate}%");
    }

    public enum StorageCardState { Saving, CanSave, OtherHasSaved, Locked, Expire }

    static GemBank Bank => SaleManager.Instance.gemBank;

    /// <summary>
    /// The order of the checks decides. A shelf that isn't open is Locked whatever the bank holds,
    /// and SaveId counts only once something is saved. If the dew lies on shelf 7, the open shelf 3
    /// gets OtherHasSaved, and only shelf 7 goes on to ask whether the time is over.
    /// </summary>
    public StorageCardState State
    {
        get
        {
            if (!Bank.IsOpen(_shelf)) return StorageCardState.Locked;
            if (!Bank.HasSaved) return StorageCardState.CanSave;
            if (Bank.SaveId != _shelf.keyId) return StorageCardState.OtherHasSaved;
            return Bank.IsExpire() ? StorageCardState.Expire : StorageCardState.Saving;
        }
    }

    public void SetStorageState()
    {
        _card.IsLocked = State == StorageCardState.Locked;
        // The amount belongs to the bank and not to the card, so it appears just on the shelf that
        // holds it.
        _card.Left = State is StorageCardState.Saving or StorageCardState.Expire ? $"{Bank.SavedGems:n0}" : "";
        // Two states refuse the tap and say why. That leaves three for the switch, whose last case
        // is therefore Saving.
        if (State == StorageCardState.OtherHasSaved) _button.Refuse("UI/Sales/OtherShelf");
        else if (State == StorageCardState.Locked) _button.Refuse("UI/Sales/Closed");
        else _button.Say(State switch
        {
            StorageCardState.CanSave => "UI/Sales/PutIn",
            StorageCardState.Expire => "SceneUI/Event/GoldStorage_Collect",
            _ => "UI/Sales/Ripens",
        }, State == StorageCardState.Expire ? Yellow : Green);
    }

    void ClickGoldStorageCard()
    {
        // The popup knows no shelf until Show is called, so that has to follow at once; if
        // something else comes back, nothing is shown.
        if (UIManager.Instance.OpenUIPanel(Popup_Event_GoldStorage_StorageInfo.Path, UILayer.PopupFront, hideOpenUI: false) is Popup_Event_GoldStorage_StorageInfo popup)
            popup.Show(_shelf);
    }
}

/// <summary>Where dew is put on a shelf, or taken off it.</summary>
[Panel(Path)]
public sealed class Popup_Event_GoldStorage_StorageInfo : PopupUIBase
{
    public const string Path = "Prefabs/Plume/Popup/Popup_Event_GoldStorage_StorageInfo";

    readonly UILabel titleLabel, dayTipLabel = Text(), count = Label("", Title), allReward = Text();
    readonly Widget depositInfoGO, progressInfoGO;
    readonly UILabel minCountLabel = Label("", Small, Soft), maxCountLabel = Label("", Small, Soft);
    readonly UISlider depositScrollBar;
    readonly UIProgress timeSlider = Wide(Progress(Blue, 300, 44));
    readonly UIPrice withdrawBtn;
    /// <summary>
    /// Null until Show. The slider and the buttons rely on it being set, while the timer asks
    /// IsInUse first.
    /// </summary>
    BankBusiness? _shelf;
    /// <summary>
    /// depositCount is the amount that the deposit button will put in; RefreshCountLabel sets it
    /// together with the label, so the two agree.
    /// </summary>
    int depositCount, _frames;

    public Popup_Event_GoldStorage_StorageInfo()
    {
        depositInfoGO = Column(Gap, Row(Gap, minCountLabel, depositScrollBar = Slider(DragDepositScrollBar, 460), maxCountLabel),
            Button(Green, "UI/Sales/PutIn", ClickDepositBtn, 340));
        progressInfoGO = Wide(Column(Gap, timeSlider, withdrawBtn = new(ClickWithdrawBtn, 340)));
        titleLabel = Window("", 860, close: ClickCloseBtn, content: Column(Far, dayTipLabel, Row(Near, Icon("1f4a7", 64), count), allReward, depositInfoGO, progressInfoGO));
    }

    static GemBank Bank => SaleManager.Instance.gemBank;

    bool IsInUse => _shelf is not null && Bank.SaveId == _shelf.keyId;

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public void Show(BankBusiness shelf)
    {
        // Must be set first, as IsInUse and both refreshes below read it.
        _shelf = shelf;
        titleLabel.Text = shelf.name;
        dayTipLabel.Text = Terms.Say("SceneUI/Event/GoldStorage_BigTip", shelf.keyId, $"{shelf.rate}%");
        (minCountLabel.Text, maxCountLabel.Text) = ($"{shelf.minNumber:n0}", $"{shelf.maxNumber:n0}");
        depositScrollBar.Value = 0;
        (depositInfoGO.SceneObject.Active, progressInfoGO.SceneObject.Active) = (!IsInUse, IsInUse);
        // A shelf in use shows what lies on it. A free one starts at its least amount, which
        // matches the slider at 0.
        RefreshCountLabel(IsInUse ? Bank.SavedGems : shelf.minNumber);
        RefreshTimer();
    }

    protected override void OnUpdate()
    {
        // Renews the time on every Clock.Rate-th frame instead of each one: at a rate of 60, on
        // frames 60, 120 and so on.
        if (++_frames % Clock.Rate == 0) RefreshTimer();
    }

    void RefreshTimer()
    {
        if (!IsInUse) return;
        // For 7 days whole is 604,800 seconds; after 151,200 the bar stands at .25 and the text
        // gives the remaining 453,600. The clamp keeps the bar between empty and full, also if the
        // save time lies ahead of the clock or long past.
        long whole = TimeSpan.SecondsPerDay * _shelf!.days, passed = Math.Clamp(TimeStamp.GetElapsedSecondsSince(Bank.SaveTime), 0, whole);
        (timeSlider.Value, timeSlider.Text) = ((float)passed / whole, passed < whole ? UIGlobal.GetFormatTime(whole - passed) : "");
        // The bank, not the bar, decides whether the button offers to collect or to quit early.
        withdrawBtn.Say(Bank.IsExpire() ? "SceneUI/Event/GoldStorage_Collect" : "SceneUI/Event/GoldStorage_Quit", Bank.IsExpire() ? Yellow : Paper);
    }

    /// <summary>
    /// The slider runs from 0 to 1 between the shelf's limits: from 100 to 500, a value of .25
    /// gives 200. Rounding makes it whole dew.
    /// </summary>
    void DragDepositScrollBar(float value) => RefreshCountLabel((int)MathF.Round(float.Lerp(_shelf!.minNumber, _shelf.maxNumber, value)));

    void RefreshCountLabel(int gems)
    {
        depositCount = gems;
        count.Text = $"{gems:n0}";
        allReward.Text = Terms.Say("SceneUI/Event/GoldStorage_StorageExpireReward", $"{GemBank.Ripe(_shelf!, gems):n0}");
    }

    void ClickDepositBtn() => CloseIf(Bank.SaveGem(_shelf!.keyId, depositCount));

    void ClickWithdrawBtn() => CloseIf(Bank.TakeGem(_shelf!.keyId));

    /// <summary>
    /// When the bank says no, the popup stays open with the amount unchanged. Otherwise the page
    /// behind is refreshed before the popup goes, so its cards show the new state.
    /// </summary>
    void CloseIf(bool isDone)
    {
        if (!isDone) return;
        UIPanel_Event.RefreshOpenOne();
        ClickCloseBtn();
    }

    void ClickCloseBtn() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
