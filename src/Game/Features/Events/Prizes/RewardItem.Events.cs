namespace Corvalis.Brambleton;

/// <remarks>What was won or bought for a feast.</remarks>
public partial class RewardItem
{
    public static void TakeEventRewardItemDrop() => Take(Consts.SendItemsToEventLevel,
        id => Globals.GetBillingDataByBillingId(id, isFestival: false), name => EventObjectConfig.GetEventObjPrefabName(LocalDB.curEventLevelId, name));

    public static void TakeFestivalRewardItemDrop() => Take(Consts.SendItemsToFestivalLevel,
        id => Globals.GetBillingDataByBillingId(id, isFestival: true), name => EventObjectConfig.GetFestivalObjPrefabName(LocalDB.curFestivalLevelId, name));

    /// <summary>Whatever waits under one of these keys, thing by thing.</summary>
    public static IEnumerable<string> LookAt(string key, bool isFestival = false)
    {
        foreach (var (name, count, isBought) in Read(Prefs.GetString(key)))
        {
            IEnumerable<string> things = [name];
            if (isBought) things = (TryRead(name, out int id) && id >= 0 ? Globals.GetBillingDataByBillingId(id, isFestival)?.goodsList : null)
                ?.SelectMany(good => Enumerable.Repeat(key switch
                {
                    Consts.SendItemsToEventLevel => EventObjectConfig.GetEventObjPrefabName(LocalDB.curEventLevelId, good.goodsName ?? ""),
                    Consts.SendItemsToFestivalLevel => EventObjectConfig.GetFestivalObjPrefabName(LocalDB.curFestivalLevelId, good.goodsName ?? ""),
                    _ => good.goodsName ?? "",
                }, good.goodsCount)) ?? [];
            for (int i = 0; i < count; i++)
                foreach (string thing in things) yield return thing;
        }
    }
}
