namespace Corvalis.Brambleton;

/// <remarks>Whether the player likes the game. Only who does is asked to rate it.</remarks>
public sealed partial class Game
{
    const int FewestLevelsToRate = 24;

    /// <returns>Whether the player was asked.</returns>
    public static bool TryShowRatingDialog()
    {
        if (!RatingPrompt.IsDue || LevelDataManager.GetNumLevelsWon() < FewestLevelsToRate) return false;
        ShowPreRateDialog();
        return true;
    }

    public static void ShowPreRateDialog()
    {
        bool isLiked = false;
        UIManager.Instance.OpenUIPanel(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            Terms.Find("Script/Dialog_PreRate_Title"), Terms.Find("Script/Dialog_PreRate_Body"),
            Terms.Join("{0} :)", Terms.Find("Script/Dialog_PreRate_Lots")), Terms.Join("{0} :|", Terms.Find("Script/Dialog_PreRate_Meh")),
            () => isLiked = true, AskForFeedback, Close, closeWithExternalTap: true, obscureScreen: true));

        void Close()
        {
            KilnCustomEventSender.Fenwold_Rating_PreDialog(isLiked ? "Yes" : "No");
            if (isLiked) RatingPrompt.Show();
            else RatingPrompt.Decline();
        }
    }

    /// <summary>Opens a letter that begins with what could be better.</summary>
    public static void Event_EmailNegativeFeedbackRequested() => Globals.SendFeedbackEmail_Negative();

    /// <summary>The player doesn't want to be reminded.</summary>
    public static void TryAskForNotificationPermission_PreRequestDialog_DENIED() => UIManager.Instance.OpenUIPanel(
        ModalGeneric1ButtonDefinition.Presets.Message("Script/Notifications_Ask_Denied_Header", "Script/Notifications_Ask_Denied_Body"), showUIType: ShowUIType.ReplaceFirst);

    static void AskForFeedback() => UIManager.Instance.OpenUIPanel(ModalGeneric1ButtonDefinition.Presets.Message("Script/Dialog_SendFeedback_Title", "Script/Dialog_SendFeedback_Body"));
}
