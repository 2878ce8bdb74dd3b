namespace Corvalis.Brambleton;

/// <remarks>Festivals bring something of their own to the garden.</remarks>
public sealed partial class WindLoot
{
    /// <summary>Whoever reads the schedule of festivals tells which one it is; then the wind needs no time to settle in.</summary>
    public static void UpdateFestivalGardenWindLoot(EventLevelInfo info)
    {
        string? loot = info.EventId switch
        {
            EventLevelID.Halloween => "Loot_WindLifeFlowerSeeds_Halloween",
            EventLevelID.Christmas => "Loot_WindLifeFlowerSeeds_Christmas",
            _ => null,
        };
        if (loot is not null && LevelDataManager.LevelData.TryGetValue(Consts.LEVEL_HOME, out var home)) home.WindLootData?.UpdateNewLoot(loot);
        gardenStartWindDelay = -1;
    }
}
