/*
 * Builds one row of the friends' panel and turns its taps into requests. The type given to the
 * constructor decides once which parts are visible; only the gift buttons and the entry's state
 * change later, through RefreshGiftBtnState. The handlers for gifts and invitations check any
 * limit first, tell the panel that a request starts, send it, and pass the outcome with a matching
 * tip to one of the panel's callbacks. Limits and lists are read from FirestoreSocialDataManager
 * at the moment of the tap, not kept in the row.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.FirestoreSocialDataManager;

namespace Corvalis.Brambleton;

/// <summary>What a row shows: a friend, somebody who wants to be one, or somebody to ask.</summary>
public enum FriendItemType
{
    eFriend, eInvite, eAdd,
}

/// <summary>A row of the friends' panel.</summary>
public sealed class FriendInfo : UIAssembly
{
    public const string HoneydewPicture = "1f36f";

    readonly UIPanel_Friend _panel;
    readonly FriendData mData;
    readonly FriendItemType mType;
    readonly UIEntry _entry;
    readonly UIButton btn_AcceptGift, btn_SendGift, btn_SendInvite, btn_Visit, btn_ConfirmInvite, btn_RefuseInvite;
    readonly Widget btn_Sended = UIPrize.TickMark(64);

    public FriendInfo(UIPanel_Friend panel, FriendData data, FriendItemType type)
    {
        (_panel, mData, mType) = (panel, data, type);
        var likes = new UIFact("2764-fe0f", $"{data.Likes}");
        var needsHelp = Badge("!", 48);
        _entry = new(
            Over(new UIPortrait(100, Click_ShowUserInfo) { Face = CommonUISystem.FaceOfPicture(data.Avatar) }, .88f, .1f, needsHelp),
            Wide(new Row(Gap, new UIFact("1f525", $"{data.Power:n0}"), likes) { IsLeft = true }),
            Sized(Row(0,
                btn_AcceptGift = Button(Yellow, "UI/Friend/Take", Click_AcceptGift, 230, HoneydewPicture, 80),
                btn_SendGift = Button(Paper, "UI/Friend/Give", Click_SendGift, 230, HoneydewPicture, 80),
                btn_SendInvite = Button(Paper, "UI/Friend/Ask", Click_SendInvite, 230, height: 80),
                btn_Sended), 230),
            btn_Visit = Button(Blue, "UI/Friend/Visit", Click_VisitCamp, 200, height: 80),
            btn_RefuseInvite = Round(Red, Sign.Cross, Click_RefuseInvite, 80), btn_ConfirmInvite = Round(Green, Sign.Tick, Click_ConfirmInvite, 80));
        _entry.Title.Text = data.Name;
        Whole = _entry;

        likes.SceneObject.Active = type == FriendItemType.eFriend;
        needsHelp.SceneObject.Active = type == FriendItemType.eFriend && CanHelp(data.UID);
        // Friends and strangers can be visited; somebody who asks to be a friend can only be
        // accepted or refused.
        btn_Visit.SceneObject.Active = type != FriendItemType.eInvite;
        btn_SendInvite.SceneObject.Active = type == FriendItemType.eAdd;
        btn_ConfirmInvite.SceneObject.Active = btn_RefuseInvite.SceneObject.Active = type == FriendItemType.eInvite;
        // Comes last because it needs _entry and the gift buttons to be assigned.
        RefreshGiftBtnState();
    }

    /// <summary>The name of the picture of somebody whom the player has met.</summary>
    public static string? PictureOf(string firebaseId) =>
        MyFriendDic.GetValueOrDefault(firebaseId)?.Avatar ?? MsgInviteDic.GetValueOrDefault(firebaseId)?.Avatar ?? RecommendFriendDic.GetValueOrDefault(firebaseId)?.Avatar
        ?? (firebaseId == VisitFirebaseId ? VisitUserData?.avatarUrl : null);

    /// <summary>A gift can be taken, given, or has been given today. What is too much for today doesn't keep the player from giving.</summary>
    public void RefreshGiftBtnState()
    {
        // Taking goes before giving, so at most one of the three gift widgets is visible. If a
        // friend's gift waits and he has been given one too, the row offers to take; once nothing
        // more may be received today, it shows the tick instead. Rows of other types show none of
        // the three.
        bool isFriend = mType == FriendItemType.eFriend, canTake = isFriend && GiftLeftRecieveCount > 0 && MsgGiftList.Contains(mData.UID), isSent = SendedGiftIdList.Contains(mData.UID);
        btn_AcceptGift.SceneObject.Active = canTake;
        btn_SendGift.SceneObject.Active = isFriend && !canTake && !isSent;
        btn_Sended.SceneObject.Active = isFriend && !canTake && isSent;
        _entry.State = canTake ? PrizeState.Ready : PrizeState.Coming;
    }

    void Click_ShowUserInfo() =>
        UIManager.Instance.OpenUIPanel(new ProfileModalDefinition(showExtraInfo: true, mData.UID) { isSocialFirend = true }, UILayer.Normal);

    void Click_VisitCamp()
    {
        SocialConfirm(mData.UID, FriendConfirmModalDefinition.Enter, mData.Name, FriendConfirmModalDefinition.FromFriends, null, mData.Avatar);
        QVAnalyticsHelper.TrackItems("friends_system", "click_list_garden", 1);
    }

    void Click_ConfirmInvite()
    {
        _panel.StartRequestCallBack();
        // The tip is only a proposal: the panel shows it if the request succeeded and drops it
        // otherwise.
        RequestAcceptFriend(mData.UID, isDone => _panel.DealInviteMsgCallBack(isDone, FriendTip.Agreed));
    }

    void Click_RefuseInvite()
    {
        _panel.StartRequestCallBack();
        RequestDeclineFriend(mData.UID, isDone => _panel.DealInviteMsgCallBack(isDone, FriendTip.Refused));
    }

    void Click_SendInvite()
    {
        // The panel doesn't filter friends out of the people it lists, so this is checked at the
        // tap. It stands before the limit so that a friend is named as such even when the list is
        // full.
        if (IsMyFriend(mData.UID)) _panel.ShowTips(FriendTip.IsFriend);
        else if (MyFriendCount >= MaxFriendCount) _panel.ShowTips(FriendTip.TooManyFriends);
        else
        {
            _panel.StartRequestCallBack();
            RequestInviteFriend(mData.UID, isDone => _panel.SendInviteCallBack(isDone, FriendTip.Invited));
        }
    }

    void Click_SendGift()
    {
        // The button stays visible when the day's gifts are used up, because RefreshGiftBtnState
        // doesn't look at this count. Here the player learns why nothing is sent.
        if (GiftLeftSendCount <= 0)
        {
            _panel.ShowTips(FriendTip.GaveEnough);
            return;
        }
        _panel.StartRequestCallBack();
        RequestSendGift(mData.UID, isDone => _panel.DealGiftCallBack(isDone, FriendTip.Given));
    }

    void Click_AcceptGift()
    {
        // The button is hidden at zero only as of the last refresh, so the count is checked again.
        if (GiftLeftRecieveCount <= 0)
        {
            _panel.ShowTips(FriendTip.GotEnough);
            return;
        }
        _panel.StartRequestCallBack();
        // Must come before the request: Expect writes the gift down as owed, so that Settle can
        // still hand it over if the answer is never heard.
        var book = FriendGoods.Expect(mData.UID);
        RequestAcceptGift(mData.UID, isDone =>
        {
            // Closes the booking before the panel is told, because DealGiftCallBack returns at
            // once if the panel is gone. 1 hands over the honeydew, 0 drops what was newly written
            // down.
            book(isDone ? 1 : 0);
            _panel.DealGiftCallBack(isDone, FriendTip.Taken);
        });
    }
}
