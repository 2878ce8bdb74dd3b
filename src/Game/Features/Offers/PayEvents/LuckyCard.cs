/*
 * Draws weighted random cards for premium currency, with a good card guaranteed at set intervals.
 * SinglePump and TenPump differ only in price and in how they choose which card is good; both go
 * through Draw, which picks and grants within SaleManager.Close. Pick takes a card of the wanted
 * type from the CardItem sheet. The countdown to the next good card is saved with the other
 * offers.
 */
using static Corvalis.Brambleton.SyncData_LuckyCard;

namespace Corvalis.Brambleton;

public static class SyncData_LuckyCard
{
    public enum Keys
    {
        UnluckyTimes,
    }
}

/// <summary>Cards for dew. Every tenth is a good one, and so is one of ten that are drawn at once.</summary>
public sealed class LuckyCard : UnnumberedRecord<LuckyCard>
{
    /// <summary>
    /// Ten at once cost 10 * 10 = 100, the same for each card as a single one.
    /// </summary>
    public const int CARD_PUMP_GEM = 10, CARD_PUMP_GEM_TEN = CARD_PUMP_GEM * Ten;

    const int Ten = 10;

    /// <summary>So many cards until the next good one.</summary>
    int unLuckyTimes = Ten;

    protected override RecordTable<LuckyCard> Table => _table;

    static readonly RecordTable<LuckyCard> _table = new RecordTable<LuckyCard>(format: 1).Field(Keys.UnluckyTimes, r => ref r.unLuckyTimes);

    /// <returns>Null if he can't pay; then he is told.</returns>
    public RewardItem? SinglePump() => Draw(CARD_PUMP_GEM, () =>
    {
        // Starts at 10: nine single draws bring it down to 1, the tenth to 0, which gives the good
        // card and sets it back to 10. It is counted inside the sale, so it is saved with it.
        bool isGood = --unLuckyTimes < 1;
        if (isGood) unLuckyTimes = Ten;
        return [Pick(isGood)];
    })?[0];

    public List<RewardItem>? TenPump() => Draw(CARD_PUMP_GEM_TEN, static () =>
    {
        // Chooses the place of the good card among the ten. The countdown of the single draws is
        // neither used nor changed.
        int good = Globals.RandomInt(1, Ten);
        return [.. Enumerable.Range(1, Ten).Select(card => Pick(card == good))];
    });

    /// <summary>
    /// The cards are picked inside the sale's change and handed out through the captured variable,
    /// which is returned only if the sale went through.
    /// </summary>
    static List<RewardItem>? Draw(int price, Func<List<RewardItem>> pick)
    {
        List<RewardItem>? cards = null;
        if (SaleManager.Close(() =>
        {
            cards = pick();
            foreach (var card in cards) card.GetRewardLucky();
        }, price)) return cards;
        Currencies.ShowNotEnoughPremiumCurrency();
        return null;
    }

    /// <summary>
    /// Only cards of the one type go into the list, so weights compete within a type. The sheet
    /// needs at least one card of both types, as the result is taken to be there.
    /// </summary>
    static RewardItem Pick(bool isGood)
    {
        var list = new WeightedList<RewardItem>();
        foreach (var card in CardItem.All)
            if (card.type == (isGood ? CardItem.Goods : CardItem.Normal)) list.Add(new(card.prefabName, 1, RewardFromType.Default), card.weight);
        return list.GetRandomElementWeighted()!;
    }
}

/// <summary>What can be on a card.</summary>
[Sheet(Sheet)]
public sealed class CardItem
{
    public const int Normal = 1, Goods = 2;

    const string Sheet = "LuckyCard";

    public static readonly SheetColumns<CardItem> Columns = new()
    {
        { "id", static row => ref row.id, Presence.Required },
        { "type", static row => ref row.type, Presence.Required },
        { "prefabName", static row => ref row.prefabName, Presence.Required },
        { "weight", static row => ref row.weight, Presence.Required },
    };

    static List<CardItem>? s_all;

    public string id = "", prefabName = "";
    public int type, weight;

    public static List<CardItem> All => s_all ??= [.. Columns.ReadAll(Sheet)];
}
