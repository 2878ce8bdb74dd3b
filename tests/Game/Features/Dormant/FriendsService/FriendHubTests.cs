/*
 * Opens the friend hub over a scripted friend service and taps through its tabs: friends, inbox
 * and search. The constructor puts the service, the network answer and the mock back end in place
 * before the panel opens, since the panel draws its rows from them. The nested Friends class
 * answers at once and writes down the gifts sent and the requests answered, and the tests compare
 * these lists with what the rows show.
 */
using Corvalis.Module.Core;

namespace Corvalis.Brambleton.Tests;

public sealed class FriendHubTests : IDisposable
{
    /// <summary>
    /// Bo is the stronger of the two and hidden, so order and visibility can be told apart in one
    /// list.
    /// </summary>
    static readonly QVUserModel.Friend Ada = new() { Id = "ada", Name = "Ada", DragonPower = 900, Tag = "ABC" }, Bo = new() { Id = "bo", Name = "Bo", DragonPower = 1200, IsHidden = true };

    readonly TemporaryFolder _folder = new();
    readonly Friends _friends = new();
    readonly GameRun _game;
    readonly Component_Plume_FriendHub _hub;

    public FriendHubTests()
    {
        // The service is booted while the world is set up, so it is in place before Enter.
        _game = new(_folder.Path, world: () => ServiceLocator.Instance.BootService(typeof(ISocialModuleFriendService), _friends));
        _game.Enter();
        VantorSdk.Services = new ScriptedSdk { Answers = { ["isNetworkConnected"] = true } };
        VantorSdk.Init();
        ContextBuilder.Create().BeginContext("ctx/gamebackend").PutData("gameBackendAdapter", "Mock", updateIfExists: true);
        _hub = (Component_Plume_FriendHub)UIManager.Instance.OpenUIPanel(ModalDialogDefinition.Create(Component_Plume_FriendHub.Path))!;
        _game.Step(60);
    }

    public void Dispose()
    {
        // The game goes first, as its saves lie in the folder that is deleted next.
        _game.Dispose();
        _folder.Dispose();
    }

    [Fact]
    public void TheStrongestStandFirstAndHiddenOnesAreOnlyCounted()
    {
        // Inactive rows are asked for too: Bo's row exists but is switched off, and without the
        // flag he would be missing here.
        var rows = _hub.FriendsTab.SceneObject.GetAll<Component_Plume_FriendScrollItem>(inactive: true).ToList();
        // Me leads although no DragonPower is set for him here; behind him come Bo with 1200 and
        // Ada with 900.
        Assert.Equal(["Me", "Bo", "Ada"], rows.Select(static row => row.User!.Name));
        Assert.Equal([true, false, true], rows.Select(static row => row.SceneObject.Active));

        rows[2].OnSendGiftClicked();
        rows[2].OnSendGiftClicked();
        // The service says of everybody that no gift has been sent yet, so the second tap has to
        // be stopped before it gets there.
        Assert.Equal(["ada"], _friends.Gifts);
    }

    /// <summary>The very first gift is somebody who stays. Two taps take it once.</summary>
    [Fact]
    public void WhatWasSentComesDownOnce()
    {
        _hub.OnInboxTabClicked();
        _game.Step(5);
        var rows = _hub.InboxTab.SceneObject.GetAll<Component_Plume_FriendScrollItem>().ToList();
        // Two gifts and Bo's friend request, in the order in which the service hands them over.
        Assert.Equal([true, true, false], rows.Select(static row => row.IsGift));
        DrawnObject? parcel = null;
        _hub.InboxTab._onGiftCollectedCallback = it => parcel = it;
        for (int i = 0; i < 2; i++) rows[0].OnCollectGiftClicked();
        // The request names Vuzozuzazed_1, but the first gift ever collected is swapped for
        // FriendCreature. The second tap may not add another to the bundle.
        Assert.Equal([QVFriendUtils.FriendCreature], Loot());
        _hub.InboxTab.OnCollectAllClicked();
        // Collecting all brings a parcel with the second gift alone, as the first is already
        // taken.
        Assert.Equal(["Vuzozuzazed_2"], Loot());
        _game.Step(60);
        Assert.Equal(["1", "2"], _friends.Answered);
        // Bo's request "3" stays in the inbox, unanswered: collecting all is for gifts.
        Assert.Single(_hub.InboxTab.SceneObject.GetAll<Component_Plume_FriendScrollItem>());

        // Reads the parcel that came last, and into an array at once, so a later parcel can't
        // change a result already taken. If none has come yet, it throws.
        IEnumerable<string> Loot() => Enumerable.Range(0, parcel!.CustomLootBundle.Count).Select(parcel.CustomLootBundle.GetPrefabAtIndex).ToArray();
    }

    [Fact]
    public void ATagIsFoundHoweverItIsWritten()
    {
        _hub.OnFindFriendsTabClicked();
        _game.Step(2);
        var field = _hub.FindFriendsTab.SceneObject.GetAll<UITextField>().Single();
        field.Text = "  ";
        _hub.FindFriendsTab.OnSearchClicked();
        // A blank field is no search, so the tab stays as it was.
        Assert.Equal(Component_Plume_FindFriendsTab.ScrollViewState.Normal, _hub.FindFriendsTab.State);
        field.Text = " ab c";
        _hub.FindFriendsTab.OnSearchClicked();
        // The service knows exactly "ABC". That " ab c" finds somebody shows that the tab drops
        // spaces, inner ones too, and raises the letters before it asks.
        Assert.Equal(Component_Plume_FindFriendsTab.ScrollViewState.InvitedFriend, _hub.FindFriendsTab.State);
        field.Text = "xyz";
        _hub.FindFriendsTab.OnSearchClicked();
        Assert.Equal(Component_Plume_FindFriendsTab.ScrollViewState.FriendNotFound, _hub.FindFriendsTab.State);
    }

    /// <summary>Two friends, two gifts, and somebody who would like to be one.</summary>
    sealed class Friends : ISocialModuleFriendService, IService
    {
        readonly QVUserModel.Player _me = new() { Id = "me", Name = "Me", ProfilePicUrl = "Profile_picture_4" };

        public List<string> Gifts { get; } = [];
        public List<string> Answered { get; } = [];

        public bool IsAuthenticated() => true;

        public bool IsSocialModuleEnabled() => true;

        public QVUserModel.Player GetMyUserModel() => _me;

        public bool HasCampProfileBeenSet() => true;

        public void SetProfileInfo(string campName, string profilePicUrl, int sex, Action? success = null, Action? error = null) { }

        public void GetNPCs(Action<List<QVUserModel.Friend>?> success, Action? error) => success([]);

        public void GetFriendLists(Action<List<QVUserModel.Friend>?> success, Action? error) => success([Ada, Bo]);

        public void GetFindFriendsList(int count, Action<List<QVUserModel>?> success, Action? error) => success([Ada]);

        public void GetUserByTag(string tag, Action<QVUserModel?> success, Action? error) => success(tag == "ABC" ? new QVUserModel { Tag = tag } : null);

        public void GetRequestsList(Action<List<QVBaseRequestModel>?> success, Action? error) => success(
            [new QVGiftRequestModel(Ada, _me, "1", "Vuzozuzazed_1"), new QVGiftRequestModel(Ada, _me, "2", "Vuzozuzazed_2"), new QVFriendRequestModel(Bo, _me, "3", "INGAME", 0)]);

        /// <summary>
        /// Notes the receiver and calls neither callback, so the hub can't count on an answer when
        /// it guards against a second tap.
        /// </summary>
        public void SendGiftToUser(QVUserModel? user, QVGiftModel gift, Action? success, Action<int>? error) => Gifts.Add(user!.Id);

        /// <summary>
        /// Goes through the bulk call, so that Answered holds the keys of both ways in the order
        /// they came.
        /// </summary>
        public void RespondGiftRequest(string giftKey, int responseType, Action<List<string>>? success, Action? error) => RespondGiftRequestBulk([giftKey], responseType, success, error);

        public void RespondGiftRequestBulk(List<string> giftKeys, int responseType, Action<List<string>>? success, Action? error)
        {
            Answered.AddRange(giftKeys);
            success?.Invoke(giftKeys);
        }

        public bool HasUserBeenSentGift(QVUserModel? user) => false;

        public bool IsGiftingInCooldown() => false;

        public string GetFormattedGiftCooldown() => "";

        public int GetNumberOfGiftsLeftToSend() => 5;

        public string GetFormattedFindFriendsCooldown() => "";

        public bool IsSuggestionsCacheExpired() => false;

        public bool HasInviteBeenSent(QVUserModel? user) => false;

        public int GetSocialInvitesSent() => 0;

        public bool IsSocialInviteInCooldown() => false;

        public string GetFormattedInviteCooldown() => "";

        public bool CanClaimSocialDragon() => false;
    }
}
