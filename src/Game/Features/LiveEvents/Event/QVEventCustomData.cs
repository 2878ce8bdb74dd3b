using System.Text.Json;

namespace Corvalis.Brambleton;

/// <summary>What is special about an event. The publisher writes it under these names, and may leave out whatever stays as it is here.</summary>
public sealed class QVEventCustomData
{
    static readonly JsonSerializerOptions s_byField = new() { IncludeFields = true };

    /// <summary>Where it takes place.</summary>
    public string level_name = "";
    public string event_type = "";

    /// <summary>What the player's own creatures have to dare together.</summary>
    public int dragon_power_threshold = 25;

    /// <summary>So much land has to be awake there before its shop opens, and its surprises; and so much more than at first before its offer is worth a word.</summary>
    public int shop_unlock_threshold = 70, gacha_unlock_threshold = 40, offer_notification_threshold = 2;

    /// <summary>What earns points; null if only things do that are tapped.</summary>
    public QVEventActionReward? action_reward;

    public string event_atlas_name = "", event_icon_sprite_name = "", event_resource_icon_sprite_name = "", event_timed_offer_icon_sprite_name = "";
    public string event_teaser_sprite_name = "", event_backdrop_sprite_name = "", event_localized_name_key = "";
    public string[] asset_bundles = [];

    /// <summary>Its offer for money: somebody, what counts there, and some things besides. Without the first, there is none.</summary>
    public string event_dragon_id = "", event_resource_id = "";
    public int event_currency = 1100, soft_currency = 3000;
    public string[] soft_currency_rewards = [];

    /// <exception cref="JsonException">It can't be read.</exception>
    public static QVEventCustomData Read(string json) => JsonSerializer.Deserialize<QVEventCustomData>(json, s_byField) ?? new();

    public string Write() => JsonSerializer.Serialize(this, s_byField);
}

/// <summary>One deed earns points. How many depends on what it was done with.</summary>
public sealed class QVEventActionReward
{
    public GameActionTypeID Action;
    public QVeventActionRewardMultiplier[] Multipliers = [];

    /// <summary>The first that fits says how many, and each other one multiplies them. If none does, it earns nothing.</summary>
    public int PointsFor(DrawnObject thing)
    {
        int points = 0;
        foreach (var it in Multipliers)
            if (it.Fits(thing)) points = points == 0 ? it.CurrencyMultiplier : points * it.CurrencyMultiplier;
        return points;
    }
}

/// <summary>Whatever it doesn't speak of fits all.</summary>
public sealed class QVeventActionRewardMultiplier
{
    public string? PrefabName;
    public CategoryID Category = CategoryID.ANY;
    public RarityID BreedRarity;
    public int Level, CurrencyMultiplier;

    public bool Fits(DrawnObject thing) => thing.Definition is var kind
        && (PrefabName ?? kind.PrefabName) == kind.PrefabName
        && (Level == 0 || Level == kind.ItemLevel)
        && (Category == CategoryID.ANY || kind.Categories.Contains(Category))
        && (BreedRarity == RarityID.NONE || GameData.breeds.Any(breed => breed.id == kind.m_locKey_Chain && breed.rarity == BreedRarity));
}
