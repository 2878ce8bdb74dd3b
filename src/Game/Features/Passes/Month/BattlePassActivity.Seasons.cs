namespace Corvalis.Brambleton;

/// <remarks>Each season begins with an empty pass. The VIP level stays.</remarks>
public static partial class BattlePassActivity
{
    /// <summary>When the latest season began on this device, as its clock said then.</summary>
    public static DateTime LastReset => DateForm.Second.Read(Prefs.GetString(Consts.BP_ResetTime)) ?? default;

    public static void Reset()
    {
        DEBUG.Log("A new pass begins.");
        if (IsPayGoldPass) s_goldenDays.Leave(new Reached(m_curentLevel, TimesDoneSoFar, m_receiveNormal, m_receivePay));
        m_clearPayTime = TimeStamp.Current_NonUTC;
        (m_payGoldTime, IsPayGoldPass) = (null, false);
        foreach (string bought in (string[])[Consts.BP_BuyDLC, Consts.BP_BuyVipDLC, Consts.BP_BuyVipVip]) Prefs.SetInt(bought, 0);
        BuffImproveManager.ClearAllBattlePassBuff();
        BattlePassData.Load(ThisMonth);
        Clear();
        ForceComplete(); // the first level is a present
        KeepWhatIsPaid();
        RememberReset();
        foreach (string seen in (string[])[Consts.BP_LevelRewardTipReady, Consts.BP_LastOpenLevel, Consts.BP_NewSeasonTip]) Prefs.SetInt(seen, 0);
        TakeWhatIsAhead();
        SaveData();
    }

    /// <summary>The season began while the clock was ahead. It counts for this month, so that the next has its own.</summary>
    public static void KeepForThisMonth()
    {
        MonthlyIndex = ThisMonth;
        if (IsPayGoldPass) PayForMonth(s_goldenDays);
        if (IsPayGoldPass_VIP) PayForMonth(s_greatDays);
        KeepWhatIsPaid();
        BattlePassData.Load(ThisMonth);
        NextLevelData = BattlePassData.GetData(m_curentLevel + 1);
        RememberReset();
        SaveData();
    }

    static void RememberReset() => DateForm.Second.Store(Consts.BP_ResetTime, Clock.LocalDate);
}
