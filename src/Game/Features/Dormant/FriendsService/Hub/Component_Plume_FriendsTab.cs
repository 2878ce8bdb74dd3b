/*
 * Loads NPCs and friends, shows them in rows below the player, and lets him send gifts, visit, or
 * hide and block them in edit mode. Refresh starts a chain: GetNPCs leads to OnNPCLoaded, this to
 * GetFriendLists, and OnFriendsLoaded sorts both groups and builds the rows. LayoutScrollItems
 * pairs _friendScrollItems with _friends by position, so both have to keep the same order. A
 * routine renews the gift count, the cooldown and the gift buttons every second.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The player and his friends, the strongest first. They get gifts and visits here, and are put in order.</summary>
public sealed class Component_Plume_FriendsTab : FriendHubPage
{
    readonly UILabel FriendCountLabel = Label("", Lead), GiftsLeftLabel = Label("", Lead), GiftsCooldownLabel = Label("", Small, Soft);
    readonly Row GiftContainer;
    readonly UIButton EditButton, SaveButton;
    readonly List<Component_Plume_FriendScrollItem> _friendScrollItems = [];

    List<QVUserModel> _friends = [];
    /// <summary>
    /// Keeps the first answer of the chain until the second has come and both can be sorted
    /// together.
    /// </summary>
    List<QVUserModel.Friend> _npcs = [];

    /// <summary>Two gifts at once would use up one allowance.</summary>
    bool _isSendingGift;

    public Component_Plume_FriendsTab()
    {
        GiftContainer = Row(Gap, Icon("1f381", 56, 3), GiftsLeftLabel, GiftsCooldownLabel);
        EditButton = Round(Blue, Icon("270f-fe0f", 34, 0), OnEditClicked, 60);
        SaveButton = Round(Green, Sign.Tick, OnSaveClicked, 60);
        Whole = Wide(Column(Gap, Wide(Row(Far, Fill(FriendCountLabel), GiftContainer, EditButton, SaveButton)), List()));
        RefreshIconStatus();
        LayoutScrollItems();
    }

    public bool InEditMode { get; private set; }

    /// <summary>Fetches everybody anew.</summary>
    public void Refresh()
    {
        ShowSpinner();
        Service.GetNPCs(OnNPCLoaded, ShowErrorMessage);
    }

    public void OnEditClicked()
    {
        InEditMode = !InEditMode;
        if (InEditMode) Sounds.Play(static it => it.SFX_Friend_List_EditOn);
        else Sounds.Play(static it => it.SFX_Friend_List_EditOff);
        // Entering edit mode only lays out the rows at hand, now with the hidden friends as
        // ShouldAppear allows; leaving it fetches everybody anew.
        if (InEditMode) LayoutScrollItems();
        else Refresh();
        RefreshIconStatus();
    }

    public void TurnEditModeOff()
    {
        // OnEditClicked is a toggle, so without this test the call would switch edit mode on.
        if (InEditMode) OnEditClicked();
    }

    public void OnSaveClicked()
    {
        // The button is visible only in edit mode, so the toggle ends it. Hiding has been sent to
        // the service at each press, by OnShowHideClicked.
        OnEditClicked();
        Sounds.Play(static it => it.SFX_Friend_ListEditSave);
        Refresh();
    }

    /// <summary>Shows those who belong to the list as it is used now.</summary>
    public void LayoutScrollItems()
    {
        // Zip stops at the shorter list: after ClearFriends there are no rows, and the loop does
        // nothing although _friends may still be full.
        foreach (var (row, user) in _friendScrollItems.Zip(_friends))
        {
            row.SceneObject.Active = user.ShouldAppear(InEditMode);
            if (row.SceneObject.Active) row.SetShowHideUIActive(InEditMode);
        }
        // NPCs and hidden friends count, blocked ones and the player himself don't. With 2 NPCs
        // and 5 friends, one of them blocked, it says 6.
        FriendCountLabel.Text = Terms.Say("Script/Friend_Count", _friends.Count(static user => user is QVUserModel.Friend { IsBlocked: false }));
    }

    public void OnNPCLoaded(List<QVUserModel.Friend>? npcs)
    {
        _npcs = [.. npcs ?? []];
        Service.GetFriendLists(OnFriendsLoaded, ShowErrorMessage);
    }

    public void OnFriendsLoaded(List<QVUserModel.Friend>? friends)
    {
        if (!this) return;
        Show();
        // Cleared only when the new list is there, and right before the rows are added, so
        // overlapping refreshes don't double them.
        ClearFriends();
        // The sort is stable, so at equal power an NPC stands before a friend: NPC 500, friend
        // 500, friend 300.
        _friends = [.. _npcs.Concat(friends ?? []).OrderByDescending(static user => user.DragonPower)];
        // Put in after sorting, so the player is on top whatever his power.
        if (Service.GetMyUserModel() is { } me) _friends.Insert(0, me);
        foreach (var user in _friends)
        {
            var row = AddRow(new Component_Plume_FriendScrollItem());
            row.Init(user, OnGiftClicked, OnVisitClicked, OnShowHideClicked, OnReportFriendClicked);
            // Hidden users get a row as well, or the pairing by position would slip.
            _friendScrollItems.Add(row);
        }
        LayoutScrollItems();
    }

    protected override void OnEnabled() => StartRoutine(CountDown());

    void ShowSpinner() => Show(spinner: true);

    void ShowErrorMessage()
    {
        ClearFriends();
        Show(error: true);
    }

    void RefreshIconStatus() =>
        (GiftContainer.SceneObject.Active, EditButton.SceneObject.Active, SaveButton.SceneObject.Active) = (!InEditMode, !InEditMode, InEditMode);

    void ClearFriends()
    {
        ClearRows();
        _friendScrollItems.Clear();
    }

    IEnumerator<Wait?> CountDown()
    {
        while (true)
        {
            RefreshGiftsLeftLabel();
            yield return Wait.Seconds(1);
        }
    }

    void RefreshGiftsLeftLabel()
    {
        GiftsLeftLabel.Text = $"{Service.GetNumberOfGiftsLeftToSend()}";
        // Outside a cooldown the label is emptied, not hidden.
        GiftsCooldownLabel.Text = Service.IsGiftingInCooldown() ? Service.GetFormattedGiftCooldown() : "";
        UpdateGiftButtonStates();
    }

    void UpdateGiftButtonStates()
    {
        foreach (var row in _friendScrollItems) row.UpdateGiftButtonState();
    }

    void OnGiftClicked(QVUserModel user, Component_Plume_FriendScrollItem row)
    {
        if (_isSendingGift) return;
        // The reason goes only to the log; the player sees the general error. The allowance is
        // tested first, so with 0 gifts left that is the reason named.
        string? reason = Service.GetNumberOfGiftsLeftToSend() < 1 ? "No gifts left to send!" : Service.HasUserBeenSentGift(user) ? "Already sent a gift to this user!" : null;
        if (reason is not null)
        {
            EngineLog.Error(reason);
            QVFriendUtils.ShowGenericError();
            return;
        }
        // Set before the call: if the answer came at once, setting it afterwards would leave it
        // true and block all later gifts. Both callbacks clear it.
        _isSendingGift = true;
        Service.SendGiftToUser(user, new(user.Id, QVGiftManager.GetRandomGift().rewardId), () =>
        {
            // This first, because it brings up the tick which ShowGiftSentFX animates. The row
            // itself may be gone by now, if the list was fetched again meanwhile.
            RefreshGiftsLeftLabel();
            if (row) row.ShowGiftSentFX();
            _isSendingGift = false;
        }, OnGiftRefused);
        Sounds.Play(static it => it.SFX_Friend_SendGift);
    }

    void OnGiftRefused(int code)
    {
        _isSendingGift = false;
        // A full inbox on the other side has a message of its own; other codes are logged and
        // shown as the general error.
        if ((GiftErrorCode)code == GiftErrorCode.RecipientInboxFull)
        {
            UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Message("Dialogs/Friend_Cant_Send_Gift_Title", "Dialogs/Friend_Cant_Send_Gift_Desc").SetObscureScreen(true));
            return;
        }
        EngineLog.Error($"Failed to send gift, result={(GiftErrorCode)code}");
        QVFriendUtils.ShowGenericError();
    }

    static void OnShowHideClicked(QVUserModel.Friend friend, bool isHidden)
    {
        // The model changes before the service has answered, because the row reads it for its
        // button as soon as this returns.
        friend.IsHidden = isHidden;
        Service.SetUserShowHideStatus(friend, isHidden, static () => { }, QVFriendUtils.ShowGenericError);
    }
}
