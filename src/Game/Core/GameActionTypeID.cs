namespace Corvalis.Brambleton;

/// <summary>What goals and tasks count. Sheets use these names.</summary>
public enum GameActionTypeID
{
    None, Create, Match, Match5Plus, Activate, DieFromTimeout, HealLandCell, HarvestFrom, DropDragonOn, HealDeadLandWithMatch,
    MatchOnDeadLand, KillDevodavs, DestroyFromNoHP, HaveHealedLand, HealAllLand, Have, Score, DragonPower, PremiumLand, CloudDungeon,
    PremiumLand2, PremiumLand3, PremiumLand0, GemLand1, LeafActivity, Harvest, Diamond, Billing, IslandPower, IslandPremiumLand1,
    IslandPremiumLand2, IslandGemLand1, IslandGemLand2, IslandBuild, IslandDig, IslandClearFog, IslandClearPile, IslandUseMine,
    IslandUseMonument, IslandUseWorker, IslandStartLand, HarvestTo, UberShopPremium, UberShopCoin, CompleteLevel, CompleteChallengeLevel,
}
