namespace Corvalis.Brambleton;

/// <summary>Who draws from a group of names: each has a draw of its own. Saved by name.</summary>
public enum GroupLibUseType
{
    Default, VideoShop, TimeLimitPack, BalloonVideo, EndlessTreasure, DailyTask, MiniBattlePass, EnergyGift, BlackFriday, BoosterPack,
    ThreeDaysPack1, ThreeDaysPack2, ThreeDaysPack3, DeluxeOptionalPack1, DeluxeOptionalPack2, DeluxeOptionalPack3, DailyQuest, DiamondShop,
    ReturnReward, AnniversaryShop, IslandBattlePass, IslandCastleUnlock, NewTutorTask, ThreeDaysNewbiePack1, ThreeDaysNewbiePack2,
    ThreeDaysNewbiePack3,
}
