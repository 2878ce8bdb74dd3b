/*
 * Lets the player edit his garden's name, picture and sex, and writes all three to the friend
 * service when he confirms. ShowOwn loads the values from his user model whenever the panel is
 * initialised or refreshed. A tapped picture is applied through CommonUISystem at once as a
 * preview, while the last saved one is kept aside, so that leaving can put it back. Saving makes
 * the current choice the new one to go back to.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The garden's name, the player's picture and who he is, all on one page. The way into it is the friends' hub; others open <see cref="UIPanel_EditProfile_new"/>.</summary>
[Panel(Path)]
public sealed class Component_Plume_EditCampProfile : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_EditProfile";

    const int Pictures = 10;

    /// <summary>
    /// Indexed by the open tab, so the order has to match that of the tabs and of the stored Sex, 0
    /// to 2.
    /// </summary>
    static readonly string[] Reports = ["user_unknown", "user_male", "user_female"];

    readonly UILabel uidTxt = Label("", Small, Soft);
    readonly UITextField CampNameInput = Field("", 460);
    /// <summary>
    /// The keys, "Profile_picture_1" to "Profile_picture_10", are the very names that are stored as
    /// the player's picture.
    /// </summary>
    readonly Dictionary<string, Component_Plume_CampProfilePic> urlToPictureDictionary = [];
    readonly UITabs _sexes;

    /// <summary>
    /// The first is what leaving restores, the second what is marked now. They differ only while a
    /// picture is being tried on.
    /// </summary>
    string _originalPictureUrl = "", _pictureUrl = "";
    /// <summary>
    /// As last loaded or saved, so that saving reports the sex only when it has changed.
    /// </summary>
    int _sex;

    public Component_Plume_EditCampProfile()
    {
        for (int i = 1; i <= Pictures; i++) urlToPictureDictionary.Add($"Profile_picture_{i}", new(120));
        (CampNameInput.Limit, CampNameInput.Changed) = (16, static _ => Sounds.Play(static it => it.SFX_Friend_TextEntryCharacter));
        _sexes = Tabs(Event_CheckToggleValue, new UITab("1f9d1", ""), new UITab("1f468", ""), new UITab("1f469", ""));
        Window("Script/Setting_Edit_Profile_Title", 900, close: OnExitClicked, content: Column(Gap,
            CampNameInput, Grid(5, Near, [.. urlToPictureDictionary.Values]), _sexes,
            Row(Gap, uidTxt, Button(Paper, "UI/Friend/Copy", OnCopyUidClick, 140, height: 56)), Button(Green, "Script/Button_Okay", OnCampProfileSaveClicked, 300)));
    }

    static string Ids => $"{OrrinCloud.GetUUid()};{LocalDB.firebaseID}";

    public override void InitPanel()
    {
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Slow);
        uidTxt.Text = Ids;
    }

    public void InitFromDefinition(ModalDialogDefinition definition) => ShowOwn();

    public override void OnRefresh() => ShowOwn();

    /// <summary>Stays open: there may be more to change.</summary>
    public void OnCampProfileSaveClicked()
    {
        string name = CampProfile.Clean(CampNameInput.Text);
        // Checked after cleaning, in the form that would be stored. A refused name ends the method
        // here, so picture and sex aren't saved either.
        if (!CampProfile.IsValidCampName(name))
        {
            CampProfile.RefuseName(name);
            return;
        }
        // Must precede the assignment to _sex below, or the two would be equal and nothing would
        // be reported.
        if (_sexes.Open != _sex) QVAnalyticsHelper.FirebaseTrackEvent(Reports[_sexes.Open]);
        QVServices.GetFriendService()?.SetProfileInfo(name, _pictureUrl, _sexes.Open);
        (_originalPictureUrl, _sex) = (_pictureUrl, _sexes.Open);
        CampProfile.TellStats();
        Sounds.Play(static it => it.SFX_Friend_Profile_Save);
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            Terms.Find("Script/Setting_Edit_Profile_Title"), Terms.Say("Script/Settings_Change_Confirmation", name)), ShowUIType.ReplaceFirst);
    }

    /// <summary>What was only tried on is taken off again.</summary>
    public void OnExitClicked()
    {
        UIManager.Instance.CloseUIPanel(this);
        // Still empty if ShowOwn never found a user model; then nothing was loaded that could be
        // restored. After a save it equals the current picture, so the saved choice stays.
        if (_originalPictureUrl != "") CommonUISystem.Instance.SetProFilePicUrl(_originalPictureUrl);
    }

    static void OnCopyUidClick()
    {
        VantorSdk.CopyText(Ids);
        Toast.ShowTip(Terms.Find("UI/Copied"));
    }

    static void Event_CheckToggleValue(int sex) => Sounds.Play(static it => it.SFX_OptionToggleOn);

    /// <summary>A picture that there isn't any more becomes the first one.</summary>
    void ShowOwn()
    {
        // Without a user model the fields keep what they had. Otherwise the tab is clamped but
        // _sex isn't: a stored 5 opens tab 2, and saving then reports and writes 2.
        if (QVServices.GetFriendService()?.GetMyUserModel() is not { } me) return;
        (CampNameInput.Text, _sexes.Open, _sex) = (me.CampName, Math.Clamp(me.Sex, 0, 2), me.Sex);
        _originalPictureUrl = _pictureUrl = urlToPictureDictionary.ContainsKey(me.ProfilePicUrl) ? me.ProfilePicUrl : urlToPictureDictionary.Keys.First();
        // Init sets picture and handler but leaves the highlight alone, which is why Mark follows.
        foreach (var (name, picture) in urlToPictureDictionary) picture.Init(name, OnProfilePicChanged);
        Mark();
    }

    void OnProfilePicChanged(string picture)
    {
        // A tap on the picture already chosen makes no sound and sets nothing again.
        if (picture == _pictureUrl) return;
        Sounds.Play(static it => it.SFX_Friend_Profile_SelectPortrait);
        _pictureUrl = picture;
        Mark();
        CommonUISystem.Instance.SetProFilePicUrl(picture);
    }

    void Mark()
    {
        // Goes over all of them, because a tapped picture lights its own mark but can't clear the
        // one lit before.
        foreach (var (name, picture) in urlToPictureDictionary) picture.SetIsActive(name == _pictureUrl);
    }
}
