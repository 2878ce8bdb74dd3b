/*
 * Presents events and festivals to the list of all that is on: their card, news, letters and
 * waiting gifts. The base class reads the state from its Feast, and the two classes below add what
 * differs, such as the level whose object names apply and the flag under which rewards are kept.
 */
namespace Corvalis.Brambleton;

/// <summary>A feast among all that is on.</summary>
abstract class FeastHappening(int order, Feast feast) : Happening(order)
{
    /// <summary>Whoever comes once a day hears of it, at whichever hour of the server's that is.</summary>
    const int SecondsToHurry = 24 * 3600;

    public override bool IsOpen => EventLevelConfig.CheckEventOpened();

    public override bool HasNews => feast.PrizeOfPlace is not null;

    /// <summary>What has begun, and what is nearly over for somebody who takes part.</summary>
    public override IEnumerable<string> News
    {
        // Until the schedule has been received there is no news. Afterwards both entries can come
        // at once, for a feast that runs, has been read and has less than 86400 seconds left.
        get
        {
            if (!IsOpen || !IsKnown) yield break;
            if (feast is { IsOn: true, State: not EventState.Notice }) yield return $"{feast.Info!.EventId} on";
            if (feast is { IsOn: true, HasRead: true, SecondsLeft: < SecondsToHurry }) yield return $"{feast.Info!.EventId} ends";
        }
    }

    /// <summary>
    /// Only a successful request counts; while it is pending or after it failed, News stays empty.
    /// </summary>
    public override bool IsKnown => feast.RequestState == EventRequestState.Success;

    public override void Ask() => feast.RequestSchedule();

    /// <summary>
    /// Goods are still taken while the ranks are settled, not only during the run.
    /// </summary>
    public override bool TakesCargo => feast is { Current: > 0, State: EventState.Run or EventState.RankSettle };
}

sealed class EventHappening() : FeastHappening(order: 10, Feast.Event)
{
    public override RemoteItem MakeCard() => new RemoteEventItem();

    protected override MailCategory? Letters => MailCategory.CommonEvent;

    public override RewardFromType Cargo => RewardFromType.CommonEvent;

    public override string NameOf(string thing) => EventObjectConfig.GetEventObjPrefabName(LocalDB.curEventLevelId, thing);

    public override void Keep(IReadOnlyList<GoodsData> goods) => Level.SaveRewardItemList(goods, isFestival: false);

    /// <summary>
    /// NameOf is handed over so that the stored things are named for the current event level.
    /// </summary>
    public override IEnumerable<string> Waiting => RewardItem.LookAt(Consts.SendItemsToEventLevel, isFestival: false, NameOf);
}

sealed class FestivalHappening() : FeastHappening(order: 20, Feast.Festival)
{
    /// <summary>
    /// Only Halloween and Christmas give a sign, and already in their notice period, but no longer
    /// while ranks are settled. A missing Info or Theme fails the pattern and gives null.
    /// </summary>
    public override string? Sign => Feast.Festival is { IsOn: true, State: not EventState.RankSettle, Info.EventId: EventLevelID.Halloween or EventLevelID.Christmas, Theme.Sign: var sign } ? sign : null;

    public override RemoteItem MakeCard() => new RemoteFestivalItem();

    protected override MailCategory? Letters => MailCategory.FestivalEvent;

    public override RewardFromType Cargo => RewardFromType.FestivalEvent;

    public override string NameOf(string thing) => EventObjectConfig.GetFestivalObjPrefabName(LocalDB.curFestivalLevelId, thing);

    /// <summary>
    /// The flag must fit the key that Waiting reads: true here, false for events.
    /// </summary>
    public override void Keep(IReadOnlyList<GoodsData> goods) => Level.SaveRewardItemList(goods, isFestival: true);

    public override IEnumerable<string> Waiting => RewardItem.LookAt(Consts.SendItemsToFestivalLevel, isFestival: true, NameOf);
}
