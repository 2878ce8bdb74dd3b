namespace Corvalis.Brambleton;

/// <summary>Sold from Sunday to Tuesday; what is in it comes in three parts, one a day. Whoever buys it often is offered a dearer one.</summary>
public sealed class UI_3DaysPack_Btn()
    : UI_BillingGroup_Btn_Item(UIPanel_BillingGroup.BillingGroupType.ThreeDaysPack, rank: 30, "1f4c5", "UI/Offer/ThreeDays")
{
    public const int Days = 3;

    const int EnoughPurchases = 2, MostWeeksWithout = 2;

    static readonly string[] Received = [Consts.ThreeDays_ReceiveIndex1, Consts.ThreeDays_ReceiveIndex2, Consts.ThreeDays_ReceiveIndex3];

    static readonly PaidDays s_paid = new("TD_Days");

    RewardItemSystem.RewardGroup[] _days = [];

    /// <summary>What it costs this week: 0 is the cheapest.</summary>
    public static int TypeIndex => Prefs.GetInt(Consts.ThreeDays_TypeIndex);

    public static bool HasPaid => LocalDB.GetFlag(Consts.ThreeDays_HasPaid);

    public static int BillingID => ThreeDayPacks.Ids[TypeIndex];

    /// <summary>How long it is on sale.</summary>
    public static TimeSpan TimeLeft => Clock.LocalDate.DayOfWeek > DayOfWeek.Tuesday
        ? TimeSpan.Zero
        : TimeSpan.FromDays(Days - (int)Clock.LocalDate.DayOfWeek) - Clock.LocalDate.TimeOfDay;

    /// <summary>Days since it was bought; who has set his clock back is still at the first one.</summary>
    static int Today => DateForm.Day.Past(Consts.ThreeDays_BuyTime, Clock.LocalDate) is { } bought ? Globals.DaysAgo(bought) : Days;

    static bool IsWaiting => HasPaid && Today < Days && !HasReceived(Days - 1);

    public static bool HasReceived(int day) => LocalDB.GetFlag(Received[day]);

    public static PrizeState StateOf(int day)
    {
        if (!HasPaid) return PrizeState.Locked;
        if (HasReceived(day)) return PrizeState.Taken;
        if (day > Today) return PrizeState.Coming;
        return day < Today ? PrizeState.Missed : PrizeState.Ready;
    }

    public RewardItemSystem.RewardGroup RewardsOf(int day) => _days[TypeIndex * Days + day];

    /// <summary>The settings have to name a day, or nothing is sold.</summary>
    public override void AStart()
    {
        var settings = RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.threedays_pack, ForceRequst: true);
        if (settings is null || DateForm.Day.Read($"{settings["start_time"]}") is null) return;
        _days = [.. Enumerable.Range(0, Days * ThreeDayPacks.Ids.Length)
            .Select(day => Offer.Read(settings[$"day{day + 1}"]?.ToString(), GroupLibUseType.ThreeDaysPack1 + day % Days))];
        if (_days[^1].groupData.Count == 0) _days = [];
    }

    /// <summary>It waits from now on, each part for its day.</summary>
    public static void Begin(int type)
    {
        Prefs.SetInt(Consts.ThreeDays_TypeIndex, type); // the order may come in another week
        LocalDB.SetFlag(Consts.ThreeDays_HasPaid, true);
        DateForm.Day.Store(Consts.ThreeDays_BuyTime, Clock.LocalDate);
        s_paid.Pay(Clock.LocalDate.Date, Clock.LocalDate.Date.AddDays(Days));
    }

    /// <summary>A new week begins when nothing waits from the last one any more. Newcomers have three days of their own, and one such pack is enough.</summary>
    public override bool IsOpen()
    {
        if (_days.Length == 0 || !Offer.IsTime) return false;
        if (!HasPaid && s_paid.Hold(Clock.LocalDate)) GoOn();
        if (IsWaiting) return true;
        if (UI_3DaysNewbiePack_Btn.IsOpen()) return false;
        if (DateForm.Day.Past(Consts.ThreeDays_LastTime, Clock.LocalDate) is not { } begun) return false;
        if (!Offer.IsSameWeek(begun, Clock.LocalDate, DayOfWeek.Sunday)) BeginWeek();
        return !HasPaid && TimeLeft > TimeSpan.Zero;
    }

    public override bool HasGift => IsOpen() && Enumerable.Range(0, Days).Any(static day => StateOf(day) == PrizeState.Ready);

    public override bool ShouldShowPip() => HasGift || IsOpen() && !LocalDB.GetFlag(Consts.ThreeDays_PipThisTime);

    public override UI_BillingGroup_Item MakePage() => new UIPanel_3DaysPack(this);

    /// <returns>False if there is nothing to receive.</returns>
    public bool Receive(int day, Widget shownAt) => RewardItemSystem.Claim(StateOf(day) == PrizeState.Ready, RewardsOf(day), RewardFromType.None, shownAt, () =>
    {
        LocalDB.SetFlag(Received[day], true);
        DateForm.Day.Store(Consts.ThreeDays_LastReceiveTime, Clock.LocalDate);
    });

    static void BeginWeek()
    {
        if (HasPaid) s_paid.Leave(new Pack(TypeIndex, Prefs.GetString(Consts.ThreeDays_BuyTime), [.. Enumerable.Range(0, Days).Select(HasReceived)]));
        Prefs.SetInt(Consts.ThreeDays_TypeIndex, NextType());
        DateForm.Day.Store(Consts.ThreeDays_LastTime, Clock.LocalDate);
        foreach (string key in (string[])[Consts.ThreeDays_HasPaid, Consts.ThreeDays_PipThisTime, .. Received]) Prefs.SetInt(key, 0);
        foreach (string key in (string[])[Consts.ThreeDays_BuyTime, Consts.ThreeDays_LastReceiveTime]) Prefs.DeleteKey(key);
    }

    /// <summary>Only a wrong date has begun another week.</summary>
    static void GoOn()
    {
        if (s_paid.FindLeft<Pack>() is not { } left) return;
        Prefs.SetInt(Consts.ThreeDays_TypeIndex, left.Type);
        Prefs.SetString(Consts.ThreeDays_BuyTime, left.Bought);
        LocalDB.SetFlag(Consts.ThreeDays_HasPaid, true);
        foreach (var (day, isReceived) in left.Received.Index()) LocalDB.SetFlag(Received[day], isReceived);
    }

    /// <summary>Two purchases lead to the next one. Who leaves the dearest out twice in a row goes back by one.</summary>
    static int NextType()
    {
        if (Prefs.GetInt(Consts.ThreeDays_CountBuyTime) < EnoughPurchases) return 0;
        if (Prefs.GetInt(Consts.ThreeDays_CountBuyTimePlus) < EnoughPurchases) return 1;
        int without = HasPaid ? 0 : Prefs.GetInt(Consts.ThreeDays_NotBuyTimesPlus2) + 1;
        bool isTooMuch = without >= MostWeeksWithout;
        Prefs.SetInt(Consts.ThreeDays_NotBuyTimesPlus2, isTooMuch ? 0 : without);
        if (isTooMuch) Prefs.SetInt(Consts.ThreeDays_CountBuyTimePlus, 0);
        return isTooMuch ? 1 : 2;
    }

    /// <summary>One that was paid for.</summary>
    sealed record Pack(int Type, string Bought, bool[] Received);
}

/// <summary>What comes of them: nothing at once, but a part on each of the next three days.</summary>
public sealed class ThreeDayPacks : PaidOffer
{
    /// <summary>From the cheapest on.</summary>
    public static int[] Ids => [420, 424, 425];

    public override IEnumerable<int> BillingIds => Ids;

    public override bool IsTold => false;

    public override void OnBought(BillingData bought)
    {
        int type = Array.IndexOf(Ids, bought.billingId);
        string counter = ((string[])[Consts.ThreeDays_CountBuyTime, Consts.ThreeDays_CountBuyTimePlus_TrackEvent, Consts.ThreeDays_CountBuyTimePlus2_TrackEvent])[type];
        int count = Prefs.GetInt(counter) + 1;
        Prefs.SetInt(counter, count);
        if (type == 1) Prefs.SetInt(Consts.ThreeDays_CountBuyTimePlus, Prefs.GetInt(Consts.ThreeDays_CountBuyTimePlus) + 1);
        UI_3DaysPack_Btn.Begin(type);
        QVAnalyticsHelper.TrackItems("threedays_pack", "purchase_time", 1, "purchase_id", bought.billingId, "user_purchase_time", count);
        UIPanel_BillingGroup.UpdateOpen();
    }
}

public sealed partial class UI_BillingGroup_Btn
{
    public UI_3DaysPack_Btn ThreeDaysPackBtn { get; } = new();
}
