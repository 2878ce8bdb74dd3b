/*
 * Draws one person as a row for the pages of the hub. The constructor builds all groups of buttons
 * at once; an Init overload then stores the user and the callbacks of its page, and ShowOnly
 * leaves one group visible, or none. Gifts, visits, requests and reports are passed on to those
 * callbacks, often with the row itself, so that the page can change or remove it. The user's own
 * model says whether he is hidden or blocked, and the Update methods read it afresh.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using Item = Corvalis.Brambleton.Component_Plume_FriendScrollItem;

namespace Corvalis.Brambleton;

/// <summary>Somebody in the friends' hub, with what can be done about him on the page where he stands.</summary>
public sealed class Component_Plume_FriendScrollItem : UIAssembly
{
    const float ButtonHeight = 76;

    readonly Component_Plume_CampProfilePic ProfilePic = new();
    readonly UIFact DragonPower = new("1f525"), StarCount = new("2b50");
    readonly UIEntry _entry;
    readonly Row PlayerStatsContainer, GiftVisitFriendContainer, ShowHideFriendContainer, AddFriendContainer, InboxGiftContainer, InboxFriendContainer, PlayerProfileContainer;
    readonly UIButton GiftingButton, _showHideButton, _blockButton, _reportButton, AddButton;
    readonly Widget GiftSentContainer = UIPrize.TickMark(64), FriendAddedGraphic = UIPrize.TickMark(64);

    /// <summary>
    /// Each Init sets only the callbacks which its page needs. The others stay null, and a press on
    /// their buttons calls nobody.
    /// </summary>
    Action<QVUserModel, Item>? _onSendGiftClicked;
    Action<QVGiftModel, Item>? _onCollectGiftClicked, _onGiftDeclined;
    Action<QVFriendRequestModel, Item>? _onAcceptRequestClicked, _onDeclineRequestClicked, _onBlockRequestClicked;
    Action<QVUserModel>? _onVisitClicked, _onAddFriendClicked, _onReportFriendClicked;
    Action<QVUserModel.Friend, bool>? _onShowHideStatusChanged;
    /// <summary>
    /// Set only by the Init for requests, which is also the only one to show InboxFriendContainer;
    /// that is why its three handlers may rely on it.
    /// </summary>
    QVFriendRequestModel? _friendRequestModel;

    public Component_Plume_FriendScrollItem()
    {
        PlayerStatsContainer = new(Gap, DragonPower, StarCount) { IsLeft = true };
        GiftVisitFriendContainer = Row(Near, GiftSentContainer,
            GiftingButton = Button(Yellow, "UI/Friend/Give", OnSendGiftClicked, 220, height: ButtonHeight), Button(Blue, "UI/Friend/Visit", Visit, 190, height: ButtonHeight));
        ShowHideFriendContainer = Row(Near,
            _showHideButton = Button(Red, "Script/Friend_Hide", OnToggleShowHideClicked, 190, height: ButtonHeight),
            _blockButton = Button(Yellow, "Dialogs/Friend_Block_Button", OnToggleBlockFriendClicked, 190, height: ButtonHeight));
        AddFriendContainer = Row(Near, FriendAddedGraphic,
            AddButton = Button(Green, "UI/Friend/Ask", OnAddFriendClicked, 220, height: ButtonHeight), Button(Blue, "UI/Friend/Visit", Visit, 190, height: ButtonHeight));
        // The lambda is needed because a method with an optional parameter doesn't convert to an
        // Action.
        InboxGiftContainer = Row(Near,
            Button(Yellow, "UI/Friend/Take", () => OnCollectGiftClicked(), 220, height: ButtonHeight), Round(Red, Sign.Cross, OnGiftDeclined, ButtonHeight));
        InboxFriendContainer = Row(Near, Round(Green, Sign.Tick, OnAcceptFriendClicked, ButtonHeight), Round(Red, Sign.Cross, OnDeclineFriendClicked, ButtonHeight),
            Button(Paper, "Dialogs/Friend_Block_Button", OnBlockFriendClicked, 190, height: ButtonHeight));
        PlayerProfileContainer = Row(Near, Round(Blue, Icon("270f-fe0f", 40, 0), OnProfileClicked, ButtonHeight));
        Whole = _entry = new(ProfilePic, Wide(PlayerStatsContainer),
            GiftVisitFriendContainer, ShowHideFriendContainer, AddFriendContainer, InboxGiftContainer, InboxFriendContainer, PlayerProfileContainer,
            _reportButton = Round(Paper, "!", OnReportClicked, 56));
    }

    public QVUserModel? User { get; private set; }

    /// <summary>What he has sent.</summary>
    public QVGiftModel? Gift { get; private set; }

    public bool IsGift => Gift is not null;

    /// <summary>
    /// Told by the type of the model, not by comparing ids or tags.
    /// </summary>
    public bool IsOwnProfile => User is QVUserModel.Player;

    /// <summary>
    /// For anybody who isn't a Friend this reads false, and setting it does nothing.
    /// </summary>
    public bool IsFriendBlocked
    {
        get => User is QVUserModel.Friend { IsBlocked: true };
        set
        {
            if (User is QVUserModel.Friend friend) friend.IsBlocked = value;
        }
    }

    bool IsNpc => User is QVUserModel.Friend { ProfileType: QVUserModel.Friend.Npc };

    // ---- What it shows on which page ----

    /// <summary>Among the player's friends, or the player himself above them.</summary>
    public void Init(QVUserModel? user, Action<QVUserModel, Item> sendGift, Action<QVUserModel> visit, Action<QVUserModel.Friend, bool> showHide, Action<QVUserModel> report)
    {
        // Has to come first: the updates below and ShowOnly read User to choose colours, texts and
        // buttons.
        SetUserInfo(user);
        (_onSendGiftClicked, _onVisitClicked, _onShowHideStatusChanged, _onReportFriendClicked) = (sendGift, visit, showHide, report);
        UpdateShowHideButtonState();
        UpdateBlockButtonState();
        UpdateGiftButtonState();
        // The player himself gets the profile button, a friend gifts and visits, and anybody else,
        // null included, no group at all.
        ShowOnly(IsOwnProfile ? PlayerProfileContainer : user is QVUserModel.Friend ? GiftVisitFriendContainer : null);
        if (IsOwnProfile) _entry.State = PrizeState.Ready;
    }

    public void Init(QVUserModel? user, QVGiftModel gift, Action<QVGiftModel, Item> collect, Action<QVGiftModel, Item> decline, Action<QVUserModel> report)
    {
        SetUserInfo(user);
        (Gift, _onCollectGiftClicked, _onGiftDeclined, _onReportFriendClicked) = (gift, collect, decline, report);
        ShowOnly(InboxGiftContainer, hasStats: false);
    }

    public void Init(QVUserModel? user, QVFriendRequestModel request, Action<QVFriendRequestModel, Item> accept, Action<QVFriendRequestModel, Item> decline,
        Action<QVFriendRequestModel, Item> block, Action<QVUserModel> report)
    {
        SetUserInfo(user);
        (_friendRequestModel, _onAcceptRequestClicked, _onDeclineRequestClicked, _onBlockRequestClicked, _onReportFriendClicked) = (request, accept, decline, block, report);
        ShowOnly(InboxFriendContainer, hasStats: false);
    }

    /// <summary>Somebody whom the player might like to meet.</summary>
    public void Init(QVUserModel? user, bool hasFriendRequestBeenSent, Action<QVUserModel> visit, Action<QVUserModel> add, Action<QVUserModel> report)
    {
        SetUserInfo(user);
        (_onVisitClicked, _onAddFriendClicked, _onReportFriendClicked) = (visit, add, report);
        // If a request has gone out before, the row starts with the tick in place of the button.
        ShowAdded(hasFriendRequestBeenSent);
        // A user who comes as a Friend gets no buttons here, so he can't be asked again.
        ShowOnly(user is QVUserModel.Friend ? null : AddFriendContainer);
    }

    /// <summary>The player has found himself.</summary>
    public void Init(QVUserModel? user)
    {
        SetUserInfo(user);
        ShowOnly(null);
        _entry.State = PrizeState.Ready;
    }

    public void UpdateGiftButtonState()
    {
        // A tick if a gift has been sent, the button if not, and neither for an NPC. The friends'
        // page calls this every second for each row.
        bool isSent = QVServices.GetFriendService()!.HasUserBeenSentGift(User);
        (GiftSentContainer.SceneObject.Active, GiftingButton.SceneObject.Active) = (isSent && !IsNpc, !isSent && !IsNpc);
        // With 0 gifts left the button stays visible but can't be pressed.
        GiftingButton.IsEnabled = User is not null && QVServices.GetFriendService()!.GetNumberOfGiftsLeftToSend() > 0;
    }

    /// <summary>While the list is put in order, there is something else to do.</summary>
    public void SetShowHideUIActive(bool isActive)
    {
        // The player's own row keeps its profile button; without this return he would be offered
        // gifts and visits to himself.
        if (IsOwnProfile) return;
        (GiftVisitFriendContainer.SceneObject.Active, ShowHideFriendContainer.SceneObject.Active) = (!isActive, isActive);
        UpdateShowHideButtonState();
        UpdateBlockButtonState();
    }

    /// <summary>
    /// The tick has to be visible for this, so UpdateGiftButtonState must have run after the gift
    /// was sent; the friends' page sees to that.
    /// </summary>
    public void ShowGiftSentFX()
    {
        OrrinTween.PunchScale(GiftSentContainer.SceneObject, "Sent", 1, .4f);
        Toast.ShowTip(Terms.Find("Dialogs/Friend_Sent_Button"));
    }

    // ---- What the player does ----

    public void OnSendGiftClicked()
    {
        // Tested again at the press, because the button is brought up to date only once a second.
        // An active tick means that this user has his gift already.
        if (User is not null && QVServices.GetFriendService()!.GetNumberOfGiftsLeftToSend() > 0 && !GiftSentContainer.SceneObject.Active) _onSendGiftClicked?.Invoke(User, this);
    }

    /// <param name="forceCollect">Together with all others: they share one sound.</param>
    public void OnCollectGiftClicked(bool forceCollect = false)
    {
        if (Gift is not null) _onCollectGiftClicked?.Invoke(Gift, this);
        if (!forceCollect) Sounds.Play(static it => it.SFX_Friend_CollectGift);
    }

    void OnGiftDeclined()
    {
        if (Gift is not null) _onGiftDeclined?.Invoke(Gift, this);
        Sounds.Play(static it => it.SFX_Friend_ShowHideFriend);
    }

    void Visit()
    {
        if (User is not null) _onVisitClicked?.Invoke(User);
    }

    void OnAddFriendClicked()
    {
        // The tick replaces the button before the service has answered, so a second press can't
        // send a second request.
        ShowAdded(true);
        if (User is not null) _onAddFriendClicked?.Invoke(User);
    }

    void OnAcceptFriendClicked()
    {
        _onAcceptRequestClicked?.Invoke(_friendRequestModel!, this);
        Sounds.Play(static it => it.SFX_Friend_AcceptFriend);
    }

    void OnDeclineFriendClicked()
    {
        _onDeclineRequestClicked?.Invoke(_friendRequestModel!, this);
        Sounds.Play(static it => it.SFX_Friend_ShowHideFriend);
    }

    void OnBlockFriendClicked()
    {
        _onBlockRequestClicked?.Invoke(_friendRequestModel!, this);
        Sounds.Play(static it => it.SFX_Friend_ShowHideFriend);
    }

    /// <summary>Where somebody can be reported, he is blocked in that way.</summary>
    void OnToggleBlockFriendClicked()
    {
        // Only where reporting is off does the press turn the flag over; the button below then
        // takes its look from the flag.
        if (!BrambletonAppConfig.FRIEND_REPORTING_ENABLED) IsFriendBlocked = !IsFriendBlocked;
        UpdateBlockButtonState();
        Sounds.Play(static it => it.SFX_Friend_ShowHideFriend);
    }

    void OnToggleShowHideClicked()
    {
        if (User is not QVUserModel.Friend friend) return;
        // The callback gets the wanted state and must store it in the friend before it returns,
        // since the next line reads it from there. A visible friend has IsHidden false, so true is
        // passed on, and the button then turns green and offers to show him.
        _onShowHideStatusChanged?.Invoke(friend, !friend.IsHidden);
        UpdateShowHideButtonState();
    }

    static void OnProfileClicked() => UIManager.Show(ModalDialogDefinition.Create(Component_Plume_EditCampProfile.Path).SetExternalTapClose(false));

    void OnReportClicked()
    {
        if (User is not null) _onReportFriendClicked?.Invoke(User);
        Sounds.Play(static it => it.SFX_Friend_ShowHideFriend);
    }

    /// <summary>
    /// Power is written with grouped digits, stars without: 12500 becomes "12,500" in an English
    /// culture. A null user is stored and logged but leaves the texts as they are; the handlers
    /// test User and then call nobody.
    /// </summary>
    void SetUserInfo(QVUserModel? user)
    {
        User = user;
        if (user is null)
        {
            EngineLog.Error("[Nakama] Scroll item set user info to null");
            return;
        }
        (_entry.Title.Text, DragonPower.Text, StarCount.Text) = (user.Name, $"{user.DragonPower:n0}", $"{user.StarCount}");
        ProfilePic.Init(user.ProfilePicUrl, null);
        if (ProfilePic.IsForeign) _entry.Title.Style = _entry.Title.Style with { Color = Blue.Lip };
    }

    /// <summary>
    /// Compares by reference, so null hides all six groups. Call it after SetUserInfo, as the
    /// report button depends on User.
    /// </summary>
    void ShowOnly(Widget? controls, bool hasStats = true)
    {
        foreach (var some in (Widget[])[GiftVisitFriendContainer, ShowHideFriendContainer, AddFriendContainer, InboxGiftContainer, InboxFriendContainer, PlayerProfileContainer])
            some.SceneObject.Active = some == controls;
        PlayerStatsContainer.SceneObject.Active = hasStats;
        // Shown only for a real person other than the player, and only where reporting is switched
        // on.
        _reportButton.SceneObject.Active = User is not null && !IsNpc && !IsOwnProfile && BrambletonAppConfig.FRIEND_REPORTING_ENABLED;
    }

    /// <summary>
    /// Exactly one of the two is visible at a time.
    /// </summary>
    void ShowAdded(bool isAdded) => (FriendAddedGraphic.SceneObject.Active, AddButton.SceneObject.Active) = (isAdded, !isAdded);

    void UpdateShowHideButtonState()
    {
        // The button names what a press will do, not how things stand: red and "hide" for a
        // visible friend, green and "show" for a hidden one.
        bool isHidden = User is QVUserModel.Friend { IsHidden: true };
        (_showHideButton.Tone, _showHideButton.Text) = (isHidden ? Green : Red, Terms.Find(isHidden ? "Script/Friend_Show" : "Script/Friend_Hide"));
    }

    void UpdateBlockButtonState() =>
        (_blockButton.Tone, _blockButton.Text) = (IsFriendBlocked ? Green : Yellow, Terms.Find(IsFriendBlocked ? "Dialogs/Friend_Unblock_Button" : "Dialogs/Friend_Block_Button"));
}
