namespace Corvalis.Brambleton;

/// <summary>What can be earned and spent. Saved by number.</summary>
public enum CurrencyID
{
    NONE,
    Emblems,
    Stone,
    Premium,
    Energy,
    Life,
    Booster_Shovel,
    Booster_Bomb,
    Booster_Swapper,
    Rewarded,
    IslandPower,
    IslandEnergy,
}
