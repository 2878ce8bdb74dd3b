/*
 * Keeps guilds in one dictionary under their ids, reached through the shared Instance. The first
 * CreateGuild turns the player's own user model into a leader and hands over to the second, which
 * builds the guild and stores it. Joining and removing look the guild up by id and leave the rules
 * to GSGuild; an unknown id makes them do nothing.
 */
namespace Corvalis.Brambleton;

/// <summary>Knows all guilds. Nobody else does: they are told to no server, and kept in no file.</summary>
public sealed class GSGuildManager
{
    public UberDictionary<string, GSGuild> userGuildDict = new("guildMap", nameof(GSGuildManager));

    public static GSGuildManager Instance { get; private set; } = new();

    /// <summary>Founds one for the player, who leads it.</summary>
    /// <returns>Null if nobody knows who he is.</returns>
    public GSGuild? CreateGuild(
        string titleName, string adDesc, string language, string userFlag, int joinMinDragonPower, bool openToView, bool requireToRequst)
    {
        if (QVServices.GetFriendService()?.GetMyUserModel() is not { } me) return null;
        var leader = GSGuildMember.NewLeader(me.Id, me.Name, me.StarCount, me.DragonPower);
        // A fresh Guid makes a clash of ids practically impossible, so the null that the other
        // overload returns for a taken id isn't expected, and the next line relies on that.
        var guild = CreateGuild(leader, $"{Guid.NewGuid()}", titleName, adDesc, language, userFlag, joinMinDragonPower, openToView, requireToRequst);
        (me.GuildId, me.GuildRole) = (guild!.m_uniqueId, (int)GSGuildRoleID.LEADER);
        return guild;
    }

    /// <returns>Null if there is one with this id.</returns>
    public GSGuild? CreateGuild(
        GSGuildMember leader, string id, string titleName, string adDesc, string language, string userFlag, int joinMinDragonPower, bool openToView, bool requireToRequst)
    {
        if (userGuildDict.ContainsKey(id)) return null;
        var guild = new GSGuild(id, titleName, adDesc, language, userFlag)
        {
            m_joinMinDragonPower = joinMinDragonPower, m_openToView = openToView, m_requireToRequst = requireToRequst,
            m_leaderId = leader.m_userId, m_leaderName = leader.m_userName,
        };
        // Goes through AddGuildMember so that the leader's power is counted in
        // m_combineDragonPower too.
        guild.AddGuildMember(leader);
        userGuildDict.Add(id, guild);
        return guild;
    }

    public List<GSGuild> GetOpenViewGuildList() => [.. userGuildDict.Values.Where(static guild => guild.m_openToView)];

    public GSGuild? GetGuildByID(string id) => userGuildDict.TryGetValue(id, out var guild) ? guild : null;

    public void RequestJoin(string id, GSJoinRequest request) => GetGuildByID(id)?.RequestJoin(request);

    public void RemoveGuildMember(string id, string userId) => GetGuildByID(id)?.RemoveGuildMember(userId);
}
