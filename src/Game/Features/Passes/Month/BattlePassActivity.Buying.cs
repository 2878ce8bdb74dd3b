using static Corvalis.Brambleton.BuffImproveID;

namespace Corvalis.Brambleton;

/// <remarks>The golden pass, and the great one.</remarks>
public static partial class BattlePassActivity
{
    const int MostLevelsInGreatPass = 10;
    const int BuffOfPass = 10, BuffOfGreatPass = 20, StorageOfGreatPass = 100; // percent

    static readonly PaidDays s_goldenDays = new("BP_GoldenDays"), s_greatDays = new("BP_GreatDays");

    /// <summary>Whether the golden pass is paid for this month, and only a wrong date has ended it.</summary>
    public static bool IsGoldLost => !IsPayGoldPass && s_goldenDays.Hold(Clock.LocalDate);

    /// <summary>Every level is open, and the golden prizes could still be had.</summary>
    public static bool IsGoldenRowLeft => !IsPayGoldPass && m_curentLevel == BattlePassData.LEVEL_MAX;

    /// <summary>How many the great pass would open now.</summary>
    public static int LevelsInGreatPass => Math.Min(MostLevelsInGreatPass, BattlePassData.LEVEL_MAX - m_curentLevel);

    /// <summary>The player has come to the store from the reminder.</summary>
    public static bool fromBuyBPTip;

    static readonly BuffImproveID[] Haste = [Dragon_Build_Speed, Dragon_Collection_Speed, Dragon_Move_Speed, Dragon_Reduce_Sleep_Time];

    /// <summary>What the passes make better just now, in percent.</summary>
    public static (int Speed, int Energy, int Capacity) GetCurrentBuffInfo()
    {
        if (IsPayGoldPass_VIP) return (BuffOfGreatPass, BuffOfGreatPass, StorageOfGreatPass);
        return IsPayGoldPass ? (Math.Max(BuffOfPass, Percent(Dragon_Move_Speed)), Percent(Dragon_Energe_Recovery), Percent(Dragon_Storage_Capacity)) : default;

        static int Percent(BuffImproveID buff) => Math.Max(0, (int)MathF.Round(BuffImproveManager.GetCurrentValue(buff) * 100));
    }

    public static void OnPayGoldPass()
    {
        UIPanel_BuyBP_Tips.AfterPurchase();
        PayForMonth(s_goldenDays);
        TakePass(isGreat: false);
        Track("purchase_normal");
        TrackReminded();
        SaveData();
        BattlePassSystem.Refresh();
    }

    /// <summary>The great pass has the golden one in it, and ten levels.</summary>
    public static void OnPayGoldPass_VIP()
    {
        if (IsPayGoldPass) Track("purchase_both");
        PayForMonth(s_goldenDays);
        PayForMonth(s_greatDays);
        TakePass(isGreat: true);
        bool isBetter = VipLevel < BattlePassData.VIP_LEVEL_MAX;
        if (isBetter) VipLevel++;
        for (int i = 0; i < MostLevelsInGreatPass; i++) ForceComplete(isGift: true);
        Track("purchase_premium", $"1,vip,{VipLevel}");
        TrackReminded();
        SaveData();
        BattlePassSystem.Refresh();
        if (!UIManager.Exists) return;
        if (isBetter) UIManager.Instance.OpenUIPanel(UIPanel_BattlePass_LevelUpgrade.Path, UILayer.Tip);
        else BattlePassSystem.ShowNewLevels();
    }

    /// <summary>Statistics want to know whether the reminder was worth it.</summary>
    static void TrackReminded()
    {
        if (fromBuyBPTip) Track("buy_vip");
        fromBuyBPTip = false;
    }

    /// <summary>One of the last two prizes was bought once more.</summary>
    public static void BuyDLC(bool isVip) => Prefs.SetInt(isVip ? Consts.BP_BuyVipDLC : Consts.BP_BuyDLC, 1);

    static void TakePass(bool isGreat)
    {
        (IsPayGoldPass, m_payGoldTime) = (true, TimeStamp.Current_NonUTC);
        if (!isGreat)
        {
            Improve(BuffOfPass, canRaise: false, Haste);
            return;
        }
        Prefs.SetInt(Consts.BP_BuyVipVip, 1);
        Improve(BuffOfGreatPass, canRaise: true, [.. Haste, Dragon_Energe_Recovery]);
        Improve(StorageOfGreatPass, canRaise: true, Dragon_Storage_Capacity);
    }

    /// <summary>Whoever pays for a month that is over has nothing of the next one.</summary>
    static void PayForMonth(PaidDays days)
    {
        if (!CompetitionSeason.CheckSaveDataTime()) days.Pay(Globals.StartOfMonth, Globals.EndOfMonth);
    }

    /// <summary>With the level that it had, and nothing comes twice.</summary>
    static void KeepWhatIsPaid()
    {
        if (!IsGoldLost) return;
        if (s_goldenDays.FindLeft<Reached>() is { } left)
        {
            SetLevel(left.Level);
            (TimesDoneSoFar, m_receiveNormal, m_receivePay) = (left.TimesDone, left.Free, left.Golden);
        }
        TakePass(s_greatDays.Hold(Clock.LocalDate));
    }

    /// <summary>How far a golden pass has come.</summary>
    sealed record Reached(int Level, int TimesDone, bool[] Free, bool[] Golden);

    /// <summary>Until the month is over.</summary>
    /// <param name="canRaise">Buffs that work already get better, in place of another one.</param>
    static void Improve(int percent, bool canRaise, params ReadOnlySpan<BuffImproveID> buffs)
    {
        int secondsLeft = (int)(Globals.EndOfMonth - Clock.LocalDate).TotalSeconds;
        foreach (var buff in buffs)
            BuffImproveManager.AddBuff(new(buff, percent, BuffTimeTypeID.TimeEnd, secondsLeft, increase: canRaise && BuffImproveManager.GetCurrentValue(buff) > 0));
    }
}

/// <summary>What is sold for the pass of the month.</summary>
sealed class MonthlyPassOffer : PaidOffer
{
    /// <summary>The golden pass is a pack of the catalogue; the others bring their own record.</summary>
    public const int GoldPass = 23, GreatPass = 38;

    public override IEnumerable<int> BillingIds => [GoldPass, 31, 32, GreatPass];

    public override bool IsTold => false;

    /// <summary>When the month is over, only the prizes that all levels have opened are left of it.</summary>
    public override bool IsOffered => !CompetitionSeason.CheckSaveDataTime() || BattlePassActivity.IsGoldenRowLeft;

    public override TimeSpan? TimeLeft => CompetitionSeason.CheckSaveDataTime() ? TimeSpan.Zero : Globals.EndOfMonth - Clock.LocalDate;

    public override void OnBought(BillingData bought)
    {
        if (bought.billingId == GreatPass) BattlePassActivity.OnPayGoldPass_VIP();
        else BattlePassActivity.OnPayGoldPass();
    }
}

/// <summary>The last golden prize, once more.</summary>
sealed class LastPrizeOffer : PaidOffer
{
    public const int BillingId = 29;

    public override IEnumerable<int> BillingIds => [BillingId];

    public override TimeSpan? TimeLeft => Globals.EndOfMonth - Clock.LocalDate;

    public override void OnBought(BillingData bought)
    {
        BattlePassActivity.BuyDLC(isVip: true);
        BattlePassSystem.Refresh();
    }
}
