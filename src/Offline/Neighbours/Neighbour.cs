namespace Corvalis.Brambleton.Offline;

/// <summary>Somebody who lives near the player's garden. His name and what he says of himself stand among the texts, under his key.</summary>
/// <param name="Key">What he is found by, too.</param>
/// <param name="Pluck">That of his creatures, in shares of the player's.</param>
/// <param name="MinutesToYes">How long he takes to answer, or to help.</param>
/// <param name="GiftsAWeek">On how many days of a week he brings something.</param>
/// <param name="Points">What he has gathered when an event is over.</param>
/// <param name="ToSee">What stands in the middle of his garden.</param>
sealed record Neighbour(string Key, int Picture, float Pluck, int MinutesToYes, int GiftsAWeek, int Points, params string[] ToSee)
{
    /// <summary>In the order in which they knock. The first ones are friends from the beginning.</summary>
    public static readonly Neighbour[] All =
    [
        new("Hob", 11, 1, 5, 6, 9000, "Bramble_7"),
        new("Pip", 2, .7f, 1, 2, 4000, "Vuzozuzazed_7") { AsksForHelp = true },
        new("Olive", 3, 2, 30, 7, 31000, "Mushroom_8"),
        new("Somebody", 16, .1f, 58, 3, 0, "Dragon_Green_0", "Dragon_Rock_0", "Dragon_Crimson_0"),
        new("Shelley", 19, .3f, 59, 7, 1000, "Vuzozuzazed_1", "Vuzozuzazed_1") { AsksForHelp = true },
        new("Marmaduke", 5, 1.3f, 15, 4, 26000, "Bramble_8"),
        new("Drizelda", 14, .9f, 10, 5, 7000, "RainbowFlower_7") { LikesEverything = true },
        new("Gudrun", 8, 1.1f, 12, 3, 16000, "Life_Orb_8_Root"),
        new("Tilda", 12, 1.2f, 55, 7, 12000, "Green_Tree_8"),
        new("Spade", 13, 1.5f, 20, 3, 19000, "Hill_8"),
        new("FloAndBo", 15, .8f, 8, 4, 6000, "Mushroom_6"),
        new("Otto", 18, 2.5f, 25, 4, 52000, "Premium_7_Root"),
        new("Bruno", 1, 1.8f, 20, 6, 38000, "MonsterHouse_7") { SleepsInWinter = true },
        new("Goose", 20, 1.6f, 3, 7, 70000, "Magic_Coin_8_Root") { SaysNoOnce = true },
        new("Early", 17, 3, 2, 1, 240000, "Clock_8"),
    ];

    /// <summary>How many of them are friends from the beginning, and how many have asked to be.</summary>
    public const int FirstFriends = 5, FirstToKnock = 2;

    public bool AsksForHelp { get; init; }
    public bool LikesEverything { get; init; }
    public bool SaysNoOnce { get; init; }
    public bool SleepsInWinter { get; init; }

    /// <summary>What a stranger lets others see of himself. Of neighbours more is known.</summary>
    public SaveData_RankUserExtraInfo? Card { get; private init; }

    public string Name => Terms.Find(NameTerm);

    /// <summary>For whoever keeps his name: the language may change.</summary>
    public string NameTerm => Card?.campName ?? $"Neighbour/{Key}";

    public string Garden => Card?.campName ?? Terms.Find($"Neighbour/{Key}/Garden");

    public string Tag => Card?.friendTag ?? Key.ToUpperInvariant();

    public string Face => Card?.avatarUrl ?? $"Profile_picture_{Picture}";

    public static Neighbour? Find(string key) => Array.Find(All, it => it.Key == key);

    /// <summary>Somebody whom the player has only seen on the ranks. The best that he has stands in the middle of his garden.</summary>
    public static Neighbour Stranger(string id, SaveData_RankUserExtraInfo card) =>
        new(id, Picture: 0, Pluck: 1, MinutesToYes: 25, GiftsAWeek: 2, Points: 0, card.wonderItems?.LastOrDefault()?.goodsName ?? "Vuzozuzazed_5") { Card = card };
}
