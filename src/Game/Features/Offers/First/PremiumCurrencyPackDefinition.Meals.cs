/*
 * Turns each pack of the "PrimaryPack" family into a catalogue entry and adds it to the list that
 * AddMeals is given, so the store can sell the meals beside its other packs.
 */
using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>The first meals have a table of their own, but the store sells them, too.</remarks>
public sealed partial class PremiumCurrencyPackDefinition
{
    static partial void AddMeals(List<PremiumCurrencyPackDefinition> packs) => packs.AddRange(OfferPack.Family("PrimaryPack").Select(OfMeal));

    static PremiumCurrencyPackDefinition OfMeal(OfferPack meal)
    {
        // A dollar price that can't be parsed leaves Cost at 0 instead of failing the whole list.
        var pack = new PremiumCurrencyPackDefinition
        {
            SaveID = meal.ID,
            KilnID = $"{meal.BillingID}",
            AppleProductID = "meal",
            DebugAnalyticsStoreItemName = meal.ID,
            Picture = meal.Picture,
            PackNameKey = meal.Name,
            Tags = [Consts.PremiumShop_Tag_PrimaryPack],
            Cost = float.TryParse(UIGlobal.GetPaymentUSDPrice(meal.BillingID), CultureInfo.InvariantCulture, out float dollars) ? dollars : 0,
        };
        pack.Fill(meal.Rewards);
        return pack;
    }
}
