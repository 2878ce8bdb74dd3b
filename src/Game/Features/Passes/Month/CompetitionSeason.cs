namespace Corvalis.Brambleton;

/// <summary>The month for which a pass holds, by the clock on the player's wall.</summary>
public static class CompetitionSeason
{
    const string File = "CompetitionSeason";

    /// <summary>Whoever sets his clock back after a season or two waits for the next. A clock that was farther ahead was wrong.</summary>
    const int MostMonthsAhead = 3;

    /// <summary>Null before the first season.</summary>
    public static TimeStamp? SeasonStartTime { get; private set; }

    public static TimeStamp? SeasonEndTime { get; private set; }

    /// <summary>The month is over, and the player hasn't got yet what the old pass owes him.</summary>
    public static bool ReclaimReady { get; private set; }

    /// <summary>This month's season begins.</summary>
    public static void SetSeasonTimeInMonthly()
    {
        (SeasonStartTime, SeasonEndTime) = (new(Globals.StartOfMonth, NoUTC: true), new(Globals.EndOfMonth, NoUTC: true));
        QVSaveLoad.Save(new SaveData_CompetitionSeason { startTime = SeasonStartTime.GetSaveDataObject(), endTime = SeasonEndTime.GetSaveDataObject() }, File);
    }

    /// <summary>Called when a player was loaded: takes up his season, or begins the first.</summary>
    public static void UpdateSeason()
    {
        ReclaimReady = false;
        if (QVSaveLoad.Load<SaveData_CompetitionSeason>(File) is not { startTime: { } start, endTime: { } end })
        {
            (SeasonStartTime, SeasonEndTime) = (null, null);
            if (BattlePassActivity.IsOpen()) BeginNext();
            return;
        }
        (SeasonStartTime, SeasonEndTime) = (new(start), new(end));
        UI_TutorManager.MarkDone(TutorStep.Tip_BattlePass); // the lesson would empty a pass that runs already
        if (BattlePassActivity.LastReset > Clock.LocalDate.AddMonths(MostMonthsAhead) || BattlePassActivity.IsGoldLost)
        {
            BattlePassActivity.KeepForThisMonth();
            SetSeasonTimeInMonthly();
        }
        CheckSaveDataTime();
    }

    /// <summary>Gives what the old pass owes, and begins the new one.</summary>
    public static void Settle()
    {
        BattlePassActivity.ReceiveAllUnlockedReward();
        BeginNext();
    }

    /// <summary>The old season is settled, so the new one begins with an empty pass.</summary>
    public static void BeginNext()
    {
        SetSeasonTimeInMonthly();
        BattlePassActivity.Reset();
        ReclaimReady = false;
        BattlePassSystem.Refresh();
    }

    /// <summary>Looks whether the month has changed. A clock that was set back changes nothing.</summary>
    public static bool CheckSaveDataTime()
    {
        if (SeasonEndTime is null || Clock.LocalDate < BattlePassActivity.LastReset) return false;
        return ReclaimReady = BattlePassActivity.MonthlyIndex != Clock.LocalDate.Month || SeasonEndTime.Done;
    }

    /// <summary>Called at home. With nothing left to claim, the new season begins in silence.</summary>
    /// <returns>Whether the old pass has to be opened once more.</returns>
    public static bool CheckReclaim()
    {
        CheckSaveDataTime();
        if (!ReclaimReady) return false;
        if (BattlePassActivity.CanReceiveCount(countVIP: true) > 0) return true;
        BeginNext();
        return false;
    }
}
