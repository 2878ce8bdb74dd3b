namespace Corvalis.Brambleton;

/// <remarks>What the player was reminded of, and needn't be again.</remarks>
public static partial class LocalDB
{
    const string GiftReminder = "LgRwdPs", VideoReminder = "VideoPst";

    public static bool GetLoginRewardNotReceivedPushedState() => GetFlag(GiftReminder);

    public static void UpdateLoginRewardNotReceivedPushedState(bool state) => SetFlag(GiftReminder, state);

    public static bool GetVideoShopPushedState() => GetFlag(VideoReminder);

    public static void UpdateVideoShopPushedState(bool state) => SetFlag(VideoReminder, state);
}
