namespace Corvalis.Brambleton;

/// <remarks>What was won or bought for a place where the player isn't. It waits there for him.</remarks>
public sealed partial class Level
{
    /// <summary>For the event that is on, or for the feast. Things look there as the event wants it.</summary>
    public static void SaveRewardItemList(IReadOnlyList<GoodsData> goods, bool isFestival)
    {
        if (isFestival) Remember(Consts.SendItemsToFestivalLevel, goods, static name => EventObjectConfig.GetFestivalObjPrefabName(LocalDB.curFestivalLevelId, name));
        else Remember(Consts.SendItemsToEventLevel, goods, static name => EventObjectConfig.GetEventObjPrefabName(LocalDB.curEventLevelId, name));
    }

    public static void SaveIslandRewardItemList(IReadOnlyList<GoodsData> goods) => Remember(Consts.SendItemsToDemonIsland, goods, static name => name);

    public void TakeEventRewardItemList(bool isFestival)
    {
        if (isFestival && Data.IsFestivalLevel && LocalDB.curFestivalLevelId > 0) RewardItem.TakeFestivalRewardItemDrop();
        if (!isFestival && Data.IsCommonEventLevel && LocalDB.curEventLevelId > 0) RewardItem.TakeEventRewardItemDrop();
    }

    public void TakeIslandRewardItemList()
    {
        if (Data.IsDemonIsland) RewardItem.TakeIslandRewardItemDrop();
    }

    static void Remember(string key, IReadOnlyList<GoodsData> goods, Func<string, string> choose)
    {
        var waiting = goods.Select(good => good.goodsType == GoodsType.Billing
            ? $"{good.goodsName},{good.goodsCount},1"
            : $"{choose(good.goodsName ?? "")},{good.goodsCount},0");
        string before = Prefs.GetString(key);
        Prefs.SetString(key, string.Join(';', before == "" ? waiting : waiting.Prepend(before)));
    }
}
