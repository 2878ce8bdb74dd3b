namespace Corvalis.Brambleton;

/// <summary>Players who belong together. It lasts as long as the program runs.</summary>
public sealed class GSGuild(string id, string titleName, string adDesc, string language, string userFlag)
{
    public const int MaxMemberNumber = 50;

    public string m_uniqueId = id, m_titleName = titleName, m_adDesc = adDesc, m_language = language, m_userFlag = userFlag;
    public string m_leaderId = "", m_leaderName = "";

    /// <summary>Who has less in his camp can't join.</summary>
    public int m_joinMinDragonPower;

    public int m_campScore, m_level = 1;

    /// <summary>That of all members together.</summary>
    public int m_combineDragonPower;

    /// <summary>Whether those who search find it.</summary>
    public bool m_openToView;

    /// <summary>Whether somebody has to agree before a player joins.</summary>
    public bool m_requireToRequst;

    public OrderedDictionary<string, GSJoinRequest> joinRequestDict = [];
    public OrderedDictionary<string, GSGuildMember> memberDict = [];

    public void RequestJoin(GSJoinRequest request)
    {
        if (request.m_dragonPower < m_joinMinDragonPower) return;
        if (m_requireToRequst) joinRequestDict[request.m_userId] = request;
        else AddGuildMember(request);
    }

    public void AddGuildMember(GSJoinRequest request)
    {
        if (memberDict.Count < MaxMemberNumber) AddGuildMember(new GSGuildMember(request));
    }

    /// <summary>Whoever is put there finds room.</summary>
    public void AddGuildMember(GSGuildMember member)
    {
        if (memberDict.TryAdd(member.m_userId, member)) m_combineDragonPower += member.m_dragonPower;
    }

    /// <summary>Where nobody has to agree, all of them have become idle.</summary>
    public void RemoveRequest(string userId)
    {
        if (m_requireToRequst) joinRequestDict.Remove(userId);
        else joinRequestDict.Clear();
    }

    public void RemoveGuildMember(string userId)
    {
        if (memberDict.Remove(userId, out var member)) m_combineDragonPower -= member.m_dragonPower;
    }
}
