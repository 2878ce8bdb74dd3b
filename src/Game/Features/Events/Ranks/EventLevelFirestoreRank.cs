namespace Corvalis.Brambleton;

/// <summary>The player's place among all who play an event.</summary>
public static class EventLevelFirestoreRank
{
    public static List<RankData> rankDataList => Feast.Event.Ranks;

    public static List<RankRewardData> rankRewardDataList => Feast.Event.RankRewards;

    /// <summary>He has points enough for a place.</summary>
    public static void RequestRankInit() => Feast.Event.JoinRanks();

    /// <summary>He has more points.</summary>
    public static void RequestRankUpdate() => Feast.Event.TellPoints();

    /// <summary>The others see him as he is now.</summary>
    public static void RequestRankUpdateProfile() => Feast.Event.TellProfile();

    public static void RequestRankGetUserBaseInfo(string firebaseId, Action<SaveData_RankUserExtraInfo?> callBack) => Feast.Event.RequestProfile(firebaseId, callBack);
}

/// <summary>His place among all who play a festival.</summary>
public static class FestivalLevelFirestoreRank
{
    public static List<RankData> rankDataList => Feast.Festival.Ranks;

    public static List<RankRewardData> rankRewardDataList => Feast.Festival.RankRewards;

    public static void RequestFestivalRankInit() => Feast.Festival.JoinRanks();

    public static void RequestFestivalRankUpdate() => Feast.Festival.TellPoints();

    public static void RequestFestivalRankUpdateProfile() => Feast.Festival.TellProfile();

    public static void RequestFestivalRankGetUserBaseInfo(string firebaseId, Action<SaveData_RankUserExtraInfo?> callBack) =>
        Feast.Festival.RequestProfile(firebaseId, callBack);
}
