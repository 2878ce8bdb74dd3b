/*
 * Lays out a popup of four tabs, of which the first three share one scrolling list and the quiz
 * has a page of its own. The constructor builds all widgets once; afterwards OnTabClicked only
 * switches them on and off and has ShowRows fill the list anew. OnRefresh sets the header and ends
 * by opening the friends' tab, so the rows come by the same path as after a click.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Friends, those who want to be, those who might, and the question of the week.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/PremiumShop/UIPanel_Friend")]
public sealed class UIPanel_Friend : PopupUIBase
{
    /// <summary>
    /// These numbers are also positions: toggleBtnList and the first three entries of _groups must
    /// keep this order.
    /// </summary>
    public const int Friends = 0, Requests = 1, Find = 2, Quiz = 3;

    const float Height = 700;

    readonly UITab[] toggleBtnList =
        [new("1f91d", "UI/Friend/Friends"), new("1f514", "UI/Friend/Requests"), new("1f50d", "UI/Friend/Find"), new("1f914", "UI/Friend/Quiz")];

    readonly UITabs _tabs;
    readonly UILabel friendTagText = Label("", Body, Soft);
    readonly UILabel friendCountText = Label("", Lead);
    readonly UIProgress progressText = new(Yellow, 300, 44) { Share = 1 };
    readonly UIPrize _progressGift = new(96);
    readonly Surface FriendProgressRewardObj;
    readonly UITextField searchInput = Field("UI/Friend/Search", 520);
    readonly Row searchObj;
    readonly Column scrollGrid = Column(Near);
    readonly UILabel titleObj = Label("UI/Friend/Asked", Lead, left: true);
    readonly Surface _people;
    readonly FriendQuizPage _quiz = new(Height);

    /// <summary>What can be done with everybody on a page at once.</summary>
    readonly Row[] _groups;

    public UIPanel_Friend()
    {
        var tag = Row(Near, friendTagText, Button(Paper, "UI/Friend/Copy", Nothing, 160, height: 60));
        FriendProgressRewardObj = Fill(Plate(Row(Gap, Icon("1f36f", 84, 4), progressText, _progressGift, Round(Blue, "?", Nothing, 56))));
        _groups =
        [
            Row(Gap, Button(Yellow, "UI/Friend/TakeAll", Nothing, 320), Button(Paper, "UI/Friend/GiveAll", Nothing, 320)),
            Row(Gap, Button(Paper, "UI/Friend/RefuseAll", Nothing, 320), Button(Green, "UI/Friend/AgreeAll", Nothing, 320)),
            Row(Gap, Button(Paper, "UI/Friend/Others", Nothing, 320), Button(Green, "UI/Friend/AskAll", Nothing, 320)),
        ];
        searchObj = Row(Gap, searchInput, Button(Blue, "UI/Friend/Look", Nothing, 200, height: 80));
        // Title and search field sit in the same row as the progress plate, and OnTabClicked shows
        // just one of the three, or none.
        searchObj.Share = titleObj.Share = 1;
        var top = Wide(Row(Far, FriendProgressRewardObj, titleObj, searchObj, Column(6, friendCountText, tag)));
        _people = Wide(Sized(Column(Gap, top, Fill(Scroll(scrollGrid, 460)), Row(0, _groups)), height: Height));
        // _tabs is set while the arguments are worked out, and OnTabClicked relies on it.
        Pages(_tabs = Tabs(OnTabClicked, toggleBtnList), 1400, Column(0, _people, Wide(_quiz)), OnClose);
    }

    public void OnTabClicked(int tab)
    {
        _tabs.Open = tab;
        (_people.SceneObject.Active, _quiz.SceneObject.Active) = (tab != Quiz, tab == Quiz);
        // There are three groups, so for Quiz, which is 3, no index matches and all of them are
        // hidden.
        for (int i = 0; i < _groups.Length; i++) _groups[i].SceneObject.Active = i == tab;
        FriendProgressRewardObj.SceneObject.Active = tab == Friends;
        titleObj.SceneObject.Active = tab == Requests;
        searchObj.SceneObject.Active = tab == Find;
        // The quiz refreshes itself; ShowRows must not be called for it, as its default case would
        // list friends.
        if (tab == Quiz) _quiz.RefreshFunQAPanel();
        else ShowRows(tab);
    }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        // Index 1 is the tab of Requests.
        toggleBtnList[1].Badge.Text = "2";
        (friendTagText.Text, friendCountText.Text) = ("#JAM42", "5/50");
        (progressText.Value, progressText.Text) = (.6f, "18/30");
        _progressGift.Show("Mystery_Egg_1", 0);
        // Comes last, since it also sets which parts of the header are visible.
        OnTabClicked(Friends);
    }

    void ShowRows(int tab)
    {
        FriendInfo[] rows = tab switch
        {
            Requests => [new FriendInfo().ShowRequest("1f994", "Marmaduke", 62), new FriendInfo().ShowRequest("1f434", "Drizelda", 43)],
            Find =>
            [
                new FriendInfo().ShowStranger("1f422", "Tilda", 58), new FriendInfo().ShowStranger("1f9a1", "Mr. Spade", 72),
                new FriendInfo().ShowStranger("1f98b", "Flo and Bo", 38), new FriendInfo().ShowStranger("1f9a6", "Otto", 120),
            ],
            _ =>
            [
                new FriendInfo().ShowFriend("1f996", "Hob", 48, 31, PrizeState.Ready),
                new FriendInfo().ShowFriend("1f430", "Pip", 34, 12, PrizeState.Coming, needsHelp: true),
                new FriendInfo().ShowFriend("1f989", "Olive", 96, 52, PrizeState.Taken),
                new FriendInfo().ShowFriend("1f40c", "Shelley", 14, 9, PrizeState.Coming),
            ],
        };
        // Without this, the rows of the tab before would stay above the new ones.
        scrollGrid.Clear();
        foreach (var row in rows) scrollGrid.Add(Wide(row));
    }

    void OnClose() => UIManager.Instance.CloseUIPanel(this);

    static void Nothing() { }
}
