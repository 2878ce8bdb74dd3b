namespace Corvalis.Brambleton;

/// <remarks>The first passes of a player follow no week: each lasts three days from when he opens it, and half a day lies between them.</remarks>
public sealed partial class MiniBattlePassSystem
{
    const int NotNew = -2, NotBegun = -1;

    static readonly TimeSpan TimeOfNewcomers = TimeSpan.FromDays(3);

    public bool IsNewComer => NewPlayerType >= NotBegun && NewPlayerType < NewcomerGroups.Count;

    /// <summary>Which of the first passes it is.</summary>
    static int NewPlayerType
    {
        get => Prefs.GetInt(Consts.MBP_NewPlayerType, HasOpened ? NotNew : NotBegun);
        set
        {
            Prefs.SetInt(Consts.MBP_NewPlayerType, value);
            Prefs.SetInt(Consts.MBP_NewPlayerType_Cloud, value);
        }
    }

    /// <summary>Null before the first.</summary>
    static DateTime? EndOfNewcomers => ReadTime(Consts.MBP_NewPlayerEndTime);

    /// <summary>When his first one would end if he began it now, by the clock on his wall.</summary>
    public static DateTime EndIfBegunNow => Clock.LocalDate + TimeOfNewcomers;

    /// <summary>What the next pass of a newcomer is about, or this one before he has begun.</summary>
    public BattlePassDataGroup? Announced => !IsNewComer || !HasOpened ? BattlePassDataGroup : NewcomerGroups.ElementAtOrDefault(NewPlayerType + 1) ?? BattlePassDataGroup;

    List<BattlePassDataGroup> NewcomerGroups => _data?.MiniBattlePassNewPlayerDataGroups ?? [];

    /// <summary>In the pause, the last one still stands there, though it is settled.</summary>
    public override bool IsGoldenRowOffered => base.IsGoldenRowOffered && (ReclaimReady || !IsNewComer || !VerifyForecast());

    public override bool VerifyForecast() => IsNewComer ? EndOfNewcomers is { } end && Now > end && Now <= end + HalfADay : base.VerifyForecast();

    public override bool VerifyServerTime(bool isUI) => IsNewComer ? isUI || Now < EndOfNewcomers : base.VerifyServerTime(isUI);

    public override TimeSpan TimeLeft(bool IncludeNotice = false)
    {
        if (!IsNewComer) return base.TimeLeft(IncludeNotice);
        if (ReclaimReady || EndOfNewcomers is not { } end) return TimeSpan.Zero;
        var left = (Now <= end ? end : end + HalfADay) - Now;
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }

    public override void UpdateReclaimTime()
    {
        if (!IsNewComer) base.UpdateReclaimTime();
        else if (EndOfNewcomers is { } end) ReclaimTime = Now <= end ? end : Now <= end + HalfADay ? DateTime.MaxValue : Now + TimeOfNewcomers;
    }

    /// <summary>The pause between two passes is over.</summary>
    public void GoOnWithNewcomer()
    {
        if (IsNewComer && HasOpened && !ReclaimReady && Now > EndOfNewcomers + HalfADay) LoadOrReset();
    }

    protected override void PutClockRight()
    {
        base.PutClockRight();
        if (EndOfNewcomers is { } end && IsFromWrongClock(end)) DateForm.Second.Store(Consts.MBP_NewPlayerEndTime, Now.AddSeconds(-1));
    }

    protected override bool TryBeginPeriod(bool isSettled)
    {
        if (!IsNewComer) return base.TryBeginPeriod(isSettled);
        if (EndOfNewcomers is not { } end || Now <= end || Now > ReclaimTime) return false;
        bool isLast = Prefs.GetInt(Consts.MBP_UseCloudDataFlag) > 0 || NewPlayerType + 1 >= NewcomerGroups.Count;
        if (isLast)
        {
            (NewPlayerType, ReclaimTime) = (NewcomerGroups.Count, DateTime.MaxValue);
            base.TryBeginPeriod(isSettled);
            return true;
        }
        if (Now <= end + HalfADay) return false;
        NewPlayerType++;
        DateForm.Second.Store(Consts.MBP_NewPlayerEndTime, Now + TimeOfNewcomers);
        UpdateReclaimTime();
        return true;
    }

    protected override BattlePassDataGroup? ChooseGroup()
    {
        if (!IsNewComer) return base.ChooseGroup();
        if (NewPlayerType == NotBegun) NewPlayerType = 0;
        return NewcomerGroups[NewPlayerType];
    }
}
