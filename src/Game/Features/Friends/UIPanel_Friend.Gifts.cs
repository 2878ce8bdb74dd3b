/*
 * Pays out friends' honeydew and the egg earned by it. The batch clicks pick friends from the
 * shared social lists and send them through HandleGifts; the answer comes back to
 * HandleBatchGiftCallBack, as that of a single gift does to DealGiftCallBack. Each callback pays
 * before it asks whether the panel still exists, and only then touches the wait mask and the
 * widgets.
 */
using static Corvalis.Brambleton.FirestoreSocialDataManager;

namespace Corvalis.Brambleton;

/// <remarks>Friends give each other honeydew. For many gifts, given or taken, there is an egg.</remarks>
public sealed partial class UIPanel_Friend
{
    const string Honeydew = "Element_Friend_Honeydew_1";

    void RefreshFriendGroup()
    {
        (progressText.Value, progressText.Text) = (Math.Min(1, (float)GiftProcess / GiftProcessCount), $"{GiftProcess}/{GiftProcessCount}");
        // The bar stops at full while the text counts on: 18 of 30 fills 0.6 and the egg is still
        // coming, 34 of 30 fills 1, reads "34/30" and the egg is ready.
        btnGetprogressGift.Show(ProgressEgg, 0, GiftProcess >= GiftProcessCount ? PrizeState.Ready : PrizeState.Coming);
        foreach (var row in friendItemList) row.RefreshGiftBtnState();
    }

    /// <summary>One gift was given or taken.</summary>
    public void DealGiftCallBack(bool success, FriendTip tip)
    {
        if (success && tip == FriendTip.Taken) Take(Honeydew, 1);
        if (!this) return;
        // The mask goes before success is looked at, or a failed request would leave the panel
        // blocked.
        ShowWaitMask(false);
        if (!success) return;
        RefreshFriendGroup();
        QVAnalyticsHelper.TrackItems("friends_system", tip == FriendTip.Given ? "gift_give" : "gift_revice", 1);
        if (tip == FriendTip.Given) ShowTips(tip);
    }

    void Click_BatchSendGift()
    {
        if (GiftLeftSendCount < 1) ShowTips(FriendTip.GaveEnough);
        else HandleGifts(SendGifts, LatestFirst.Where(static friend => !SendedGiftIdList.Contains(friend.UID)).Take(GiftLeftSendCount), FriendTip.AllHaveOne);
    }

    void Click_BatchRecieveGift()
    {
        if (GiftLeftRecieveCount < 1) ShowTips(FriendTip.GotEnough);
        else HandleGifts(TakeGifts, LatestFirst.Where(static friend => MsgGiftList.Contains(friend.UID)).Take(GiftLeftRecieveCount), FriendTip.NoneWaits);
    }

    void HandleGifts(int type, IEnumerable<FriendData> friends, FriendTip tipForNone)
    {
        // The query is run into an array here, so the request gets a fixed set of friends even if
        // the gift lists change while it is under way.
        string[] ids = [.. friends.Select(static friend => friend.UID)];
        if (ids.Length == 0)
        {
            ShowTips(tipForNone);
            return;
        }
        ShowWaitMask(true);
        RequestBatchHandleGift(type, ids, HandleBatchGiftCallBack);
    }

    void HandleBatchGiftCallBack(bool success, int op, int count)
    {
        // Pays the count from the answer, not the number of friends asked for.
        if (success && op == TakeGifts) Take(Honeydew, count);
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
            UIGlobal.ShowDrawnObjectInfoWindow(MatchObjectDefinition.GetDefinition(ProgressEgg), hideFirstUI: false);
            return;
        }
        ShowWaitMask(true);
        RequestGetProcessGift((success, count) =>
        {
            if (success) Take(ProgressEgg, count);
            if (!this) return;
            ShowWaitMask(false);
            // Redraws after a failure too, unlike the callbacks for gifts.
            RefreshFriendGroup();
            if (success) QVAnalyticsHelper.TrackItems("friends_system", "friendbox_get", count);
        });
    }

    static void Click_ProgressRule() => UIManager.Instance.OpenUIPanel(UIPanel_Friend_GameRules.Path, UILayer.Tip, hideOpenUI: false);

    /// <summary>Pays even if the panel is closed by now.</summary>
    static void Take(string gift, int count)
    {
        FlyToShipDataList.Clear();
        FlyToShipDataList.Add(new(default, gift));
        Deal.Close(() => UIGlobal.GiveReward(new(gift, count, RewardFromType.FriendGift)));
    }
}
