namespace Corvalis.Brambleton;

/// <summary>What a help arrow points at. The sheet of tips uses these names.</summary>
public enum HelpArrowTypeID
{
    NONE, ExitLevel, LevelWinGoal, InWorld_Generic, TomeTipPointer, MapButton, QuestStar, ScrollLock, ShopButton, DragonBook, Friends,
}
