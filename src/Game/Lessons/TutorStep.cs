/*
 * Names the lessons that UI_TutorManager plays, with None while no lesson runs. Each name is also
 * a key: Tip_TapCoin is looked up in the lesson data and stored as preference Tutor_Tip_TapCoin,
 * so a renamed lesson loses its progress. The numbers index arrays of names and keys, so they have
 * to run from 0 without gaps.
 */
namespace Corvalis.Brambleton;

/// <summary>A lesson; each is still to come or done. Saved by name, but those of the island are numbered in players' files: a new one stands right before None.</summary>
public enum TutorStep
{
    Tip_EvilFog, Tome_DeadLand, Tome_Essence, Tip_TapCoin, Tip_ItemStore, Tome_TapEggNests, Tip_DragonBook,
    Tip_FallenStar, Tip_AllAsleep, SD_Quests, SD_Rewards, Tip_UnlockChest, Tip_BabyHome, Tip_BabySuit,
    Tip_HomeLevelGoal, SD_BabyWelcome, SD_DragonEggs, SD_MysteryIsland, SD_MergeStep1, SD_MergeStep2, SD_TapBall,
    SD_MergeStep3, Tip_DailyTask, Tip_HomeTaskReward_star1, Tip_HomeTaskReward_star2, Tip_HomeTaskReward_star3,
    Tome_Essence_drag, Tip_AwakeElf, Tip_SoulEgg1, Tip_SoulEgg2, Tip_PaidLand, Tip_GetLevelElf1, Tip_GetLevelElf2,
    Tip_Discovery, Tip_FreeReward, Tip_MergeAssist, Tip_MergeChallenge, Tip_Event, Tip_BattlePass, Tip_Event_Festival,
    /// <summary>
    /// SpareVeteran marks lessons as done unless their names begin with Tip_DemonIsland, so this
    /// prefix decides whether someone who has played before is still taught.
    /// </summary>
    Tip_Friend, Tip_Forest, Tip_Rebirth, Tip_DemonIsland_EvilFog, Tip_DemonIsland_StormPort, Tip_DemonIsland_Horn,
    Tip_DemonIsland_Craftsman, Tip_DemonIsland_Build, Tip_DemonIsland_Castle1, Tip_DemonIsland_Castle2,
    Tip_DemonIsland_CraftsmanGem1, Tip_DemonIsland_CraftsmanGem2, Tip_DemonIsland_MagicCraftsman, Tip_DemonIsland1,
    Tip_DemonIsland2, Tip_DemonIsland3, Tip_DemonIsland_Obstacle, Tip_DemonIsland_Task1, Tip_DemonIsland_Task2,
    Tip_DemonIsland_WorkerShop, Tip_DemonIsland_EnergyShop, Tip_DemonIsland_Mine, Tip_DemonIsland_DemonShip1,
    Tip_DemonIsland_DemonShip2, Tip_DemonIsland_DemonShip3, Tip_DemonIsland_EnergyBuy, SD_Rewards_FirstLevel,
    SD_TapBall_02, Tip_CompleteLevel_hard, Tip_TapBubble, None,
}
