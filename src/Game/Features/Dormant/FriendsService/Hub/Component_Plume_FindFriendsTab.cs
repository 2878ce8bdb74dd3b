/*
 * Fills one page of the hub with suggested players and with the result of a search by tag. Refresh
 * and OnSearchClicked ask the service and hand it callbacks; SetUp and ShowFound build the rows
 * from the answers, and Turn then decides what is visible. Suggestions live in _potentialFriends
 * and _friendScrollItems, a search result in _found, so a search hides the suggestions without
 * losing them. Two routines, started in OnEnabled, look after the age of what is on view.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using Item = Corvalis.Brambleton.Component_Plume_FriendScrollItem;

namespace Corvalis.Brambleton;

/// <summary>Players whom the player might like to meet, and a field for the tag of somebody whom he knows.</summary>
public sealed class Component_Plume_FindFriendsTab : FriendHubPage
{
    const int Suggestions = 5;
    const float SecondsBetweenChecks = 60;
    const string Source = KHSocialGBSModuleConsts.FriendSources.IN_GAME;

    /// <summary>What is to be seen below the search.</summary>
    public enum ScrollViewState
    {
        None, Normal, Spinner, FriendNotFound, InvitedFriend, ComeBackSoon, Error,
    }

    readonly UITextField FriendTagInput = Field("UI/Friend/Search", 520);
    readonly UILabel MyTagLabel = Label("", Body, Soft), RefreshLabel = Label("", Small, Soft);
    readonly Widget FriendNotFoundLabel = Text("UI/Friend/Message/4", Lead, Soft), ComebackSoonContainer = Text("UI/Friend/Message/2", Lead, Soft);
    readonly Column _found = Column(0);
    readonly List<Item> _friendScrollItems = [];

    /// <summary>
    /// Users without a camp name are kept here too but get no row, so this list can be longer than
    /// _friendScrollItems and mustn't be paired with it by index.
    /// </summary>
    List<QVUserModel> _potentialFriends = [];

    public Component_Plume_FindFriendsTab()
    {
        (FriendTagInput.Limit, FriendTagInput.Changed, FriendTagInput.Entered) = (16, OnSearchFieldChanged, OnSearchClicked);
        Whole = Wide(Column(Gap,
            Wide(Row(Gap, FriendTagInput, Button(Blue, "UI/Friend/Look", OnSearchClicked, 180, height: 76), Round(Red, Sign.Cross, OnClearClicked, 64), Column(4, MyTagLabel, RefreshLabel))),
            List(FriendNotFoundLabel, ComebackSoonContainer, Wide(_found))));
        Turn(ScrollViewState.None);
    }

    public ScrollViewState State { get; private set; }

    public void Refresh()
    {
        // The old rows go before the spinner comes. WatchForEnd acts only while there are rows, so
        // it leaves the spinner of a refresh alone.
        ClearSuggestions();
        Turn(ScrollViewState.Spinner);
        MyTagLabel.Text = $"#{Service.GetMyUserModel()?.Tag}";
        Service.GetFindFriendsList(Suggestions, SetUp, () => Turn(ScrollViewState.Error));
    }

    /// <summary>Tags are written as one likes.</summary>
    public void OnSearchClicked()
    {
        // Spaces, line breaks and small letters don't matter: " ab 12c " is looked up as "AB12C".
        string tag = FriendTagInput.Text.Trim().Replace(" ", "").ReplaceLineEndings("").ToUpperInvariant();
        if (tag == "") return;
        Turn(ScrollViewState.Spinner);
        // A failed call and an answer without a user end in the same state, the second by way of
        // ShowFound.
        Service.GetUserByTag(tag, ShowFound, () => Turn(ScrollViewState.FriendNotFound));
    }

    public void OnClearClicked()
    {
        // Goes back to the suggestions already held, without asking the service again.
        TurnToList();
        FriendTagInput.Text = "";
        Sounds.Play(static it => it.SFX_Friend_Search_X);
    }

    protected override void OnEnabled()
    {
        Refresh();
        StartRoutine(Watch());
        StartRoutine(WatchForEnd());
    }

    protected override void OnNoConnection() => Turn(ScrollViewState.Error);

    static void OnSearchFieldChanged(string text) => Sounds.Play(static it => it.SFX_Friend_TextEntryCharacter);

    IEnumerator<Wait?> Watch()
    {
        while (true)
        {
            // Refresh sets the label itself once the list has come, so only the other case has to
            // renew the cooldown here.
            if (Service.IsSuggestionsCacheExpired()) Refresh();
            else UpdateRefreshLabel();
            yield return Wait.Seconds(1);
        }
    }

    /// <summary>What was found doesn't stay for ever, either.</summary>
    IEnumerator<Wait?> WatchForEnd()
    {
        while (true)
        {
            // Suggestions exist, but something else is on view, such as a search result. The check
            // knows nothing of when that came up: a result found 50 seconds after one check is put
            // away 10 seconds later by the next.
            if (_friendScrollItems.Count > 0 && State != ScrollViewState.Normal) Turn(ScrollViewState.ComeBackSoon);
            yield return Wait.Seconds(SecondsBetweenChecks);
        }
    }

    void UpdateRefreshLabel() => RefreshLabel.Text = Terms.Say("Script/Friend_List_Refresh", Service.GetFormattedFindFriendsCooldown());

    void Turn(ScrollViewState state)
    {
        // Answers of the service end here, too, and may come when the page is gone, so that is
        // tested before any widget is touched.
        if (!this) return;
        State = state;
        Show(spinner: state == ScrollViewState.Spinner, error: state == ScrollViewState.Error);
        // The rows are only hidden, which lets TurnToList bring them back later.
        foreach (var row in _friendScrollItems) row.SceneObject.Active = state == ScrollViewState.Normal;
        _found.SceneObject.Active = state == ScrollViewState.InvitedFriend;
        RefreshLabel.SceneObject.Active = state is ScrollViewState.Normal or ScrollViewState.ComeBackSoon;
        FriendNotFoundLabel.SceneObject.Active = state == ScrollViewState.FriendNotFound;
        ComebackSoonContainer.SceneObject.Active = state == ScrollViewState.ComeBackSoon;
        ScrollView.Offset = 0;
    }

    /// <summary>
    /// With 5 named suggestions, the fifth invitation leaves a count of 0, and the page turns to
    /// ComeBackSoon.
    /// </summary>
    void TurnToList() => Turn(_potentialFriends.Count > 0 ? ScrollViewState.Normal : ScrollViewState.ComeBackSoon);

    void ClearSuggestions()
    {
        ClearRows();
        _friendScrollItems.Clear();
    }

    /// <summary>A garden without a name isn't shown around.</summary>
    void SetUp(List<QVUserModel>? users)
    {
        if (!this) return;
        // A list of its own, since Add removes users from it; null counts as nobody.
        _potentialFriends = [.. users ?? []];
        // Refresh has cleared already, but two requests may overlap, and the second answer would
        // otherwise add its rows to those of the first.
        ClearSuggestions();
        foreach (var user in _potentialFriends.Where(static user => user.CampName != ""))
        {
            var row = AddRow(new Item());
            row.Init(user, Service.HasInviteBeenSent(user), OnVisitClicked, it => Add(it, row), OnReportFriendClicked);
            _friendScrollItems.Add(row);
        }
        TurnToList();
        UpdateRefreshLabel();
    }

    void ShowFound(QVUserModel? user)
    {
        if (!this) return;
        if (user is null)
        {
            Turn(ScrollViewState.FriendNotFound);
            return;
        }
        var InvitedFriendScrollItem = new Item();
        _found.Clear();
        _found.Add(Wide(InvitedFriendScrollItem));
        // Whoever searches for his own tag gets a row without the buttons for visiting and
        // inviting.
        if (user.Tag == Service.GetMyUserModel()?.Tag) InvitedFriendScrollItem.Init(user);
        else InvitedFriendScrollItem.Init(user, Service.HasInviteBeenSent(user), OnVisitClicked, InvitedFriend, OnReportFriendClicked);
        Turn(ScrollViewState.InvitedFriend);
        Sounds.Play(static it => it.SFX_Friend_SearchTriggered);
    }

    /// <summary>
    /// What is passed as done runs only when the service reports the invitation as sent; the other
    /// callback just shows the error, and the suggestion stays in the list.
    /// </summary>
    static void Invite(QVUserModel user, Action? done) => Service.InviteFriend(user, Source, _ =>
    {
        Sounds.Play(static it => it.SFX_Friend_AddFriend);
        done?.Invoke();
    }, QVFriendUtils.ShowGenericError);

    static void InvitedFriend(QVUserModel user) => Invite(user, null);

    void Add(QVUserModel user, Item row) => Invite(user, () =>
    {
        // A refresh may have removed the row while the invitation was on its way.
        if (!row) return;
        // Taken out of the list before it slides, so that the Turn which follows no longer
        // switches this row on or off.
        _friendScrollItems.Remove(row);
        SlideOut(row, static () => { });
        _potentialFriends.RemoveAll(it => it.Id == user.Id);
        TurnToList();
    });
}
