namespace Corvalis.Brambleton;

/// <remarks>What was won or bought for a place where the player isn't. It waits there for him.</remarks>
public sealed partial class Level
{
    public static void SaveIslandRewardItemList(IReadOnlyList<GoodsData> goods) => Remember(Consts.SendItemsToDemonIsland, goods, static name => name);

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
