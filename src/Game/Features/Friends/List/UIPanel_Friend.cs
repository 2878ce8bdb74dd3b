/*
 * Builds the friends window once, then fills it anew for whichever tab is open. OnTabClicked keeps
 * the tab in _tabs.Open, switches the parts that belong to it and calls CheckToRefreshPanel, which
 * picks the refresh method of that page. ShowRows and ShowNoMessagePanel fill the scrollGrid
 * inside _people, which is hidden while the quiz has its turn. The requests badge and the friend
 * count are renewed on the same path, whatever the tab.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.FirestoreSocialDataManager;

namespace Corvalis.Brambleton;

/// <summary>Friends, those who want to be, those who might, and the question of the week.</summary>
[Panel(Path)]
public sealed partial class UIPanel_Friend : PopupUIBase
{
    public const string Path = Doors.Friends;
    /// <summary>
    /// Places in toggleBtnList and, for the first three, in _groups as well, so a new order here
    /// needs the same order there.
    /// </summary>
    public const int Friends = 0, Requests = 1, Find = 2, Quiz = 3;

    /// <summary>
    /// Both _people and the quiz page get it, so they are equally tall when one takes the other's
    /// place.
    /// </summary>
    const float Height = 700;

    readonly UITab[] toggleBtnList =
        [new("1f91d", "UI/Friend/Friends"), new("1f514", "UI/Friend/Requests"), new("1f50d", "UI/Friend/Find"), new("1f914", "UI/Friend/Quiz")];

    readonly UITabs _tabs;
    readonly UILabel friendTagText = Label("", Body, Soft);
    readonly UILabel friendCountText = Label("", Lead);
    readonly UIProgress progressText = new(Yellow, 300, 44) { Share = 1 };
    readonly UIPrize btnGetprogressGift;
    readonly Surface FriendProgressRewardObj;

    /// <summary>How many gifts can be taken and given today.</summary>
    readonly UIFact leftRecieveGiftText = new(FriendInfo.HoneydewPicture), leftSenfGiftText = new(FriendInfo.HoneydewPicture);

    readonly UIButton _takeAll, _greetAll;
    readonly UITextField searchInput = Field("UI/Friend/Search", 520);
    readonly Row searchObj;
    readonly Column scrollGrid = Column(Near);
    readonly UILabel titleObj = Label("UI/Friend/Asked", Lead, left: true);
    readonly Surface _people;
    readonly FriendQuizPage _quiz = new(Height);

    /// <summary>What can be done with everybody on a page at once.</summary>
    readonly Row[] _groups;

    /// <summary>
    /// The rows that stand in scrollGrid now. Both are emptied and filled together, so they stay in
    /// step.
    /// </summary>
    readonly List<FriendInfo> friendItemList = [];

    /// <summary>Whom the button for all greets.</summary>
    List<string> sendInviteMsgAllIds = [];

    /// <summary>It asks once, each time it opens.</summary>
    bool hasRequestFriendList;

    public UIPanel_Friend()
    {
        btnGetprogressGift = new(96, Click_GetProgressGift);
        var tag = Row(Near, friendTagText, Button(Paper, "UI/Friend/Copy", Click_CopyFriendTag, 160, height: 60));
        FriendProgressRewardObj = Fill(Plate(Row(Gap, Icon("1f36f", 84, 4), progressText, btnGetprogressGift, Round(Blue, "?", Click_ProgressRule, 56))));
        // One row for each list tab, in the order of the constants. The quiz has none: with tab 3
        // the loop in OnTabClicked finds no match and hides all three.
        _groups =
        [
            Row(Gap, leftRecieveGiftText, _takeAll = Button(Yellow, "UI/Friend/TakeAll", Click_BatchRecieveGift, 320),
                Button(Paper, "UI/Friend/GiveAll", Click_BatchSendGift, 320), leftSenfGiftText),
            Row(Gap, Button(Paper, "UI/Friend/RefuseAll", Click_RefuseAllInviteMsg, 320), Button(Green, "UI/Friend/AgreeAll", Click_AgreeAllInviteMsg, 320)),
            Row(Gap, Button(Paper, "UI/Friend/Others", Click_RefreshRecommendFriends, 320), _greetAll = Button(Green, "UI/Friend/AskAll", Click_SendInviteMsgForAll, 320)),
        ];
        // OnTabClicked only switches the row around this button, so it stays hidden until it is
        // turned on itself.
        _greetAll.SceneObject.Active = false;
        searchInput.Entered = Click_SearchFriend;
        searchObj = Row(Gap, searchInput, Button(Blue, "UI/Friend/Look", Click_SearchFriend, 200, height: 80));
        searchObj.Share = titleObj.Share = 1;
        // Plate, title and search field can sit in one row because OnTabClicked shows one of them
        // at most: the plate for Friends, the title for Requests, the field for Find.
        var top = Wide(Row(Far, FriendProgressRewardObj, titleObj, searchObj, Column(6, friendCountText, tag)));
        _people = Wide(Sized(Column(Gap, top, Fill(Scroll(scrollGrid, 460)), Row(0, _groups)), height: Height));
        Pages(_tabs = Tabs(OnTabClicked, toggleBtnList), 1400, Over(Column(0, _people, Wide(_quiz)), .5f, .5f, waitMask), OnClose);
        ShipSetting = new() { homeShipPos = ShipPlace(.925f, .82f) };
    }

    public void OnTabClicked(int tab)
    {
        _tabs.Open = tab;
        (_people.SceneObject.Active, _quiz.SceneObject.Active) = (tab != Quiz, tab == Quiz);
        for (int i = 0; i < _groups.Length; i++) _groups[i].SceneObject.Active = i == tab;
        FriendProgressRewardObj.SceneObject.Active = tab == Friends;
        titleObj.SceneObject.Active = tab == Requests;
        searchObj.SceneObject.Active = tab == Find;
        CheckToRefreshPanel();
    }

    public override void OnRefresh()
    {
        toggleBtnList[Quiz].SceneObject.Active = QuizFeature.IsOpen;
        // Goes through the whole switch for the tab that is already open, since what depends on
        // the tab is shown and hidden only there.
        OnTabClicked(_tabs.Open);
        QVAnalyticsHelper.TrackItems("friends_system", "show_friend", 1);
    }

    /// <summary>Somebody may have become a friend, or have left, on the page that it comes back from. The question stays as far as it is answered.</summary>
    public override void OnShowBegin()
    {
        // The page isn't rebuilt under a request that is still awaited. The quiz is left out
        // because its branch would also report show_trivia once more.
        if (_waiting is null && _tabs.Open != Quiz) CheckToRefreshPanel();
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnHideBegin() => CommonUISystem.Instance.mainPanel.UpdateFrienState();

    /// <summary>Builds the open page.</summary>
    public void CheckToRefreshPanel()
    {
        ShowSelfFriendTag();
        switch (_tabs.Open)
        {
            case Friends:
                RefreshFriendsPanel();
                break;
            case Requests:
                RefreshRequestPanel();
                break;
            case Find:
                RefreshAddPanel();
                break;
            default:
                _quiz.RefreshFunQAPanel();
                QVAnalyticsHelper.TrackItems("trivia", "show_trivia", 1);
                break;
        }
    }

    void ShowSelfFriendTag()
    {
        (friendTagText.Text, friendCountText.Text) = ($"#{FriendTag}", $"{MyFriendDic.Count}/{MaxFriendCount}");
        // With three requests waiting, the badge reads "3" on the other tabs and is emptied once
        // Requests is open, where they can be seen. None waiting leaves it empty, not "0".
        toggleBtnList[Requests].Badge.Text = _tabs.Open != Requests && MsgInviteDic.Count > 0 ? $"{MsgInviteDic.Count}" : "";
    }

    void ShowRows(IEnumerable<FriendData> people, FriendItemType type)
    {
        scrollGrid.Clear();
        friendItemList.Clear();
        // The sequence is walked only after friendItemList has been emptied, so a lazy query over
        // that list would yield nothing here.
        foreach (var person in people)
        {
            var row = new FriendInfo(this, person, type);
            friendItemList.Add(row);
            scrollGrid.Add(Wide(row));
        }
    }

    void ShowNoMessagePanel(FriendMessage message)
    {
        scrollGrid.Clear();
        friendItemList.Clear();
        // The number of the enum value ends the key of the text, so a message with value 2 needs
        // the term "UI/Friend/Message/2". Renumbering the enum changes what is said.
        scrollGrid.Add(Column(Gap, Space(60), Icon("1f989", 150, 6), Text($"UI/Friend/Message/{(int)message}", Lead, Soft)));
    }

    public void ShowTips(FriendTip tip) => Toast.ShowTip(Terms.Find($"UI/Friend/Tip/{(int)tip}"));

    void Click_CopyFriendTag()
    {
        // The bare tag is copied; the # is only put before it on the label.
        VantorSdk.CopyText(FriendTag);
        ShowTips(FriendTip.Copied);
    }

    void OnClose() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
