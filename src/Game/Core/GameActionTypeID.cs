namespace Corvalis.Brambleton;

/// <summary>What happens in the game. Goals and tasks count it; sheets use these names.</summary>
public enum GameActionTypeID
{
    None, Create, Match, Match5Plus, Activate, DieFromTimeout, HealLandCell, HarvestFrom, DropDragonOn, HealDeadLandWithMatch,
    MatchOnDeadLand, KillDevodavs, DestroyFromNoHP, HaveHealedLand, HealAllLand, Have, Score, DragonPower, PremiumLand, CloudDungeon,
    PremiumLand2, PremiumLand3, PremiumLand0, GemLand1, LeafActivity, Harvest, Diamond, Billing, IslandPower, IslandPremiumLand1,
    IslandPremiumLand2, IslandGemLand1, IslandGemLand2, IslandBuild, IslandDig, IslandClearFog, IslandClearPile, IslandUseMine,
    IslandUseMonument, IslandUseWorker, IslandStartLand, HarvestTo, UberShopPremium, UberShopCoin, CompleteLevel, CompleteChallengeLevel,

    /// <summary>The player sees a thing as it is: it came, woke up, or can be reached now.</summary>
    Find,

    /// <summary>He has more or less than before, so other things are within his reach.</summary>
    Afford,

    /// <summary>He has won a level, for the first time or once more.</summary>
    Win,

    /// <summary>He has watched a film to its end.</summary>
    Watch,

    /// <summary>He has paid for something in a shop.</summary>
    Buy,
}
