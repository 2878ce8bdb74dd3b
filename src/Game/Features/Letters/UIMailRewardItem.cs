/*
 * Builds the tile for one thing in a letter: the kind of goods picks a prize picture, a currency
 * tile or a plain parcel, and isTaken decides whether it looks Taken or Coming.
 */
using static Corvalis.Brambleton.RewardItemSystem;

namespace Corvalis.Brambleton;

/// <summary>What lies in a letter, with its amount.</summary>
public sealed class UIMailRewardItem : UIAssembly
{
    const float Across = 136;
    const string Parcel = "1f381";

    public UIMailRewardItem(GoodsData goods, MailCategory category, bool isTaken)
    {
        var state = isTaken ? PrizeState.Taken : PrizeState.Coming;
        // Items go through NameOf, so the event that the letter belongs to can change their look.
        // Kinds without a case of their own end as the bare parcel, which shows neither amount nor
        // state.
        Whole = goods.goodsType switch
        {
            GoodsType.Item => new UIPrize(Across).Show(NameOf(goods.goodsName ?? "", category), goods.goodsCount, state),
            GoodsType.Premium => Money(nameof(RewardType.Premium), ""),
            GoodsType.Emblems => Money(nameof(RewardType.Emblems), "Element_ElvesCoins_0"),
            GoodsType.Energy => Money(nameof(RewardType.Energy), "Energy_1"),
            GoodsType.UnlimitedWork => Money(nameof(RewardType.UnlimitedWork), ""),
            _ => new UISlot(Parcel, Across),
        };

        UIPrize Money(string type, string picture) => new UIPrize(Across).Show(new RewardID(type, picture, goods.goodsCount), state);
    }

    /// <summary>While an event is on, things look as it wants them.</summary>
    static string NameOf(string name, MailCategory category) => Happening.Of(category) is { TakesCargo: true } place ? place.NameOf(name) : name;
}
