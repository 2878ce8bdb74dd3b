namespace Corvalis.Brambleton;

/// <summary>Leads a new player through the first level.</summary>
public sealed partial class GuidePlayManager : Singleton<GuidePlayManager>
{
    /// <summary>The very first steps of all.</summary>
    public const int GUIDE_GAME_START = 0, GUIDE_START_PLAYANIMATION = 1;

    [NotBuilt]
    public static int GuideStep => 1000;

    [NotBuilt]
    public static bool IsNoPlay => true;

    /// <summary>Whether nothing may be sold or thrown away just now.</summary>
    [NotBuilt]
    public static bool IsShieldButton => false;

    [NotBuilt]
    public static void SetStep(int step) { }

    public static bool IsGuideStep(int step) => GuideStep == step;

    [NotBuilt]
    public static void FinishStep(int step) { }

    [NotBuilt]
    public static void UpdatePlaying() { }

    /// <summary>The player has another save now: the guide ends.</summary>
    [NotBuilt]
    public static void ReloadGameLoad() { }
}
