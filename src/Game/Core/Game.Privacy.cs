namespace Corvalis.Brambleton;

/// <remarks>A loading screen may have a notice about what the game tells others. Then nobody comes in before he has confirmed it.</remarks>
public sealed partial class Game
{
    /// <summary>1 once the notice was confirmed; below 0 while nobody has looked.</summary>
    public static int privacyState = -1;

    /// <summary>The notice, hidden. This game tells nobody anything, and needs none.</summary>
    public static SceneObject? PrivacyUpdate;

    static void AskForPrivacy()
    {
        if (privacyState < 0) privacyState = Prefs.GetInt(Consts.PU_Clicked);
        if (privacyState > 0) return;
        if (PrivacyUpdate)
        {
            PrivacyUpdate.Active = true;
            return;
        }
        privacyState = 1;
        Prefs.SetInt(Consts.PU_Clicked, 1);
    }
}
