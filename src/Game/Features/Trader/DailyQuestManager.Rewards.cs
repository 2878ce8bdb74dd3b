using static Corvalis.Brambleton.RewardItemSystem;

namespace Corvalis.Brambleton;

/// <remarks>What his list pays is taken all at once.</remarks>
public static partial class DailyQuestManager
{
    /// <summary>Whether a step waits to be taken.</summary>
    public static bool CheckAnyRewardCanReceive() => FirstOpenStep < FinishedRewardCount;

    /// <summary>The first step that waits to be taken, or the one that comes next. Counted from 0.</summary>
    public static int FirstOpenStep => ReadStatus().Take(FinishedRewardCount).TakeWhile(static step => step.Free && (step.Vip || !IsBuyVip)).Count();

    /// <summary>How the two halves of a step stand.</summary>
    /// <param name="step">Counted from 0.</param>
    public static (PrizeState Free, PrizeState Vip) StateOf(int step)
    {
        var (free, vip) = ReadStatus()[step];
        var open = step < FinishedRewardCount ? PrizeState.Ready : PrizeState.Coming;
        return (free ? PrizeState.Taken : open, vip ? PrizeState.Taken : IsBuyVip ? open : PrizeState.Locked);
    }

    /// <summary>Hands over all that can be had. Call it within a <see cref="Deal"/>.</summary>
    /// <param name="updateReclaim">Whether a list that is over makes way for the next.</param>
    public static void ReceiveAllReward(bool updateReclaim)
    {
        var steps = ReadStatus();
        List<RewardID> prizes = [];
        for (int i = 0; i < Math.Min(FinishedRewardCount, steps.Length); i++)
        {
            if (!steps[i].Free) Take(RewardDataItems[i], i, "claim_free");
            if (!steps[i].Vip && IsBuyVip && i < VipRewardDataItems.Count) Take(VipRewardDataItems[i], i, "claim_vip");
            steps[i] = (true, steps[i].Vip || IsBuyVip);
        }
        _quest.RewardStatus = string.Join(';', steps.Select(static step => $"{(step.Free ? 1 : 0)},{(step.Vip ? 1 : 0)}"));
        GiveReward(prizes, RewardFromType.DailyQuest, showTip: false);
        if (updateReclaim && ReclaimReady) ResetBP();
        else SaveQuestData();

        void Take(DailyQuestRewardDataItem prize, int step, string half)
        {
            prizes.AddRange(prize.rewardList?.groupData ?? []);
            Report($"{half},{step + 1}");
        }
    }

    /// <summary>The first class is paid: it holds for this list, and for the steps behind the player, too.</summary>
    static void BuyVip()
    {
        _quest.IsBuyVip = true;
        s_firstClass.Pay(SeasonBegin, SeasonBegin.AddDays(BP_TimeKeeping_Days));
        int times = Prefs.GetInt(Consts.DailyQuest_BuyVipTime) + 1;
        Prefs.SetInt(Consts.DailyQuest_BuyVipTime, times);
        if (UIPanel_DailyQuest_new.isFromTip) Report("full_purchase_vip,1");
        Report("purchase_vip,1");
        Report($"purchase_time,{times}");
        SaveQuestData();
    }

    /// <summary>The first class of the skipper's ship.</summary>
    sealed class FirstClass : PaidOffer
    {
        public override IEnumerable<int> BillingIds => [UIPanel_DailyQuest_new.BillingId];

        public override bool IsTold => false;

        public override bool IsOffered => IsFirstClassOffered;

        /// <summary>A list that is done makes way for the next one on the next day, once he has been asked again.</summary>
        public override TimeSpan? TimeLeft => IsListDone ? GetTimeRemaining() + TimeSpan.FromDays(ReclaimReady ? 0 : 1) : TimeSpan.FromSeconds(GetBPTimeRemaining());

        public override void Give(BillingData bought) => BuyVip();

        public override void OnBought(BillingData bought)
        {
            UIPanel_DailyQuest_new.BuySucceedCallBack();
            UIPanel_BuyDailyQuestBP_Tips.AfterPurchase();
        }
    }
}
