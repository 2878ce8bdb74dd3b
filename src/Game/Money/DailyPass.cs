namespace Corvalis.Brambleton;

/// <summary>A month of dew: some for each day on which the player comes to fetch it. Days are those of the UTC calendar.</summary>
public sealed class DailyPass
{
    const int DaysOfCredit = 30, MostDays = 60;

    readonly SaveData_DailyPass _saved;

    DailyPass(SaveData_DailyPass saved) => _saved = saved;

    DailyPass(PremiumCurrencyPackDefinition pack) : this(new SaveData_DailyPass
    {
        GemsPerDay = pack.NumberOfGems,
        TotalDaysStartedWith = pack.SubscriptionDays,
        DaysLeftToCollect = pack.SubscriptionDays,
        CreationTime = Clock.UtcDate,
        LastUpdatedTime = Clock.UtcDate,
    }) { }

    /// <summary>Null while the player has none.</summary>
    public static DailyPass? Instance { get; private set; }

    /// <summary>Whether today's dew still waits.</summary>
    public static bool HasGemsToCollectToday
    {
        get
        {
            if (Instance is not { CollectedToday: false } pass) return false;
            pass.UpdateMissedDays();
            return pass.IsRunning;
        }
    }

    public int GemsPerDay => _saved.GemsPerDay;

    public int TotalDaysStartedWith => _saved.TotalDaysStartedWith;

    public int DaysCollected => _saved.DaysCollected;

    /// <summary>Days on which nobody came make it less.</summary>
    public int DaysLeftToCollect => _saved.DaysLeftToCollect - DaysJustLost;

    public int DaysMissed => TotalDaysStartedWith - DaysCollected - DaysLeftToCollect;

    public bool IsRunning => DaysLeftToCollect > 0;

    public bool CollectedToday => DaysCollected != 0 && Globals.IsTodayUTC(_saved.LastCollectedTime);

    /// <summary>Two days may pass from one visit to the next. Each further one is lost.</summary>
    int DaysJustLost => Math.Max(0, Globals.DaysAgoUTC(_saved.LastUpdatedTime) - 1);

    /// <summary>How long it takes until there is dew again.</summary>
    public TimeSpan NextAvailableTime => CollectedToday ? _saved.LastCollectedTime.Date.AddDays(1) - Clock.UtcDate : TimeSpan.Zero;

    /// <summary>Begins with today's dew. Whoever has paid while a month still runs gets the days on top.</summary>
    public static void NewDailyPassPurchased(PremiumCurrencyPackDefinition pack)
    {
        if (Instance is { IsRunning: true } pass) pass.AddDays(pack.SubscriptionDays);
        else Instance = new(pack);
        ShowDailyGemsCollectedDialogAndTryGiveGems();
        PremiumShopSystem.RunOnce(ref PremiumShopSystem.BuyMonthlyCardCallBack);
    }

    /// <summary>A month as a present, with today's dew and without a word.</summary>
    public static void CRM_CreditDailyGemPack()
    {
        var pack = PremiumCurrencyPackDefinition.Definitions.FirstOrDefault(static it => it.SubscriptionDays == DaysOfCredit);
        if (pack is null)
        {
            EngineLog.Error("Trying to credit a Daily Gems Pack, but could not find the definition.");
            return;
        }
        if (Instance is not { } pass) pass = Instance = new(pack);
        else if (pass.TotalDaysStartedWith + pack.SubscriptionDays < MostDays) pass.AddDays(pack.SubscriptionDays);
        else (pass._saved.DaysLeftToCollect, pass._saved.TotalDaysStartedWith, pass._saved.DaysCollected) = (MostDays, MostDays, 0);
        pass.TryGiveTodaysGems();
    }

    /// <summary>Gives today's dew, if it still waits, and shows how far the month is.</summary>
    public static void ShowDailyGemsCollectedDialogAndTryGiveGems()
    {
        if (Instance is not { } pass) return;
        pass.TryGiveTodaysGems();
        DelayInvoke.DelayDo(() => Component_Plume_ModalCollectDailyGems.Open(pass.GemsPerDay), Game.GoodsShipOn ? .1f : 0);
    }

    public void TryGiveTodaysGems()
    {
        bool isGiven = Deal.Claim(HasGemsToCollectToday, Give, Mark);
        if (!isGiven) return;
        Sounds.Play(static it => it.SFX_CollectDailyGems);
        MonthlyPack.StopCalling();

        void Give()
        {
            Currencies.Credit(CurrencyID.Premium, GemsPerDay, EnumEconEarnType.DAILY);
            LocalDB.UpdateGemSourceInOneDay(GemSourceFrom.Reward, GemsPerDay);
        }

        void Mark()
        {
            _saved.DaysCollected++;
            _saved.DaysLeftToCollect--;
            _saved.LastCollectedTime = Clock.UtcDate;
            if (_saved.LastUpdatedTime < Clock.UtcDate) _saved.LastUpdatedTime = Clock.UtcDate;
        }
    }

    /// <returns>Null for one that is used up: it is forgotten.</returns>
    public static SaveData_DailyPass? GetSaveDataObject() => Instance is { _saved: { DaysLeftToCollect: > 0 } saved } ? saved : null;

    public static void InitFromSaveData(SaveData_DailyPass? saved)
    {
        Instance = saved is { DaysLeftToCollect: > 0 } ? new(saved) : null;
        Instance?.UpdateMissedDays();
    }

    public static void Debug_ClearDailyPass() => Instance = null;

    public static void Debug_SetDaysLeft(int days)
    {
        if (Instance is { } pass) pass._saved.DaysLeftToCollect = days;
    }

    public static void Debug_SetTodayAsNotCollected()
    {
        if (Instance is { } pass && !HasGemsToCollectToday) pass._saved.LastCollectedTime = Clock.UtcDate.AddDays(-1);
    }

    void AddDays(int days)
    {
        _saved.DaysLeftToCollect += days;
        _saved.TotalDaysStartedWith += days;
    }

    /// <summary>Those that would end the month aren't written down: the clock may only be wrong, and what is paid for is there again when it's right.
    /// So are days that only a wrong date has skipped. No others are counted back, for a clock that is behind would lose them when it's right.</summary>
    void UpdateMissedDays()
    {
        int skipped = Math.Min(-Globals.DaysAgoUTC(_saved.LastUpdatedTime), DaysMissed);
        if (skipped > 0) (_saved.DaysLeftToCollect, _saved.LastUpdatedTime) = (_saved.DaysLeftToCollect + skipped, _saved.LastUpdatedTime.AddDays(-skipped));
        if (DaysJustLost == 0 || !IsRunning) return;
        _saved.DaysLeftToCollect = DaysLeftToCollect;
        _saved.LastUpdatedTime = Clock.UtcDate;
    }
}
