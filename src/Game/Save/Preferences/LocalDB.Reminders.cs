namespace Corvalis.Brambleton;

/// <remarks>What the player was reminded of, and needn't be again.</remarks>
public static partial class LocalDB
{
    const string GiftReminder = "LgRwdPs", VideoReminder = "VideoPst", EventRules = "EvtLvHelpSt", FestivalRules = "FstLvHelpSt";

    public static bool GetLoginRewardNotReceivedPushedState() => GetFlag(GiftReminder);

    public static void UpdateLoginRewardNotReceivedPushedState(bool state) => SetFlag(GiftReminder, state);

    public static bool GetVideoShopPushedState() => GetFlag(VideoReminder);

    public static void UpdateVideoShopPushedState(bool state) => SetFlag(VideoReminder, state);

    /// <summary>The rules of events and festivals are shown once.</summary>
    public static bool GetEventLevelHelpPushState() => GetFlag(EventRules);

    public static void UpdateEventLevelHelpPushState(bool state) => SetFlag(EventRules, state);

    public static bool GetFestivalLevelHelpPushState() => GetFlag(FestivalRules);

    public static void UpdateFestivalLevelHelpPushState(bool state) => SetFlag(FestivalRules, state);
}
