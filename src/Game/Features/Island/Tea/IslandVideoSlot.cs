/*
 * Ties the general film slot to the island: it hands VideoSlot its own saved keys, the device's
 * local date as its clock and DateForm.Second as the written form of a time. Read and Write use
 * that same form, so they must be changed together.
 */
namespace Corvalis.Brambleton;

/// <summary>A gift for films on the island, where the device's clock counts.</summary>
public sealed class IslandVideoSlot(RewardItemSystem.VideoRewardItem gift, int index) : VideoSlot(gift, index, Keys)
{
    static VideoKeys Keys => new(
        Consts.D_AD_VideoReward, Consts.D_AD_VideoRewardTimes, Consts.D_AD_VideoRewardUnlock,
        Consts.D_AD_VideoRewardWatched, Consts.D_AD_VideoRewardCollected, Consts.D_AD_VideoRewardNewDayUpdate);

    protected override DateTime Now => Clock.LocalDate;

    protected override string ReportedAs => "demonisland_shopvideo";

    protected override bool IsEvent => true;

    protected override bool IsHere => Game.InDemonIsland;

    protected override DateTime NeverShown => default;

    public override void Report(string deed) => QVAnalyticsHelper.TrackItems(ReportedAs, $"local_id_{Index}", deed, 1);

    /// <summary>
    /// Adds each won thing of the mana category to the day's island power, by the Score of its
    /// definition. A thing without a definition, or of another category, is passed over.
    /// </summary>
    protected override void OnWon(List<RewardItemSystem.RewardID> things)
    {
        foreach (var thing in things)
            if (MatchObjectDefinition.GetDefinition(thing.name) is { } kind && kind.HasCategory(CategoryID.mana))
                LocalDB.UpdateIslandPowerSourceInOneDay(IslandPowerSourceFrom.IslandAD, kind.Score);
    }

    protected override DateTime? Read(string text) => DateForm.Second.Read(text);

    protected override string Write(DateTime time) => DateForm.Second.Write(time);
}
