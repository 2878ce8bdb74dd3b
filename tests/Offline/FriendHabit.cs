/*
 * Offers one errand at a time, the first that applies: an invitation, the dormouse, honeydew to
 * take, honeydew to send. The last three are offered only until they have been taken once;
 * invitations come again while more than one waits.
 */
using static Corvalis.Brambleton.FirestoreSocialDataManager;

namespace Corvalis.Brambleton.Tests;

/// <summary>He thanks his neighbours for their honeydew, and sends them some.</summary>
sealed class FriendHabit : Habit
{
    /// <summary>The next one is let in by the play scripts that go on in this garden.</summary>
    const int OneAtTheDoor = 1;

    public override (string Gift, Action Take)? Look(Resident player)
    {
        if (!HasSocialInit) return null;
        if (MsgInviteDic.Count > OneAtTheDoor && MsgInviteDic.Keys.First() is var neighbour) return ("friend", () =>
        {
            player.Meet(neighbour);
            RequestAcceptFriend(neighbour, null);
        });
        if (GiftProcess >= GiftProcessCount && player.TimesTaken("dormouse") == 0) return ("dormouse", static () =>
        {
            // Whole eggs only: a process of 25 with 10 for each gives 2. The goods are announced
            // before the request, and its answer books the count, or 0 if it failed.
            var book = FriendGoods.Expect([.. Enumerable.Repeat(FriendGoods.ProgressEgg, GiftProcess / GiftProcessCount)]);
            RequestGetProcessGift((isThere, count) => book(isThere ? count : 0));
        });
        string[] gifts = [.. MsgGiftList.Take(GiftLeftRecieveCount)];
        if (gifts.Length > 0 && player.TimesTaken("honeydew") == 0) return ("honeydew", () =>
        {
            var book = FriendGoods.Expect(gifts);
            RequestBatchHandleGift(TakeGifts, gifts, (isDone, _, count) => book(isDone ? count : 0));
        });
        // Friends who already have a gift are left out before the rest is cut to the number he may
        // still send.
        string[] friends = [.. MyFriendDic.Keys.Except(SendedGiftIdList).Take(GiftLeftSendCount)];
        return friends.Length > 0 && player.TimesTaken("present") == 0 ? ("present", () => RequestBatchHandleGift(SendGifts, friends, null)) : null;
    }
}
