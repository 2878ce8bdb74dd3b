/*
 * Holds what a guild remembers of a player, copied once from a GSJoinRequest or, for a founder,
 * from the values given to NewLeader.
 */
namespace Corvalis.Brambleton;

/// <summary>Somebody in a guild, as he was when he came.</summary>
public sealed class GSGuildMember
{
    public string m_userId = "", m_userName = "";
    public GSGuildRoleID m_guildRole = GSGuildRoleID.NEW_MEMBER;
    public TimeStamp m_joinTime = TimeStamp.Current;
    /// <summary>
    /// GSGuild adds m_dragonPower to its total on joining and subtracts the same field on removal,
    /// so a change in between has to be made in that total as well.
    /// </summary>
    public int m_starNumber, m_dragonPower, m_campScore;
    public bool m_online;

    public GSGuildMember(GSJoinRequest request) => (m_userId, m_userName, m_starNumber, m_dragonPower, m_campScore) =
        (request.m_userId, request.m_userName, request.m_starNumber, request.m_dragonPower, request.m_campScore);

    GSGuildMember() { }

    /// <summary>
    /// The initializer runs after the field defaults, so LEADER replaces NEW_MEMBER, while
    /// m_campScore stays 0.
    /// </summary>
    public static GSGuildMember NewLeader(string id, string name, int stars, int dragonPower) =>
        new() { m_userId = id, m_userName = name, m_starNumber = stars, m_dragonPower = dragonPower, m_guildRole = GSGuildRoleID.LEADER };
}

/// <summary>Somebody who would like to be in a guild.</summary>
public sealed class GSJoinRequest(string id, string name, int stars, int dragonPower, int secondsFromNow)
{
    public string m_userId = id, m_userName = name;
    public int m_starNumber = stars, m_dragonPower = dragonPower, m_campScore;
    public TimeStamp m_requestTime = new(secondsFromNow);
}
