/*
 * Fills the tabs for friends, requests and strangers, and sends what the player answers or asks
 * there. A tab is refreshed from what is already loaded or by a request under the wait mask, and
 * both ways end in the same callback. The list callbacks stop if the panel is gone, lift the mask,
 * and draw rows or a message only if their tab is still open. ShowStrangers and ShowNoStranger
 * also keep sendInviteMsgAllIds in step with the list, for the button that asks everybody.
 */
using static Corvalis.Brambleton.FirestoreSocialDataManager;

namespace Corvalis.Brambleton;

/// <remarks>Who is a friend, who wants to be, and who could be asked.</remarks>
public sealed partial class UIPanel_Friend
{
    /// <summary>
    /// The code for Silence when friends or recommended people are requested. The search has codes
    /// of its own, where 1 is NotFound and 2 is Silence.
    /// </summary>
    const int TimeOut = 1;

    /// <summary>
    /// Sorted anew at each use, so it follows changes in MyFriendDic.
    /// </summary>
    static IEnumerable<FriendData> LatestFirst => MyFriendDic.Values.OrderByDescending(static friend => friend.OnlineTime);

    void RefreshFriendsPanel()
    {
        if (hasRequestFriendList)
        {
            RequestGetFriendsCallBack(true, 0);
            return;
        }
        ShowWaitMask(true);
        RequestGetFriendList(RequestGetFriendsCallBack);
    }

    void RequestGetFriendsCallBack(bool success, int code)
    {
        if (!this) return;
        ShowWaitMask(false);
        // Once true it stays true, so later refreshes skip the request. A failed first try leaves
        // it false, and the next refresh asks again.
        hasRequestFriendList |= success;
        RefreshFriendGroup();
        // The gift counters above are brought up to date whichever tab is open; the rows belong to
        // this one only.
        if (_tabs.Open != Friends) return;
        ShowSelfFriendTag();
        if (success && MyFriendDic.Count > 0) ShowRows(LatestFirst, FriendItemType.eFriend);
        else ShowNoMessagePanel(code == TimeOut ? FriendMessage.Silence : FriendMessage.NoFriends);
    }

    void RefreshRequestPanel()
    {
        if (!NeedRequestMsgAgin())
        {
            RequestMessagesCallBack(true);
            return;
        }
        ShowWaitMask(true);
        RequestGetMessages(RequestMessagesCallBack);
    }

    void RequestMessagesCallBack(bool success)
    {
        if (!this) return;
        ShowWaitMask(false);
        // The player may have changed tabs during the request, and these rows would then land in
        // another tab's list.
        if (_tabs.Open != Requests) return;
        bool isAnybodyThere = success && MsgInviteDic.Count > 0;
        _groups[Requests].SceneObject.Active = isAnybodyThere;
        titleObj.Alpha = isAnybodyThere ? 1 : 0;
        if (isAnybodyThere) ShowRows(MsgInviteDic.Values, FriendItemType.eInvite);
        else ShowNoMessagePanel(FriendMessage.NoRequests);
    }

    /// <summary>Somebody who has knocked was answered.</summary>
    public void DealInviteMsgCallBack(bool success, FriendTip tip)
    {
        if (!this) return;
        ShowWaitMask(false);
        if (!success) return;
        CheckToRefreshPanel();
        ShowTips(tip);
    }

    void Click_AgreeAllInviteMsg() => AnswerAll(1, FriendTip.Agreed);

    void Click_RefuseAllInviteMsg() => AnswerAll(0, FriendTip.Refused);

    /// <summary>
    /// Ends in the same callback as a single answer from a row, so the mask, the refresh and the
    /// tip behave alike.
    /// </summary>
    void AnswerAll(int answer, FriendTip tip)
    {
        ShowWaitMask(true);
        RequestHandleAllMsg("invite", answer, (isDone, _) => DealInviteMsgCallBack(isDone, tip));
    }

    void RefreshAddPanel()
    {
        // People already fetched are shown again until a new list is due; then it is requested as
        // if the player had asked for it.
        if (HasGetRecommendFriends && !NeedRefreshRecommendFriendList()) RequestGetRecommendFriendCallBack(true, 0);
        else Click_RefreshRecommendFriends();
    }

    void Click_RefreshRecommendFriends()
    {
        ShowWaitMask(true);
        RequestGetRecommendFriendList(RequestGetRecommendFriendCallBack);
    }

    void RequestGetRecommendFriendCallBack(bool success, int code)
    {
        if (!this) return;
        ShowWaitMask(false);
        if (_tabs.Open != Find) return;
        // An empty list after success means NobodyToMeet. A failure reads as Silence with code 1
        // and as Failure with any other.
        if (success && RecommendFriendDic.Count > 0) ShowStrangers(RecommendFriendDic.Values);
        else ShowNoStranger(success ? FriendMessage.NobodyToMeet : code == TimeOut ? FriendMessage.Silence : FriendMessage.Failure);
    }

    void Click_SearchFriend()
    {
        // Spaces go first, because a leading one would shield the # from TrimStart. " #Ab12 "
        // becomes "Ab12", and a lone # counts as nothing to search.
        string tag = searchInput.Text.ReplaceLineEndings("").Trim().TrimStart('#');
        if (tag == "") ShowTips(FriendTip.NothingToSearch);
        else if (tag.Equals(FriendTag, StringComparison.OrdinalIgnoreCase)) ShowTips(FriendTip.IsOneself);
        else
        {
            ShowWaitMask(true);
            RequestSearchFriend(tag, RequestSearchFriendCallBack);
        }
    }

    void RequestSearchFriendCallBack(FriendData? friend, int code)
    {
        if (!this) return;
        ShowWaitMask(false);
        if (_tabs.Open != Find) return;
        if (friend is not null) ShowStrangers([friend]);
        else ShowNoStranger(code switch
        {
            1 => FriendMessage.NotFound,
            2 => FriendMessage.Silence,
            _ => FriendMessage.Failure,
        });
    }

    /// <summary>
    /// Remembers the ids of the very people it passes to ShowRows, so asking everybody reaches
    /// those who are listed.
    /// </summary>
    void ShowStrangers(IReadOnlyCollection<FriendData> people)
    {
        (sendInviteMsgAllIds, _greetAll.SceneObject.Active) = ([.. people.Select(static it => it.UID)], true);
        ShowRows(people, FriendItemType.eAdd);
    }

    void ShowNoStranger(FriendMessage message)
    {
        (sendInviteMsgAllIds, _greetAll.SceneObject.Active) = ([], false);
        ShowNoMessagePanel(message);
    }

    /// <summary>Somebody was asked.</summary>
    public void SendInviteCallBack(bool success, FriendTip tip)
    {
        if (!this) return;
        ShowWaitMask(false);
        if (!success) return;
        CheckToRefreshPanel();
        ShowTips(tip);
    }

    void Click_SendInviteMsgForAll()
    {
        // A single person who is a friend already gets the same tip as from his row. Several are
        // sent as they are, and with nobody listed a tap does nothing.
        if (sendInviteMsgAllIds is [var only] && IsMyFriend(only)) ShowTips(FriendTip.IsFriend);
        else if (sendInviteMsgAllIds.Count > 0)
        {
            ShowWaitMask(true);
            RequestBatchInvite(sendInviteMsgAllIds, isDone => SendInviteCallBack(isDone, FriendTip.Invited));
        }
    }
}
