/*
 * Raises shop signals only while a level or home is open and its level isn't complete.
 */
namespace Corvalis.Brambleton;

/// <summary>Shops mark what the player can afford now.</summary>
public static partial class Currencies
{
    /// <summary>
    /// InLevelOrHome is tested first, so CurrentLevel is read only when it holds.
    /// </summary>
    static bool IsShopping => Game.InLevelOrHome && Game.CurrentLevel!.State != LevelStateID.Complete;

    public static void UpdateShopPips()
    {
        if (IsShopping) GameActionHandler.RegisterCount(GameActionTypeID.Afford);
    }

    public static void UpdateShopBanners(CurrencyID categoryID, bool isFirstLoad)
    {
        if (categoryID == CurrencyID.Emblems && IsShopping && Game.InAHomeArea) Feature.Tell(it => it.OnPennies(isFirstLoad));
    }
}
