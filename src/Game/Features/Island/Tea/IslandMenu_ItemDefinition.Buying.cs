namespace Corvalis.Brambleton;

/// <remarks>How often it can be had. Those that are drunk day by day bring their first sips with the purchase.</remarks>
public sealed partial class IslandMenu_ItemDefinition
{
    /// <summary>Whether it can be bought, or what else can be done with it.</summary>
    public IslandTeaState State
    {
        get
        {
            if (BuyLimitOneCycle <= 0 || TimesLeft > 0) return IslandTeaState.ForSale;
            if (!isSubscription || DaysPassed > SubscriptionDays) return IslandTeaState.Resting;
            bool isDrunk = DateForm.Second.Past(Consts.IUS_LastWeekReceived, Now)?.Date >= Now.Date;
            return !isDrunk ? IslandTeaState.Ready : IsLastMorning ? IslandTeaState.Resting : IslandTeaState.Tomorrow;
        }
    }

    /// <summary>How often it can still be bought; 0 where nobody counts.</summary>
    public int TimesLeft => BuyLimitOneCycle <= 0 ? 0 : IsRested(Cycle) ? BuyLimitOneCycle : BuyLimitOneCycle - Cycle.m_totalPurchased;

    /// <summary>Days on which there will be some.</summary>
    public int DaysLeft => SubscriptionDays - DaysPassed - (State == IslandTeaState.Tomorrow ? 1 : 0);

    /// <summary>The first sips come with the purchase, so there is one morning more than days. It lasts until midnight: the day before has promised it.</summary>
    public bool IsLastMorning => DaysPassed >= SubscriptionDays;

    /// <summary>Until it is sold again.</summary>
    public long SecondsOfRest => (long)(Cycle.lastResetTime.Date.AddDays(BuyLimitCycleDays) - Now).TotalSeconds;

    /// <summary>On how many of its days he has had his sips of this card.</summary>
    public int DaysReceived => Math.Min(Prefs.GetInt(Consts.IUS_WeekReceivedTimes), SubscriptionDays);

    static DateTime Now => LocalDB.GetServerSecTimeByZone();

    int DaysPassed => (Now.Date - Cycle.lastResetTime.Date).Days;

    /// <summary>What was bought since the last time that all of it was there; that may be now. Days of tea that are paid for stay written down until there are new ones:
    /// the clock may only be wrong.</summary>
    SaveData_ShopLimitedItem Cycle
    {
        get
        {
            var cycle = ShopSaveManager.ShopLimitedItems.Find(it => it.m_prefabId == SaveID);
            if (cycle is null) ShopSaveManager.ShopLimitedItems.Add(cycle = new() { m_prefabId = SaveID, lastResetTime = Now });
            if (Globals.IsFromWrongClock(cycle.lastResetTime, Now)) cycle.lastResetTime = Now;
            if (!isSubscription && IsRested(cycle)) (cycle.m_totalPurchased, cycle.lastResetTime) = (0, Now);
            return cycle;
        }
    }

    bool IsRested(SaveData_ShopLimitedItem cycle) => BuyLimitCycleDays > 0 && (Now.Date - cycle.lastResetTime.Date).Days >= BuyLimitCycleDays;

    /// <summary>For what doesn't cost money.</summary>
    /// <returns>False if he can't pay.</returns>
    public bool Buy() => State == IslandTeaState.ForSale && Deal.Buy(CurrencyType, Cost, EnumEconSpendType.BUY_ITEM, () =>
    {
        if (CurrencyType == CurrencyID.Premium) LocalDB.UpdateGemSpendInOneDay(GemSpendTo.IslandShop, Cost);
        IslandTea.Pour(RewardCount, IslandEnergySourceFrom.Billing);
        if (isSubscription) (Cycle.m_totalPurchased, Cycle.lastResetTime) = (BuyLimitOneCycle - TimesLeft, Now);
        CountPurchase();
        if (!isSubscription) return;
        Prefs.SetInt(Consts.IUS_WeekReceivedTimes, 0);
        MarkReceived();
    });

    /// <summary>Today's sips of what was bought before.</summary>
    public bool Receive() => Deal.Claim(State == IslandTeaState.Ready, () => IslandTea.Pour(RewardCount, IslandEnergySourceFrom.Billing), MarkReceived);

    /// <summary>It is his. Call it within a <see cref="Deal"/>.</summary>
    public void CountPurchase()
    {
        if (BuyLimitOneCycle > 0) Cycle.m_totalPurchased++;
        PurchaseHistoryManager.IncPurchaseCount(SaveID);
        if (Cost > 0) GameActionHandler.RegisterCount(GameActionTypeID.Buy);
    }

    void MarkReceived()
    {
        DateForm.Second.Store(Consts.IUS_LastWeekReceived, Now);
        Prefs.SetInt(Consts.IUS_WeekReceivedTimes, DaysReceived + 1);
    }
}

/// <summary>What can be done with an offer of island tea.</summary>
public enum IslandTeaState
{
    ForSale,

    /// <summary>Today's sips wait.</summary>
    Ready,
    Tomorrow,

    /// <summary>It has to be brewed anew.</summary>
    Resting,
}
