namespace Corvalis.Brambleton;

/// <summary>What flies to its place on the HUD.</summary>
public enum UICollectEffectType
{
    None,
    Premium,
    EventScore,
    BattlePass,
    MiniBattlePass,
    sell,
    DailyQuest,
    IslandBattlePass,
    IslandEnergy,
    IsLevelEngergy,
    DragonUnlimitedWork,
}
