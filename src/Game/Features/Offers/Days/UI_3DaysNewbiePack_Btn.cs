namespace Corvalis.Brambleton;

/// <summary>For newcomers, once: a part on each of three days, and no day is lost. It goes by the server's clock.</summary>
public sealed class UI_3DaysNewbiePack_Btn() : OfferButton(order: 250, "1f305", "HUD/Mornings")
{
    public const int BillingID = 479;

    static readonly TimeSpan TimeOfSale = TimeSpan.FromDays(7);

    static readonly string[] Received =
        [Consts.ThreeDaysNewbie_RewardReceivedA, Consts.ThreeDaysNewbie_RewardReceivedB, Consts.ThreeDaysNewbie_RewardReceivedC];

    public static List<OfferPack> Days => OfferPack.Family("Newcomers");

    public static bool HasPaid => LocalDB.GetFlag(Consts.ThreeDaysNewbie_HasPaid);

    static bool IsDone => LocalDB.GetFlag(Received[^1]);

    static DateTime Now => LocalDB.GetServerSecTimeByZone();

    /// <summary>The day whose turn it is.</summary>
    static int NextDay => Array.FindIndex(Received, static key => !LocalDB.GetFlag(key));

    /// <summary>One a day. A date that can't be read counts as today.</summary>
    static bool IsNewDay
    {
        get
        {
            if (DateForm.Day.Past(Consts.ThreeDaysNewbie_LastReceiveTime, Now) is { } last) return Now.Date > last;
            DateForm.Day.Store(Consts.ThreeDaysNewbie_LastReceiveTime, Now);
            return false;
        }
    }

    public static TimeSpan SaleLeft => (DateForm.Second.Past(Consts.ThreeDaysNewbie_FirstShowTime, Now) ?? default) + TimeOfSale - Now;

    public static long SecondsToMidnight => (long)(TimeSpan.FromDays(1) - Now.TimeOfDay).TotalSeconds;

    protected override TimeSpan? TimeLeft => HasPaid ? null : SaleLeft;

    protected override string NoTimeYet => IsNewDay ? "" : "UI/EnergyInfo/Tomorrow";

    /// <summary>Its week begins when the player first could have it.</summary>
    public static bool IsOpen()
    {
        if (!Game.InAHomeArea || IsDone) return false;
        if (HasPaid) return true;
        if (!LocalDB.GetFlag(Consts.ThreeDaysNewbie_CheckNewPlayerShouldShow) || !LevelDataManager.WasWon(Consts.LEVEL_START_1)) return false;
        if (DateForm.Second.Past(Consts.ThreeDaysNewbie_FirstShowTime, Now) is not { Year: >= 2000 })
            DateForm.Second.Store(Consts.ThreeDaysNewbie_FirstShowTime, Now);
        return SaleLeft > TimeSpan.Zero;
    }

    public static PrizeState StateOf(int day)
    {
        if (!HasPaid) return PrizeState.Locked;
        if (LocalDB.GetFlag(Received[day])) return PrizeState.Taken;
        return day == NextDay && IsNewDay ? PrizeState.Ready : PrizeState.Coming;
    }

    public static bool IsNext(int day) => HasPaid && day == NextDay && !IsNewDay;

    /// <returns>False if there is nothing to receive.</returns>
    public static bool Receive(int day, Widget shownAt) =>
        RewardItemSystem.Claim(StateOf(day) == PrizeState.Ready, Days[day].RewardGroup, RewardFromType.ThreeDaysNewbiePack, shownAt, () =>
        {
            LocalDB.SetFlag(Received[day], true);
            DateForm.Day.Store(Consts.ThreeDaysNewbie_LastReceiveTime, Now);
        });

    /// <summary>Whether it may open by itself: as long as it is for sale, and when something is ready.</summary>
    public bool ShouldPopup() => HasPaid ? !IsDone && IsNewDay : IsOpen();

    public override void CheckStatus()
    {
        SceneObject.Active = IsOpen();
        Face.News = HasPaid && !IsDone && IsNewDay ? 1 : 0;
    }

    public override void Event_BtnClicked() => UIManager.Instance.OpenUIPanel(UIPanel_3DaysNewbiePack.Path);
}

public sealed partial class UIPanel_MainPanel
{
    public UI_3DaysNewbiePack_Btn ThreeDaysNewbiePackBtn { get; } = new();
}
