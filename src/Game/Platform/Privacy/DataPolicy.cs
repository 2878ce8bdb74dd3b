/*
 * Ties the privacy dialogs to what they bring about: consent, reading texts, seeing one's data and
 * deleting it. The dialogs report to a single GDPRDialogController, and MakeDialogs hangs a
 * handler on each of its events that acts or brings up the next dialog. Requests to the data
 * server go through Ask, which shows either the next step or an error. Consent goes through
 * SetConsent, whichever dialog it came from.
 */
using static Corvalis.Brambleton.GDPRDialogController;

namespace Corvalis.Brambleton;

/// <summary>What comes of the player's choices about his data. Nothing of it leaves this machine, unless somebody has named a server.</summary>
public static class DataPolicy
{
    /// <summary>
    /// Made at first use and then kept, so the handlers are attached once.
    /// </summary>
    static GDPRDialogController? s_dialogs;

    public static GDPRDialogController Dialogs => s_dialogs ??= MakeDialogs();

    /// <summary>Whether somebody else is told of what happens here.</summary>
    public static bool TellsOthers => PublisherSettings.EventServer != "";

    /// <summary>Who gets to know what, in one sentence.</summary>
    public static string Truth => TellsOthers
        ? Terms.Say("Privacy/Told", Uri.TryCreate(PublisherSettings.EventServer, UriKind.Absolute, out var server) ? server.Host : PublisherSettings.EventServer)
        : Terms.Find("Privacy/Kept");

    /// <summary>The same, for whoever may have said no.</summary>
    public static string TruthNow => Track.Enabled ? Truth : Terms.Find("Privacy/Off");

    /// <summary>
    /// Tracking is either on or off here, so the settings never open with NO_RESPONSE.
    /// </summary>
    public static void Open() => Dialogs.ShowDialog(DialogType.PrivacySettings, new() { CONSENT_STATUS = Track.Enabled ? ConsentStatus.ACCEPT : ConsentStatus.DENY });

    /// <summary>
    /// Handlers may use Dialogs because they run later. Reading Dialogs in this body itself would
    /// call MakeDialogs again without end, as s_dialogs is not set until it returns.
    /// </summary>
    static GDPRDialogController MakeDialogs()
    {
        var dialogs = new GDPRDialogController();
        dialogs.OnConsentResult += static isGiven =>
        {
            SetConsent(isGiven);
            Game.ConfirmPrivacy();
        };
        // Whether the choice has changed is ignored: the status is applied in either case, and
        // then the settings are added again.
        dialogs.OnConsentResultWithImmediateSync += static (_, status) =>
        {
            SetConsent(status == ConsentStatus.ACCEPT);
            Dialogs.Add(Open);
        };
        dialogs.OnTermsOfServiceOpenRequest += static _ => Read("PrivacySettings_TermsOfService", Terms.Find("Privacy/Rules"));
        dialogs.OnPrivacyPolicyOpenRequest += static _ => Read("PrivacySettings_PrivacySettings", TruthNow);
        dialogs.OnLegalAdsOpenRequest += static _ => UIManager.Show(UIPanel_NewFunctionTips_AppleTracking.Path);

        dialogs.OnShowMyDataRequest += ShowMyData;
        dialogs.OnShowMyData += SendCode;
        dialogs.OnRequestNewCode += SendCode;
        // Goes to the code entry without asking the server; SendCode gets there after the server
        // has agreed.
        dialogs.OnRequestCode += static email => Dialogs.Add(DialogType.Confirmation, new() { CONFIRMATION_EMAIL = email });
        // The server checks the code: the success dialog appears if it answers "ok" to email and
        // code together.
        dialogs.OnConfirmation += static (email, code) => Ask(static () => Dialogs.ShowDialog(DialogType.Success), new("email", email), new("code", code));

        // Yes leads to a second question, and deletion begins after a yes to that one. A no to
        // either brings the settings back.
        dialogs.OnDeleteDataRequest += static isSure =>
        {
            if (isSure) Dialogs.Add(DialogType.DeleteMyDataConfirmation);
            else Dialogs.Add(Open);
        };
        dialogs.OnDeleteDataConfirmedRequest += static isSure =>
        {
            if (isSure) Dialogs.Add(static () => AccountDeletion.Begin(static () => Dialogs.ShowDialog(DialogType.DeletedData), AccountDeletion.TellOfFailure));
            else Dialogs.Add(Open);
        };
        // Comes from the OK button of the last dialog, so the player can read what was done before
        // the game ends.
        dialogs.OnDeletedDataResult += VantorSdk.ForceQuit;
        return dialogs;
    }

    /// <summary>
    /// Withdrawing consent also burns the diary written so far. Before the game is loaded, nothing
    /// is saved here.
    /// </summary>
    static void SetConsent(bool isGiven)
    {
        Track.OptInOutChanged(optedOut: !isGiven);
        if (!isGiven) VantorSdk.BurnDiary();
        if (Game.IsLoaded) QVSaveLoad.SaveEssentials();
    }

    /// <summary>Something to read, and then all else again.</summary>
    static void Read(string title, string text) => Dialogs.Add(() => UIManager.Show(
        ModalGeneric1ButtonDefinition.Presets.Simple1Button(Terms.Find(title), text, Terms.Find("Script/Button_Okay"), modalClosedCallback: Open)));

    /// <summary>All that there is lies here. Only a server that has more can be asked for it.</summary>
    static void ShowMyData()
    {
        if (PublisherSettings.DataServer != "") Dialogs.Add(DialogType.ShowMyData);
        else Dialogs.Add(static () => UIManager.Show(UIPanel_Diary.Path));
    }

    /// <summary>
    /// Serves the first request and the wish for a new code alike; the address is handed on so that
    /// the next dialog can name it.
    /// </summary>
    static void SendCode(string email) =>
        Ask(() => Dialogs.ShowDialog(DialogType.Confirmation, new() { CONFIRMATION_EMAIL = email }), new KeyValuePair<string, string>("email", email));

    /// <summary>The server says "ok", or anything else if it can't.</summary>
    static void Ask(Action done, params KeyValuePair<string, string>[] fields)
    {
        ShowLoading();
        OrrinHttpHelper.Instance.MakeRequest(PublisherSettings.DataServer, answer =>
        {
            HideLoading();
            // Spaces and line breaks around it don't matter, but capitals do: "OK" is an error. No
            // answer at all sets CONNECTION_ERROR, while any other text shows the same dialog
            // without it.
            if (answer?.Trim() == "ok") done();
            else Dialogs.ShowDialog(DialogType.Error, new() { CONNECTION_ERROR = answer is null });
        }, [new("appid", OrrinCloud.Instance.GetAppid()), new("uid", OrrinCloud.GetUUid()), .. fields]);
    }
}
