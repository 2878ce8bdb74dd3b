namespace Corvalis.Brambleton;

/// <summary>Decides by chance whether a goal gives a purple star.</summary>
public static class PurpleStarManager
{
    const float K_CHANCE_OF_DRAGON_STAR = .05f;

    /// <summary>The chance in each test group, by the energy that the level costs; a single number holds for all levels.</summary>
    static readonly float[][] Groups =
    [
        [K_CHANCE_OF_DRAGON_STAR],
        [.01f],
        [.025f],
        [.1f],
        [.007f, .014f, .021f, .028f, .035f, .042f, .05f],
        [.014f, .028f, .0425f, .056f, .07f, .085f, .1f],
        [.03f, .06f, .09f, .12f, .15f, .18f, .21f],
    ];

    public static bool CanCreatePurpleStar()
    {
        if (!Game.CanMakePurchase || Game.CurrentLevel?.Data is not { IsChallenge: false, EventType: EventTypeID.NONE } level) return false;
        int group = BrambletonAppConfig.PURPLE_STARS_AB_TEST;
        float[] chances = Groups[group > 0 && group < Groups.Length ? group : 0];
        return Globals.Chance(chances[Math.Clamp(level.EnergyCost - 1, 0, chances.Length - 1)]);
    }
}
