namespace Corvalis.Brambleton;

/// <summary>An offer that somebody has made to this player only.</summary>
/// <param name="Name">A term, if the game has words for it; so is the description.</param>
/// <param name="BundleId">The save id of its pack in the catalogue, which says what kind of offer it is.</param>
/// <param name="Price">In dew, if that is its currency.</param>
/// <param name="Savings">The part of the price that the player saves.</param>
/// <param name="NameTranslations">By language code.</param>
/// <param name="ImageLink">Where there is a picture of it.</param>
public sealed record KHCRMOffer(
    string Id, string BundleId, string Name, string Description, string Currency, int Price, List<OfferItem> OfferedItems, float Savings = 0,
    bool IsOneTime = false, string LocalizedPrice = "", IReadOnlyDictionary<string, string>? NameTranslations = null,
    IReadOnlyDictionary<string, string>? DescriptionTranslations = null, string ImageLink = "")
{
    /// <summary>In the bus: who shows an offer hears that its time is over.</summary>
    public const string Expired = "crm_offer_event_expire", OfferId = "offer_id";

    public bool IsGemPurchase => Currency == "gem";

    /// <summary>One from this machine begins with a slash.</summary>
    public bool HasImage => ImageLink.StartsWith('/') || ImageLink.StartsWith("http://", StringComparison.Ordinal) || ImageLink.StartsWith("https://", StringComparison.Ordinal);

    public string GetLocalizedName => NameTranslations?.GetValueOrDefault(LanguageManager.CurrentLangaugeCode) ?? Terms.Find(Name);

    public string GetLocalizedDescription => DescriptionTranslations?.GetValueOrDefault(LanguageManager.CurrentLangaugeCode) ?? Terms.Find(Description);
}

/// <param name="ItemId">The template of a thing; currencies have none.</param>
public sealed record OfferItem(string ItemId = "", OfferItemType Type = OfferItemType.IN_GAME_ITEM, int Amount = 1);

/// <summary>What is offered. Known to the publisher by number.</summary>
public enum OfferItemType { IN_GAME_ITEM, COIN, STONE, GEM, MONSTER }
