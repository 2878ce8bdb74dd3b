/*
 * Checks the rules of a guild on bare GSGuild objects, then the founding and leaving of a league
 * through LeagueSystem. RequestJoin is the guarded way in, by strength, room and approval, while
 * AddGuildMember lets anybody in. The guild keeps its members' combined power as they come and go.
 */
namespace Corvalis.Brambleton.Tests;

public class GuildTests
{
    [Fact]
    public void WhoIsTooWeakOrTooLateStaysOutside()
    {
        var guild = new GSGuild("1", "Oaks", "", "en", "Alliance1") { m_joinMinDragonPower = 100 };
        guild.AddGuildMember(GSGuildMember.NewLeader("leader", "Ada", 5, 300));
        guild.RequestJoin(new("weak", "Bo", 0, 99, 0));
        // Bo falls short of 100 by one. The leader holds one of 50 places, so 49 of these get in
        // and the last stays out: 300 + 4900 = 5200.
        for (int i = 1; i <= 50; i++) guild.RequestJoin(new($"{i}", "Cy", 0, 100, 0));
        Assert.Equal((50, 300 + 49 * 100), (guild.memberDict.Count, guild.m_combineDragonPower));

        // Added directly, Di passes both the full house and the minimum. Once "1" has left, 50
        // remain with 300 + 4800 + 7 = 5107, and removing a stranger changes nothing.
        guild.AddGuildMember(GSGuildMember.NewLeader("friend", "Di", 0, 7));
        guild.RemoveGuildMember("1");
        guild.RemoveGuildMember("nobody");
        Assert.Equal((50, 300 + 48 * 100 + 7), (guild.memberDict.Count, guild.m_combineDragonPower));
    }

    [Fact]
    public void ARequestWaitsForAnAnswer()
    {
        var guild = new GSGuild("1", "Oaks", "", "en", "Alliance1") { m_requireToRequst = true };
        guild.RequestJoin(new("a", "Ada", 1, 100, 0));
        guild.RequestJoin(new("a", "Ada", 2, 100, 0));
        guild.RequestJoin(new("b", "Bo", 1, 100, 0));
        // The second request under the same id replaces the first, so Ada has 2 stars, and nobody
        // is a member yet.
        Assert.Equal((2, 2, 0), (guild.joinRequestDict.Count, guild.joinRequestDict["a"].m_starNumber, guild.memberDict.Count));
        guild.RemoveRequest("a");
        Assert.Equal(["b"], guild.joinRequestDict.Keys);
    }

    [Fact]
    public void WhoFoundsALeagueLeadsIt()
    {
        using var folder = new TemporaryFolder();
        using var game = new HeadlessGame("..", savesFolder: folder.Path, isHome: true);
        LeagueSystem.CreateLeague_ForTest("Elms", "", "en", "Alliance2", 0, openToView: false, requireToRequst: false);
        // A league made by CreateLeague_ForTest exists without the player in it. As it isn't open
        // to view, the list further down leaves it out.
        Assert.False(LeagueSystem.HasLeague);
        LeagueSystem.CreateLeague_BySelf("Oaks", "", "en", "Alliance1", 0, openToView: true, requireToRequst: false);
        var me = QVServices.GetFriendService()!.GetMyUserModel()!;
        Assert.Equal((LeagueSystem.CurrentLeague!.m_uniqueId, GSGuildRoleID.LEADER), (me.GuildId, me.GetGuildRole()));
        Assert.Equal(["Oaks"], GSGuildManager.Instance.GetOpenViewGuildList().Select(static guild => guild.m_titleName));
        LeagueSystem.ExitLeague();
        LeagueSystem.ExitLeague();
        // Leaving twice does no harm beyond one logged error, which is taken here.
        Assert.Equal((1, false), (game.TakeErrors(), LeagueSystem.HasLeague));
    }
}
