/*
 * Saves changes to the player's own card and sends requests about other players. Name, picture and
 * gender all go through Store, which writes the three together, so each caller passes the current
 * value of what it doesn't change. Requests about others show the spinner and end in Tell.
 * isRankExtraInfo keeps the two sides apart.
 */
using static Corvalis.Brambleton.FirestoreSocialDataManager;

namespace Corvalis.Brambleton;

/// <remarks>What the player can change about himself, and what he can do with others.</remarks>
public sealed partial class UIPanel_EditProfile_new
{
    static readonly string[] Genders = ["1f9d1", "1f468", "1f469"];

    /// <summary>A name that can't be taken leaves the page open.</summary>
    public void OnCampProfileSaveClicked()
    {
        // During a visit to a friend this button stands on his card too; there it closes without
        // saving.
        if (isRankExtraInfo || TrySaveName()) Close();
    }

    /// <summary>A new name is kept without a tap on the button, too. One that can't be taken makes way for the old one, with which he gets out.</summary>
    public void OnExitClicked()
    {
        string name = CampProfile.Clean(CampNameInput.Text);
        if (isRankExtraInfo || name == "" || name == oldCampName || TrySaveName()) Close();
        else CampNameInput.Text = oldCampName;
    }

    /// <summary>
    /// The last kept name goes along, not the text in the field, so a half-typed name isn't saved
    /// with a picture.
    /// </summary>
    internal void OnChooseAvatarReturn(string picture) => Store(oldCampName, _pictureUrl = picture, _sex);

    internal void OnChooseGenderReturn(int gender)
    {
        ShowGender(_sex = gender);
        Store(oldCampName, _pictureUrl, gender);
    }

    static void Store(string name, string picture, int gender)
    {
        QVServices.GetFriendService()?.SetProfileInfo(name, picture, gender);
        MsgFacade.SendMsg(MsgType.UpdateSelfRankInfoWhenInfoChanged);
    }

    void TryKeepName()
    {
        if (!isRankExtraInfo && CampProfile.Clean(CampNameInput.Text) != oldCampName) TrySaveName();
    }

    bool TrySaveName()
    {
        string name = CampProfile.Clean(CampNameInput.Text);
        // An unchanged name skips the check, so it can be stored again even if IsValidCampName
        // would refuse it.
        if (name != oldCampName && !CampProfile.IsValidCampName(name))
        {
            CampProfile.RefuseName(name);
            return false;
        }
        // Has to be renewed here, because later changes of picture or gender send this name along.
        oldCampName = name;
        Store(name, _pictureUrl, _sex);
        Sounds.Play(static it => it.SFX_Friend_Profile_Save);
        CampProfile.TellStats();
        if (LocalDB.loginState != UserLoginState.None) QVSaveLoad.UploadDataToFirestore(uploadWhenExitGame: false, [QVSaveLoad.EventRankUserBaseDataFileName], null, clearData: true);
        return true;
    }

    void ShowGender(int gender)
    {
        // A gender of 3 is logged and then shown with the first picture.
        if (gender < 0 || gender >= Genders.Length) EngineLog.Error("vok-,- NONE State of gender info detected in EditProfile");
        _gender.Picture = Genders.ElementAtOrDefault(gender) ?? Genders[0];
    }

    void Event_ProfileClicked()
    {
        if (!isRankExtraInfo && UIManager.Instance.OpenUIPanel(UIPanel_ChooseAvatar.Path, UILayer.MostTop, hideOpenUI: false) is UIPanel_ChooseAvatar picker)
            picker.InitFromFather(this, _pictureUrl);
    }

    void Event_GenderClicked()
    {
        if (!isRankExtraInfo && UIManager.Instance.OpenUIPanel(UIPanel_ChooseGender.Path, UILayer.MostTop, hideOpenUI: false) is UIPanel_ChooseGender picker)
            picker.InitFromFather(this, _sex);
    }

    void OnCopyUidClick()
    {
        VantorSdk.CopyText(uidTxt.Text.TrimStart('#'));
        Toast.ShowTip(Terms.Find("UI/Copied"));
    }

    void UpdateBtnGroup()
    {
        // A friend gets Visit and Delete, a stranger Visit and Add. During a visit, a friend's
        // card has only the okay button and a stranger's only Add. One's own card has only okay.
        bool isFriend = IsMyFriend(Id), isVisit = _asked.isVisitCamp;
        btnVisit.SceneObject.Active = isRankExtraInfo && !isVisit;
        btnDelete.SceneObject.Active = isRankExtraInfo && !isVisit && isFriend;
        btnAddFriend.SceneObject.Active = isRankExtraInfo && !isFriend;
        btnConfirm.SceneObject.Active = !isRankExtraInfo || isVisit && isFriend;
    }

    void Click_Visit()
    {
        bool isFromFriends = _asked.isSocialFirend;
        QVAnalyticsHelper.TrackItems(isFromFriends ? "friends_system" : "visit_garden_remain", "click_infopage_garden", 1);
        SocialConfirm(Id, FriendConfirmModalDefinition.Enter, CampNameInput.Text,
            isFromFriends ? FriendConfirmModalDefinition.FromFriendsProfile : FriendConfirmModalDefinition.FromProfile, null, rankExtraData?.avatarUrl ?? _asked.rankAvatarUrl);
    }

    void Click_Delete() => SocialConfirm(Id, FriendConfirmModalDefinition.Delete, CampNameInput.Text, 0, () =>
    {
        // Runs only once the dialog is confirmed. The page may be gone by then; the request is
        // sent all the same.
        if (this) ShowLoading(true);
        RequestDeleteFriend(Id, isDone => Tell(isDone, "Dialogs/Friend_Deleted"));
    });

    void Click_AddFriend()
    {
        ShowLoading(true);
        // Whoever has already asked the player is accepted instead of being sent a request in
        // return.
        if (MsgInviteDic.ContainsKey(Id)) RequestAcceptFriend(Id, isDone => Tell(isDone, "Dialogs/FriendHelp8"));
        else RequestInviteFriend(Id, isDone => Tell(isDone, "Dialogs/Friend_RequestSent"));
    }

    void Tell(bool isDone, string words)
    {
        // The answer can come after the page has closed, so the page is touched only while it
        // exists. The tip is shown either way, but only for success.
        if (this) ShowLoading(false);
        if (!isDone) return;
        if (this) UpdateBtnGroup();
        Toast.ShowTip(Terms.Find(words));
    }
}
