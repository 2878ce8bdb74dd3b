namespace Corvalis.Brambleton;

/// <summary>So many of something: a price, if the name is a currency's.</summary>
public sealed record PrefabItem(string name, int num)
{
    public CurrencyID Currency { get; } = UIHelper.GetCurrencyIDByString(name);

    /// <summary>Whether the player can pay it. If he can't, he is told so.</summary>
    public bool IsCharge => Currency != CurrencyID.NONE && (IsFree || Currencies.CanAffordOrTip(Currency, num, useInfoText: true));

    bool IsFree => Currency == CurrencyID.IslandEnergy && LocalDB.IsInfiniteEnergy;

    public void Charge() => Currencies.Charge(Currency, num, EnumEconSpendType.BUY_ITEM);

    /// <param name="cell">Such as "islandenergy,5".</param>
    /// <returns>Null where nothing is wanted.</returns>
    public static PrefabItem? Read(ExcelCell cell) =>
        cell.StringArray is [var name, var count] ? new(name, new ExcelCell(count, cell.ColumnHeader).Int32) : null;
}
