namespace Corvalis.Brambleton;

/// <summary>Hands over what the player buys or claims. The price, the goods and the mark that he has them reach the disk in one piece:
/// a game that is cut off has done all of it, or nothing.</summary>
public static class Deal
{
    /// <param name="price">What costs nothing can be had by everybody, also by those who may not spend.</param>
    /// <param name="give">See <see cref="Claim"/>.</param>
    /// <returns>False if he can't pay. Nothing has happened then, and he is still to be told.</returns>
    public static bool Buy(CurrencyID currency, int price, EnumEconSpendType spentFor, Action give, MatchObjectDefinition? source = null) =>
        (price == 0 || Currencies.CanAfford(currency, price)) && Close(() =>
        {
            Currencies.Charge(currency, price, spentFor, source);
            give();
        });

    /// <param name="isDue">Whether he has earned it and not got it yet. Of two quick taps, one counts.</param>
    /// <param name="give">Puts it where it belongs, at once; pictures may fly there later. Currencies.Credit fills the wallet,
    /// DrawnObject.CreateInFreeCell the board, with parcels if need be, and UIGlobal.GiveReward the ship.</param>
    /// <param name="mark">Remembers that he has it.</param>
    public static bool Claim(bool isDue, Action give, Action mark) => isDue && Close(() =>
    {
        give();
        mark();
    });

    /// <summary>For whatever else changes hands, such as what has waited for the player and now comes to the board.</summary>
    /// <returns>False where nothing can be saved, as in a friend's camp: it has to wait.</returns>
    public static bool Close(Action changes)
    {
        if (!QVSaveLoad.CanSave) return false;
        if (QVSyncManager.Instance is { } saves) saves.SaveTogether(ChangeAndSave);
        else changes();
        return true;

        void ChangeAndSave()
        {
            changes();
            Game.SaveGoods();
        }
    }
}
