namespace Corvalis.Brambleton;

/// <remarks>What was offered to the player, and what he has bought. A name that ends in an underscore takes a number or a name after it.</remarks>
public static partial class Consts
{
    // ---- What kind of card an offer has in the shop ----

    public const string PremiumShop_Tag_DiamondCard = "a";
    public const string PremiumShop_Tag_PackCard_1 = "b";
    public const string PremiumShop_Tag_PackCard_2 = "c";
    public const string PremiumShop_Tag_MonthlyCard = "monthcard";
    public const string PremiumShop_Tag_DailyCard = "exchage";
    public const string PremiumShop_Tag_LifeOneTimeCard = "LifeOneTime";
    public const string PremiumShop_Tag_Subscription = "vip";
    public const string PremiumShop_Tag_PrimaryPack = "Primary";

    // ---- The helper who merges ----

    public const string S_MA_Received = "S_MA_Receive";
    public const string S_MA_LastReceiveTime = "S_MA_LRT";
    public const string SubscribeUpdateTime = "SubscribeUT";

    // ---- The first packs ----

    public const string NG_Time = "NG_Time";
    public const string PP_LastPop = "PP_LP";

    // ---- The chests of luxury ----

    public const string DeluxeChest_SmallClick = "DC_SClick";
    public const string DeluxeChest_SmallBuy = "DC_SBuy";
    public const string DeluxeNewbieChest_Popup = "DNC_P";
}
