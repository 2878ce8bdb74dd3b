/*
 * Applies the shared handling of EventPlace to festivals, taking festival levels that are no home
 * area and naming the current one by LocalDB.curFestivalLevelId.
 */
namespace Corvalis.Brambleton;

public sealed class FestivalPlace : EventPlace
{
    protected override bool Has(LevelData level) => level is { IsAHomeArea: false, IsFestivalLevel: true };

    protected override Feast Feast => Feast.Festival;

    protected override string Current => $"{LocalDB.curFestivalLevelId}";

    public override string Tag => "";

    public override void TakePresents(Level level) => level.TakeEventRewardItemList(isFestival: true);
}
