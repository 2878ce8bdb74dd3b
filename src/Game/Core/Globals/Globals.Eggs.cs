namespace Corvalis.Brambleton;

public static partial class Globals
{
    /// <summary>Stands for an egg of the level that is played.</summary>
    public const string k_LEVEL_EGG = "LEVEL_EGG";

    /// <summary>Where no other egg can be found.</summary>
    public const string k_DEFAULT_EGG = "Dragon_Crimson_0";

    /// <summary>Of the better chest in place of a level's egg, at home.</summary>
    public const float k_chanceOfTier2HomeEggProxyChest = .2f;

    /// <summary>How many times the power that its chest asks for a player needs to get the better chest.</summary>
    public const float k_minDragonPowerMultiplierToDropT2ProxyChest = 2;
}
