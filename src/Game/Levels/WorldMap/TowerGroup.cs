namespace Corvalis.Brambleton;

/// <summary>Yawns on the hill that guard something together. When the last of them is in bed, it is the player's.</summary>
/// <param name="Type">How the level sheet calls them.</param>
/// <param name="Picture">What they guard.</param>
/// <param name="Prize">The thing that comes home then.</param>
/// <param name="Wish">The term that says how many of them are left.</param>
/// <param name="Feast">The beginning of the terms that say what it is like without them.</param>
/// <param name="Event">How the publisher calls them.</param>
/// <param name="Step">Which of a player's first steps the first of them is.</param>
public sealed record TowerGroup(string Type, string Picture, string Prize, string Wish, string Feast, string Event, int Step, Func<AudioManager, SoundClip?> Sound)
{
    public const string LevelRewards = "levelrewards", Duzo = "duzo", Suitcase = "Treasure_Chest", Boat = "Dream_3";

    /// <summary>In the order in which the guide speaks of them.</summary>
    public static TowerGroup[] All =>
    [
        new(LevelRewards, "1f9f3", Suitcase, "Script/ToUnlockRewards", "UI/Map/Suitcase", "level_rewards", 10, static it => it.SFX_Celebrate_LevelRewardsUnlocked),
        new("star", "2b50", "Purple_Star_1", "Script/ToUnlockLevelQuests", "Script/Celebration_QuestsUnlocked", "level_quests", 12, static it => it.SFX_Celebrate_QuestsUnlocked),
        new(Duzo, "26f5", Boat, "Script/ToSaveDuzo", "Script/Celebration_DuzoUnlocked", "duzo", 16, static it => it.SFX_Celebrate_DuzoSaved_PostAnimation),
    ];
}
