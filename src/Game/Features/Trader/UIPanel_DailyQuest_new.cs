/*
 * Runs the popup where the player hands items to the trader and collects the prizes of his list.
 * Other code comes in through the static methods, which look up the open panel by its path and
 * leave things alone when there is none. OnRefresh prepares a freshly shown panel and calls
 * Refresh, which reads the quest's state anew and fills the widgets, or shows the friend's wish in
 * a friend's camp. A gift goes from OnGiveNow through the questions to Give and its animation. A
 * tap on a prize goes to ReceiveAll, which takes all that is due.
 */
using static Corvalis.Brambleton.DailyQuestManager;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The trader's ship: what he asks for, and what each voyage pays.</summary>
[Panel(Path)]
public sealed partial class UIPanel_DailyQuest_new : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_DailyQuest_new";
    public const int BillingId = 428;

    /// <summary>
    /// Used both for the height of the scroll and for working out where to scroll to, so the two
    /// must stay one value.
    /// </summary>
    const float ListLength = 586;

    /// <summary>Whether the first class is being bought from its offer.</summary>
    public static bool isFromTip;

    readonly UIIcon oldMan = Icon("1f9a6", 270, 8);
    readonly UISpeech questTextLabel;
    readonly UICommonIconItem neededIconItem = new(210);
    readonly UILabel _wish = Text(size: Lead, left: true);
    readonly UIProgress requestedItemProgressBarImage = Wide(Progress(Green, 300, 44));
    readonly UIButton giveNowButton;
    readonly UILabel noItemButton = Text("UI/Trader/None", Body, Soft);
    /// <summary>
    /// Counts down to the next quest and is shown only while there is none. When it ends, the
    /// static refresh is called, which does nothing if the panel is closed.
    /// </summary>
    readonly UICountdown CDButton = new(static () => (long)GetTimeRemaining().TotalSeconds, "UI/DailyTask/NewIn") { Ended = static () => UpdatePanelInfo() };
    /// <summary>
    /// The choice is made inside the function, at each reading, so the label changes to the other
    /// clock once the list is done without being built again.
    /// </summary>
    readonly UICountdown timeRemainingLabel = new(static () => IsListDone ? (long)GetTimeRemaining().TotalSeconds : GetBPTimeRemaining()) { Ended = static () => UpdatePanelInfo() };
    readonly Column UiGrid = Column(Near);
    readonly UIScroll _list;
    readonly UIPrice BuyVipButton;
    readonly Widget _request;
    /// <summary>
    /// The step the list last glided to; -1 matches no step and so forces the next glide.
    /// </summary>
    int _stepInView;

    public UIPanel_DailyQuest_new()
    {
        (btnRequestHelp.Tapped, btnHelpFriend.Tapped) = (Click_RequestHelp, Click_HelpFriend);
        // The speech is built around oldMan, which exists already because field initialisers run
        // before the constructor's body.
        questTextLabel = new(oldMan, 520, "UI/Trader/Name");
        _forHelping = Wide(new Row(Near, Label("Dialogs/Friend_InviteFriendReward", Body, Soft), _thanks) { IsLeft = true });
        // The button starts without words; Refresh writes them from TellGift.
        var buttons = Row(Gap, giveNowButton = Button(Green, "", OnGiveNow, 360, "26f5", 100), btnRequestHelp, btnHelpFriend);
        _request = Wide(Row(Far, neededIconItem, Fill(Column(Gap, _wish, requestedItemProgressBarImage, _fromHome, _forHelping))));
        var wish = Plate(Column(Far, _request, noItemButton, CDButton, buttons, label_helpCount));
        Window("UI/Trader/Title", 1500, close: Close, content: Row(Far,
            Fill(Column(Far * 2, questTextLabel, Wide(wish))),
            new Surface(static (_, _) => { }, default, Column(Gap,
                Wide(Row(Near, timeRemainingLabel, Round(Blue, "?", Click_ShowRule, 56), Fill(Space(0)), Label("UI/Trader/First", Body, Yellow.Edge), Space(46))),
                _list = Scroll(UiGrid, ListLength), BuyVipButton = new(static () => Event_Buy_Pressed_New(fromTip: false), 440))) { Width = 560 }));
        ShipSetting = new() { homeShipPos = ShipPlace(.1f, .84f), onlyHomeShip = true };
    }

    /// <summary>The one that is open.</summary>
    public static UIPanel_DailyQuest_new? Opened => UIManager.GetUIByPrefabName(Path) as UIPanel_DailyQuest_new;

    /// <summary>
    /// In a friend's camp the player's own quest must not be shown, opened or paid out, so many
    /// methods here ask this first.
    /// </summary>
    static bool IsVisit => Game.GameState == GameStateID.InFriendCamp;

    /// <param name="openUI">Otherwise it is only refreshed, if it is open.</param>
    public static void Show(bool openUI)
    {
        // A panel that is open already is refreshed, not opened twice. With openUI false and
        // nothing open, the call has no effect.
        if (openUI && !Opened) UIManager.Instance.OpenUIPanel(Path, UILayer.Popup);
        else UpdatePanelInfo();
    }

    /// <summary>Something has changed that it may show.</summary>
    public static void UpdatePanelInfo()
    {
        var panel = Opened;
        if (panel) panel.Refresh();
    }

    public static void Hide()
    {
        // The var pattern matches null as well, so it is the second test that keeps a closed panel
        // out.
        if (Opened is var panel && panel) UIManager.Instance.CloseUIPanel(panel, firstUIShowTween: false);
    }

    /// <summary>Others who speak beside him have the word.</summary>
    public static void HideOldMan() => ShowSpeaker(false);

    public static void ShowOldMan() => ShowSpeaker(true);

    /// <summary>Sells the first class.</summary>
    public static void Event_Buy_Pressed_New(bool fromTip)
    {
        // The payment is given only the billing id, so where the purchase began is remembered
        // here.
        isFromTip = fromTip;
        Billing.PayWithPayload(new(BillingId));
    }

    /// <summary>The first class is paid.</summary>
    public static void BuySucceedCallBack()
    {
        UpdatePanelInfo();
        Sounds.Play(static it => it.SFX_BuyFromShop);
    }

    /// <summary>The list is full, and only the half for everybody can be had.</summary>
    public static void OfferFirstClass() => UIManager.Instance.OpenUIPanel(UIPanel_BuyDailyQuestBP_Tips.Path, UILayer.Tip, hideOpenUI: false);

    public override void OnRefresh()
    {
        giveNowButton.IsEnabled = btnHelpFriend.IsEnabled = true; // it may have been closed in the midst of giving
        // The offer is laid over this panel, which stays open beneath it.
        if (!IsVisit && CheckReclaim()) OfferFirstClass();
        // Must come before Refresh, or a panel shown again with the same open step would not glide
        // to it.
        _stepInView = -1;
        Refresh();
    }

    public override void OnShowBegin()
    {
        if (IsVisit) return;
        OnQuestPopupOpen();
    }

    public override void OnShowEnd()
    {
        if (!IsVisit) HearFromFriends();
    }

    /// <summary>
    /// The flag is static and outlives the panel, so it is cleared here.
    /// </summary>
    public override void OnRemove() => isFromTip = false;

    /// <summary>He gets all that he asks for and the player has.</summary>
    public void OnGiveNow()
    {
        QVAnalyticsHelper.FirebaseTrackEvent("dailytrade_give_click");
        // Give is handed on as a callback: nothing is collected before the questions have been
        // passed. If friends were called, theirs comes first.
        if (HasCalledFriends) AskFriendsFirst(() => AskBefore(Give));
        else AskBefore(Give);
    }

    public void Click_ShowRule() => UIManager.Instance.OpenUIPanel(UIPanel_DailyQuest_Rule.Path, UILayer.Tip, hideOpenUI: false);

    static void ShowSpeaker(bool isShown)
    {
        var panel = Opened;
        if (panel) panel.oldMan.SceneObject.Active = isShown;
    }

    public override void Close() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);

    void Refresh()
    {
        // Returns before any of the player's own quest is read or drawn.
        if (IsVisit)
        {
            ShowFriendsWish();
            return;
        }
        questTextLabel.Words.Text = Terms.Find(HasQuest ? GetQuestText() : "UI/DailyQuest/NoTaskTips");
        // Read once, and it decides between the note and the button: with a quest and 0 in the
        // camp the note is shown, with 3 the button.
        int available = GetCountOfRequestedItemAvailableInCamp();
        _request.SceneObject.Active = HasQuest;
        CDButton.SceneObject.Active = !HasQuest;
        noItemButton.SceneObject.Active = HasQuest && available == 0;
        noItemButton.Text = Terms.Find(HasCalledFriends ? "Dialogs/Friend_SeekHelpTip" : "UI/Trader/None");
        giveNowButton.SceneObject.Active = available > 0;
        giveNowButton.Text = TellGift();
        // Without a quest the wish is left as it was, which nobody sees, since its row was hidden
        // above.
        if (HasQuest) ShowWish(RequestedItem, CollectedItemCount, RequestItemCount);
        ShowHelpButtons();
        ShowList(RewardDataItems, VipRewardDataItems, StateOf);
        ShowOpenStep();
        UpdateBuying();
    }

    /// <summary>What can be taken comes into view.</summary>
    void ShowOpenStep()
    {
        // Refresh runs often. Gliding only when the step has changed leaves the list where the
        // player scrolled it.
        if (_stepInView == FirstOpenStep) return;
        _stepInView = FirstOpenStep;
        _list.GlideTo(UIGlobal.CalculateScrollX_ForSortByGrid(ListLength, _stepInView, RewardDataItems.Count, UI_DailyQuest_Item.Height, Near));
    }

    void ShowWish(string item, int collected, int requested)
    {
        // The bar takes a fraction and the text the plain counts: 3 of 5 gives 0.6 and "3/5". The
        // divisor is at least 1, so a request of 0 doesn't divide by zero.
        neededIconItem.InitIcon(item, 0);
        _wish.Text = MatchObjectDefinition.GetDefinition(item)?.Name ?? "";
        (requestedItemProgressBarImage.Value, requestedItemProgressBarImage.Text) = ((float)collected / Math.Max(1, requested), $"{collected}/{requested}");
    }

    void ShowList(IReadOnlyList<DailyQuestRewardDataItem> rewards, IReadOnlyList<DailyQuestRewardDataItem> vipRewards, Func<int, (PrizeState Free, PrizeState Vip)> stateOf)
    {
        var rows = UiGrid.SceneObject.Children;
        // Rows are made only where they are lacking and are filled again at each call. Levels
        // count from 1, so the row at index 0 reads "1".
        for (int i = rows.Count; i < rewards.Count; i++) UiGrid.Add(Wide(new UI_DailyQuest_Item(i + 1, ReceiveAll)));
        for (int i = 0; i < rewards.Count; i++)
        {
            var (free, vip) = stateOf(i);
            // If the first class has fewer steps than the free list, its prize is null here and
            // the row shows an empty slot.
            UiGrid.SceneObject.Children[i].Get<UI_DailyQuest_Item>()!.Show(rewards[i], free, vipRewards.ElementAtOrDefault(i), vip);
        }
    }

    void UpdateBuying()
    {
        BuyVipButton.SceneObject.Active = !IsBuyVip && IsFirstClassOffered;
        // Without payment data, or without a price in it, the button reads "???".
        BuyVipButton.AskMoney(UIGlobal.GetPaymentDataByBillingId(BillingId)?["price"]?.ToString() ?? "???", "UI/Trader/First").Button.Tone = Paper; // what he asks for comes first
    }

    void ReceiveAll()
    {
        // Every slot in every row calls this, so a tap with nothing to collect has to end here.
        if (IsVisit || !CheckAnyRewardCanReceive()) return;
        QVAnalyticsHelper.FirebaseTrackEvent("dailytrade_reward_click");
        QVAnalyticsHelper.FirebaseTrackEvent("dailytrade_times", new() { ["num"] = DailyQuestManager.GetNumOfHelp() });
        // Due is lazy and picks slots by their present state, which a refresh rewrites. The copy
        // makes both loops below work on the same prizes.
        var due = UiGrid.SceneObject.Children.SelectMany(static row => row.Get<UI_DailyQuest_Item>()!.Due).ToList();
        bool isGiven = Deal.Close(() =>
        {
            // The prizes are laid ready inside the deal, together with the step that books them;
            // they fly only once the deal has gone through.
            foreach (var (prizes, shownAt) in due) RewardItemSystem.LayReady(prizes, shownAt);
            ReceiveAllReward(updateReclaim: true);
        });
        if (isGiven) foreach (var (prizes, shownAt) in due) RewardItemSystem.LetFly(prizes, shownAt);
        Refresh();
    }

    void Give()
    {
        // Read before collecting, so that the animation shows what was given even if the quest has
        // moved on.
        string item = RequestedItem;
        int count = CollectAvailableItemsFromCamp();
        if (count > 0) StartRoutine(GiveNowAnim(giveNowButton, count, item));
        else Refresh();
    }

    IEnumerator<Wait?> GiveNowAnim(UIButton button, int count, string item)
    {
        const string Joy = "Joy";

        // Keeps a second tap from starting another gift while this one is on its way.
        button.IsEnabled = false;
        UICollectEffect.StartPlay(item, button.SceneObject, neededIconItem.SceneObject, count);
        yield return Wait.Seconds(1);
        UIEffect.Play("ItemHitFX", neededIconItem.SceneObject);
        Sounds.Play("oldman_haha");
        Tween.Scale(oldMan.SceneObject, Joy, .25f, new(1.12f), Ease.OutQuad).Swings = true;
        if (!IsVisit) // a friend can be helped once
        {
            // On a visit this is skipped, and the button stays disabled until OnRefresh enables
            // it.
            button.IsEnabled = true;
            Refresh();
        }
        yield return Wait.Seconds(3);
        // The tween is found again by its name. It may stop in mid-swing, so the scale is put back
        // by hand.
        Tween.Stop(oldMan.SceneObject, Joy);
        oldMan.SceneObject.Scale = Vector2.One;
    }
}
