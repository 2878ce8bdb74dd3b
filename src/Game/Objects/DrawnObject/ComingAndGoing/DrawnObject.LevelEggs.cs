namespace Corvalis.Brambleton;

/// <summary>Some names stand for another kind, as the place and the player's power decide.</summary>
public partial class DrawnObject
{
    const string WeakPlayersEggs = "Loot_HomeEggProxyBelowMinDP";

    static MatchObjectDefinition? KindFor(string prefabName, bool isIcon)
    {
        if (prefabName == Globals.k_LEVEL_EGG) return ChooseLevelEgg(isIcon);
        var named = MatchObjectDefinition.GetDefinition(prefabName);
        return named is null || Game.Place.Allows(named) ? named : RollFor(WeakPlayersEggs);
    }

    /// <summary>An egg of this level. At home and in events a chest takes its place, if the player is strong enough for it.</summary>
    static MatchObjectDefinition? ChooseLevelEgg(bool isIcon)
    {
        var egg = MatchObjectDefinition.GetDefinition(Globals.RandomElement(Board.Instance.LevelEggPrefabNames))
            ?? Game.CurrentLevel?.Data.GetRandomEggRewardDef()
            ?? MatchObjectDefinition.GetDefinition(Globals.k_DEFAULT_EGG);
        bool isEvent = Game.InAnEventArea || Game.InAChallengeArea;
        if (egg is null || string.IsNullOrEmpty(egg.LEVEL_EGG_HomeProxy) || (!Game.InAHomeArea && !isEvent)) return egg;

        float wantedPower = egg.LEVEL_EGG_Proxy_MinDragonPower;
        if (!isIcon && (isEvent || TotalDragonPower < wantedPower)) return RollFor(WeakPlayersEggs);

        bool getsBetter = !string.IsNullOrEmpty(egg.LEVEL_EGG_HomeProxy_Tier2)
            && TotalDragonPower >= (int)(Globals.k_minDragonPowerMultiplierToDropT2ProxyChest * wantedPower)
            && Globals.Chance(Globals.k_chanceOfTier2HomeEggProxyChest);
        return MatchObjectDefinition.GetDefinition(getsBetter ? egg.LEVEL_EGG_HomeProxy_Tier2 : egg.LEVEL_EGG_HomeProxy);
    }

    static MatchObjectDefinition? RollFor(string lootTable) =>
        MatchObjectDefinition.GetDefinition(Globals.TryGetLoot(lootTable)?.DropPrefab());
}
