/*
 * Holds the three tabs of the friends' hub in one panel and shows one at a time. A press on a tab
 * reaches Open, which calls the method for that tab; from there Turn shows the page, plays the
 * sound and notes the index in _tabIndex. Greet, called from InitFromDefinition and OnRefresh,
 * turns to the friends and has friends and suggestions fetched. OnCloseClicked ends the edit mode
 * before the panel closes.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The friends of a service that has none at the moment, so no button leads here: whom the player knows, what they have sent, and whom he might like to know.</summary>
[Panel(Path)]
public sealed class Component_Plume_FriendHub : PopupUIBase, IModalDialog
{
    public const string Path = "FriendHub";

    /// <summary>
    /// These must match the order in which the constructor passes the tabs, because Open compares
    /// the index it receives with them.
    /// </summary>
    const int Friends = 0, Inbox = 1, Find = 2;

    readonly UITabs _tabs;
    readonly Component_Plume_SocialDragonProgress SocialDragonProgress = new();
    readonly Row LowerPanelContainer;

    /// <summary>None is open before the first time.</summary>
    int _tabIndex = -1;

    public Component_Plume_FriendHub()
    {
        LowerPanelContainer = Row(Gap, SocialDragonProgress, Button(Green, "UI/Friend/Ask", OnSendInviteClicked, 280), Round(Blue, "?", OnFacebookInfoClicked, 56));
        _tabs = Tabs(Open, new UITab("1f91d", "UI/Friend/Friends"), new UITab("1f381", "UI/Friend/Requests"), new UITab("1f50d", "UI/Friend/Find"));
        Pages(_tabs, 1400, Sized(Column(Gap, Fill(Sized(Column(0, FriendsTab, InboxTab, FindFriendsTab))), LowerPanelContainer), height: 760), OnCloseClicked);
        // Show and not Turn: there is no sound, and _tabIndex stays at -1, by which OnRefresh
        // knows that nobody has been greeted yet.
        Show(Friends);
    }

    public Component_Plume_FriendsTab FriendsTab { get; } = new();
    public Component_Plume_InboxTab InboxTab { get; } = new();
    public Component_Plume_FindFriendsTab FindFriendsTab { get; } = new();

    public void InitFromDefinition(ModalDialogDefinition definition) => Greet();

    /// <summary>It always opens with the friends, who may have changed.</summary>
    public override void OnRefresh()
    {
        // Once a tab has been turned to, a refresh leaves it open and renews only the progress.
        if (_tabIndex < 0) Greet();
        SocialDragonProgress.UpdateUI();
    }

    public void OnFriendsTabClicked()
    {
        // A second press on the open tab doesn't fetch the list again.
        if (_tabIndex == Friends) return;
        FriendsTab.TurnEditModeOff();
        Turn(Friends);
        FriendsTab.Refresh();
    }

    public void OnInboxTabClicked()
    {
        if (_tabIndex == Inbox) return;
        Turn(Inbox);
        InboxTab._onGiftCollectedCallback = OnInboxTabGiftCollected;
    }

    public void OnFindFriendsTabClicked()
    {
        // Nothing is fetched here: Greet has asked for suggestions already, and that page watches
        // their expiry itself.
        if (_tabIndex != Find) Turn(Find);
    }

    /// <summary>Whether he has really sent it, nobody knows; after a while it counts.</summary>
    public void OnSendInviteClicked()
    {
        Sounds.Play(static it => it.SFX_Friend_TapInvite);
        QVNativeShare.Share(Terms.Say("Script/Friend_Email_Body", QVServices.GetFriendService()?.GetMyUserModel()?.Tag, BrambletonAppConfig.FRIENDS_INVITE_URL));
        StartRoutine(CountInvite());
    }

    public void UpdateSocialInvitesUI() => SocialDragonProgress.UpdateUI();

    static void OnFacebookInfoClicked() => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Message("Dialogs/Facebook_Info_Title", "Dialogs/Facebook_Info_Desc"));

    void Greet()
    {
        // OnFriendsTabClicked returns at once if the friends are open, so in that case the list
        // has to be fetched directly.
        if (_tabIndex == Friends) FriendsTab.Refresh();
        else OnFriendsTabClicked();
        FindFriendsTab.Refresh();
    }

    void Open(int tab)
    {
        if (tab == Friends) OnFriendsTabClicked();
        if (tab == Inbox) OnInboxTabClicked();
        if (tab == Find) OnFindFriendsTabClicked();
    }

    void Turn(int tab)
    {
        Show(tab);
        Sounds.Play(static it => it.SFX_Bundle_PageFlipSound?.FirstOrDefault());
        _tabIndex = tab;
    }

    void Show(int tab)
    {
        _tabs.Open = tab;
        (FriendsTab.SceneObject.Active, InboxTab.SceneObject.Active, FindFriendsTab.SceneObject.Active) = (tab == Friends, tab == Inbox, tab == Find);
        LowerPanelContainer.SceneObject.Active = tab == Friends;
    }

    IEnumerator<Wait?> CountInvite()
    {
        yield return Wait.Seconds(5);
        // The progress is drawn right after the call and, if the service counts the invitation,
        // once more from the callback, whose answer may come later.
        QVServices.GetFriendService()?.SocialInviteSent(counts =>
        {
            if (counts) UpdateSocialInvitesUI();
        });
        UpdateSocialInvitesUI();
    }

    /// <summary>The player sees where it comes down.</summary>
    void OnInboxTabGiftCollected(DrawnObject? parcel)
    {
        OnCloseClicked();
        // Without a parcel the hub just closes and the camera stays where it is.
        if (parcel && CameraManager.Exists) CameraManager.Instance.SetFollowTarget(parcel, useGlide: true);
    }

    void OnCloseClicked()
    {
        // Otherwise the friends' page would stay in edit mode behind the closed panel.
        FriendsTab.TurnEditModeOff();
        UIManager.Instance.CloseUIPanel(this);
    }
}
