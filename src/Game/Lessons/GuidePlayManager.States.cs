namespace Corvalis.Brambleton;

/// <remarks>How far the hand has led the player. Until he is free, he can't do everything.</remarks>
public static partial class GuidePlayManager
{
    /// <summary>The very first steps of all, those of the levels, and the one of players who need no guide.</summary>
    public const int
        GUIDE_GAME_START = 0, GUIDE_START_PLAYANIMATION = 1, GUIDE_LEVEL_START_1 = 21, GUIDE_LEVEL_START_2 = 22, GUIDE_LEVEL_START_3 = 23,
        GUIDE_LEVEL_START_1B = 101, GUIDE_LEVEL_START_2B = 102, GUIDE_LEVEL_START_3B = 103, GUIDE_INTERRUPT = 1000;

    const string Key_Guide_Step = "_game_guide_step", Key_guide_subStep = "_game_guide_substep";

    public static int GuideStep { get; private set; } = GUIDE_INTERRUPT;

    /// <summary>How many moves it has shown.</summary>
    public static int GuideSubStep { get; private set; }

    public static bool IsNoPlay => GuideStep >= GUIDE_INTERRUPT;

    /// <summary>Whether nothing may be sold or thrown away just now.</summary>
    public static bool IsShieldButton => GuideStep is 3 or 4;

    public static bool IsGuideStep(int step) => GuideStep == step;

    public static bool GetGuideFinishState(int step) => Prefs.GetInt($"{Key_Guide_Step}{step}") == 1;
}
