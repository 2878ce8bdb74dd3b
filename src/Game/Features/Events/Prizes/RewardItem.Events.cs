/*
 * Gives Take the key under which Level.SaveRewardItemList stored the goods, with the billing
 * lookup and naming that belong to it; key, flag and level id must match.
 */
namespace Corvalis.Brambleton;

/// <remarks>What was won or bought for a feast.</remarks>
public partial class RewardItem
{
    public static void TakeEventRewardItemDrop() => Take(Consts.SendItemsToEventLevel,
        id => Globals.GetBillingDataByBillingId(id, isFestival: false), name => EventObjectConfig.GetEventObjPrefabName(LocalDB.curEventLevelId, name));

    public static void TakeFestivalRewardItemDrop() => Take(Consts.SendItemsToFestivalLevel,
        id => Globals.GetBillingDataByBillingId(id, isFestival: true), name => EventObjectConfig.GetFestivalObjPrefabName(LocalDB.curFestivalLevelId, name));
}
