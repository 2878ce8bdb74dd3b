namespace Corvalis.Brambleton;

/// <summary>Addresses and secrets of the publisher's servers. None is built in: each comes from the environment, and is empty by default.</summary>
public static class PublisherSettings
{
    /// <summary>An address without a host is answered on this machine.</summary>
    public static string ServerUrl => Read("SERVER");

    public static string StatisticsUrl => Read("STATISTICS_SERVER");

    /// <summary>Gets a form for each event. By default the player's diary knows of them, and nobody else.</summary>
    public static string EventServer => Read("EVENT_SERVER");

    /// <summary>Sends players what is known of them, by e-mail. It answers "ok" to a form with an address, and then to one with the code that it has sent there.</summary>
    public static string DataServer => Read("DATA_SERVER");

    /// <summary>Where accounts with a name keep their documents, for all machines that share the folder. By default it is one beside the player's game.</summary>
    public static string DocumentFolder => Read("DOCUMENTS");

    public static string FirstTimeServer => Read("TIME_SERVER_1");

    public static string SecondTimeServer => Read("TIME_SERVER_2");

    /// <summary>Has what events, the forest and the island need, if it isn't to come with the game: "/version/1.0.0" tells the latest catalogue, "/7/assetmap.json" is one, and what it lists lies beside it.</summary>
    public static string BundleServer => Read("BUNDLE_SERVER");

    /// <summary>Tells those who write to a helper by his project whether he has answered.</summary>
    public static string EngagementServer => Read("ENGAGEMENT_SERVER");

    /// <summary>Where players see whether somebody has answered them.</summary>
    public static string ReplyServer => Read("REPLY_SERVER");

    /// <summary>The game server, as "wss://host:port/path". It is spoken to only if the publisher says so from afar.</summary>
    public static string GameServer => Read("GAME_SERVER");

    /// <summary>Goes into the token of each question about players' data.</summary>
    public static string RequestWord => Read("REQUEST_WORD");

    public static string SharedSecret => Read("SHARED_SECRET");

    public static string HashSecret => Read("HASH_SECRET");

    public static string AdjustAppToken => Read("ADJUST_APP_TOKEN");

    public static string AdjustRevenueToken => Read("ADJUST_REVENUE_TOKEN");

    /// <param name="eventKey">Such as "event_day_7".</param>
    public static string AdjustTokenOf(string eventKey) => Read($"ADJUST_{eventKey.ToUpperInvariant()}");

    /// <summary>Where players can write to.</summary>
    public static string FeedbackAddress => Read("FEEDBACK_ADDRESS");

    /// <summary>Where players meet.</summary>
    public static string GroupPage => Read("GROUP_PAGE");

    /// <summary>Whether players may show pictures that lie on other servers.</summary>
    public static bool AllowsForeignPictures => Read("FOREIGN_PICTURES") != "";

    /// <summary>Where players find the latest version, and can rate it. Without one, nobody is asked to.</summary>
    public static string StorePage => Read("STORE_PAGE");

    /// <summary>The game's own pages elsewhere; empty for none.</summary>
    public static string FacebookPage => Read("FACEBOOK_PAGE");

    public static string TwitterPage => Read("TWITTER_PAGE");

    public static string InstagramPage => Read("INSTAGRAM_PAGE");

    static string Read(string name) => Environment.GetEnvironmentVariable($"BRAMBLETON_{name}") ?? "";
}
