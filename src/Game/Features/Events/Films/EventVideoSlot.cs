namespace Corvalis.Brambleton;

/// <summary>A gift for films at an event or a festival. There the server's clock counts, and until it has told its time, no new day begins.</summary>
public sealed class EventVideoSlot(RewardItemSystem.VideoRewardItem gift, int index) : VideoSlot(gift, index, Game.InAFestivalArea ? OfFestivals : OfEvents)
{
    const int Slots = 5;

    static VideoKeys OfEvents => new(
        Consts.E_AD_VideoReward, Consts.E_AD_VideoRewardTimes, Consts.E_AD_VideoRewardUnlock,
        Consts.E_AD_VideoRewardWatched, Consts.E_AD_VideoRewardCollected, Consts.E_AD_VideoRewardNewDayUpdate);

    static VideoKeys OfFestivals => new(
        Consts.F_AD_VideoReward, Consts.F_AD_VideoRewardTimes, Consts.F_AD_VideoRewardUnlock,
        Consts.F_AD_VideoRewardWatched, Consts.F_AD_VideoRewardCollected, Consts.F_AD_VideoRewardNewDayUpdate);

    public override bool ComesBack => Feast.Here is { IsLastDay: false };

    protected override DateTime Now => LocalDB.GetServerSecTimeByZone();

    protected override string ReportedAs => $"remains_videoshop{Index + 1}";

    protected override bool IsEvent => true;

    protected override bool IsHere => Game.InAnEventArea;

    protected override DateTime NeverShown => default;

    /// <summary>The event is over, and its next one begins anew.</summary>
    public static void ForgetEvent() => OfEvents.Forget(Slots);

    public static void ForgetFestival() => OfFestivals.Forget(Slots);

    protected override bool IsOver(DateTime time) => LocalDB.serverTimeRequestedBefore && base.IsOver(time);

    protected override DateTime? Read(string text) => DateForm.Second.Read(text);

    protected override string Write(DateTime time) => DateForm.Second.Write(time);
}
