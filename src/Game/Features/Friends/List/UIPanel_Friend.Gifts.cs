/*
 * Handles the gifts in the friends' panel: one at a time, for many friends at once, and the egg
 * for progress. The batch buttons go through HandleGifts, which picks the ids and sends one
 * request; a row's single gift ends in DealGiftCallBack. Whatever is to be taken is booked with
 * FriendGoods before the request, and the booking is closed before the callback asks whether the
 * panel still exists. After a successful gift, RefreshFriendGroup redraws counters and buttons
 * from the shared counts.
 */
using static Corvalis.Brambleton.FirestoreSocialDataManager;

namespace Corvalis.Brambleton;

/// <remarks>Friends give each other honeydew. For many gifts, given or taken, there is an egg.</remarks>
public sealed partial class UIPanel_Friend
{
    /// <summary>Friends whose gift can be taken today.</summary>
    static IEnumerable<FriendData> Givers => LatestFirst.Where(static friend => MsgGiftList.Contains(friend.UID)).Take(GiftLeftRecieveCount);

    void RefreshFriendGroup()
    {
        (progressText.Value, progressText.Text) = (Math.Min(1, (float)GiftProcess / GiftProcessCount), $"{GiftProcess}/{GiftProcessCount}");
        (leftRecieveGiftText.Text, leftSenfGiftText.Text) = ($"{GiftLeftRecieveCount}/{GiftMaxCountPerDay}", $"{GiftLeftSendCount}/{GiftMaxCountPerDay}");
        // Only the colour tells that nothing can be taken; a tap then still explains why with a
        // tip.
        _takeAll.Tone = Givers.Any() ? Tokens.Yellow : Tokens.Paper;
        btnGetprogressGift.Show(FriendGoods.ProgressEgg, 0, GiftProcess >= GiftProcessCount ? PrizeState.Ready : PrizeState.Coming);
        foreach (var row in friendItemList) row.RefreshGiftBtnState();
    }

    /// <summary>One gift was given or taken.</summary>
    public void DealGiftCallBack(bool success, FriendTip tip)
    {
        if (!this) return;
        ShowWaitMask(false);
        if (!success) return;
        RefreshFriendGroup();
        // The tip also tells the direction: Given counts as giving, any other as receiving. A gift
        // taken shows no tip.
        QVAnalyticsHelper.TrackItems("friends_system", tip == FriendTip.Given ? "gift_give" : "gift_revice", 1);
        if (tip == FriendTip.Given) ShowTips(tip);
    }

    void Click_BatchSendGift()
    {
        // With 3 gifts left and 5 friends without one, the 3 who were online last get them.
        if (GiftLeftSendCount < 1) ShowTips(FriendTip.GaveEnough);
        else HandleGifts(SendGifts, LatestFirst.Where(static friend => !SendedGiftIdList.Contains(friend.UID)).Take(GiftLeftSendCount), FriendTip.AllHaveOne);
    }

    void Click_BatchRecieveGift()
    {
        if (GiftLeftRecieveCount < 1) ShowTips(FriendTip.GotEnough);
        else HandleGifts(TakeGifts, Givers, FriendTip.NoneWaits);
    }

    void HandleGifts(int type, IEnumerable<FriendData> friends, FriendTip tipForNone)
    {
        // Made an array at once, since the query would read the changing gift lists anew, and the
        // booking has to close with the ids it was opened with.
        string[] ids = [.. friends.Select(static friend => friend.UID)];
        if (ids.Length == 0)
        {
            ShowTips(tipForNone);
            return;
        }
        ShowWaitMask(true);
        // Giving brings the player nothing to hand over, so only taking is booked.
        var book = type == TakeGifts ? FriendGoods.Expect(ids) : null;
        RequestBatchHandleGift(type, ids, (success, op, count) =>
        {
            book?.Invoke(success ? count : 0);
            HandleBatchGiftCallBack(success, op, count);
        });
    }

    void HandleBatchGiftCallBack(bool success, int op, int count)
    {
        if (!this) return;
        ShowWaitMask(false);
        if (!success) return;
        RefreshFriendGroup();
        QVAnalyticsHelper.TrackItems("friends_system", op == SendGifts ? "gift_give" : "gift_revice", count);
        if (op == SendGifts) ShowTips(FriendTip.Given);
    }

    /// <summary>Before it is earned, one reads what it is.</summary>
    void Click_GetProgressGift()
    {
        if (GiftProcess < GiftProcessCount)
        {
            UIGlobal.ShowDrawnObjectInfoWindow(MatchObjectDefinition.GetDefinition(FriendGoods.ProgressEgg), hideFirstUI: false);
            return;
        }
        ShowWaitMask(true);
        // Whole division gives the eggs due: a progress of 45 with 20 needed for each expects 2,
        // and the rest of 5 earns none. The check above ensures at least one.
        var book = FriendGoods.Expect([.. Enumerable.Repeat(FriendGoods.ProgressEgg, GiftProcess / GiftProcessCount)]);
        RequestGetProcessGift((success, count) =>
        {
            book(success ? count : 0);
            if (!this) return;
            ShowWaitMask(false);
            RefreshFriendGroup();
            if (success) QVAnalyticsHelper.TrackItems("friends_system", "friendbox_get", count);
        });
    }

    static void Click_ProgressRule() => UIManager.Instance.OpenUIPanel(UIPanel_Friend_GameRules.Path, UILayer.Tip, hideOpenUI: false);
}
