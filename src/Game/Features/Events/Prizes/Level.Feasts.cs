namespace Corvalis.Brambleton;

/// <remarks>What was won or bought for a feast.</remarks>
public sealed partial class Level
{
    /// <summary>For the event that is on, or for the feast. Things look there as the event wants it.</summary>
    public static void SaveRewardItemList(IReadOnlyList<GoodsData> goods, bool isFestival)
    {
        if (isFestival) Remember(Consts.SendItemsToFestivalLevel, goods, static name => EventObjectConfig.GetFestivalObjPrefabName(LocalDB.curFestivalLevelId, name));
        else Remember(Consts.SendItemsToEventLevel, goods, static name => EventObjectConfig.GetEventObjPrefabName(LocalDB.curEventLevelId, name));
    }

    public void TakeEventRewardItemList(bool isFestival)
    {
        if (isFestival && Data.IsFestivalLevel && LocalDB.curFestivalLevelId > 0) RewardItem.TakeFestivalRewardItemDrop();
        if (!isFestival && Data.IsCommonEventLevel && LocalDB.curEventLevelId > 0) RewardItem.TakeEventRewardItemDrop();
    }
}
