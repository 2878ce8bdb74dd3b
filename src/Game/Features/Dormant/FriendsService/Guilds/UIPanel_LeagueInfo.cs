/*
 * Shows one league: its flag, name, level and number of members above a list with a row for each
 * member. LeagueSystem opens the panel and then calls SetLeagueInfo, which fills the heading, goes
 * back to the first tab and builds the rows anew. The panel keeps no reference to the guild, so
 * later changes to it appear only after another call.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The pages of a league; only the first has something on it yet.</summary>
public enum ActiveToggleType
{
    MyLeague, LeagueShop, LeagueRank, LeagueInfo,
}

/// <summary>A league and its members.</summary>
[Panel(Path)]
public sealed class UIPanel_LeagueInfo : UIPanelBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_LeagueInfo";

    readonly UITabs _tabs;
    readonly UIIcon _flag = Icon(LeagueFlags.PictureOf(LeagueFlags.First), 110);
    readonly UILabel _name = Label("", Lead);
    readonly UIFact _level = new("1f3c5"), _count = new("1f465");
    readonly Column myLeague_GridRoot = Column(Near);
    readonly Widget MyLeagueContainer;
    readonly UIButton ExitBtn;

    public UIPanel_LeagueInfo()
    {
        // The tab's index is cast straight to ActiveToggleType, so the tabs must stand in the
        // order of the enum's values.
        _tabs = Tabs(tab => ActiveToggle((ActiveToggleType)tab), new UITab("1f465", ""), new UITab("1f6d2", ""), new UITab("1f3c6", ""), new UITab("1f4dc", ""));
        MyLeagueContainer = Wide(Column(Gap, Wide(Scroll(myLeague_GridRoot, 480)), ExitBtn = Round(Red, "<", ExitLeague)));
        Pages(_tabs, 1200, Sized(Column(Gap, Row(Far, _flag, _name, _level, _count), MyLeagueContainer), height: 760), HideUIPanel);
    }

    /// <summary>The rows of those who are in it.</summary>
    public List<UI_LeagueMemberItem> memberItemList { get; } = [];

    public void ActiveToggle(ActiveToggleType tab)
    {
        // Set here as well because SetLeagueInfo calls this without a tap.
        _tabs.Open = (int)tab;
        MyLeagueContainer.SceneObject.Active = tab == ActiveToggleType.MyLeague;
    }

    public void SetLeagueInfo(GSGuild guild)
    {
        (_flag.Picture, _name.Text, _level.Text) = (LeagueFlags.PictureOf(guild.m_userFlag), guild.m_titleName, $"{guild.m_level}");
        _count.Text = $"{guild.memberDict.Count}/{GSGuild.MaxMemberNumber}";
        // Compares references, so only the very object in CurrentLeague offers the way out.
        ExitBtn.SceneObject.Active = guild == LeagueSystem.CurrentLeague;
        ActiveToggle(ActiveToggleType.MyLeague);
        myLeague_GridRoot.Clear();
        // Emptied together with the grid, as both hold the same rows.
        memberItemList.Clear();
        foreach (var member in guild.memberDict.Values) CreateLeagueMemberItem(member);
    }

    void CreateLeagueMemberItem(GSGuildMember member)
    {
        var row = new UI_LeagueMemberItem();
        // The role is shown as its enum name in small letters: LEADER becomes "leader".
        row.SetMemberInfo(member.m_userId, "Profile", $"{member.m_guildRole}".ToLowerInvariant(), member.m_userName,
            $"{member.m_dragonPower}", $"{member.m_starNumber}", $"{member.m_campScore}", $"{member.m_online}");
        memberItemList.Add(row);
        myLeague_GridRoot.Add(Wide(row));
    }

    static void ExitLeague()
    {
        LeagueSystem.HideLeagueInfoPanel();
        // Comes before the league panel opens, which looks at HasLeague to choose between search
        // and the player's own league.
        LeagueSystem.ExitLeague();
        LeagueSystem.ShowLeaguePanel();
    }
}
