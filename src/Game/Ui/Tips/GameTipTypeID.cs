namespace Corvalis.Brambleton;

/// <summary>Tips that the game gives at the right moment. The sheet of tips uses these names.</summary>
public enum GameTipTypeID
{
    NONE, Tip_InfoBar, Tip_ImmovableObjects, Tip_NonMatchingObjects, Tip_EvilFog, Tip_ManySleep, Tip_AllAsleep, Tip_WakeTest_AllAsleep,
    Tip_WakeTest_SendToSleepButton, Tip_WakeTest_WakeButton, Tip_DragonsChill, Tip_CoinsFull, Tip_StoneFull, Tip_DragonBook, Tip_LandFull,
    Tip_StoneCollected, Tip_ScreenDragLock, Tip_QuestGiver, Tip_Challenge_Levels_Shop, Tip_DoubleTap, Tip_FirstUnfog, Tip_Challenge_Stage1,
    Tip_Challenge_Stage2, Tip_Challenge_Stage3, Tip_EggBank, Tip_BabySuit, Tip_HomeLevelGoal, Tip_BabyHome, Tip_ItemStore, Tip_SoulEgg3,
}
