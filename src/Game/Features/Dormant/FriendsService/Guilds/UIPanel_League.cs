/*
 * Shows one of two views: search and founding under two tabs while the player has no league, or
 * his own league once he has one. SwitchPanelState makes that choice from LeagueSystem, on each
 * refresh and when a tab is tapped. Searching fills the rows from GSGuildManager, and founding
 * goes through LeagueSystem. Either way the panel then closes and hands the league to the info
 * panel.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Finds a league or founds one, and shows the player his own. It comes in from the right.</summary>
[Panel(Path)]
public sealed class UIPanel_League : UIPanelBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_League";

    const string Slide = "Slide";
    /// <summary>
    /// The distance serves both ways: the window starts this far to the right and leaves to the
    /// same spot, each in half a second.
    /// </summary>
    const float Away = 840, Seconds = .5f;
    const int SampleLeagues = 8, MostShown = 12;

    readonly UITabs _tabs;
    readonly Column _rows = Column(Near);
    readonly Widget SearchContainer, CreateContainer, CreateAndSearch, InLeague;
    readonly UITextField _wanted;
    readonly UIOption LeagueLanguage;
    readonly UIIcon _flag = Icon(LeagueFlags.PictureOf(LeagueFlags.First), 140);
    readonly UILabel _name = Label("", Lead), _describe = Text("", Body, Soft);
    readonly UIFact _online = new("1f465");

    public UIPanel_League()
    {
        SetCustomTweenTime(Seconds, Seconds);
        _wanted = Field("UI/Friend/Search", 700);
        _wanted.Entered = AddLeagueSearchItems;
        // Kept in a field because CreateLeague later reads the word that is chosen in it.
        LeagueLanguage = new("1f310", [.. LanguageManager.Offered.Select(static language => language.Name)], static value => DEBUG.Log($"Language Selection: {value}"));
        string on = Terms.Find("ScreenUI/Setting/ON"), off = Terms.Find("ScreenUI/Setting/OFF");
        SearchContainer = Wide(Column(Gap, _wanted, Wide(Scroll(_rows, 560))));
        CreateContainer = Wide(Column(Gap, Icon(LeagueFlags.PictureOf(LeagueFlags.First), 140), LeagueLanguage,
            new UIOption("1f4e8", [off, on], static value => DEBUG.Log($"Type Selection: {value}")),
            new UIOption("1f525", ["0", "500", "1800"], static value => DEBUG.Log($"Condition Selection: {value}")),
            new UIOption("1f50d", [on, off], static value => DEBUG.Log($"Visible Selection: {value}")),
            Button(Green, "Script/Button_Okay", CreateLeague, 320)));
        // The order of the tabs matters: index 0 is search and 1 is founding, here and in
        // SwitchPanelState.
        _tabs = Tabs(tab => SwitchPanelState(tab == 0), new UITab("1f50d", ""), new UITab("1f6e1-fe0f", ""));
        CreateAndSearch = Wide(Column(Gap, _tabs, SearchContainer, CreateContainer));
        InLeague = Wide(Column(Gap, _flag, _name, _online, _describe, Button(Blue, "Script/Button_Okay", ShowOwnLeague, 320)));
        Window("UI/League/Title", 900, close: HideUIPanel, content: Column(0, CreateAndSearch, InLeague));
    }

    public override void OnRefresh() => SwitchPanelState(isSearch: true);

    public override void ShowPopupTween()
    {
        PutAtRest();
        // Moved aside before the tween starts, so that the slide begins at 840 and ends at the
        // resting place.
        mainContainer.LocalPosition = new(Away, 0, 0);
        Tween.Move(mainContainer, Slide, Seconds, default);
    }

    /// <summary>
    /// HideCB waits for the end of the tween; deactivating the panel sooner would cut the slide
    /// short.
    /// </summary>
    public override void HidePopupTween() => Tween.Move(mainContainer, Slide, Seconds, new(Away, 0, 0)).Done = HideCB;

    /// <summary>
    /// With a league, only its details are filled in and the method returns early, so the tabs stay
    /// as they are and no search is run.
    /// </summary>
    public void SwitchPanelState(bool isSearch)
    {
        (InLeague.SceneObject.Active, CreateAndSearch.SceneObject.Active) = (LeagueSystem.HasLeague, !LeagueSystem.HasLeague);
        if (LeagueSystem.CurrentLeague is { } league)
        {
            (_flag.Picture, _name.Text, _describe.Text) = (LeagueFlags.PictureOf(league.m_userFlag), league.m_titleName, league.m_adDesc);
            // A league just founded reads "1/50", as its leader is already a member.
            _online.Text = $"{league.memberDict.Count}/{GSGuild.MaxMemberNumber}";
            return;
        }
        _tabs.Open = isSearch ? 0 : 1;
        if (isSearch) AddLeagueSearchItems();
        (SearchContainer.SceneObject.Active, CreateContainer.SceneObject.Active) = (isSearch, !isSearch);
    }

    /// <summary>Each look finds some more: nobody else founds any.</summary>
    public void AddLeagueSearchItems()
    {
        // Without this, the rows of the last search would stay above the new ones.
        CleanLeagueItems();
        // The samples stay in the manager: where the player's user model is known, three searches
        // leave 24 of them, "wonder0" to "wonder7" three times over.
        for (int i = 0; i < SampleLeagues; i++) LeagueSystem.CreateLeague_ForTest($"wonder{i}", "afeaf", "agaga", LeagueFlags.Any, 0, openToView: true, requireToRequst: false);
        // Case and outer blanks don't count, so " KING " finds "King". With nothing typed every
        // open league matches, and the cut at twelve keeps the list short.
        foreach (var league in GSGuildManager.Instance.GetOpenViewGuildList().Where(it => it.m_titleName.Contains(_wanted.Text.Trim(), StringComparison.OrdinalIgnoreCase)).Take(MostShown))
        {
            var row = new UI_LeagueSearchItem();
            // Each pass of the loop has its own league variable, so each row opens the one it was
            // made for.
            row.SetItemInfo(league.m_userFlag, league.m_titleName, 5, 7, () => Show(league));
            _rows.Add(Wide(row));
        }
    }

    public void CleanLeagueItems() => _rows.Clear();

    /// <summary>
    /// A null league still closes this panel, but ShowLeagueInfoPanel then opens nothing.
    /// </summary>
    static void Show(GSGuild? league)
    {
        LeagueSystem.HideLeaguePanel();
        LeagueSystem.ShowLeagueInfoPanel(league);
    }

    static void ShowOwnLeague() => Show(LeagueSystem.CurrentLeague);

    void HideCB() => DeactiveUI();

    void CreateLeague()
    {
        LeagueSystem.CreateLeague_BySelf("King", "to be number one", LeagueLanguage.Chosen, LeagueFlags.First, 0, openToView: true, requireToRequst: false);
        // Has to come after the founding, which sets the CurrentLeague that is read here.
        ShowOwnLeague();
    }
}
