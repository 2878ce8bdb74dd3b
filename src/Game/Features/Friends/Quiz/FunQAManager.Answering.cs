using static Corvalis.Brambleton.Consts;
using static Corvalis.Brambleton.RewardItemSystem;

namespace Corvalis.Brambleton;

/// <remarks>One answer a week. Whoever is right gets one of the prizes, and something more after three, five and ten in a row.</remarks>
public static partial class FunQAManager
{
    public const string ComboReward1 = "Mystery_Egg_1_Nest", ComboReward2 = "Premium_4_Root", ComboReward3 = "Element_SoulEgg_6";

    const int LongestCombo = 10;

    static readonly (int Answers, string Reward, string Key)[] Combos =
    [
        (3, ComboReward1, FunQAManager_GetCamboReward1), (5, ComboReward2, FunQAManager_GetCamboReward2), (LongestCombo, ComboReward3, FunQAManager_GetCamboReward3),
    ];

    /// <summary>Right answers in a row.</summary>
    public static int comboIndex => Prefs.GetInt(FunQAManager_CamboReward);

    public static bool GetComboReward1 => LocalDB.GetFlag(FunQAManager_GetCamboReward1);

    public static bool GetComboReward2 => LocalDB.GetFlag(FunQAManager_GetCamboReward2);

    public static bool GetComboReward3 => LocalDB.GetFlag(FunQAManager_GetCamboReward3);

    /// <summary>One of the prizes.</summary>
    public static RewardID? GetRandomReward()
    {
        if (RewardGroup is { groupData: { Count: > 0 } prizes }) return Globals.RandomElement(prizes);
        EngineLog.Error("vok >> GetRandomReward Null RewardGroup");
        return null;
    }

    /// <summary>The player answers.</summary>
    /// <returns>What it has brought; null if there is nothing to answer.</returns>
    public static List<RewardID>? Answer(bool isRight)
    {
        bool isDue = openNow && !finishedThisWeek;
        List<RewardID> prizes = [];
        if (!Deal.Claim(isDue, Give, mark: static () => LocalDB.SetFlag(FunQAManager_GetFinish, true))) return null;
        Sounds.Play(isRight ? audioClip_Win : audioClip_Lose);
        return prizes;

        void Give()
        {
            if (isRight) GivePrizes(prizes);
            CheckResetComboIndex(isRight);
        }
    }

    /// <summary>A wrong answer ends the row, and so does the last prize for it.</summary>
    public static void CheckResetComboIndex(bool win)
    {
        if (win && comboIndex < LongestCombo) return;
        Prefs.SetInt(FunQAManager_CamboReward, 0);
        foreach (var (_, _, key) in Combos) LocalDB.SetFlag(key, false);
    }

    static void GivePrizes(List<RewardID> prizes)
    {
        if (GetRandomReward() is { } prize) prizes.Add(prize);
        int row = comboIndex + 1;
        Prefs.SetInt(FunQAManager_CamboReward, row);
        foreach (var (answers, reward, key) in Combos)
        {
            if (answers != row) continue;
            prizes.Add(new(reward, 1));
            LocalDB.SetFlag(key, true);
        }
        if (UIManager.GetLastUseGoodsShipShowingUI()) PopupUIBase.FlyToShipDataList.AddRange(prizes.Select(static it => new FlyToShipData(default, it.name)));
        GiveReward(prizes, RewardFromType.FriendGift, showTip: prizes.Exists(static it => it.type != nameof(RewardType.Item))); // the page itself names things
        LocalDB.SetFlag(FunQAManager_GetReward, true);
    }
}
