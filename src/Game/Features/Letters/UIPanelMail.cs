/*
 * Builds the mail window and keeps its list and the open letter in step with Globals.mailDataList.
 * InitTabData makes the tabs anew, OnMailTabSelected opens a letter, and SetMailReadState writes
 * the read mark and then sets gifts and buttons by it. Taking, deleting and refreshing lead back
 * into these three, which share _selected and mailTabList. The list and the note for an empty post
 * lie in the same column, and one of them is switched off.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Letters at the left, the open one at the right, with what lies in it.</summary>
[Panel(Path)]
public sealed partial class UIPanelMail : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_Mail";

    const float Height = 620, ListWidth = 480, RoomForText = 230, RoomForList = 452;
    const string Owl = "1f989";

    readonly Column _tabs = Column(Near);
    readonly List<UIMailTab> mailTabList = [];
    readonly UIButton _readAll;
    readonly Row MailBg;
    readonly Column noMailPanel;
    readonly Column mailPanel;
    readonly Column selectMailTip;
    readonly UIIcon _sender = Icon(Owl, 78, 2);
    readonly UILabel _title = Label("", Lead, Violet.Lip, left: true);
    readonly UILabel mailContentTxt = Text(size: 32, left: true);
    readonly UIScroll ScrollView;
    readonly Row rewardGrid = Row(Gap);
    readonly UIButton receiveBtn, deleteBtn, denyBtn, LinkBtn;

    /// <summary>
    /// All four buttons under the letter are made here and stay in the row; SetMailReadState
    /// switches them on and off for the open letter.
    /// </summary>
    public UIPanelMail()
    {
        ScrollView = Wide(Scroll(mailContentTxt, RoomForText));
        mailPanel = Fill(Column(Gap,
            Wide(Row(Gap, Fill(_title), new Surface(PaintStamp, new(9, 15, 9, 15), _sender) { Width = 96 })), ScrollView, Fill(Space(0)), rewardGrid,
            Row(Gap,
                LinkBtn = Button(Blue, "UI/Mail/Open", Event_OnLinkBtnClick, 290), denyBtn = Button(Grey, "UI/Mail/Wait", Event_OnDenyBtnClick, 260),
                deleteBtn = Button(Paper, "UI/Mail/Delete", OnDelete, 290), receiveBtn = Button(Yellow, "UI/Claim", OnReceive, 320))));
        selectMailTip = Fill(Column(Gap, Fill(Space(0)), Icon(Owl, 170, 6), Text("UI/Mail/Pick", Lead, Soft), Fill(Space(0))));
        var letter = new Surface(PaintLetter, new(48, 40, 48, 36), Column(0, mailPanel, selectMailTip)) { Height = Height };
        var list = new Surface(static (canvas, place) => canvas.Hollow(place, 32), new(18, 18, 18, 14), Scroll(_tabs, RoomForList));
        MailBg = Wide(Row(Far, Sized(Column(Near, Fill(list), _readAll = Button(Yellow, "UI/Mail/TakeAll", OnReadAll, ListWidth)), ListWidth, Height), Fill(letter)));
        noMailPanel = Wide(Column(Far, Space(90), Icon(Owl, 190, 6), Text("UI/Mail/Empty", Lead, Soft), Button(Blue, "UI/Mail/Refresh", Event_OnRefreshBtnClick, 360), Space(90)));
        Window("UI/Mail/Title", 1400, close: OnClose, content: Column(0, MailBg, noMailPanel));
        ShipSetting = new() { homeShipPos = ShipPlace(.925f, .82f) };
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh() => InitTabData();

    /// <summary>
    /// Reading and taking change hasRead while the panel is open, so the unread letters are counted
    /// again as it goes.
    /// </summary>
    public override void OnHideBegin() =>
        CommonUISystem.Instance.mainPanel.UpdateMailPipState(Globals.mailDataList.Count(static it => !it.hasRead));

    /// <summary>Shows the list, and no letter yet where there is a choice between new ones.</summary>
    void InitTabData()
    {
        // Cleared before anything else, because the old tabs go away and no letter counts as open
        // until OnMailTabSelected sets one.
        _selected = null;
        _tabs.Clear();
        mailTabList.Clear();
        foreach (var letter in Globals.mailDataList)
        {
            // Control letters get no tab, so a post that holds nothing else shows the note for an
            // empty one.
            if (letter.IsControl) continue;
            var tab = new UIMailTab(letter, () => OnMailTabSelected(letter));
            mailTabList.Add(tab);
            _tabs.Add(Wide(tab));
        }
        bool hasLetters = mailTabList.Count > 0;
        (MailBg.SceneObject.Active, noMailPanel.SceneObject.Active) = (hasLetters, !hasLetters);
        (selectMailTip.SceneObject.Active, mailPanel.SceneObject.Active) = (true, false);
        ShowReadAll();
        var unread = mailTabList.FindAll(static tab => !tab.mailData.hasRead);
        // With one unread letter among five, that one opens; with none unread, the first in the
        // list opens. From two unread on, nothing opens and the tip to pick one stays.
        if (hasLetters && unread.Count < 2) OnMailTabSelected((unread is [var only] ? only : mailTabList[0]).mailData);
    }

    void OnMailTabSelected(MailData letter)
    {
        // Has to be set before SetMailReadState is called below, which leaves gifts and buttons
        // alone for a letter that isn't the open one.
        _selected = letter;
        foreach (var tab in mailTabList) tab.IsOpen = tab.mailData == letter;
        (selectMailTip.SceneObject.Active, mailPanel.SceneObject.Active) = (false, true);
        (_title.Text, mailContentTxt.Text) = (letter.Title, letter.Content);
        _sender.Picture = letter.mailCategory == MailCategory.HyperLink ? Owl : CommonUISystem.FaceOf(letter.mailFrom) ?? Owl;
        ScrollView.Offset = 0;
        // A letter without goods is read by being opened. One with goods keeps the mark it has,
        // since there hasRead means that the goods were taken; the call then just brings gifts and
        // buttons up to date.
        SetMailReadState(letter, !letter.HasGoods || letter.hasRead);
    }

    /// <summary>Marks a letter, and shows what can be done with it if it is open.</summary>
    void SetMailReadState(MailData letter, bool isRead)
    {
        // For a letter with goods the mark is set directly, for others UpdateReadState does it.
        // This must come before the tabs and buttons below, which read hasRead.
        if (letter.HasGoods) letter.hasRead = isRead;
        else letter.UpdateReadState(isRead);
        foreach (var tab in mailTabList) tab.UpdateMailReadState();
        ShowReadAll();
        // Letters are also marked while another one is open, when all are read at once or an
        // answer comes late. Then the tabs change, but not what is shown at the right.
        if (letter != _selected) return;

        rewardGrid.Clear();
        foreach (var goods in letter.goodsList ?? []) rewardGrid.Add(new UIMailRewardItem(goods, letter.mailCategory, letter.hasRead));
        // A link letter with goods goes through three stages: until hasLink is set it offers Open
        // and Wait, then Open and Claim, and once the goods are taken Open and Delete. Delete
        // stays hidden as long as goods lie in a letter untaken.
        bool canTake = CanTake(letter), isLink = letter.mailCategory == MailCategory.HyperLink;
        LinkBtn.SceneObject.Active = isLink;
        receiveBtn.SceneObject.Active = canTake;
        deleteBtn.SceneObject.Active = (!letter.HasGoods || letter.hasRead) && (!isLink || letter.hasLink);
        denyBtn.SceneObject.Active = letter is { HasGoods: true, hasRead: false } && !canTake;
    }

    /// <summary>
    /// Needs at least two letters that can be taken now; a single one has its own claim button. It
    /// depends on hasRead and hasLink, so it is asked again after each marking.
    /// </summary>
    void ShowReadAll() => _readAll.SceneObject.Active = mailTabList.Count(static tab => CanTake(tab.mailData)) > 1;

    static void PaintLetter(SKCanvas canvas, SKRect place)
    {
        canvas.Shadow(place, 22, 6, 70);
        canvas.Box(place, 22, White, Tints.Rgb(0xFFFBF0));
    }

    static void PaintStamp(SKCanvas canvas, SKRect place)
    {
        canvas.Box(place, 10, Violet.Light, Violet.Full);
        canvas.Rim(place, 10, 8, White, PageLow);
    }

    void OnClose() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
