namespace Corvalis.Brambleton;

/// <remarks>If somebody else is told of what happens here, nobody comes in before he has agreed.</remarks>
public sealed partial class Game
{
    /// <summary>1 once the notice was confirmed; below 0 while nobody has looked.</summary>
    public static int privacyState = -1;

    internal static void ConfirmPrivacy()
    {
        privacyState = 1;
        Prefs.SetInt(Consts.PU_Clicked, 1);
    }

    static void AskForPrivacy()
    {
        if (privacyState < 0) privacyState = Prefs.GetInt(Consts.PU_Clicked);
        if (privacyState > 0) return;
        if (DataPolicy.TellsOthers) UIManager.Show(UIPanel_PrivacyUpdate.Path);
        else privacyState = 1; // not for ever: a server may be named later
    }
}
