using static Corvalis.Brambleton.FirestoreSocialDataManager;

namespace Corvalis.Brambleton;

/// <summary>Hands over what friends have given, once. The cloud strikes a gift off before the player has it, and its answer may never be heard.
/// So it is written down before what he asks for; the next messages tell, for whatever doesn't wait any more was struck off.</summary>
public static class FriendGoods
{
    /// <summary>The present for many gifts.</summary>
    public const string ProgressEgg = "Elf_Friend_0";

    internal const string AllOwed = "FriendGiftsOwed";

    const string Honeydew = "Element_Friend_Honeydew_1";

    /// <summary>About these the cloud has been asked, and hasn't answered yet.</summary>
    static HashSet<string> s_asked = [];

    /// <summary>Friends, for their honeydew, and eggs. Each account has its own.</summary>
    static string[] Owed
    {
        get => Prefs.GetString(OwedKey).Split(',', StringSplitOptions.RemoveEmptyEntries);
        set => Prefs.SetString(OwedKey, string.Join(',', value));
    }

    static string OwedKey => $"{AllOwed}{LocalDB.firebaseID}";

    /// <summary>Called before the cloud is asked for gifts.</summary>
    /// <param name="gifts">Whose honeydew it is, or the egg as often as it is due.</param>
    /// <returns>Has to hear how many have come.</returns>
    public static Action<int> Expect(params string[] gifts)
    {
        string[] owedBefore = Owed;
        s_asked.UnionWith(gifts);
        Owed = [.. owedBefore.Where(it => !gifts.Contains(it)), .. gifts];
        Prefs.Save();
        return count =>
        {
            s_asked.ExceptWith(gifts);
            if (count > 0) Give(gifts, count);
            else Forget(gifts.Where(it => !owedBefore.Contains(it))); // asked twice, it may have been the first time
        };
    }

    /// <summary>Called when the cloud has told what waits.</summary>
    public static void Settle()
    {
        foreach (var gifts in Owed.Where(static it => !s_asked.Contains(it)).GroupBy(static it => it))
            if (IsWaiting(gifts.Key)) Forget(gifts);
            else Give([gifts.Key], gifts.Count());
    }

    static bool IsWaiting(string gift) => gift == ProgressEgg ? GiftProcess >= GiftProcessCount : MsgGiftList.Contains(gift);

    static void Forget(IEnumerable<string> gifts) => Owed = [.. Owed.Where(it => !gifts.Contains(it))];

    static void Give(string[] gifts, int count) => Deal.Claim(Owed.Any(gifts.Contains), () =>
    {
        string gift = gifts[0] == ProgressEgg ? ProgressEgg : Honeydew;
        PopupUIBase.FlyToShipDataList.Clear();
        PopupUIBase.FlyToShipDataList.Add(new(default, gift));
        UIGlobal.GiveReward(new(gift, count, RewardFromType.FriendGift));
    }, mark: () => Forget(gifts));
}
